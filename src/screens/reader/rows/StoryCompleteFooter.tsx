/*
 * Closes the novel with a heading, a card about the bot and its creator, and the button that
 * starts a chat. The data arrives as props from ReadMessageRow; missing parts are left out or
 * replaced by a default, so the footer can be drawn with few details known. Its measured height
 * goes back up through onFooterLayout, and both presses are callbacks, so it holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { WideButton } from '@/components/controls/WideButton';
import { Icon } from '@/components/icons/Icon';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { Text } from '@/components/text/Text';
import { heightFor, linesFor, S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import type { NovelMeta } from '../novelPage';
import { ReaderAvatar } from '../ReaderAvatar';
import type { NovelBot } from '../reading';
import { getReadScreenCtaLabel, viewsText } from './rowRules';

/**
 * The schema lets the creator be missing; CreatorStrip is drawn once that has been ruled out.
 */
type Creator = NonNullable<NovelMeta['creator']>;

interface StoryCompleteFooterProps {
  bot: NovelBot;
  bottomInset: number;
  ctaLabel?: string;
  closingText?: string;
  creator?: Creator;
  footerHeader?: string;
  viewsCount?: number;
  onFooterLayout: (height: number) => void;
  onStartChat: () => void;
  onSharePress: () => void;
}

/** A novel's last row. */
export function StoryCompleteFooter({
  bot,
  bottomInset,
  ctaLabel,
  closingText,
  creator,
  footerHeader,
  viewsCount,
  onFooterLayout,
  onStartChat,
  onSharePress,
}: StoryCompleteFooterProps) {
  // An unknown count gives an empty string and hides the line, while a count of 0 is shown as
  // "Views 0".
  const views = viewsText(viewsCount);
  // The reported height includes the bottom inset plus V(12) of padding, so it changes with the
  // inset. An empty footerHeader falls back to the default heading. A ctaLabel of blanks alone is
  // trimmed to nothing and gives way to a label made from the bot's name: "Alpha : Beta" becomes
  // "Chat with Alpha".
  return (
    <View
      testID="read_footer"
      onLayout={({ nativeEvent }) => onFooterLayout(nativeEvent.layout.height)}
      style={[styles.footer, { paddingBottom: bottomInset + V(12) }]}
    >
      <View style={styles.row}>
        <View style={styles.leftLine} />
        <Text role="heading" aria-level={2} style={styles.title}>
          {footerHeader || '🎉 Story Complete'}
        </Text>
        <View style={styles.rightLine} />
      </View>
      <View style={styles.card}>
        <View style={styles.row}>
          <ReaderAvatar avatar={bot.avatar} name={bot.name} size={S(56)} />
          <View style={styles.lines}>
            <Text numberOfLines={linesFor(2)} style={typographyTokens.heading3}>
              {bot.name}
            </Text>
            {views !== '' && (
              <View style={styles.views}>
                <Icon name="eye" size={S(14)} color={theme.colors.textSecondary} />
                <Text style={styles.detail}>{`Views ${views}`}</Text>
              </View>
            )}
          </View>
          <Pressable
            aria-label="Share"
            activeOpacity={0.7}
            onPress={onSharePress}
            style={styles.share}
          >
            <ShareIcon width={S(17)} height={S(15)} />
          </Pressable>
        </View>
        {closingText ? <Text style={styles.closing}>{closingText}</Text> : null}
        {creator && <CreatorStrip {...creator} />}
      </View>
      <WideButton
        title={ctaLabel?.trim() || getReadScreenCtaLabel(bot.name)}
        onPress={onStartChat}
        style={styles.button}
        textStyle={styles.buttonTitle}
      />
    </View>
  );
}

/**
 * Name and location are optional on their own, so a creator with neither still gets its avatar.
 * The ternaries yield null for an empty string, where && would place the string itself in a View.
 */
function CreatorStrip({ name, avatar, location }: Creator) {
  return (
    <View style={[styles.row, styles.strip]}>
      <ReaderAvatar avatar={avatar} name={name} size={S(40)} />
      <View style={styles.lines}>
        {name ? (
          <Text
            numberOfLines={linesFor(1)}
            style={typographyTokens.body3Strong}
          >{`Creator : ${name}`}</Text>
        ) : null}
        {location ? (
          <Text numberOfLines={linesFor(1)} style={styles.detail}>{`Location : ${location}`}</Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The side names the direction in which the white fades out. The left line fades to the left and
 * the right line to the right, so both are brightest next to the heading.
 */
const lineFading = (side: 'left' | 'right') => ({
  flex: 1,
  height: 1,
  ...gradientBackground(`linear-gradient(to ${side}, #FFFFFF66, #FFFFFF00)`),
});

/**
 * The lines style takes the free width, which pushes the share button to the right end of its row.
 * The strip style adds just a surface, as it is combined with row for the direction and gap.
 */
const styles = StyleSheet.create({
  footer: { gap: V(14), paddingTop: V(18) },
  row: { flexDirection: 'row', alignItems: 'center', gap: S(12) },
  leftLine: lineFading('left'),
  rightLine: lineFading('right'),
  title: { ...typographyTokens.body2Strong, flexShrink: 1, textAlign: 'center' },
  card: {
    gap: V(12),
    padding: S(14),
    borderWidth: 1,
    borderColor: theme.colors.cardBorderLight,
    borderRadius: theme.borderRadius.xl,
    backgroundColor: theme.colors.cardOverlayDark,
  },
  lines: { flex: 1, gap: spacing.xs },
  views: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  detail: { ...typographyTokens.body3, color: theme.colors.textSecondary },
  share: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(40),
    height: S(40),
    borderRadius: S(20),
    backgroundColor: theme.colors.buttonOverlayLight,
  },
  closing: { ...typographyTokens.para2, color: palette.neutral[200] },
  strip: {
    padding: S(10),
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.overlayLight,
  },
  button: {
    minHeight: heightFor(44),
    paddingHorizontal: spacing.md,
    backgroundColor: palette.white,
  },
  buttonTitle: {
    ...typographyTokens.body1Strong,
    color: palette.neutral[1000],
    textAlign: 'center',
  },
});
