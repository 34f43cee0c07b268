/*
 * Draws the description of a reel as text with links, bold and italic parts, followed by a toggle.
 * Collapsed, it shows only a beginning, and only the toggle or a link reacts to a press; expanded,
 * a press on the text itself closes it as well. The parent owns `isExpanded`, so `onToggle` has to
 * change it there.
 */
import { StyleSheet } from 'react-native';
import { TextLink } from '@/components/controls/TextLink';
import { Text } from '@/components/text/Text';
import { DESCRIPTION_TOGGLE } from '@/config/sharedCopy';
import { logger } from '@/platform/diagnostics/logger';
import { linesFor } from '@/platform/display/scaling';
import { appLinks } from '@/platform/links/appLinks';
import { isFollowedInText } from '@/services/links/textLink';
import { palette } from '@/theme/palette';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { linkAddress } from '@/values/linkAddress';
import { linkifyText, type TextSegment } from '@/values/linkifyText';

/**
 * Counted in the raw text, so stars and link addresses use it up too.
 */
const COLLAPSED_LENGTH = 70;

interface ReelDescriptionProps {
  text: string;
  botName: string;
  isExpanded: boolean;
  onToggle: () => void;
}

export function ReelDescription({ text, botName, isExpanded, onToggle }: ReelDescriptionProps) {
  const toggle = isExpanded ? DESCRIPTION_TOGGLE.less : DESCRIPTION_TOGGLE.more;
  return (
    <Text
      numberOfLines={linesFor(isExpanded ? 5 : 3)}
      style={styles.text}
      onPress={isExpanded ? onToggle : undefined}
      suppressHighlighting
    >
      {linkifyText(isExpanded ? text : beginningOf(text)).map(drawSegment)}
      {isExpanded && ' '}
      <TextLink aria-label={`${toggle} about ${botName}`} style={styles.toggle} onPress={onToggle}>
        {toggle}
      </TextLink>
    </Text>
  );
}

/** A star whose partner is cut off marks nothing. */
function beginningOf(text: string): string {
  // If the cut leaves "Meet *Riya, the", its one star is odd and the pattern removes it, giving
  // "Meet Riya, the". With an even count nothing changes. The pattern takes the last star, as no
  // other may follow it.
  const beginning = text.slice(0, COLLAPSED_LENGTH);
  const stars = beginning.split('*').length - 1;
  return stars % 2 === 0 ? beginning : beginning.replace(/\*([^*]*)$/, '$1');
}

function drawSegment(segment: TextSegment, key: number) {
  if (segment.type === 'text') return segment.value;
  if (segment.type === 'link') {
    // A link that may not be followed stays readable, as plain text.
    if (!isFollowedInText(segment.url)) return segment.value;
    return (
      <TextLink key={key} style={styles.link} onPress={() => open(linkAddress(segment.url))}>
        {segment.value}
      </TextLink>
    );
  }
  // The segment's type doubles as the name of its style, so a new type needs a style of the same
  // name.
  return (
    <Text key={key} style={styles[segment.type]}>
      {segment.value}
    </Text>
  );
}

/** A link's address always begins with "http". */
function open(url: string): void {
  // The press handler does not wait for the promise, so a failure has to be caught here.
  appLinks.open(url).catch((error) => logger.warn('Failed to open reel link', error));
}

const styles = StyleSheet.create({
  text: { ...typographyTokens.body3, color: palette.neutral[100], userSelect: 'none' },
  link: { textDecorationLine: 'underline' },
  italic: { fontStyle: 'italic' },
  bold: { fontFamily: FontFamily.basierCircle.semiBold, color: palette.white },
  toggle: { fontFamily: FontFamily.basierCircle.semiBold, color: palette.white },
});
