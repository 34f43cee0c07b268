import { credentialFields, type SocketCredentials } from './credentials';
import type { HandshakeOptions } from './handshake';

/** A browser's WebSocket sends no headers of ours, so the `auth` record repeats them. */
export function handshakeOptions(
  credentials: SocketCredentials,
  appSession: string,
): HandshakeOptions {
  const fields = credentialFields(credentials, appSession);
  return { extraHeaders: fields, auth: fields };
}
