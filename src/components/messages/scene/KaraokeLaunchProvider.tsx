/*
 * Carries the launch function, its permission and the avatar down the tree, so that
 * `SceneAssetCarousel` reads them without props.
 */
import { createContext, type ReactNode, use } from 'react';

interface KaraokeLaunch {
  canLaunch: boolean;
  avatarUrl?: string | null;
  launch: () => void;
}

/**
 * Without a provider above, `canLaunch` is false, so readers need no null check and offer no
 * narration.
 */
const KaraokeLaunchContext = createContext<KaraokeLaunch>({ canLaunch: false, launch: () => {} });

/** Lets the scene cards below it offer the story's narration. */
export function KaraokeLaunchProvider({
  canLaunch,
  avatarUrl,
  launch,
  children,
}: KaraokeLaunch & { children: ReactNode }) {
  return (
    <KaraokeLaunchContext value={{ canLaunch, avatarUrl, launch }}>{children}</KaraokeLaunchContext>
  );
}

export function useKaraokeLaunch(): KaraokeLaunch {
  return use(KaraokeLaunchContext);
}
