/*
 * Holds the text of the bio editor and saves it. What the user typed wins over the saved bio, and
 * unsaved text is kept outside the component until it is saved or matches the saved bio again. A
 * save sends the normalized text, and only its success clears the kept text and leaves the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useScreenBack } from '@/navigation/useScreenBack';
import { emitShortToast } from '@/services/appEvents';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import { normalizeBio } from '@/services/creator/normalizeBio';
import { OWN_DETAILS, sendProfileChange } from '@/services/creator/ownProfile';
import { keepText, keptText } from '@/services/keptText';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import type { UserConfigUser } from '@/services/userConfig/userConfigSchema';
import { useCreatorDetailQuery } from '../data/useCreatorDetailQuery';

const SUBJECT = 'bio';

export function useBioEditor() {
  const navigation = useNavigation();
  const goBack = useScreenBack();
  const user = useUserConfigQuery().userConfig?.user;
  const { data: detail } = useCreatorDetailQuery(SELF_UUID);

  // Only the first detail counts: a later one must not change the text under the user's eyes.
  const [savedBio, setSavedBio] = useState<string | null>(null);
  // A missing bio becomes '', not null, so this condition is met once and the render does not
  // loop.
  if (savedBio === null && detail) setSavedBio(detail.bio ?? '');
  // What was written and not saved is there again.
  const [typed, setTyped] = useState<string | null>(() => keptText(SUBJECT) || null);
  const [isSaving, setIsSaving] = useState(false);
  // State changes only with the next render, so two quick taps would both see `isSaving` as false;
  // the ref stops the second at once.
  const isSavingRef = useRef(false);
  // `??` lets an emptied field stay empty instead of falling back to the saved bio.
  const text = typed ?? savedBio ?? '';
  const bio = normalizeBio(text);

  const onChangeText = (changed: string) => {
    setTyped(changed);
    keepText(SUBJECT, normalizeBio(changed) === savedBio ? '' : changed);
  };

  const save = async () => {
    if (isSavingRef.current || !user) return;
    isSavingRef.current = true;
    setIsSaving(true);
    if (await saveBio(user, bio)) {
      setSavedBio(bio);
      keepText(SUBJECT, '');
      // The user may have left while the request ran; going back then would close some other
      // screen.
      if (navigation.isFocused()) goBack();
    }
    isSavingRef.current = false;
    setIsSaving(false);
  };

  // Compares normalized text, so a change that normalizing removes does not enable saving.
  const canSave = bio !== (savedBio ?? '') && Boolean(user) && !isSaving;
  return { text, onChangeText, canSave, isSaving, save, goBack };
}

/** Whether it was saved for the account that is still signed in. */
async function saveBio(user: UserConfigUser, bio: string): Promise<boolean> {
  // Taken before the request, so that a reply arriving after a change of account neither counts as
  // saved nor shows a toast.
  const account = accountScope();
  try {
    await sendProfileChange(user, { bio });
    account.assertCurrent();
    await queryClient.invalidateQueries(OWN_DETAILS);
    return account.isCurrent();
  } catch {
    if (account.isCurrent()) emitShortToast('Failed to update bio');
    return false;
  }
}
