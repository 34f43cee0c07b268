/*
 * Lays out the story wizard: header, breadcrumb, scrolling step, a bar that rides on the keyboard,
 * and the sheets above it all. State and handlers come from useStudioWizard, and this component
 * mostly hands them on. The transition decides which form is shown, while exit and overwrite each
 * pair a request made higher up with a confirmation sheet at the end.
 */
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
import { FOOTER_BANNER_HEIGHT } from './chrome/FooterBanner';
import { PrerequisiteNotice } from './chrome/PrerequisiteNotice';
import { PreviewCheckBanner } from './chrome/PreviewCheckBanner';
import { PublishHoldBanner } from './chrome/PublishHoldBanner';
import { StepBreadcrumb } from './chrome/StepBreadcrumb';
import { STUDIO_FOOTER_HEIGHT, StudioFooter } from './chrome/StudioFooter';
import { VisibilityNote } from './chrome/VisibilityNote';
import { StepArea } from './StepArea';
import { StudioTopGlow } from './StudioTopGlow';
import { ExitConfirmSheet } from './sheets/ExitConfirmSheet';
import { OverwriteConfirmSheet } from './sheets/OverwriteConfirmSheet';
import { WhichTextSheet } from './sheets/WhichTextSheet';
import { STEP_FORMS } from './stepForms';
import { useStudioWizard } from './useStudioWizard';

/** The wizard in which a story is written or edited, step by step. */
export function StudioCreationScreen(props: ScreenProps<'StudioCreation'>) {
  const wizard = useStudioWizard(props);
  const { transition, exit, overwrite, showsPreviewCheck, publishHold } = wizard;
  const { bottom } = useSafeAreaInsets();
  // Form and index both come from the transition, so the step's content and the area around it
  // change in the same render.
  const Form = STEP_FORMS[transition.step.key];
  // Counts rows of banner height. The preview check counts twice because a note comes with it:
  // together with a publish hold that makes 2 + 1 = 3.
  const banners = 2 * Number(showsPreviewCheck) + Number(publishHold !== null);

  // The bar lies outside StepArea, which therefore has to be told its height, banners included.
  // While loading, a spinner stands in for the form; after a failure neither is shown, and
  // PrerequisiteNotice remains in place throughout. The form reaches overwrite.request through the
  // provider, and OverwriteConfirmSheet answers with confirm or close. The back arrow calls
  // requestExit and does not navigate by itself. Both confirmation sheets stay mounted and are
  // switched by visible.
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
        footerHeight={STUDIO_FOOTER_HEIGHT + banners * FOOTER_BANNER_HEIGHT}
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
          {publishHold && <PublishHoldBanner {...publishHold} />}
          {showsPreviewCheck && <PreviewCheckBanner />}
          {showsPreviewCheck && <VisibilityNote />}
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
        stepLeftBehind={exit.stepLeftBehind}
        leftOut={exit.leftOut}
        isSaving={exit.isSaving}
        onClose={exit.close}
        onSave={exit.saveAndProceed}
        onProceed={exit.proceed}
      />
      <WhichTextSheet />
    </View>
  );
}

/**
 * The screen's overflow cuts off a step that slides past its edge. The loading box takes all the
 * height the step's content offers, which puts the spinner in the middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.background },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
