/*
 * Recolours the shared Lottie document and plays it in an endless loop, in a square with sides of
 * `size`.
 */
import { Animation } from '@/components/lottie/Animation';
import { applyColorToLottie } from '../lottie/lottieColor';
import { spinnerAnimation } from './spinnerAnimation';

export interface SpinnerProps {
  size: number;
  color: string;
}

export function Spinner({ size, color }: SpinnerProps) {
  const source = applyColorToLottie(spinnerAnimation, color);
  return <Animation source={source} autoPlay loop style={{ width: size, height: size }} />;
}
