/*
 * Video playback and the share sheet are tried out here with real calls and visible results. The
 * video page plays one address in several settings and reports what each player's callbacks say in
 * the caption below it. The sharing page splits a sample story into styled parts, sends the same
 * story to the share sheet and prints the outcome. Sample files are fetched from the app's own
 * base URL, so that server must be reachable for them to load.
 */
import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { SceneFeedCoachmark } from '@/components/coachmarks/SceneFeedCoachmark';
import { Button } from '@/components/controls/Button';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { ShareSheetHost } from '@/components/share/ShareSheetHost';
import { Text } from '@/components/text/Text';
import { Video, type VideoProps } from '@/components/video/Video';
import type { VideoHandle } from '@/components/video/videoTypes';
import { baseUrl } from '@/config/buildConfig';
import { shareOnce } from '@/platform/sharing/shareOnce';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { linkifyText } from '@/values/linkifyText';
import { messageOf } from '@/values/messageOf';
import type { GallerySection } from './section';

export const mediaSections: GallerySection[] = [
  { title: 'Video', Content: Videos },
  { title: 'Sharing', Content: Sharing, fills: true },
];

const SAMPLE_VIDEO = `${baseUrl}/media/tutorial.mp4`;
const POSTER = `${baseUrl}/media/characters/captain-rook-cover.webp`;
/**
 * Mixes asterisks, quoted speech and an address without a scheme, so that `linkifyText` has more
 * than plain text to split.
 */
const STORY = '*She looks up.* "You came back," she says, and hands you mirelo.test/letter';

/**
 * The field is uncontrolled and `url` changes on submit, so players do not reload at every
 * keystroke. `key={url}` then remounts the whole grid: every sample starts again at "loading" with
 * a new player. Submitting the same address again changes nothing. The "Missing" sample ignores
 * the typed address, since it is there to show the error text.
 */
function Videos() {
  const styles = useStyles();
  const [url, setUrl] = useState(SAMPLE_VIDEO);
  return (
    <View style={styles.column}>
      <TextInput
        aria-label="Address of a file or stream"
        defaultValue={SAMPLE_VIDEO}
        onSubmitEditing={({ nativeEvent }) => setUrl(nativeEvent.text)}
        style={styles.address}
      />
      <View key={url} style={styles.grid}>
        <Sample title="Cover, repeats" url={url} poster={POSTER} isMuted repeat />
        <Sample title="Contain, once" url={url} resizeMode="contain" isMuted />
        <Sample title="Still" url={url} isStill />
        <Sample title="Missing" url={`${baseUrl}/media/missing.mp4`} poster={POSTER} />
      </View>
    </View>
  );
}

/**
 * `title` is taken out so that the rest can go to `Video` unchanged. The callbacks stand after the
 * spread and so win over any that a caller passes. They all write to one `state`, so the caption
 * shows the latest event: a length such as "12.3 s long", then the position, then "ended" or the
 * error's message. Pressing the caption seeks, and does nothing while the ref is still null.
 */
function Sample({ title, ...videoProps }: VideoProps & { title: string }) {
  const styles = useStyles();
  const video = useRef<VideoHandle>(null);
  const [state, setState] = useState('loading');
  return (
    <View style={styles.sample}>
      <View style={styles.frame}>
        <Video
          {...videoProps}
          ref={video}
          onLoad={(duration) => setState(`${duration.toFixed(1)} s long`)}
          onProgress={(seconds) => setState(`at ${seconds.toFixed(1)} s`)}
          onEnd={() => setState('ended')}
          onError={(error) => setState(error.message)}
        />
      </View>
      <Text numberOfLines={2} onPress={() => video.current?.seekTo(3, 250)} style={styles.caption}>
        {title}: {state}
      </Text>
    </View>
  );
}

function Sharing() {
  const styles = useStyles();
  const [outcome, setOutcome] = useState('');
  const [hasCoachmark, setHasCoachmark] = useState(false);
  // An undefined result, or one without an action, is reported as another sheet being open. The
  // second argument of `then` turns a rejected share into text as well, so the promise does not
  // end in an unhandled rejection.
  const share = () =>
    shareOnce({ title: 'Share Mirelo', message: STORY, url: baseUrl }).then(
      (result) => setOutcome(result?.action ?? 'another sheet is open'),
      (error) => setOutcome(messageOf(error)),
    );

  // A part's `type` doubles as the name of a style, so any type other than "text" needs an entry
  // in `useStyles`. The parts are keyed by their own text, which requires that no two parts of the
  // story are equal. `ShareSheetHost` is mounted on this page along with the button that shares.
  return (
    <View style={[styles.column, styles.page]}>
      <Text style={typographyTokens.para1}>
        {linkifyText(STORY).map(({ type, value }) => (
          <Text key={value} style={[typographyTokens.para1, type !== 'text' && styles[type]]}>
            {value}
          </Text>
        ))}
      </Text>
      <Button title="Share" leftIcon={<ShareIcon />} style={styles.button} onPress={share} />
      <Button
        title="Coachmark of the reels"
        leftIcon={<PlayIcon />}
        style={styles.button}
        onPress={() => setHasCoachmark(true)}
      />
      <Text style={styles.caption}>{outcome}</Text>
      <SceneFeedCoachmark visible={hasCoachmark} onDismiss={() => setHasCoachmark(false)} />
      <ShareSheetHost />
    </View>
  );
}

/**
 * Two samples of 48% fit in a row, and `space-between` leaves the remaining 4% as the gap. The
 * frame's ratio of 0.8 fixes its height before a video has loaded: 160 wide gives 200 high, so the
 * captions do not jump.
 */
const useStyles = themedStyles(({ colors, borderRadius }) => ({
  page: { flex: 1, paddingTop: spacing.md },
  column: { gap: spacing.md, paddingHorizontal: spacing.md },
  button: { marginBottom: 0 },
  address: {
    ...typographyTokens.body3,
    padding: spacing.sm,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
    borderRadius: borderRadius.md,
    color: colors.text,
  },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.md,
  },
  sample: { width: '48%', gap: spacing.xs },
  frame: {
    aspectRatio: 0.8,
    overflow: 'hidden',
    borderRadius: borderRadius.lg,
    backgroundColor: colors.black,
  },
  caption: { ...typographyTokens.body3, color: colors.textSecondary },
  italic: { fontStyle: 'italic', color: colors.textSecondary },
  bold: { fontFamily: FontFamily.basierCircle.semiBold },
  link: { color: colors.info, textDecorationLine: 'underline' },
}));
