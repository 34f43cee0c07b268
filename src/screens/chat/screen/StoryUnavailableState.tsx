/*
 * Fills the list's place when a story cannot be opened. The bot's avatar and a badge with a
 * struck-through book stand side by side, with a heading, a line of text and a call to action
 * below. The words and the action come from the doc, while the bot gives just the picture and its
 * initial, so the notice still works without a bot.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { Text } from '@/components/text/Text';
import { BotUnavailableCta } from '@/navigation/links/BotUnavailableCta';
import { S, V } from '@/platform/display/scaling';
import type { ChatBot } from '@/services/chat/chatBot';
import type { BotUnavailableDoc } from '@/services/chat/unavailableBot';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';

const AVATAR_SIZE = S(44);
/**
 * As large as the avatar. The badge is pulled 5 units over it, so the pair is 44 + 44 - 5 = 83
 * units wide before scaling.
 */
const BADGE_SIZE = S(44);

interface StoryUnavailableStateProps {
  /**
   * Just the two fields used for the avatar are asked for. Without a bot both are passed on as
   * undefined.
   */
  bot?: Pick<ChatBot, 'name' | 'avatar'>;
  doc: BotUnavailableDoc;
}

export function StoryUnavailableState({ bot, doc }: StoryUnavailableStateProps) {
  const styles = useStyles();
  return (
    <View testID="story_unavailable_state" style={styles.room}>
      <View style={styles.pictures}>
        <AvatarOrInitial
          avatar={bot?.avatar}
          name={bot?.name}
          size={AVATAR_SIZE}
          style={styles.avatar}
          initialStyle={styles.initial}
        />
        <View style={styles.badge}>
          <StruckBookDrawing />
        </View>
      </View>
      <Text role="heading" style={styles.title}>
        {doc.title}
      </Text>
      <Text style={styles.subtitle}>{doc.subtitle}</Text>
      <BotUnavailableCta cta={doc.cta} />
    </View>
  );
}

/**
 * The strike is drawn twice, and SVG paints later paths over earlier ones. The wide dark line
 * comes first and the coloured one on top, which leaves (5.5 - 2) / 2 = 1.75 units of dark on each
 * side. That dark is the badge's own colour, so it looks like a gap cut into the book.
 */
function StruckBookDrawing() {
  // Without as const these values would widen to string, which the typed props of Path do not
  // take.
  const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
  // The paths are written on a grid of 44 by 44 and scale with the badge. The drawing is hidden
  // from screen readers, as the heading beside it carries the meaning.
  return (
    <Svg aria-hidden width={BADGE_SIZE} height={BADGE_SIZE} viewBox="0 0 44 44">
      <Path
        {...line}
        d="M22 16.5c-2.6-2-6.2-2.4-10-2v14c3.8-.4 7.4 0 10 2 2.6-2 6.2-2.4 10-2v-14c-3.8-.4-7.4 0-10 2v14"
        stroke={palette.neutral[100]}
        strokeWidth={1.8}
      />
      <Path {...line} d="m12 11 20 22" stroke={palette.neutral[900]} strokeWidth={5.5} />
      <Path {...line} d="m12 11 20 22" stroke={palette.primary[400]} strokeWidth={2} />
    </Svg>
  );
}

/**
 * The badge is dark in both themes, so its drawing uses fixed palette colours. The title does
 * follow the mode: the theme's text colour on light, white otherwise.
 */
const useStyles = themedStyles(({ mode, colors, typography: { tokens } }) => ({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: S(24) },
  pictures: { flexDirection: 'row' },
  avatar: { backgroundColor: colors.chatInputBackground },
  initial: { ...tokens.heading3, color: colors.primary },
  badge: { marginLeft: -S(5), borderRadius: BADGE_SIZE / 2, backgroundColor: palette.neutral[900] },
  title: {
    ...tokens.heading1,
    maxWidth: S(320),
    marginTop: V(16),
    color: mode === 'light' ? colors.text : palette.white,
    textAlign: 'center',
  },
  subtitle: {
    ...tokens.body1,
    maxWidth: S(280),
    marginTop: V(8),
    color: colors.textSecondary,
    textAlign: 'center',
  },
}));
