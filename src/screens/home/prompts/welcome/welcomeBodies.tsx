/*
 * Renders what stands between the header and the button of the welcome sheet, in two versions that
 * share the headline and the avatar cluster. Texts and picture addresses come straight from the
 * record. Neither version scrolls or pads itself; the sheet's scroll view does both.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import type { WelcomePopupData } from '@/components/welcome/welcomeFormat';
import { linesFor, S } from '@/platform/display/scaling';
import { Sparkle } from '@/screens/home/prompts/Sparkle';
import { AvatarCluster } from './AvatarCluster';
import { welcomeStyles as styles } from './welcomeStyles';

interface BodyProps {
  data: WelcomePopupData;
}

/**
 * `clusterRef` has to reach the avatar row, since its measured centre is where the claimed coins
 * start. The middle avatar is drawn as a coin here.
 */
export function CoinsV1WelcomeBody({ data, clusterRef }: BodyProps & { clusterRef: Ref<View> }) {
  return (
    <>
      <OptimizedImage uri={data.badge_url} resizeMode="contain" style={styles.badge} />
      <View style={styles.labelBlock}>
        <Text numberOfLines={linesFor(1)} style={styles.label}>
          {data.header_label}
        </Text>
        <Sparkle size={S(12)} left={S(28)} top={S(-4)} />
        <Sparkle size={S(12)} right={S(36)} top={S(10)} />
      </View>
      <AvatarCluster centerAsCoin images={data.images} clusterRef={clusterRef} />
      <Headline data={data} />
    </>
  );
}

/**
 * Without cards in the record the row stays empty, and the rest is laid out as usual.
 */
export function DefaultWelcomeBody({ data }: BodyProps) {
  return (
    <>
      <View>
        <Headline data={data} />
        <Sparkle size={S(12)} left={S(28)} top={S(-4)} />
        <Sparkle size={S(12)} right={S(28)} top={S(50)} />
      </View>
      <AvatarCluster images={data.images} />
      <View style={styles.cards}>
        {data.cards?.map(({ icon_url, title, subtitle }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the record never changes.
          <FeatureCard key={index} iconUrl={icon_url} title={title} subtitle={subtitle} />
        ))}
      </View>
    </>
  );
}

function Headline({ data }: BodyProps) {
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {data.title}
      </Text>
      <Text style={styles.description}>{data.description}</Text>
    </View>
  );
}

function FeatureCard({
  iconUrl,
  title,
  subtitle,
}: Record<'iconUrl' | 'title' | 'subtitle', string | undefined>) {
  // The rim is an outer view whose gradient shows through its padding of 1 around the face,
  // because a plain border takes one colour and no gradient.
  return (
    <View style={styles.cardRim}>
      <View style={styles.cardFace}>
        <OptimizedImage uri={iconUrl} resizeMode="contain" style={styles.cardIcon} />
        <Text style={styles.cardTitle}>{title}</Text>
        <Text style={styles.cardSubtitle}>{subtitle}</Text>
      </View>
    </View>
  );
}
