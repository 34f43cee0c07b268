/*
 * Shows the stored contact details of the user, the ways to reach support, and a row that erases
 * all data. The texts come from the stored user config, and a row can be pressed only when there
 * is something to open. Erasing is kept apart in its own component, which asks for confirmation,
 * calls `eraseAllData` and holds the progress of that in its own state.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { eraseHistoryConfirmation } from '@/components/dialogs/confirmationCopy';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { openLink } from '@/components/webView/openLink';
import { S } from '@/platform/display/scaling';
import { SettingsPage } from '@/screens/settings/SettingsPage';
import { useStoredUserConfig } from '@/screens/settings/useStoredUserConfig';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { extractEmailFromMailto, mailtoLink } from '@/values/mailto';
import { eraseAllData } from './erasure';

export function AccountScreen() {
  // The config can be absent, as can its parts. The empty fallbacks here and on the next line let
  // the page render anyway: the info rows then drop out, and the support rows stay and show a
  // dash.
  const { user, support } = useStoredUserConfig() ?? {};
  const { email, whatsapp } = support ?? {};

  return (
    <SettingsPage title="Account Settings">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Card title="Your Info">
          {user?.phone ? <InfoRow label="Phone" value={user.phone} /> : null}
          {user?.email ? <InfoRow label="Email" value={user.email} /> : null}
          {user?.user_id ? <InfoRow label="User ID" value={String(user.user_id)} /> : null}
        </Card>
        <Card title="Support">
          <InfoRow
            label="Support"
            value={extractEmailFromMailto(email)}
            onPress={email ? () => openLink(mailtoLink(email)) : undefined}
          />
          <InfoRow
            label="WhatsApp"
            value={whatsapp ? 'Contact now' : ''}
            onPress={whatsapp ? () => openLink(whatsapp) : undefined}
          />
        </Card>
        <Text role="heading" style={styles.sectionTitle}>
          Actions
        </Text>
        <EraseRow />
      </ScrollView>
    </SettingsPage>
  );
}

/**
 * The children are laid out by the card's own `gap`, so rows carry no margins.
 */
function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.cardTitle}>
        {title}
      </Text>
      {children}
    </View>
  );
}

interface InfoRowProps {
  label: string;
  value: string;
  /**
   * Decides how the value is drawn: with a handler it becomes a pressable link, without one plain
   * text.
   */
  onPress?: () => void;
}

function InfoRow({ label, value, onPress }: InfoRowProps) {
  // `||` also catches the empty string, which the WhatsApp row passes when there is no link, so
  // that row reads '-'.
  const text = <Text style={styles.value}>{value || '-'}</Text>;
  return (
    <View style={styles.infoRow}>
      <Text style={styles.label}>{label}</Text>
      {onPress ? (
        <Pressable activeOpacity={0.7} hitSlop={spacing.xs} onPress={onPress} style={styles.link}>
          {text}
        </Pressable>
      ) : (
        text
      )}
    </View>
  );
}

/**
 * Moves from 'idle' to 'confirming' on a tap and to 'erasing' once confirmed. The dialog is open
 * in 'confirming' alone, and the row is dimmed and disabled in 'erasing' alone, so the two can't
 * overlap.
 */
function EraseRow() {
  const [step, setStep] = useState<'idle' | 'confirming' | 'erasing'>('idle');
  const erase = async () => {
    // Set before the wait: this closes the dialog and blocks the row, so a second tap can't start
    // another erasure meanwhile.
    setStep('erasing');
    // After a success the row stays disabled, since the sign-out is under way. Only a false result
    // makes it usable again; the failure toast, where one is due, has been sent by `eraseAllData`
    // itself.
    if (!(await eraseAllData())) setStep('idle');
  };

  return (
    <>
      <Pressable
        activeOpacity={0.7}
        testID="erase_all_data"
        disabled={step === 'erasing'}
        onPress={() => setStep('confirming')}
        style={[styles.card, styles.eraseRow, step === 'erasing' && styles.disabled]}
      >
        <Icon name="delete-sweep" size={S(24)} color={theme.colors.errorText} />
        <View style={globalStyles.flex1}>
          <Text style={styles.eraseTitle}>Erase All Data</Text>
          <Text style={styles.description}>Clear all chats and sign out</Text>
        </View>
        <Icon name="chevron-right" size={S(20)} color={theme.colors.textSecondary} />
      </Pressable>
      <ConfirmationModal
        {...eraseHistoryConfirmation}
        visible={step === 'confirming'}
        onClose={() => setStep('idle')}
        onConfirm={erase}
      />
    </>
  );
}

const { colors } = theme;

/**
 * The negative bottom margin of `sectionTitle` takes back part of the column's `gap`, which pulls
 * the heading towards the row it belongs to.
 */
const styles = StyleSheet.create({
  content: { gap: spacing.md, padding: spacing.md },
  card: { ...globalStyles.card, gap: S(10), backgroundColor: colors.cardBackground },
  cardTitle: { ...typographyTokens.body1Strong, color: colors.text },
  infoRow: { ...globalStyles.rowBetween, gap: spacing.md },
  label: { ...typographyTokens.body2, flexShrink: 0, color: colors.textSecondary },
  value: {
    ...typographyTokens.body2,
    flexShrink: 1,
    minWidth: 0,
    textAlign: 'right',
    color: colors.text,
  },
  link: { flexShrink: 1 },
  sectionTitle: {
    ...typographyTokens.body3Demi,
    marginTop: spacing.sm,
    marginBottom: -spacing.sm,
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: colors.textSecondary,
  },
  eraseRow: { flexDirection: 'row', alignItems: 'center', gap: S(12), borderColor: colors.error },
  disabled: { opacity: 0.5 },
  eraseTitle: { ...typographyTokens.body2Strong, color: colors.errorText },
  description: { ...typographyTokens.body3, color: colors.textSecondary },
});
