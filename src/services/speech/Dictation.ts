/*
 * Turns a mic press into text in the attached field. A start asks for the permission, checks for a
 * recognizer, empties the field and listens; from then on the listener's callbacks build up the
 * transcript and write it out. The phase in the store gates this: a press begins a dictation only
 * from idle. Stop, final result and error all lead back to idle, and so does detaching, which also
 * aborts the recognizer.
 */
import { createStore } from 'zustand';
import { chatLogger, logger } from '@/platform/diagnostics/logger';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { Timer } from '@/platform/lifecycle/Timer';
import type { Listening, SpeechListener } from '@/platform/speech/recognition';
import { speechRecognizer } from '@/platform/speech/speechRecognizer';
import { requestMicrophonePermission } from '@/services/audio/microphonePermission';
import { getEventText, mergeTranscript, normalizeWhitespace } from './transcript';

const FOCUS_DELAY_MS = 100;

export interface DictatedField {
  write(text: string): void;
  focus(): void;
  /** Asked after every wait of a start. */
  isStartBlocked(): boolean;
}

type Phase = 'idle' | 'preparing' | 'listening';

/** Writes what the user says into one text field, for as long as it is attached to one. */
export class Dictation {
  readonly store = createStore<{ phase: Phase }>(() => ({ phase: 'idle' }));

  private field: DictatedField | null = null;
  /** Outlasts a stop, after which the final result still comes. */
  private listening: Listening | null = null;
  private transcript = '';
  private readonly focusDelay = new Timer();

  /** Returns the function that lets go of the field and ends whatever is under way. */
  attach(field: DictatedField): () => void {
    this.field = field;
    return () => {
      // The field goes first, so a callback that arrives during the abort finds nothing to write
      // to.
      this.field = null;
      this.abort();
      this.setPhase('idle');
    };
  }

  readonly handleMicPress = async (): Promise<void> => {
    const { field } = this;
    if (!field || field.isStartBlocked()) return;
    if (this.store.getState().phase !== 'idle') {
      return chatLogger.log('Speech-to-text mic press ignored: already processing or recording');
    }
    // A stopped recording is still held at this point. Aborting it keeps its late final result out
    // of the new dictation, and a focus still pending from it is cancelled as well.
    this.abort();
    // Set before the first wait, so a second press during the start is ignored.
    this.setPhase('preparing');
    try {
      const hasStarted = await this.start(field);
      // After a detach the phase may already belong to a start for another field, so it is changed
      // only while this field is still attached.
      if (!hasStarted && this.field === field) this.setPhase('idle');
    } catch (error) {
      logger.error('Failed to start speech recognition', error);
      if (this.field === field) this.setPhase('idle');
    }
  };

  readonly handleStopRecording = async (): Promise<void> => {
    if (!this.field) return;
    try {
      await this.listening?.stop();
      this.updateInputValue(this.transcript);
    } catch (error) {
      logger.error('Failed to stop speech recognition', error);
    }
    this.finishWithFocus();
  };

  private async start(field: DictatedField): Promise<boolean> {
    // Compares with the field the press began with, since it can be detached or replaced during a
    // wait.
    const isCalledOff = () => this.field !== field || field.isStartBlocked();

    if (!(await requestMicrophonePermission())) {
      chatLogger.log('Speech-to-text permission denied');
      return false;
    }
    if (isCalledOff()) return false;
    if (!(await speechRecognizer.isAvailable())) {
      showSystemToast('Speech recognition not available');
      return false;
    }
    if (isCalledOff()) return false;

    // Partial results merge into the transcript, so a leftover one would run on into this
    // dictation. Coming after the checks, this leaves the typed text alone when permission or
    // recognizer is lacking.
    this.updateInputValue('');
    const listening = await speechRecognizer.listen(this.listener);
    // It may have failed already.
    if (isCalledOff() || this.store.getState().phase === 'idle') {
      // An idle phase here means that an error or a stop came during the wait. The recognizer is
      // not yet in this.listening, so no other method could abort it.
      listening.abort();
      return false;
    }
    chatLogger.log('Speech-to-text recording started');
    this.listening = listening;
    this.setPhase('listening');
    return true;
  }

  private readonly listener: SpeechListener = {
    onSpeechStart: () => {
      chatLogger.log('Speech recognition started');
      if (this.field) this.setPhase('listening');
    },
    onSpeechEnd: () => chatLogger.log('Speech recognition ended'),
    onPartialResult: (value) => {
      const text = getEventText(value);
      // With 'hello world' so far, the partial 'hello' changes nothing, while 'hello there' shares
      // its first word and replaces the text from there. A blank partial is skipped.
      if (text.trim()) this.updateInputValue(mergeTranscript(this.transcript, text));
    },
    onFinalResult: (value) => {
      const { transcript } = this;
      const text = getEventText(value);
      chatLogger.log('STT: Speech recognition final result', text);
      // A final text replaces the gathered partials instead of merging with them; a blank one
      // falls back to the transcript.
      const finalText = text.trim() || transcript;
      chatLogger.log('STT: Using final text', { text, transcript, finalText });
      this.updateInputValue(finalText);
      chatLogger.log('STT: About to cleanup and focus input');
      this.finishWithFocus();
    },
    onError: (error) => {
      logger.error('Speech recognition error', error);
      // The text heard so far stays in the field and no focus follows. A start still waiting for
      // its recognizer sees the idle phase and gives up.
      this.setPhase('idle');
      showSystemToast('Speech recognition error');
    },
  };

  private updateInputValue(text: string): void {
    this.transcript = normalizeWhitespace(text);
    chatLogger.log('STT: updateInputValue called', this.transcript);
    this.field?.write(this.transcript);
  }

  private finishWithFocus(): void {
    this.setPhase('idle');
    // The field is looked up when the delay ends, not when it begins, so a detached field is not
    // focused.
    this.focusDelay.start(FOCUS_DELAY_MS, () => {
      chatLogger.log('STT: Focusing input');
      this.field?.focus();
    });
  }

  private abort(): void {
    this.focusDelay.stop();
    this.listening?.abort();
    this.listening = null;
  }

  private setPhase(phase: Phase): void {
    this.store.setState({ phase });
  }
}
