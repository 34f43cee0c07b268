/*
 * Connects a text field to a dictation object for as long as its screen is shown and the feature
 * is enabled. The object writes text and moves the focus through callbacks, while its store's
 * phase drives the flags returned to the caller.
 */
import { type RefObject, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useIsScreenShown } from '@/components/dialogs/useLayer';
import { useLatest } from '@/components/lifecycle/useLatest';
import { Dictation } from '@/services/speech/Dictation';

interface SpeechToTextOptions {
  enabled: boolean;
  /** Gets the focus when a dictation has ended. */
  inputRef: RefObject<{ focus(): void } | null>;
  onInputChange(text: string): void;
  isStartBlocked?(): boolean;
}

/** Dictation into a text field, on every platform. It replaces what the field held. */
export function useAndroidSpeechToText(options: SpeechToTextOptions) {
  const { enabled } = options;
  const mayListen = useIsScreenShown() && enabled;
  // The initializer runs once per mounted component, so every render uses the same dictation.
  const [dictation] = useState(() => new Dictation());
  const phase = useStore(dictation.store, (state) => state.phase);
  const latestRef = useLatest(options);

  // Callbacks read the latest options when called, so new option objects need no new attachment.
  // What `attach` returns serves as the effect's cleanup.
  useEffect(() => {
    if (!mayListen) return;
    return dictation.attach({
      write: (text) => latestRef.current.onInputChange(text),
      focus: () => latestRef.current.inputRef.current?.focus(),
      isStartBlocked: () => latestRef.current.isStartBlocked?.() ?? false,
    });
  }, [mayListen, dictation, latestRef]);

  return {
    isActive: enabled,
    isRecording: phase === 'listening',
    isProcessing: phase !== 'idle',
    handleMicPress: dictation.handleMicPress,
    handleStopRecording: dictation.handleStopRecording,
  };
}
