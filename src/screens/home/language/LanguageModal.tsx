/*
 * Shows the languages of the user config in a bottom sheet and saves the one chosen.
 * `useLanguageChoice` picks the starting choice at each opening and holds it while cards change
 * it. Saving writes to the device, then asks the server; if that succeeds the sheet closes, the
 * change is announced and the app restarts shortly after. If it fails, a toast tells so and the
 * sheet stays open with the choice kept.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { radioKeys } from '@/components/controls/radioKeys';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { Icon } from '@/components/icons/Icon';
import { useRibbonTop, useStandsAtBottom } from '@/components/layout/bottomEdge';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { restartApp } from '@/platform/lifecycle/restartApp';
import { apiService } from '@/services/api/apiService';
import { emitLanguageChangedEvent, emitToastEvent } from '@/services/appEvents';
import { useUserConfigQuery } from '@/services/userConfig/userConfigQuery';
import type { ChatLanguage } from '@/services/userConfig/userConfigSchema';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { LanguageCard } from './LanguageCard';
import { useLanguageStore } from './languageStore';

interface LanguageModalProps {
  visible: boolean;
  /**
   * Called by Cancel, by the close button and after a successful save. The sheet does not hide
   * itself: the owner has to turn `visible` off.
   */
  onClose: () => void;
}

const BUTTON_HEIGHT = S(44);
const MOTION = slideUp(200);
/**
 * Counted from the server's answer, after the closing and the event.
 */
const RESTART_DELAY_MS = 100;
const FAILURE = { message: 'Failed to set language. Please try again.', durationMs: 2000 };

/** The sheet in which the user chooses the language that the characters speak. */
export function LanguageModal({ visible, onClose }: LanguageModalProps) {
  const languages = useUserConfigQuery().userConfig?.languages;
  // A config that has not loaded, or one without languages, keeps the sheet shut even when it is
  // asked for.
  const isOpen = visible && Boolean(languages?.length);
  // `setChoice` goes to the cards as it is; a new function on each render would defeat their
  // `memo`.
  const { choice, setChoice, isSaving, save } = useLanguageChoice(isOpen, languages, onClose);

  const ground = useRibbonTop();
  // The height that the buttons take up at the bottom: the ground, the card's bottom padding and
  // one button. The padding is `spacing.lg` in the styles as well, so the two must change
  // together. Zero while the sheet is closed.
  useStandsAtBottom(isOpen ? ground + spacing.lg + BUTTON_HEIGHT : 0);

  // Inline, since a failure to save is told by the app's toast.
  return (
    <Dialog
      inline
      visible={isOpen}
      label="Choose your chat language"
      motion={MOTION}
      placement="bottom"
      onClose={onClose}
      backdropColor="rgba(0, 0, 0, 0.6)"
      frameStyle={{ paddingBottom: ground }}
      style={styles.card}
    >
      <View style={styles.header}>
        <Text style={styles.title}>Choose your chat language</Text>
        <Pressable aria-label="Close" hitSlop={12} onPress={onClose}>
          <Icon name="close" size={24} color={theme.colors.text} />
        </Pressable>
      </View>
      <ScrollView bounces={false} style={styles.scroller}>
        <View role="radiogroup" aria-label="Chat language" style={styles.options} {...radioKeys}>
          {languages?.map((option) => (
            <LanguageCard
              key={option.value}
              option={option}
              isSelected={option.value === choice}
              onSelect={setChoice}
            />
          ))}
        </View>
      </ScrollView>
      <View style={styles.actions}>
        <Pressable activeOpacity={0.7} style={[styles.button, styles.cancel]} onPress={onClose}>
          <Text style={styles.buttonText}>Cancel</Text>
        </Pressable>
        <Pressable
          activeOpacity={0.7}
          aria-label="Save"
          disabled={isSaving}
          style={[styles.button, styles.save, isSaving && styles.saving]}
          onPress={save}
        >
          {isSaving ? (
            <Loader size="medium" color={palette.white} />
          ) : (
            <Text style={[styles.buttonText, styles.saveText]}>Save</Text>
          )}
        </Pressable>
      </View>
    </Dialog>
  );
}

/**
 * Lives as long as the modal component, not the sheet, so its state remains while the sheet is
 * closed. `close` is called after a successful save and not after a failed one.
 */
function useLanguageChoice(
  isOpen: boolean,
  languages: readonly ChatLanguage[] | null | undefined,
  close: () => void,
) {
  const selectedLanguage = useLanguageStore((state) => state.selectedLanguage);
  // Merely a start value: later changes of the store do not reach `choice` by themselves.
  const [choice, setChoice] = useState(selectedLanguage);
  const [isSaving, setIsSaving] = useState(false);

  // Only the opening chooses for the user: a choice outlives its failed save.
  const [wasOpen, setWasOpen] = useState(false);
  // State is set while rendering, so React renders again before the sheet could show an outdated
  // choice; updating `wasOpen` keeps this to once per change. Suppose the server marks `hi` and
  // the user picks `en`, then cancels: the next opening starts at `hi` again. During a running
  // save the choice is left as it is.
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen && !isSaving) setChoice(currentLanguage(languages ?? [], selectedLanguage));
  }

  const save = async () => {
    setIsSaving(true);
    try {
      // Written before the request and not taken back on failure. The hook renders again through
      // the store, but the choice stays, since no opening took place.
      useLanguageStore.getState().setLanguage(choice);
      await apiService.setLanguage(choice);
      // Reached only once the server has accepted; a rejected request jumps to the toast, past
      // closing, event and restart.
      close();
      emitLanguageChangedEvent({ language: choice });
      // Nothing cancels this timer, so the restart comes even if the modal has unmounted by then.
      setTimeout(() => restartApp('language-change'), RESTART_DELAY_MS);
    } catch {
      emitToastEvent(FAILURE);
    }
    // Runs after success and failure alike, since the `catch` does not rethrow, and makes Save
    // usable again.
    setIsSaving(false);
  };

  return { choice, setChoice, isSaving, save };
}

/** The server's word counts for more than what this device saved. */
export function currentLanguage(languages: readonly ChatLanguage[], saved: string): string {
  // If the server marks `hi` and the device saved `en`, the result is `hi`; with no mark it is
  // `en`. An empty `saved` falls through `||` to the first language listed, and an empty list
  // gives an empty string.
  return (
    languages.find((option) => option.is_selected)?.value ?? (saved || languages[0]?.value || '')
  );
}

/**
 * With `flexGrow: 0` the list is no taller than its cards, so the sheet fits a few languages
 * closely; with many it stops at 90% and the list scrolls between header and buttons.
 */
const styles = StyleSheet.create({
  card: {
    maxHeight: '90%',
    padding: spacing.md,
    paddingBottom: spacing.lg,
    borderTopLeftRadius: theme.borderRadius.xl,
    borderTopRightRadius: theme.borderRadius.xl,
    backgroundColor: theme.colors.background,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: {
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: S(17),
    color: theme.colors.text,
  },
  scroller: { flexGrow: 0, marginVertical: spacing.md },
  options: { gap: S(10) },
  actions: { flexDirection: 'row', gap: S(12) },
  button: {
    flex: 1,
    minHeight: BUTTON_HEIGHT,
    borderRadius: theme.borderRadius.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { backgroundColor: palette.ctaBackground },
  save: { backgroundColor: theme.colors.primary },
  saving: { opacity: 0.7 },
  buttonText: {
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: S(15),
    color: theme.colors.text,
  },
  saveText: { color: palette.white },
});
