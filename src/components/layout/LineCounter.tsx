import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { countLines, type LineCountHandler } from './countLines';

interface LineCounterProps {
  /** The face and size of the text that is shown. */
  style: TextStyle & { lineHeight: number };
  maxFontSizeMultiplier?: number;
  onCount: LineCountHandler;
  children: ReactNode;
}

/** An unseen copy of a text, put beside the shortened one, that tells how many lines it needs. */
export function LineCounter({ style, onCount, ...text }: LineCounterProps) {
  return (
    <View aria-hidden style={styles.hidden}>
      <Text {...text} style={[style, styles.copy]} {...countLines(style.lineHeight, onCount)} />
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { alignSelf: 'stretch', height: 0, overflow: 'hidden' },
  copy: { position: 'absolute', left: 0, right: 0, paddingVertical: 0, userSelect: 'none' },
});
