/** Reads one-time codes from incoming text messages, so that nobody has to type them. */
export interface SmsRetriever {
  startSmsRetriever(): Promise<void>;
  stopSmsRetriever(): Promise<void>;
  addEventListener(
    event: 'SmsRetrieverSmsReceived',
    handler: (event: { message: string }) => void,
  ): void;
  removeAllListeners(): void;
  extractOtpFromMessage(message: string): Promise<string | null>;
}

/** Phone builds carry no message reader: the code is typed. */
export const smsRetriever: SmsRetriever = {
  async startSmsRetriever() {},
  async stopSmsRetriever() {},
  addEventListener() {},
  removeAllListeners() {},
  extractOtpFromMessage: async () => null,
};
