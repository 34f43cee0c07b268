import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header } from '@/components/header/ScreenHeader';
import { BottomBar } from '@/components/layout/BottomBar';
import { Loader } from '@/components/loader/Loader';
import type { ScreenProps } from '@/navigation/routes';
import { KeyboardStickyView } from '@/platform/input/keyboardViews';
import { theme } from '@/theme/theme';
import { STUDIO_HELP_TOOLTIP } from '../draft/constants';
import { StudioOverwriteConfirmProvider } from '../generation/overwriteConfirm';
import { PrerequisiteNotice } from './chrome/PrerequisiteNotice';
import { PREVIEW_CHECK_BANNER_HEIGHT, PreviewCheckBanner } from './chrome/PreviewCheckBanner';
import { StepBreadcrumb } from './chrome/StepBreadcrumb';
import { STUDIO_FOOTER_HEIGHT, StudioFooter } from './chrome/StudioFooter';
import { StepArea } from './StepArea';
import { StudioTopGlow } from './StudioTopGlow';
import { ExitConfirmSheet } from './sheets/ExitConfirmSheet';
import { OverwriteConfirmSheet } from './sheets/OverwriteConfirmSheet';
import { STEP_FORMS } from './stepForms';
import { useStudioWizard } from './useStudioWizard';

/** The wizard in which a story is written or edited, step by step. */
export function StudioCreationScreen(props: ScreenProps<'StudioCreation'>) {
  const wizard = useStudioWizard(props);
  const { transition, exit, overwrite, showsPreviewCheck } = wizard;
  const { bottom } = useSafeAreaInsets();
  const Form = STEP_FORMS[transition.step.key];

  return (
    <View style={styles.screen}>
      <StudioTopGlow />
      <Header
        title={wizard.title}
        leftIcon="arrow-left"
        onLeftPress={exit.requestExit}
        showBorder={false}
        helpTooltipContent={STUDIO_HELP_TOOLTIP}
      />
      <StepBreadcrumb {...wizard.breadcrumb} />

      <StepArea
        index={transition.index}
        style={transition.style}
        footerHeight={STUDIO_FOOTER_HEIGHT + (showsPreviewCheck ? PREVIEW_CHECK_BANNER_HEIGHT : 0)}
      >
        <PrerequisiteNotice />
        {wizard.isLoading ? (
          <View style={styles.loading}>
            <Loader size="large" />
          </View>
        ) : (
          <StudioOverwriteConfirmProvider value={overwrite.request}>
            {!wizard.hasFailed && <Form errors={wizard.errors} />}
          </StudioOverwriteConfirmProvider>
        )}
      </StepArea>

      <KeyboardStickyView offset={{ opened: bottom }}>
        <BottomBar>
          {showsPreviewCheck && <PreviewCheckBanner />}
          <StudioFooter {...wizard.footer} />
        </BottomBar>
      </KeyboardStickyView>

      <OverwriteConfirmSheet
        visible={overwrite.visible}
        onClose={overwrite.close}
        onConfirm={overwrite.confirm}
      />
      <ExitConfirmSheet
        visible={exit.visible}
        mode={exit.mode}
        canSave={exit.canSave}
        isSaving={exit.isSaving}
        onClose={exit.close}
        onSave={exit.saveAndProceed}
        onProceed={exit.proceed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.background },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
