import type { GenericSchema, ValiError } from 'valibot';

/** A successful response whose body is not what its endpoint promises. */
export class ValidationError extends Error {
  override readonly name: string = 'ValidationError';

  constructor(
    readonly endpoint: string,
    /** The validator's error, with its list of issues. */
    readonly schemaError: ValiError<GenericSchema>,
  ) {
    super(`Response validation failed for ${endpoint}`);
  }
}
