/*
 * Lets the user place a picture behind a window and save the part that shows. The hook supplies
 * the request and answers it; this screen measures the stage, works out the window from it and
 * hands the same window to the picture and to the overlay above it. The picture appears once there
 * is a request and the stage has a height. On Save the rectangle is read from CropView through its
 * ref and passed to the hook.
 */
import { useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Header } from '@/components/header/ScreenHeader';
import { BottomBar } from '@/components/layout/BottomBar';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { Text } from '@/components/text/Text';
import type { ScreenProps } from '@/navigation/routes';
import { M } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { CropOverlay } from './CropOverlay';
import { CropView, type CropViewHandle } from './CropView';
import { cropWindowSize, isCircle } from './cropMath';
import { useImageCropScreen } from './useImageCropScreen';

export function ImageCropScreen({ route }: ScreenProps<'ImageCrop'>) {
  const { requestId } = route.params;
  // The key mounts everything afresh for another request. Without it, the hook's refs would still
  // say that the earlier request was settled, and the new one could not be answered.
  return <ImageCrop key={requestId} requestId={requestId} />;
}

function ImageCrop({ requestId }: { requestId: number }) {
  const { request, isSaving, error, save, leave } = useImageCropScreen(requestId);
  // Empty until CropView is mounted. Save then passes undefined, which the hook ignores.
  const cropViewRef = useRef<CropViewHandle>(null);
  const width = useColumnWidth();
  // Zero until the first layout; the width needs no measuring, as it comes from the column.
  const [height, setHeight] = useState(0);
  // Worked out on every render, even without a request; the avatar's shape then merely fills in,
  // since nothing is drawn with it.
  const window = cropWindowSize(request?.kind ?? 'avatar', width, height, spacing.md);

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" backgroundColor={palette.neutral[1000]} />
      <Header title={request?.title ?? ''} leftIcon="arrow-left" onLeftPress={leave} />
      <View style={styles.stage} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
        {request && height > 0 && (
          <>
            <CropView
              ref={cropViewRef}
              uri={request.uri}
              frame={{ window, resolution: request }}
              stage={{ width, height }}
            />
            <CropOverlay window={window} circle={isCircle(request.kind)} />
          </>
        )}
      </View>
      <BottomBar style={styles.footer}>
        <Text aria-live="polite" style={styles.error}>
          {error}
        </Text>
        <Button
          title="Save"
          loading={isSaving}
          disabled={!request || isSaving}
          onPress={() => save(cropViewRef.current?.crop())}
          style={styles.save}
          textStyle={styles.saveLabel}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[1000] },
  stage: { flex: 1, overflow: 'hidden' },
  footer: { paddingHorizontal: spacing.md, paddingTop: spacing.sm },
  error: {
    ...typographyTokens.body3,
    minHeight: M(16) + spacing.xs,
    textAlign: 'center',
    color: theme.colors.errorText,
  },
  save: { borderRadius: M(12), backgroundColor: palette.primary[500] },
  saveLabel: { ...typographyTokens.body1Demi, fontWeight: 'normal', color: palette.white },
});
