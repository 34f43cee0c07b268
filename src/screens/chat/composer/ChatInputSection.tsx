import type { RefObject } from 'react';
import { type TextInput, View } from 'react-native';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { WATCH_SCENE_CTA } from '@/config/sharedCopy';
import { V } from '@/platform/display/scaling';
import type { BotType } from '@/services/chat/botTypes';
import { palette } from '@/theme/palette';
import type { ThemeMode } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { type Draft, useDraftText } from '../exchange/draft';
import { type ChatFlags, isInlineLayout, resolveReplyLayout } from '../messages/chatFlags';
import { useStorySuggestionsStore } from '../replies/storySuggestionsStore';
import { ChatInput } from './ChatInput';
import { CtaButton } from './CtaButton';
import type { OnRecording } from './voice/VoiceRecorder';

export interface ChatInputSectionProps {
  inputRef: RefObject<TextInput | null>;
  botType: BotType;
  chatFlags: ChatFlags;
  draft: Draft;
  disclaimer?: string | null;
  messageSuggestions: readonly string[];
  isLoadingSuggestions: boolean;
  shouldCloseSuggestions: number;
  /** The chat waits until the scene's video has been watched. */
  disableChatForScene?: boolean;
  /** Suggestions come after it. */
  isOpeningTold?: boolean;
  isSmartReplyMode?: boolean;
  haveSuggestionsFailed?: boolean;
  isFirstSmartReply?: boolean;
  /** Suggestions are on their way, in a chat that begins with picks. */
  isGeneratingReplyWithLimit?: boolean;
  isResponseGenerating?: boolean;
  isRegenerating?: boolean;
  handleInputChange(text: string): void;
  handleSend(): void;
  handleSendVoiceMessage: OnRecording;
  fetchSuggestions(): void;
  handleSuggestionSelect(text: string): void;
  handleSuggestionEdit(text: string): void;
  setAreSuggestionsVisible(areVisible: boolean): void;
  handlePlaySceneVideo(): void;
  /** The user has asked for the suggestions in the list. */
  onBulbEngage?: () => void;
  /** The user has asked for them in the panel. */
  onPanelRequest?: () => void;
}

/** The foot of a chat: the input bar over its disclaimer, or the way to the scene's video. */
export function ChatInputSection(props: ChatInputSectionProps) {
  const styles = useStyles();
  if (props.disableChatForScene) {
    return (
      <CtaButton
        {...WATCH_SCENE_CTA}
        showRightIcon={false}
        containerStyle={styles.watchScene}
        textStyle={styles.watchSceneText}
        onPress={props.handlePlaySceneVideo}
      />
    );
  }
  return (
    <View style={styles.composer}>
      <DraftInput {...props} />
      {props.disclaimer ? <Text style={styles.disclaimer}>{props.disclaimer}</Text> : null}
    </View>
  );
}

/** A typed key redraws from here down. */
function DraftInput(props: ChatInputSectionProps) {
  const { chatFlags, fetchSuggestions, onBulbEngage } = props;
  const { isRegenerating = false, isResponseGenerating = false, isSmartReplyMode = false } = props;
  const input = useDraftText(props.draft);
  // Suggestions that come late take nobody's words away.
  const mayWrite = props.haveSuggestionsFailed || input.trim() !== '';
  const hasCards = useStorySuggestionsStore(({ suggestions }) => suggestions.length > 0);
  const dismissed = useStorySuggestionsStore((cards) => cards.dismissed);
  const setDismissed = useStorySuggestionsStore((cards) => cards.setDismissed);
  const isWaiting = !mayWrite && (props.isGeneratingReplyWithLimit ?? false);
  const isInputDisabled = chatFlags.disableInput || isWaiting;
  const layout = resolveReplyLayout(chatFlags.replyGenerationLayout, props.botType);
  const isInline = isInlineLayout(layout);

  const onInlineBulbPress = () => {
    if (!hasCards || dismissed) onBulbEngage?.();
    if (hasCards) setDismissed(!dismissed);
    else fetchSuggestions();
  };

  return (
    <ChatInput
      inputRef={props.inputRef}
      input={input}
      onInputChange={props.handleInputChange}
      onSend={props.handleSend}
      onSendVoiceMessage={props.handleSendVoiceMessage}
      placeholderText={chatFlags.placeholderText}
      sttEnabled={chatFlags.sttEnabled}
      disabled={isInputDisabled || isRegenerating}
      allowActiveVoiceActionWhenDisabled={isRegenerating && !isInputDisabled}
      isReplyGenerationBlocked={isResponseGenerating || isRegenerating}
      autoReplyEnabled={chatFlags.autoReplyEnabled}
      hasUsefulBulb={props.isOpeningTold !== false && !props.haveSuggestionsFailed}
      messageSuggestions={props.messageSuggestions}
      isLoadingSuggestions={props.isLoadingSuggestions}
      onFetchSuggestions={fetchSuggestions}
      onSuggestionSelect={props.handleSuggestionSelect}
      onSuggestionEdit={props.handleSuggestionEdit}
      onSuggestionsVisibilityChange={props.setAreSuggestionsVisible}
      onPanelRequest={props.onPanelRequest}
      onCloseSuggestions={props.shouldCloseSuggestions}
      isSmartReplyMode={isSmartReplyMode}
      mustPick={isSmartReplyMode && !mayWrite}
      isFirstSmartReply={props.isFirstSmartReply ?? true}
      isInlineSuggestionsLayout={isInline}
      forceBulbGlow={isInline && hasCards && !dismissed}
      onBulbPressOverride={isInline ? onInlineBulbPress : undefined}
    />
  );
}

/** Darkens the wallpaper towards the bottom; the light colours need none. */
function getComposerGradient(mode: ThemeMode) {
  return mode === 'dark' && gradientBackground('linear-gradient(#0D0D0D00, #0D0D0Daa 90%)');
}

const useStyles = themedStyles(({ mode, colors, spacing, borderRadius, typography }) => ({
  composer: {
    ...getComposerGradient(mode),
    paddingBottom: V(2),
    borderTopLeftRadius: borderRadius.xl,
    borderTopRightRadius: borderRadius.xl,
  },
  disclaimer: {
    marginBottom: spacing.xs,
    paddingHorizontal: spacing.md,
    color: mode === 'light' ? palette.neutral[1000] : colors.text,
    fontSize: typography.fontSize.xxs,
    textAlign: 'center',
    opacity: 0.75,
  },
  watchScene: { justifyContent: 'center', marginHorizontal: spacing.md, marginBottom: spacing.md },
  watchSceneText: { color: colors.text, fontSize: typography.fontSize.md },
}));
