/*
 * Renders one text tip: a picture in a fixed slot, with a title and a subtitle beside it. The
 * picture comes from the tip's own icon when that is remote, and otherwise from the built-in
 * drawings by the tip's place in the list.
 */
import { StyleSheet, View } from 'react-native';
import { isSvgUrl } from '@/components/icons/RemoteIcon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { RemoteSvgImage } from '@/components/images/RemoteSvgImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { isRemoteIcon } from './promptTipRows';
import { TIP_DRAWINGS } from './tipDrawings';

const ART_SLOT = S(40);

interface PromptTipIconProps {
  /** Its place among the text tips. */
  index: number;
  icon: string | null;
}

interface PromptTipRowProps extends PromptTipIconProps {
  title: string;
  subtitle: string;
}

export function PromptTipRow({ index, icon, title, subtitle }: PromptTipRowProps) {
  // The slot keeps its width even when there is no picture, so the texts of all rows line up.
  // Screen readers skip it and read only the texts.
  return (
    <View style={styles.row}>
      <View style={styles.slot} aria-hidden>
        <PromptTipIcon index={index} icon={icon} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
    </View>
  );
}

function PromptTipIcon({ index, icon }: PromptTipIconProps) {
  if (icon && isRemoteIcon(icon)) {
    // An SVG is given its size in numbers, while other images fill the slot and are fitted inside
    // it without cropping.
    return isSvgUrl(icon) ? (
      <RemoteSvgImage uri={icon} width={ART_SLOT} height={ART_SLOT} />
    ) : (
      <OptimizedImage uri={icon} resizeMode="contain" style={StyleSheet.absoluteFill} />
    );
  }
  // Reached without an icon and also with one that is not remote. A place that has no drawing
  // leaves the slot empty.
  const Drawing = TIP_DRAWINGS[index];
  return Drawing ? <Drawing /> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: S(12), paddingHorizontal: spacing.md },
  slot: { width: ART_SLOT, height: ART_SLOT, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { ...typographyTokens.para2Demi, color: palette.white },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[300] },
});
