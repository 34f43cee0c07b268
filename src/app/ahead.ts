import { configAtFirst, hasConfirmedPreAppConfig } from '@/session/preAppConfig';
import { registerFonts } from '@/theme/fonts';

/*
 * What the first screen waits for is asked for before anything else. A browser runs this while it
 * still compiles the rest of the app (`scripts/splitScripts.js`).
 */

export const fontsRegistered = registerFonts();

/** The first start's screen waits for the answer; later ones know how one signs in. */
export const signInKnown = hasConfirmedPreAppConfig ? undefined : configAtFirst();
