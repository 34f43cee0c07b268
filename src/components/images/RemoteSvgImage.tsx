import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { SvgDrawing } from './SvgDrawing';
import { getCached, loadSvg } from './svgCache';
import { useRetries } from './useRetries';

interface RemoteSvgImageProps {
  uri: string;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  /** Shown when there is no drawing to be had. */
  fallback?: ReactNode;
  scale?: number;
}

export function RemoteSvgImage(props: RemoteSvgImageProps) {
  return <SvgOfOneAddress key={props.uri} {...props} />;
}

function SvgOfOneAddress({ uri, width, height, style, fallback, scale = 1 }: RemoteSvgImageProps) {
  const [markup, setMarkup] = useState(() => getCached(uri));
  const { attempt, outcome, onHere, onLost } = useRetries(uri, markup ? 'here' : 'loading');
  const settledRef = useLatest({ onHere, onLost });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads it again
  useEffect(() => {
    if (markup) return;
    let isCurrent = true;
    loadSvg(uri).then(
      (loaded) => {
        if (!isCurrent) return;
        setMarkup(loaded);
        settledRef.current.onHere();
      },
      () => isCurrent && settledRef.current.onLost(),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri, markup, attempt]);

  const isFirstLoad = outcome === 'loading' && attempt === 0;
  if (outcome !== 'here' && !isFirstLoad && fallback) return fallback;

  return (
    <View style={[styles.container, { height }, style]}>
      {isFirstLoad && (
        <View style={[styles.spinner, { width, height }]}>
          <ActivityIndicator
            accessibilityLabel="Loading"
            size="small"
            color="rgba(255,255,255,0.3)"
          />
        </View>
      )}
      {markup && outcome === 'here' && (
        <SvgDrawing markup={markup} height={height} scale={scale} onError={onLost} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  spinner: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
