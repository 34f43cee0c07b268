import { networkInterfaces } from 'node:os';
import { ensureBuildSettings } from './settings';
import { endTogether, start } from './together';

const BACKEND_PORT = 4100;

// `npm run android` and `npm run ios`: a build that knows its server. Without one in
// EXPO_PUBLIC_BASE_URL that is a backend on this machine, which the phone reaches over the network.
// Options are those of `expo run`.
const [platform = 'android', ...options] = process.argv.slice(2);
ensureBuildSettings();
const server = process.env.EXPO_PUBLIC_BASE_URL || `http://${ownAddress()}:${BACKEND_PORT}`;
console.log(`The app will talk to ${server}`);
const build = start(['node_modules/expo/bin/cli', `run:${platform}`, ...options], {
  EXPO_PUBLIC_BASE_URL: server,
});
const isOurs = !process.env.EXPO_PUBLIC_BASE_URL;
const backend = ['--import', 'tsx', 'backend/main.ts', '--port', String(BACKEND_PORT)];
endTogether(build, ...(isOurs ? [start([...backend, '--host', '0.0.0.0'])] : []));

/** In the local network, where a phone finds it. */
function ownAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((found) => found ?? []);
  const outer = addresses.find(({ family, internal }) => family === 'IPv4' && !internal);
  return outer?.address ?? 'localhost';
}
