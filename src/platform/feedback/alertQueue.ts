import { create } from 'zustand';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
}

export type ShowSystemAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;

/** The alerts that the app has to draw itself, as in browsers; the first one is showing. */
export const useAlertQueue = create<{ alerts: readonly SystemAlert[] }>(() => ({ alerts: [] }));

export function dropFirstAlert(): void {
  useAlertQueue.setState(({ alerts }) => ({ alerts: alerts.slice(1) }));
}
