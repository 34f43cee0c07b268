/*
 * Gives the sheet its plain, outlined button by laying its own border and background over the
 * shared button style.
 */
import { StyleSheet } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { palette } from '@/theme/palette';
import { useSheetStyles } from './sheetStyles';

interface NeutralButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  focusable?: boolean;
}

export function NeutralButton(props: NeutralButtonProps) {
  // The shared style lets the button shrink beside another one in a row.
  const { button } = useSheetStyles();
  return <WideButton {...props} style={[button, styles.neutral]} />;
}

const styles = StyleSheet.create({
  neutral: {
    borderWidth: 1,
    borderColor: palette.neutral[900],
    backgroundColor: palette.background,
  },
});
