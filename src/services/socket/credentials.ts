/** Who connects, and with which build of the app. */
export interface SocketCredentials {
  token: string;
  appVersion: string;
  appIdentifier: string;
}

export function credentialFields(
  { token, appVersion, appIdentifier }: SocketCredentials,
  appSession: string,
) {
  return {
    Authorization: `Bearer ${token}`,
    'app-version': appVersion,
    'app-identifier': appIdentifier,
    'app-session': appSession,
  };
}
