import { registerRootComponent } from 'expo';
import { readFirstStateAhead } from '@/navigation/links/LinkedNavigationContainer.web';
import { App } from '../App';
import { linking } from '../links/linkIntake';

/** The first render is to draw the first screen: each one before it would cost a frame. */
export async function drawApp(ready: Promise<unknown>): Promise<void> {
  await ready;
  await readFirstStateAhead(linking);
  registerRootComponent(App);
}
