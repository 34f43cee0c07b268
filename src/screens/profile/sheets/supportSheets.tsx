import { StyleSheet } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { Text } from '@/components/text/Text';
import { openLink } from '@/components/webView/openLink';
import type { UserConfigSupport } from '@/services/userConfig/userConfigSchema';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { extractEmailFromMailto, mailtoLink } from '@/values/mailto';
import { ContactOption, ContactSheet, SheetTitle } from './ContactSheet';

interface SheetProps {
  visible: boolean;
  support: UserConfigSupport | null | undefined;
  onClose: () => void;
}

export function SupportSheet({ visible, support, onClose }: SheetProps) {
  const { email, phone } = support ?? {};
  return (
    <ContactSheet visible={visible} label="Support" onClose={onClose} closesOnItself>
      <SheetTitle text="How can we help?" />
      {email ? (
        <ContactOption
          icon="email-outline"
          text={extractEmailFromMailto(email)}
          onPress={() => openLink(mailtoLink(email))}
        />
      ) : null}
      {phone ? (
        <ContactOption icon="phone-outline" text={phone} onPress={() => openLink(`tel:${phone}`)} />
      ) : null}
      <WideButton title="Close" onPress={onClose} style={[styles.button, styles.quiet]} />
    </ContactSheet>
  );
}

export function FeedbackGroupSheet({ visible, support, onClose }: SheetProps) {
  const { title, subtitle, link, cta_label: action } = support?.join_group ?? {};
  const handleJoinGroupOpenLink = () => openLink(link);
  return (
    <ContactSheet visible={visible} label="Feedback group" onClose={onClose}>
      {title ? <SheetTitle text={title} /> : null}
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {link ? (
        <ContactOption icon="whatsapp" text={link} onPress={handleJoinGroupOpenLink} />
      ) : null}
      <WideButton
        title={action ?? 'Join'}
        onPress={handleJoinGroupOpenLink}
        style={styles.button}
      />
    </ContactSheet>
  );
}

const styles = StyleSheet.create({
  subtitle: {
    ...typographyTokens.body2,
    marginTop: -spacing.sm,
    textAlign: 'center',
    color: theme.colors.textSecondary,
  },
  button: { marginTop: spacing.xs },
  quiet: { backgroundColor: palette.ctaBackground },
});
