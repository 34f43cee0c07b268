/*
 * Holds name, gender and age of the one-page form and keeps them in the cache between visits. On
 * mount the stored entries are read once and put into state; until then the form counts as
 * hydrating. From then on every change is saved after a pause, and leaving the form or the app
 * saves at once. Both ways of saving go through one ref that holds the newest entries.
 */
import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native-gesture-handler';
import { logger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { accountScope } from '@/services/session/accountScope';
import { useAuthStore } from '@/services/session/authStore';
import {
  getOnboardingProgress,
  getUserConfig,
  setOnboardingProgress,
} from '@/services/userConfig/userConfigCache';
import { isReadableName } from '@/values/displayName';

interface Entries {
  name: string;
  /** Empty until one is chosen. */
  gender: string;
  /** 0 until one is picked. */
  age: number;
}

const SAVE_DELAY_MS = 600;
const onboardingLogger = logger.withPrefix('Onboarding');

/** The entries of the profile form. They are kept, so that a user who leaves finds them again. */
export function useOnboardingForm() {
  const [name, setName] = useState('');
  const [gender, setGender] = useState('');
  const [age, setAge] = useState(0);
  const [hydrating, setHydrating] = useState(true);
  const nameInputRef = useRef<TextInput>(null);

  useEffect(() => {
    // Reading takes time, and the form may be gone when the entries arrive.
    let isMounted = true;
    const restore = async () => {
      const entries = await storedEntries();
      if (!isMounted) return;
      setName(entries.name);
      setGender(entries.gender);
      setAge(entries.age);
      setHydrating(false);
    };
    void restore();
    return () => {
      isMounted = false;
    };
  }, []);

  // Saving waits for the restore; otherwise the empty first values could overwrite what is stored.
  useSavedEntries({ name, gender, age }, !hydrating);

  return {
    name,
    setName,
    gender,
    setGender,
    age,
    setAge,
    hydrating,
    isFormValid: isReadableName(name) && gender !== '' && age > 0,
    nameInputRef,
  };
}

async function storedEntries(): Promise<Entries> {
  const stored = await getOnboardingProgress();
  // The known name only fills in when nothing is stored, so a name that the user has emptied stays
  // empty on the next visit.
  if (!stored) return { name: await knownName(), gender: '', age: 0 };
  const { name, gender, age } = stored;
  return {
    name: typeof name === 'string' ? name : '',
    gender: typeof gender === 'string' ? gender : '',
    age: typeof age === 'number' ? age : 0,
  };
}

async function knownName(): Promise<string> {
  // An empty name counts as missing too, so the next source is asked.
  return (await getUserConfig())?.user?.name || useAuthStore.getState().user?.name || '';
}

/** Saves once typing pauses, and at once when the form or the app goes away. */
function useSavedEntries({ name, gender, age }: Entries, isReady: boolean): void {
  // Taken on the first render and kept, so that a form which outlives its session can't save for
  // whoever comes next.
  const [account] = useState(accountScope);
  // Does nothing until the restore is done, so leaving before that leaves the stored entries
  // alone.
  const saveLatest = useRef(() => {});

  useEffect(() => {
    if (!isReady) return;
    // Replaced at each change without waiting for the timer, so a save on leaving has the last
    // letter as well.
    saveLatest.current = () => {
      const progress = { name, gender, age, updatedAt: Date.now() };
      void setOnboardingProgress(progress, account.isCurrent);
    };
    const timer = setTimeout(() => {
      onboardingLogger.log('Debounce fired -> saving progress', { name, gender, age });
      saveLatest.current();
    }, SAVE_DELAY_MS);
    // Each change drops the timer before it: letters typed 200 ms apart are saved once, 600 ms
    // after the last.
    return () => clearTimeout(timer);
  }, [name, gender, age, isReady, account]);

  // Subscribes once for the life of the form. It reaches the entries through the ref, as values
  // captured here would stay those of the first render.
  useEffect(() => {
    const save = () => saveLatest.current();
    const unsubscribe = appState.subscribe((state) => {
      if (state !== 'active') save();
    });
    return () => {
      unsubscribe();
      save();
    };
  }, []);
}
