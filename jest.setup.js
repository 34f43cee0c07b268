const { rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');

// The key of the encrypted store is a build setting, which tests run without.
process.env.EXPO_PUBLIC_STORAGE_KEY ??= 'key-of-the-stores-in-tests--';

// So is a phone's server. What talks to one names its own.
process.env.EXPO_PUBLIC_BASE_URL ??= 'http://localhost';

// A worker loads the native database module once, and the module keeps the error class that it was
// first given. Every test file gives it its own, or `instanceof Error` would fail in the later ones.
require('better-sqlite3/build/Release/better_sqlite3.node').isInitialized = false;

// Every test file begins without databases.
const databases = join(tmpdir(), `mirelo-databases-${process.pid}`);
process.env.DATABASE_DIRECTORY = databases;
afterAll(() => rmSync(databases, { recursive: true, force: true }));
