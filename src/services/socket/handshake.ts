/*
 * Puts the credentials and the app session into the extra headers of the handshake and leaves the
 * optional auth record unset.
 */
import type { ManagerOptions, SocketOptions } from 'socket.io-client';
import { credentialFields, type SocketCredentials } from './credentials';

export type HandshakeOptions = Partial<Pick<ManagerOptions, 'extraHeaders'>> &
  Partial<Pick<SocketOptions, 'auth'>>;

export function handshakeOptions(
  credentials: SocketCredentials,
  appSession: string,
): HandshakeOptions {
  return { extraHeaders: credentialFields(credentials, appSession) };
}
