/*
 * Checks what chat requests carry, turning ids into one type and refusing a body that does not fit
 * its schema.
 */
import type { Context } from 'hono';
import * as v from 'valibot';
import { invalidParameter, readJsonObject } from '../http/errors';

const textOrNumber = v.union([v.string(), v.number()]);

/**
 * "42" and 42 both give 42; "abc" becomes NaN and "1.5" a fraction, and both are refused.
 */
export const idSchema = v.pipe(textOrNumber, v.transform(Number), v.safeInteger());
export const sceneIdSchema = v.pipe(textOrNumber, v.transform(String));

export async function readBody<Schema extends v.GenericSchema>(
  c: Context,
  schema: Schema,
): Promise<v.InferOutput<Schema>> {
  const body = v.safeParse(schema, await readJsonObject(c));
  if (!body.success) throw invalidParameter(v.summarize(body.issues));
  return body.output;
}
