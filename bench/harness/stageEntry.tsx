/*
 * Draws the one stage that the page's address names, and lets the bench set its props through
 * `window.showStage`. That function exists only once the root has mounted, after the databases and
 * fonts are ready, so a caller has to wait for it.
 */
import '@expo/metro-runtime';
import { replaceEqualDeep } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { type ComponentType, useEffect, useState } from 'react';
import { Providers } from '@/app/App';
import { prepareDatabases } from '@/platform/database/sqlite';
import { registerFonts } from '@/theme/fonts';
import { STAGE_EVENT } from './probeTypes';

// Takes the place of the app's entry in the build that `Bench.openStage` opens.

/** The bundler's way to take in a whole folder. */
declare const require: {
  context(folder: string, deep: boolean, files: RegExp): (file: string) => { Stage: ComponentType };
};

/**
 * Takes in every stage, so one build serves them all; `?stage=x` picks './x.tsx'.
 */
const stages = require.context('../stages', false, /\.tsx$/);
const { Stage } = stages(`./${new URLSearchParams(location.search).get('stage')}.tsx`);

function StageRoot() {
  const [props, setProps] = useState<object | null>(null);

  useEffect(() => {
    document.getElementById('launch-screen')?.remove();
    let shown: object | null = null;
    window.showStage = (json) => {
      shown = replaceEqualDeep(shown, JSON.parse(json));
      // Sent before the state changes, so the measured time includes React's work.
      dispatchEvent(new Event(STAGE_EVENT));
      setProps(shown);
    };
  }, []);

  return <Providers>{props && <Stage {...props} />}</Providers>;
}

void Promise.all([prepareDatabases(), registerFonts()]).then(() =>
  registerRootComponent(StageRoot),
);
