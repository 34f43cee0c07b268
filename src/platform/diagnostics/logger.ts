import { devMode } from '@/config/buildConfig';

/** Writes to the console: errors in every build, everything else in developer builds only. */
export class Logger {
  private readonly prefix: string;

  constructor({ prefix = '' }: { prefix?: string } = {}) {
    this.prefix = prefix;
  }

  log(message: unknown, ...details: unknown[]): void {
    if (this.shouldLog()) console.log(...this.formatMessage(message, ...details));
  }

  warn(message: unknown, ...details: unknown[]): void {
    if (this.shouldLog()) console.warn(...this.formatMessage(message, ...details));
  }

  info(message: unknown, ...details: unknown[]): void {
    if (this.shouldLog()) console.info(...this.formatMessage(message, ...details));
  }

  /** Uses the info channel: on the error channel a developer build covers the app with a dialog. */
  error(message: unknown, ...details: unknown[]): void {
    console.info(...this.formatMessage(message, ...details));
  }

  withPrefix(prefix: string): Logger {
    return new Logger({ prefix });
  }

  shouldLog(): boolean {
    return devMode;
  }

  formatMessage(message: unknown, ...details: unknown[]): unknown[] {
    return [this.prefix ? `[${this.prefix}] ${String(message)}` : message, ...details];
  }
}

export const logger = new Logger();
export const apiLogger = logger.withPrefix('API');
export const socketLogger = logger.withPrefix('Socket');
export const chatLogger = logger.withPrefix('Chat');
export const notificationLogger = logger.withPrefix('Notification');
export const storageLogger = logger.withPrefix('Storage');
export const analyticsLogger = logger.withPrefix('Analytics');
export const crashLogger = logger.withPrefix('Crashlytics');
export const deepLinkLogger = logger.withPrefix('DeepLink');
export const authLogger = logger.withPrefix('Auth');
export const networkLogger = logger.withPrefix('Network');
