/*
 * Shows the age in a field that is pressed instead of typed in; the picking is left to the parent.
 * An age of 0 counts as none and brings up the prompt, in its label, text and colour alike.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { getInputTextStyle, styles } from './styles';

interface AgeSelectorProps {
  /** 0 while none is picked. */
  age: number;
  onPress: () => void;
}

export function AgeSelector({ age, onPress }: AgeSelectorProps) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>Age</Text>
      <Pressable
        aria-label={age > 0 ? `Age, ${age}` : 'Add your age'}
        activeOpacity={0.8}
        onPress={onPress}
        style={styles.ageField}
      >
        <Text style={getInputTextStyle(age > 0)}>{age > 0 ? age : 'Add your age'}</Text>
      </Pressable>
    </View>
  );
}
