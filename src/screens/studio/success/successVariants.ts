/*
 * Describes the success screen's two outcomes as plain data and picks one by the story's
 * visibility. Actions appear by name only, so this table needs no navigation and the screen can
 * look up the functions.
 */
import { STUDIO_SUCCESS_BADGES } from '@/config/studioPictures';
import { palette } from '@/theme/palette';

/**
 * The record that useSuccessActions returns has these as its keys, so a name added here needs a
 * function there.
 */
export type SuccessAction = 'share' | 'chat' | 'profile';

interface SuccessVariant {
  badge: { uri: string | null };
  topGlowColor: string;
  showGlow: boolean;
  showSparkles: boolean;
  title: string;
  /** The story's name stands between lead and tail. */
  subtitleLead: string;
  subtitleTail: string;
  primaryLabel: string;
  primaryAction: SuccessAction;
  secondaryLabel: string;
  secondaryAction: SuccessAction;
  showPrivatePill: boolean;
}

/**
 * The screen puts nothing between the parts of the subtitle, so the lead ends in a space and the
 * tail brings its own full stop: "Only you can chat with " and "Tides" are followed directly by ".
 * no one else can find it."
 */
const STUDIO_SUCCESS_VARIANTS: Record<'live' | 'private', SuccessVariant> = {
  live: {
    badge: STUDIO_SUCCESS_BADGES.live,
    topGlowColor: palette.success[500],
    showGlow: true,
    showSparkles: true,
    title: "You're live!",
    subtitleLead: 'Anyone can now discover and chat with ',
    subtitleTail: '',
    primaryLabel: 'Share your story',
    primaryAction: 'share',
    secondaryLabel: 'Chat with story',
    secondaryAction: 'chat',
    showPrivatePill: false,
  },
  private: {
    badge: STUDIO_SUCCESS_BADGES.private,
    topGlowColor: palette.primary[500],
    showGlow: false,
    showSparkles: false,
    title: 'Saved privately',
    subtitleLead: 'Only you can chat with ',
    subtitleTail: '. no one else can find it.',
    primaryLabel: 'Start chatting',
    primaryAction: 'chat',
    secondaryLabel: 'Go to Profile',
    secondaryAction: 'profile',
    showPrivatePill: true,
  },
};

/** A visibility that only the server knows looks public. */
export function studioSuccessVariantFor(visibility: string): SuccessVariant {
  // Only the exact string 'private' matches; 'Private' or an empty string gives the live variant.
  return STUDIO_SUCCESS_VARIANTS[visibility === 'private' ? 'private' : 'live'];
}
