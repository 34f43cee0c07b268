import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Waveform } from '@/components/waveform/Waveform';
import { S } from '@/platform/display/scaling';
import {
  ChatInputSection,
  type ChatInputSectionProps,
} from '@/screens/chat/composer/ChatInputSection';
import { CtaButton } from '@/screens/chat/composer/CtaButton';
import { createDraft } from '@/screens/chat/exchange/draft';
import { mapChatFlags } from '@/screens/chat/messages/chatFlags';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import type { GallerySection } from './section';

export const composerSections: GallerySection[] = [{ title: 'Composer', Content: Composers }];

const FLAGS = mapChatFlags({ reply_generation_enabled: true });
const SUGGESTIONS = ['*I look up.* "Is that Saturn?"', 'Tell me more. '.repeat(9)];
const LEVELS = Array.from({ length: 40 }, (_, index) => -26 + 12 * Math.sin(index * 0.9));

const STATES: Record<string, Partial<ChatInputSectionProps>> = {
  'Waits for the scene’s video': { disableChatForScene: true },
  Idle: { disclaimer: 'A disclaimer stands here.' },
  'An answer is on its way': { isResponseGenerating: true },
  Regenerating: { isRegenerating: true },
  'Picks are loading': { isSmartReplyMode: true, isLoadingSuggestions: true },
  'No picks came': { isSmartReplyMode: true, isFirstSmartReply: false, messageSuggestions: [] },
};

function Composers() {
  return (
    <ChatThemeProvider>
      <States />
    </ChatThemeProvider>
  );
}

function States() {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      {Object.entries(STATES).map(([name, state]) => (
        <View key={name}>
          <Text style={styles.caption}>{name}</Text>
          <Composer {...state} />
        </View>
      ))}
      <View style={styles.others}>
        <CtaButton text="A plain wide button" onPress={ignore} />
        <Waveform
          levels={LEVELS}
          width={S(240)}
          height={S(32)}
          progress={0.4}
          progressColor={palette.neutral[500]}
        />
      </View>
    </View>
  );
}

function Composer(state: Partial<ChatInputSectionProps>) {
  const [draft] = useState(() => createDraft('gallery'));
  const write = (text: string) => draft.setState({ text });
  const inputRef = useRef<TextInput>(null);
  return (
    <ChatInputSection
      inputRef={inputRef}
      botType="challenger"
      chatFlags={FLAGS}
      draft={draft}
      messageSuggestions={SUGGESTIONS}
      isLoadingSuggestions={false}
      shouldCloseSuggestions={0}
      handleInputChange={write}
      handleSuggestionEdit={write}
      handleSend={() => write('')}
      handleSendVoiceMessage={ignore}
      handleSuggestionSelect={ignore}
      handlePlaySceneVideo={ignore}
      fetchSuggestions={ignore}
      setAreSuggestionsVisible={ignore}
      {...state}
    />
  );
}

function ignore() {}

const useStyles = themedStyles(({ colors }) => ({
  page: { alignSelf: 'stretch', gap: spacing.sm, backgroundColor: colors.background },
  caption: { ...typographyTokens.body3, padding: spacing.sm, color: colors.textSecondary },
  others: { gap: spacing.md, padding: spacing.md },
}));
