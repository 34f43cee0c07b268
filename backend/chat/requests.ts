import type { Context } from 'hono';
import * as v from 'valibot';
import { invalidParameter, readJsonObject } from '../http/errors';

const textOrNumber = v.union([v.string(), v.number()]);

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

/** A page number or size in the query. */
export function countIn(c: Context, parameter: string, fallback: number): number {
  const text = c.req.query(parameter) ?? String(fallback);
  if (!/^[1-9]\d{0,6}$/.test(text)) throw invalidParameter(`"${parameter}" counts from 1.`);
  return Number(text);
}
