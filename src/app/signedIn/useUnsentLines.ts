import { useEffect } from 'react';
import { chatLogger } from '@/platform/diagnostics/logger';
import { appState } from '@/platform/lifecycle/appState';
import { areLinesLeft, takeOverLines } from '@/services/chat/keptLines';
import { socketClient } from '@/services/socket/socketClient';

/** What was said before the app was closed, or in a tab that is, goes on without its chat's screen. */
export function useUnsentLines(): void {
  useEffect(() => {
    void goOnWithLines();
    const stopWatchingApp = appState.subscribe((state) => {
      if (state === 'active') void goOnWithLines();
    });
    // Without a network their code may not have come.
    const stopWaiting = socketClient.onConnected(() => void goOnWithLines());
    return () => {
      stopWatchingApp();
      stopWaiting();
    };
  }, []);
}

async function goOnWithLines(): Promise<void> {
  if (!areLinesLeft()) return;
  try {
    const { resumeChat } = await import('@/screens/chat/resumeChat');
    takeOverLines(resumeChat);
  } catch (error) {
    chatLogger.error('The code of the chat is missing, and its lines wait:', error);
  }
}
