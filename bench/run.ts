import { CHROMIUM_MISSING, findChromium } from '../scripts/chromium';
import { benchClientEvents } from './clientEvents';
import { benchMotion } from './motion';
import { benchStart } from './start';

// Prints figures for people to compare; it never fails a build.
void main();

async function main(): Promise<void> {
  const chromium = findChromium();
  if (!chromium) {
    console.log(CHROMIUM_MISSING);
    return;
  }
  for (const bench of [benchClientEvents, benchStart, benchMotion]) {
    try {
      await bench(chromium);
    } catch (error) {
      console.log(error);
    }
  }
}
