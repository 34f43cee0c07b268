import { parseArgs } from 'node:util';
import { DEFAULT_DATABASE_PATH } from './storage/database';

/** What the command line asks for. Throws for an option that there is not. */
export function readOptions() {
  return parseArgs({
    options: {
      port: { type: 'string', default: '4100' },
      host: { type: 'string', default: '127.0.0.1' },
      database: { type: 'string', default: DEFAULT_DATABASE_PATH },
      static: { type: 'string' },
      'dev-server': { type: 'string' },
      overrides: { type: 'string' },
      help: { type: 'boolean' },
    },
  }).values;
}
