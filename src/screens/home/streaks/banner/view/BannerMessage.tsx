/*
 * Draws the banner's message: a leading icon, a title line and a subtitle line. Each line goes
 * through `BannerCopy`, which hands its pieces to `Run`, and that picks a coin, an arrow or text.
 * Whether the text is enlarged is settled once, when the module loads, and decides whether the
 * leading icon and the arrows are drawn.
 */
import { type TextStyle, View } from 'react-native';
import { CoinIcon } from '@/components/icons/CoinIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { BANNER_LINES } from '@/screens/home/chrome/bannerMotion';
import type { CopyRun } from '../offer/bannerCopy';
import type { StreakBannerVariantConfig } from '../offer/variants';
import { StreakArrowRight } from './StreakArrowRight';
import { copyStyles, streakBannerStyles as styles } from './streakBannerStyles';

/** Enlarged, the words need the room of icon and arrow. */
const IS_ENLARGED = BANNER_LINES > 1;
const COIN_SIZE = S(13);
const LEADING_COIN_SIZE = S(20);
/**
 * The path has to be a literal, because the bundler finds the image by reading this call.
 */
const BROKEN_COIN = require('@/assets/streaks/streak-broken-coin.webp');

/** The icon and the two lines. The button under them takes their presses and speaks their text. */
export function BannerMessage({ config }: { config: StreakBannerVariantConfig }) {
  const { title, subtitle } = copyStyles(config);
  // The icon is drawn in one of two places below, never in both.
  const isIconInTitle = config.leadingIconPlacement === 'title';
  const icon = !IS_ENLARGED && <BannerLeadingIcon kind={config.leadingIcon} />;

  return (
    <View aria-hidden style={styles.message}>
      {!isIconInTitle && icon}
      <View style={[styles.copy, config.alignment === 'center' && styles.copyCentered]}>
        <View style={[styles.line, styles.titleLine]}>
          {isIconInTitle && icon}
          <BannerCopy text={config.title} runs={config.titleRuns} textStyle={title} />
        </View>
        <View style={[styles.line, styles.subtitleRow]}>
          {config.subtitleCoin && <Coin size={COIN_SIZE} />}
          <BannerCopy text={config.subtitle} runs={config.subtitleRuns} textStyle={subtitle} />
        </View>
      </View>
    </View>
  );
}

interface BannerCopyProps {
  text: string;
  runs: readonly CopyRun[] | undefined;
  textStyle: TextStyle;
}

/**
 * The default covers only missing runs, drawing the plain text as a single piece; an empty list
 * would draw nothing.
 */
function BannerCopy({ text, runs = [{ kind: 'text', value: text }], textStyle }: BannerCopyProps) {
  return (
    <View style={[styles.line, styles.shrinking]}>
      {runs.map((run, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: runs keep no state.
        <Run key={index} run={run} textStyle={textStyle} />
      ))}
    </View>
  );
}

function Run({ run, textStyle }: { run: CopyRun; textStyle: TextStyle }) {
  if (run.kind === 'coin') return <Coin size={COIN_SIZE} />;
  if (run.kind === 'arrow') {
    // The arrow takes the colour of the text that it follows.
    return IS_ENLARGED ? null : (
      <StreakArrowRight color={textStyle.color} style={styles.copyArrow} />
    );
  }
  // A single sign, such as an arrow, cannot be shortened.
  const fit = run.value.length > 1 ? styles.shrinking : styles.rigid;
  // The text is tidied in two passes: longer blanks and line breaks become one blank, then a blank
  // at either end becomes one that does not collapse. The order matters, since the second pass
  // replaces a single character at each end: two blanks before "coins" first become one, which is
  // then kept beside the coin.
  return (
    <Text numberOfLines={BANNER_LINES} style={[textStyle, fit]}>
      {/* A browser drops plain blanks at the ends of a text, so beside a coin. */}
      {run.value.replace(/\s{2,}|\n/g, ' ').replace(/^\s|\s$/g, '\u00A0')}
    </Text>
  );
}

function BannerLeadingIcon({ kind }: { kind: StreakBannerVariantConfig['leadingIcon'] }) {
  if (kind === 'flame') return <Text style={styles.leadingFlame}>🔥</Text>;
  if (kind === 'brokenCoin') {
    return <OptimizedImage source={BROKEN_COIN} resizeMode="contain" style={styles.brokenCoin} />;
  }
  // Reached when the config names no icon, as for a claim whose look has none.
  return <Coin size={LEADING_COIN_SIZE} />;
}

function Coin({ size }: { size: number }) {
  return <CoinIcon size={size} style={styles.rigid} />;
}
