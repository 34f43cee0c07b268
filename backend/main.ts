/*
 * Starts the backend from the command line: options are read, the backend is created, its address
 * is printed, and it runs until a signal closes it. A failure on the way up rejects main, and the
 * handler on that call decides how much of the error to print before it exits with 1.
 */
import { readFileSync } from 'node:fs';
import type { ConfigOverrides } from './config/config';
import { createBackend } from './createBackend';
import { invitation } from './http/invitation';
import { readOptions } from './options';
import { StartError } from './StartError';
import { databaseTrouble } from './storage/databaseTrouble';

const HELP = `The local backend of Mirelo: REST API, realtime socket, identity and sample content.

  npm run backend -- [options]

  --port <number>        where to listen (4100; 0 takes any free port)
  --host <address>       who can reach it (127.0.0.1: this machine only; 0.0.0.0: the local
                         network, by IP address; a name: also under that name)
  --database <file>      where to keep users, chats and drafts (.data/mirelo.db)
  --static <folder>      serve the built browser app from this folder
  --dev-server <url>     or hand its requests to a running Metro server
  --overrides <file>     JSON with fields to change in what steers the app, for example
                         {"userConfig": {"single_step_onboarding_enabled": true}}
                         (also crisisHelp, whom users in danger are told to call; see
                         backend/chat/helplines.ts; preAppConfig, onboardingReply,
                         splashCampaign, and what vendors
                         would tell a browser: install, storeRelease; see backend/vendors)
  --help                 show this

Push messages for a signed-in device: npx tsx backend/push.ts --help`;

async function main(): Promise<void> {
  const values = readOptions();
  if (values.help) return console.log(HELP);

  // The port and the overrides are read before createBackend is called, so a StartError from them
  // rejects main directly and does not pass through this catch.
  const backend = await createBackend({
    port: portNumber(values.port),
    host: values.host,
    databasePath: values.database,
    staticDir: values.static,
    devServerUrl: values['dev-server'],
    overrides: values.overrides ? readOverrides(values.overrides) : undefined,
    log: console.log,
  }).catch((error: unknown) => {
    // An error that databaseTrouble has no answer for is thrown on as it came.
    throw databaseTrouble(error, values.database) ?? error;
  });
  console.log(`Mirelo runs at ${backend.url}`);
  const hasSource = values['dev-server'] !== undefined;
  // The port comes from the backend, since the option may be 0.
  for (const line of invitation({ host: values.host, port: backend.port, hasSource })) {
    console.log(line);
  }
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // With once, a second Ctrl+C while close is still running meets no handler and ends the
    // process immediately.
    process.once(signal, () => void backend.close().then(() => process.exit(0)));
  }
}

function readOverrides(file: string): ConfigOverrides {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new StartError(`${file} cannot be read as JSON: ${(error as Error).message}`);
  }
}

function portNumber(text: string): number {
  const port = Number(text);
  // "abc" becomes NaN and "80.5" is no whole number, so both fail isInteger; 0 passes, since it
  // asks for any free port.
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new StartError(`"${text}" is no port: give a number from 0 to 65535.`);
  }
  return port;
}

main().catch((error: unknown) => {
  const isForPeople = error instanceof StartError || isArgumentError(error);
  console.error(isForPeople ? error.message : error);
  process.exit(1);
});

function isArgumentError(error: unknown): error is Error {
  // Node's parseArgs reports a mistyped option as a TypeError with a code such as
  // ERR_PARSE_ARGS_UNKNOWN_OPTION.
  return error instanceof TypeError && 'code' in error && /PARSE_ARGS/.test(String(error.code));
}
