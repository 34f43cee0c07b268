import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgDrawing } from './SvgDrawing';
import { getCached, loadSvg } from './svgCache';

interface RemoteSvgImageProps {
  uri: string;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  /** Shown when there is no drawing to be had. */
  fallback?: ReactNode;
  scale?: number;
}

type Drawing = { uri: string } & (
  | { state: 'loading' | 'failed' }
  | { state: 'loaded'; markup: string }
);

export function RemoteSvgImage({
  uri,
  width,
  height,
  style,
  fallback,
  scale = 1,
}: RemoteSvgImageProps) {
  const [drawing, setDrawing] = useState(() => startDrawing(uri));
  // A new URL starts over at once, not one frame after the old drawing.
  const current = drawing.uri === uri ? drawing : startDrawing(uri);
  const fail = () => setDrawing({ uri, state: 'failed' });

  useEffect(() => {
    const start = startDrawing(uri);
    setDrawing((held) => (held.uri === uri && held.state === start.state ? held : start));
    if (start.state !== 'loading') return;

    let isCurrent = true;
    loadSvg(uri).then(
      (markup) => isCurrent && setDrawing({ uri, state: 'loaded', markup }),
      () => isCurrent && setDrawing({ uri, state: 'failed' }),
    );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  if (current.state === 'failed' && fallback) return fallback;

  return (
    <View style={[styles.container, { height }, style]}>
      {current.state === 'loading' && (
        <View style={[styles.spinner, { width, height }]}>
          <ActivityIndicator
            accessibilityLabel="Loading"
            size="small"
            color="rgba(255,255,255,0.3)"
          />
        </View>
      )}
      {current.state === 'loaded' && (
        <SvgDrawing markup={current.markup} height={height} scale={scale} onError={fail} />
      )}
    </View>
  );
}

function startDrawing(uri: string): Drawing {
  const markup = getCached(uri);
  return markup ? { uri, state: 'loaded', markup } : { uri, state: 'loading' };
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  spinner: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
