/*
 * Counts the current step from 0 and holds it within bounds: with three steps, going on from step
 * 2 stays at 2.
 */
import { useState } from 'react';
import { TOTAL_STEPS } from './steps';

const LAST_STEP = TOTAL_STEPS - 1;

export function useStepNavigation() {
  const [currentStep, setCurrentStep] = useState(0);
  const goNext = () => setCurrentStep((step) => Math.min(step + 1, LAST_STEP));
  const goBack = () => setCurrentStep((step) => Math.max(step - 1, 0));

  return {
    currentStep,
    goNext,
    goBack,
    isFirstStep: currentStep === 0,
    isLastStep: currentStep === LAST_STEP,
  };
}
