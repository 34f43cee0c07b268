/*
 * Shows a full page for a bot that cannot be opened: its avatar beside a crossed-out circle, then
 * a title, a subtitle and a call to action. The texts and the action come from the given doc, so
 * the wording is not decided here. Avatar and name are optional. The only way out that this
 * component draws itself is the back button; what the action does is left to BotUnavailableCta.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Circle, Path } from 'react-native-svg';
import { LineIcon } from '@/components/icons/lineIcons';
import { AvatarOrInitial } from '@/components/images/AvatarOrInitial';
import { Text } from '@/components/text/Text';
import { BotUnavailableCta } from '@/navigation/links/BotUnavailableCta';
import { S } from '@/platform/display/scaling';
import type { BotUnavailableDoc } from '@/services/chat/unavailableBot';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { OverlaidStatusBar } from '../OverlaidStatusBar';
import { RoundBackButton } from '../roundButtons';

interface BotUnavailableProfileProps {
  /**
   * Supplies the title, the subtitle and the action; all three are rendered without a check, so
   * the doc must be complete.
   */
  doc: BotUnavailableDoc;
  /**
   * May be null or absent, in which case the name is there for AvatarOrInitial to draw on.
   */
  avatarUri?: string | null;
  name?: string;
  onBack: () => void;
}

/**
 * One size for the avatar and the badge, so they stay a matching pair; the badge's radius is
 * derived from it as half.
 */
const CIRCLE = S(56);

export function BotUnavailableProfile({
  doc,
  avatarUri,
  name,
  onBack,
}: BotUnavailableProfileProps) {
  // The back button is placed absolutely, so it needs the inset added by hand: an inset of 47 puts
  // it at 47 + S(8).
  const { top } = useSafeAreaInsets();
  // The stroke in the badge runs from 5.3 to 18.7 on both axes. Its ends lie 6.7 from the centre
  // at 12 each way, about 9.5 along the diagonal, so they just meet the circle of radius 9.5.
  // Changing the radius means changing the path too.
  return (
    <View testID="bot_unavailable_profile" style={styles.page}>
      <OverlaidStatusBar />
      <RoundBackButton
        label="Go back"
        fill={palette.transparent}
        arrowSize={S(16)}
        onPress={onBack}
        style={[styles.back, { top: top + S(8) }]}
      />
      <View style={styles.circles}>
        <AvatarOrInitial
          avatar={avatarUri}
          name={name}
          size={CIRCLE}
          style={styles.avatar}
          initialStyle={styles.title}
        />
        <View style={styles.badge}>
          <LineIcon size={S(26)} color={palette.neutral[300]} width={1.8}>
            <Circle cx={12} cy={12} r={9.5} />
            <Path d="m5.3 5.3 13.4 13.4" />
          </LineIcon>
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
 * The negative margin slides the badge S(6) over the avatar, and as the later sibling it is drawn
 * on top. The title style also dresses the avatar's initial, so a change to it shows in both
 * places.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: S(32),
    backgroundColor: palette.neutral[1000],
  },
  back: { position: 'absolute', left: S(16) },
  circles: { flexDirection: 'row', marginBottom: S(16) },
  avatar: { backgroundColor: palette.neutral[900] },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    marginLeft: -S(6),
    borderRadius: CIRCLE / 2,
    backgroundColor: palette.background,
  },
  title: { ...typographyTokens.heading1, color: palette.white, textAlign: 'center' },
  subtitle: {
    ...typographyTokens.body1,
    marginVertical: S(8),
    color: palette.neutral[500],
    textAlign: 'center',
  },
});
