import { palette } from './palette';

const darkStory = {
  blockquoteBorder: '#2978EB',
  blockquoteBg: '#151A20',
  emText: '#C0C0C0',
  text: '#FFFFFF',
  title: '#FFFFFF',
  cardBg: '#1A1A1A',
  cardAvatarBorder: 'rgba(255,255,255,0.08)',
  cardTitle: '#FFFFFF',
  cardBodyText: '#FFFFFF',
  gradientA: '#EE55FF',
  gradientB: '#2F80FF',
  gradientC: '#26DD89',
};

const lightStory: typeof darkStory = {
  ...darkStory,
  blockquoteBg: '#EFF6FF',
  emText: '#636564',
  text: palette.neutral[1000],
  title: palette.black,
  cardBg: palette.white,
  cardAvatarBorder: 'rgba(0,0,0,0.12)',
  cardTitle: palette.black,
  cardBodyText: palette.black,
};

/** Of story turns and of the cards that suggest a reply to them. */
export function getStoryColors(isDark: boolean) {
  return isDark ? darkStory : lightStory;
}

/** A flat frame, in place of a card's gradient. */
export function getSuggestionFallbackColors(isDark: boolean): readonly [string, string, string] {
  const line = isDark ? 'rgba(255,255,255,0.08)' : 'rgba(0,0,0,0.08)';
  return [line, line, line];
}

/** Of the bars that stand for a suggestion's text while it loads. */
export function getSkeletonShimmerColors(isDark: boolean) {
  return isDark
    ? { onCard: 'rgba(255,255,255,0.10)', onBubble: 'rgba(255,255,255,0.22)' }
    : { onCard: 'rgba(0,0,0,0.08)', onBubble: 'rgba(255,255,255,0.30)' };
}
