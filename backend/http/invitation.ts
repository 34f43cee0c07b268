/*
 * Turns the host that a server listens on into lines of text: none for a loopback host, otherwise
 * one for each reachable address, then a warning, and one more if the source is served.
 */
import { type NetworkInterfaceInfo, networkInterfaces } from 'node:os';

const LOOPBACK = /^(localhost|127\..*|::1)$/;

/** What a host other than this machine's own opens, in the lines that its developer is told. */
export function invitation(
  { host, port, hasSource }: { host: string; port: number; hasSource: boolean },
  interfaces: NodeJS.Dict<NetworkInterfaceInfo[]> = networkInterfaces(),
): string[] {
  if (LOOPBACK.test(host)) return [];
  const isEverywhere = host === '0.0.0.0' || host === '::';
  const addresses = isEverywhere
    ? Object.values(interfaces).flatMap((all = []) =>
        all.flatMap(({ address, family, internal }) =>
          family === 'IPv4' && !internal ? address : [],
        ),
      )
    : [host];
  return [
    ...addresses.map((address) => `On a phone in this network: http://${address}:${port}`),
    'Everybody in this network can sign in as any sample account.',
    ...(hasSource ? ['They can read the source of the app too.'] : []),
  ];
}
