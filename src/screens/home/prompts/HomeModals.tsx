import { useState } from 'react';
import { lazyView } from '@/components/loader/lazyView';
import { useHomePrompts } from './useHomePrompts';
import { usePromptPictures } from './usePromptPictures';

interface HomeModalsProps {
  onNavigateToTab?: (slug: string) => void;
  isWebViewModalVisible: boolean;
}

const LazyHomeSheets = lazyView(async () => (await import('./HomeSheets')).HomeSheets);

/** The prompts over the home screen, one at a time. Their code loads when the first is wanted. */
export function HomeModals({ onNavigateToTab, isWebViewModalVisible }: HomeModalsProps) {
  const prompts = useHomePrompts(isWebViewModalVisible);
  usePromptPictures(prompts.wanted);
  const [isNeeded, setIsNeeded] = useState(false);
  if (!isNeeded && Object.values(prompts.wanted).includes(true)) setIsNeeded(true);

  return isNeeded ? <LazyHomeSheets {...prompts} onNavigateToTab={onNavigateToTab} /> : null;
}
