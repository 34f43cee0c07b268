/** One text, or the parts of one in their order. Alternatives are never handed on. */
export type SpeechValue = string | readonly string[];

export interface SpeechListener {
  onSpeechStart(): void;
  onSpeechEnd(): void;
  onPartialResult(value: SpeechValue): void;
  onFinalResult(value: SpeechValue): void;
  onError(error: Error): void;
}

export interface Listening {
  /** What has been said so far still arrives as the final result. */
  stop(): Promise<void>;
  /** Nothing more arrives. */
  abort(): void;
}

export interface SpeechRecognizer {
  isAvailable(): Promise<boolean>;
  /** Only this listener hears of this dictation. One that was still running ends. */
  listen(listener: SpeechListener): Promise<Listening>;
}

/** Gives a listener exactly one outcome, whatever a device reports before, after or instead. */
export class Recognition {
  private static current: Recognition | null = null;

  /** Null once there is nothing more to tell. */
  listener: SpeechListener | null;

  constructor(
    listener: SpeechListener,
    private readonly release: () => void,
  ) {
    Recognition.current?.end();
    Recognition.current = this;
    this.listener = listener;
  }

  result(value: SpeechValue, isFinal: boolean): void {
    if (isFinal) this.close()?.onFinalResult(value);
    else this.listener?.onPartialResult(value);
  }

  fail(reason: string): void {
    this.close()?.onError(new Error(reason));
  }

  /** An end without a result counts as an empty one. */
  end(): void {
    this.result('', true);
  }

  /** Frees the device, and gives the listener if it was still waiting. */
  close(): SpeechListener | null {
    const { listener } = this;
    this.listener = null;
    if (listener) this.release();
    return listener;
  }
}
