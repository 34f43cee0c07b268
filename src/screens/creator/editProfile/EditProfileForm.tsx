/*
 * Lays out the editable profile fields and reports each edit to its parent as a partial change; it
 * keeps no copy of the values, only whether the age picker is open. The preset avatars and the bio
 * come from the user's own creator detail, not from the fields. Choosing a preset and finishing an
 * upload go through the same handler, so both change the picture and its pending key together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AgePickerModal } from '@/components/agePicker/AgePickerModal';
import { useAvatarEditor } from '@/components/avatar/useAvatarEditor';
import { InputField } from '@/components/fields/InputField';
import { Text } from '@/components/text/Text';
import { LONGEST_NAME } from '@/config/limits';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useDebouncedNavigation } from '@/navigation/useDebouncedNavigation';
import { S } from '@/platform/display/scaling';
import { SELF_UUID } from '@/services/creator/creatorKeys';
import type { AvatarChoice } from '@/services/creator/creatorRecords';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { BIO_INVITATION } from '../bio/bioInvitation';
import { useCreatorDetailQuery } from '../data/useCreatorDetailQuery';
import { AvatarCarousel } from './AvatarCarousel';
import { fieldStyles } from './fieldStyles';
import { GenderPillSelector } from './GenderPillSelector';
import { ProfileFieldRow } from './ProfileFieldRow';
import type { ProfileFields } from './profileFields';

interface EditProfileFormProps {
  fields: ProfileFields;
  /**
   * Set while a save is running.
   */
  isLocked: boolean;
  /**
   * Gets only the fields that changed; the parent has to merge them with the others.
   */
  onChange: (changed: Partial<ProfileFields>) => void;
}

export function EditProfileForm({ fields, isLocked, onChange }: EditProfileFormProps) {
  const { navigate } = useDebouncedNavigation();
  // Until this has loaded there are no presets, and the bio row shows its invitation.
  const { data: detail } = useCreatorDetailQuery(SELF_UUID);
  const [isPickingAge, setIsPickingAge] = useState(false);

  // Both values must change in one step. A preset's key stays pending until the save sends it; a
  // choice without a key clears whatever was pending, so an earlier preset is not sent along with
  // another picture.
  const onAvatarChange = ({ image, s3Key }: AvatarChoice) =>
    onChange({ avatar: image, pendingAvatarKey: s3Key || null });
  // The upload has told the server already, so nothing is pending.
  const { isUploading, openPicker } = useAvatarEditor((image) =>
    onAvatarChange({ image, s3Key: '' }),
  );

  // The bio row only opens another screen and shows the text from the detail, so a bio is not part
  // of the changes reported here. An empty name uses the lighter body style, so that its
  // placeholder looks like those of the other rows.
  return (
    <View style={styles.form}>
      <AvatarCarousel
        avatars={detail?.sampleAvatars ?? []}
        selectedAvatar={fields.avatar}
        onSelectAvatar={onAvatarChange}
        onUploadPress={openPicker}
        isUploading={isUploading}
      />
      <View>
        <Text style={fieldStyles.label}>Name</Text>
        <InputField
          aria-label="Name"
          value={fields.name}
          onChangeText={(name) => onChange({ name })}
          editable={!isLocked}
          maxLength={LONGEST_NAME}
          placeholder="Add your name"
          placeholderTextColor={palette.neutral[600]}
          showBorder={false}
          inputContainerStyle={fieldStyles.box}
          inputStyle={[fieldStyles.value, !fields.name && typographyTokens.body1]}
        />
      </View>
      <ProfileFieldRow
        label="Age"
        value={fields.age?.toString()}
        placeholder="Add your age"
        onPress={() => setIsPickingAge(true)}
      />
      <GenderPillSelector
        selectedGender={fields.gender}
        onSelect={(gender) => onChange({ gender })}
      />
      <ProfileFieldRow
        label="Bio"
        value={detail?.bio}
        placeholder={BIO_INVITATION}
        showChevron
        variant="dashed"
        onPress={() => navigate(ROOT_STACK_SCREENS.BIO_EDITOR)}
      />
      <AgePickerModal
        visible={isPickingAge}
        initialAge={fields.age ?? undefined}
        onClose={() => setIsPickingAge(false)}
        onSave={(age) => {
          // Only saving reports an age; closing the picker leaves the field as it was.
          onChange({ age });
          setIsPickingAge(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: S(18) } });
