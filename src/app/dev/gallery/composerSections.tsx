/*
 * The chat composer is drawn once for each entry of a table of modes, one below another, so that
 * its states can be compared at a glance. A table entry gives a mode and, if needed, some
 * overrides for the suggested replies; `Composer` fills in the remaining props with samples and
 * callbacks that do nothing. Typing is real, though: each composer has its own draft, which its
 * input writes to. The whole page sits in a `ChatThemeProvider`, so the provider must stay above
 * `States`, where the styles are read.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Waveform } from '@/components/waveform/Waveform';
import { S } from '@/platform/display/scaling';
import { ChatInputSection } from '@/screens/chat/composer/ChatInputSection';
import { CtaButton } from '@/screens/chat/composer/CtaButton';
import type { SuggestedReplies } from '@/screens/chat/composer/chatInputProps';
import type { ComposerMode } from '@/screens/chat/composer/composerMode';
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
/**
 * One short suggestion with both action and speech, and one long one, "Tell me more. " nine times
 * over, which makes 126 characters.
 */
const SUGGESTIONS = ['*I look up.* "Is that Saturn?"', 'Tell me more. '.repeat(9)];
/**
 * Forty levels on a sine wave around -26, so they stay between -38 and -14. Index 0 gives -26, and
 * index 1 gives -26 + 12 × sin(0.9), about -16.6.
 */
const LEVELS = Array.from({ length: 40 }, (_, index) => -26 + 12 * Math.sin(index * 0.9));

const PICKING: ComposerMode = { name: 'picking', isAnswering: false };

/**
 * The key is both the caption and the React key, and the entries appear in the order written here.
 * The second item of a pair holds just the reply props that differ from the defaults in
 * `Composer`.
 */
const STATES: Record<string, [ComposerMode, Partial<SuggestedReplies>?]> = {
  'Waits for the scene’s video': [{ name: 'scene' }],
  Idle: [{ name: 'writing', isAnswering: false }],
  'An answer is on its way': [{ name: 'writing', isAnswering: true }],
  Regenerating: [{ name: 'regenerating' }],
  'Picks are loading': [PICKING, { picks: 'first', isLoading: true }],
  'No picks came': [PICKING, { picks: 'next', texts: [] }],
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
      {Object.entries(STATES).map(([name, [mode, replies]]) => (
        <View key={name}>
          <Text style={styles.caption}>{name}</Text>
          <Composer mode={mode} replies={replies} />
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

/**
 * `props.replies` is spread last, so it wins over the defaults: "No picks came" replaces the
 * sample texts with an empty list, while "Picks are loading" keeps the sample texts and turns on
 * `isLoading`. An entry without overrides spreads undefined, which adds nothing.
 */
function Composer(props: { mode: ComposerMode; replies?: Partial<SuggestedReplies> }) {
  // The initializer function runs on the first render only, so the draft and its text survive
  // later renders. Calling `createDraft` directly in the body would make a new draft on every
  // render.
  const [draft] = useState(() => createDraft('gallery'));
  // Typing, editing a suggestion and sending all go through here; sending just writes an empty
  // text.
  const write = (text: string) => draft.setState({ text });
  const inputRef = useRef<TextInput>(null);
  return (
    <ChatInputSection
      inputRef={inputRef}
      mode={props.mode}
      chatFlags={FLAGS}
      draft={draft}
      disclaimer="A disclaimer stands here."
      onInputChange={write}
      onSend={() => write('')}
      onSendVoiceMessage={ignore}
      onWatchScene={ignore}
      replies={{
        areInline: false,
        areOffered: true,
        texts: SUGGESTIONS,
        isLoading: false,
        closeCount: 0,
        onFetch: ignore,
        onSelect: ignore,
        onEdit: write,
        onPanelChange: ignore,
        ...props.replies,
      }}
    />
  );
}

function ignore() {}

const useStyles = themedStyles(({ colors }) => ({
  page: { alignSelf: 'stretch', gap: spacing.sm, backgroundColor: colors.background },
  caption: { ...typographyTokens.body3, padding: spacing.sm, color: colors.textSecondary },
  others: { gap: spacing.md, padding: spacing.md },
}));
