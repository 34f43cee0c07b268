/*
 * Shows the FAQ entries of the stored user config as cards that open and close. The screen alone
 * knows which card is open and keeps it as a single index, so opening one card closes the one
 * before. The cards hold no state: they draw what they are given and report a press.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { SettingsPage } from '@/screens/settings/SettingsPage';
import { useStoredUserConfig } from '@/screens/settings/useStoredUserConfig';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { type FaqEntry, faqEntriesOf } from './faqEntries';

export function FAQScreen() {
  const config = useStoredUserConfig();
  // An undefined config leaves the page empty. A null config, or one without a list, goes on to
  // `faqEntriesOf` and brings the built-in entries.
  const entries = config === undefined ? [] : faqEntriesOf(config?.faqs);
  const [openIndex, setOpenIndex] = useState<number | null>(null);
  // With card 2 open, a press on 2 sets null and closes it, while a press on 0 sets 0, which opens
  // 0 and closes 2 in one step.
  const toggleExpand = (index: number) => setOpenIndex(index === openIndex ? null : index);

  return (
    <SettingsPage title="FAQs">
      <ScrollView contentContainerStyle={styles.content}>
        {entries.map((item, index) => (
          <FAQItem
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and questions may repeat
            key={index}
            item={item}
            isExpanded={index === openIndex}
            onPress={() => toggleExpand(index)}
          />
        ))}
      </ScrollView>
    </SettingsPage>
  );
}

interface FAQItemProps {
  item: FaqEntry;
  isExpanded: boolean;
  onPress: () => void;
}

/**
 * The answer is mounted only while the card is expanded, so a closed card takes no more height
 * than its question.
 */
function FAQItem({ item, isExpanded, onPress }: FAQItemProps) {
  return (
    <View testID="faq_entry" style={styles.card}>
      <Pressable
        activeOpacity={0.7}
        aria-expanded={isExpanded}
        onPress={onPress}
        style={styles.head}
      >
        <Text style={styles.question}>{item.question}</Text>
        <Icon
          name={isExpanded ? 'chevron-up' : 'chevron-down'}
          size={S(24)}
          color={theme.colors.text}
        />
      </Pressable>
      {isExpanded && <Text style={styles.answer}>{item.answer}</Text>}
    </View>
  );
}

/**
 * Two more hex digits after the colour set its opacity: 20 is 32 of 255, about 13 %. This needs a
 * text colour written with six hex digits.
 */
const BORDER = `${theme.colors.text}20`;

const styles = StyleSheet.create({
  content: { gap: spacing.sm, padding: spacing.md },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: BORDER,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.surface,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    // The card would cut off a focus ring that lies outside.
    borderRadius: theme.borderRadius.lg,
    outlineOffset: -2,
  },
  question: { ...globalStyles.body, ...globalStyles.textSemibold, flex: 1 },
  answer: {
    ...globalStyles.body,
    padding: spacing.md,
    borderTopWidth: 1,
    borderTopColor: BORDER,
    color: theme.colors.textSecondary,
  },
});
