/*
 * Lets a picture be posted without a token. signedUploadFor reserves a key for the owner and signs
 * it together with its expiry; the route accepts a form when signing the sent key and expiry again
 * gives the sent signature. Both sides must therefore go through signatureOf with the same strings
 * in the same order.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { Hono } from 'hono';
import type { BackendDeps } from '../deps';
import { ApiError, invalidParameter, readForm } from '../http/errors';
import { type Database, settingOrCreate } from './database';

type Deps = Pick<BackendDeps, 'database' | 'files'>;

const UPLOAD_PATH = '/v1/uploads/';
const VALID_FOR_MS = 15 * 60_000;

/** Leave to post one picture without a token, in the fields that the app's replies share. */
export function signedUploadFor({ database, files }: Deps, ownerId: number, origin: string) {
  const key = files.reserve(ownerId, 'picture');
  const expires = String(Date.now() + VALID_FOR_MS);
  const fields = { key, expires, signature: signatureOf(database, key, expires) };
  return { upload_presigned_url: { url: origin + UPLOAD_PATH, fields }, s3_key: key };
}

/** Takes a signed form as an object store does: its fields first, the file last. */
export function signedUploadRoutes({ database, files }: Deps): Hono {
  return new Hono().post(UPLOAD_PATH, async (c) => {
    const form = await readForm(c);
    const { file } = form;
    // This also turns away a missing file and one sent as plain text.
    if (typeof file !== 'object' || Object.keys(form).at(-1) !== 'file') {
      throw invalidParameter('The form must end with its file.');
    }

    const key = String(form.key);
    const expires = String(form.expires);
    const sent = Buffer.from(String(form.signature));
    const expected = Buffer.from(signatureOf(database, key, expires));
    // timingSafeEqual throws on buffers of unequal length, so the lengths are compared first.
    if (sent.length !== expected.length || !timingSafeEqual(sent, expected)) {
      throw new ApiError(403, 'INVALID_SIGNATURE', 'This form was not signed here.');
    }
    // The expiry is part of what was signed, so it means something only once the signature has
    // matched.
    if (Number(expires) < Date.now()) throw new ApiError(403, 'EXPIRED', 'This form has expired.');

    files.fill(key, new Uint8Array(await file.arrayBuffer()));
    return c.body(null, 204);
  });
}

function signatureOf(database: Database, key: string, expires: string): string {
  const secret = settingOrCreate(database, 'upload-secret', () => randomBytes(32).toString('hex'));
  // As a JSON array the two values keep their border: "a1" with "2" does not sign like "a" with
  // "12".
  return createHmac('sha256', secret)
    .update(JSON.stringify([key, expires]))
    .digest('hex');
}
