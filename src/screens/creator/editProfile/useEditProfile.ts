/*
 * Holds the draft of a profile form and decides when it can be saved. `base` is the configuration
 * the draft is compared with and saved against, and `fields` is the draft itself. Both are
 * replaced once the stored configuration has been read, and `base` again after a successful save.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { MAIN_TAB_SCREENS } from '@/config/routeNames';
import { useScreenBack } from '@/navigation/useScreenBack';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { getUserConfig } from '@/services/userConfig/userConfigCache';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { differsFrom, fieldsOf, type ProfileFields } from './profileFields';
import { saveProfile } from './saveProfile';

/** `opening` is what the opener knew; it shows until the configuration in force has been read. */
export function useEditProfile(opening: UserConfig | null) {
  const navigation = useNavigation();
  const goBack = useScreenBack(MAIN_TAB_SCREENS.PROFILE);
  const cachedAvatar = useUserConfigQuery().userConfig?.user?.avatar;
  const [base, setBase] = useState(opening);
  const [fields, setFields] = useState(() => fieldsOf((opening ?? getCachedUserConfig())?.user));
  const [isSaving, setIsSaving] = useState(false);

  useEffect(() => {
    void getUserConfig().then((stored) => {
      // The cache is looked at again when the read is done, so a configuration cached meanwhile
      // wins over the one the read returned.
      const config = getCachedUserConfig() ?? stored;
      setBase(config);
      setFields(fieldsOf(config?.user));
    });
  }, []);

  /** What is on its way to the server stays as it is. */
  const change = (changed: Partial<ProfileFields>) => {
    if (!isSaving) setFields((current) => ({ ...current, ...changed }));
  };

  const handleSave = async () => {
    // Without a base there is nothing to save against; `hasChanges` is false then too.
    if (!base) return;
    setIsSaving(true);
    const edited = await saveProfile(base, fields);
    setIsSaving(false);
    // No result keeps the draft and leaves the form open.
    if (!edited) return;
    setBase(edited);
    // The save may end after the user has moved on, so going back is left out unless this screen
    // still has the focus.
    if (navigation.isFocused()) goBack();
  };

  const hasChanges = base !== null && differsFrom(base.user, fields, cachedAvatar);
  return { fields, change, hasChanges, isSaving, handleSave, goBack };
}
