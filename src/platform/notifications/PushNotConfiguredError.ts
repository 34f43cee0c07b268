/** The build came without the push service's configuration. That is a choice, and no crash. */
export class PushNotConfiguredError extends Error {
  override readonly name = 'PushNotConfiguredError';
}
