/*
 * Connects the edit form to useEditProfile, which supplies the fields, the change handler and the
 * save action. The save button in the footer works only when something has changed and no save is
 * running.
 */
import { WideButton } from '@/components/controls/WideButton';
import { PROFILE_STACK_SCREENS } from '@/config/routeNames';
import type { ProfileScreenProps } from '@/navigation/routes';
import { S } from '@/platform/display/scaling';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { FormScreen } from '../FormScreen';
import { EditProfileForm } from './EditProfileForm';
import { useEditProfile } from './useEditProfile';

export function EditProfileScreen({ route }: ProfileScreenProps<'EditProfile'>) {
  // The route may come without parameters; the hook then gets null for the configuration.
  const { fields, change, hasChanges, isSaving, handleSave, goBack } = useEditProfile(
    route.params?.userConfig ?? null,
  );
  useScreenRecording({ screenName: PROFILE_STACK_SCREENS.EDIT_PROFILE });

  return (
    <FormScreen
      title="Edit Profile"
      onBack={goBack}
      footerOffset={S(35)}
      footer={
        <WideButton
          title="Save Changes"
          loading={isSaving}
          disabled={!hasChanges || isSaving}
          onPress={handleSave}
        />
      }
    >
      <EditProfileForm fields={fields} isLocked={isSaving} onChange={change} />
    </FormScreen>
  );
}
