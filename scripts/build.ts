/*
 * Runs the web build; a failure prints its message and exits with 1.
 */
import { buildWebApp } from './webBuild';

buildWebApp().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
