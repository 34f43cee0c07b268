/*
 * Fetches bundled pictures ahead of time, so that a prompt does not open with blank places. Each
 * flag in `wanted` is tied to one fixed list, and a list is requested when its flag turns true.
 * The novels have no list here.
 */
import { useEffect } from 'react';
import challengeLeft from '@/assets/challenge/left.webp';
import challengeRight from '@/assets/challenge/right.webp';
import target from '@/assets/challenge/target.webp';
import glow from '@/assets/home/coin-reward-modal/glow.webp';
import appNotification from '@/assets/home/notification-modal/mirelo-notification.webp';
import phoneFrame from '@/assets/home/notification-modal/mobile-frame.webp';
import characterNotification from '@/assets/home/notification-modal/ysol-notification.webp';
import decoration from '@/assets/home/welcome-modal/bg-welcome.webp';
import coinsLogo from '@/assets/home/welcome-modal/logo.webp';
import logo from '@/assets/logo.webp';
import { prefetchAssets } from '@/components/images/prefetchPictures';
import type { HomePrompt } from './promptOrder';

const WELCOME = [decoration, logo, coinsLogo];
const REWARD = [glow];
const CHALLENGE = [challengeLeft, target, challengeRight];
const NOTIFICATIONS = [phoneFrame, characterNotification, appNotification];

/** Loads the pictures of the prompts that wait for their turn, side by side with their code. */
export function usePromptPictures(wanted: Record<HomePrompt, boolean>): void {
  usePictures(wanted.welcome, WELCOME);
  usePictures(wanted.reward, REWARD);
  usePictures(wanted.challenge, CHALLENGE);
  usePictures(wanted.notifications, NOTIFICATIONS);
}

/**
 * The lists are module constants, so their identity never changes and the effect runs again only
 * when the flag does. A list built during render would be requested at every render.
 */
function usePictures(isWanted: boolean, pictures: readonly number[]): void {
  useEffect(() => {
    if (isWanted) prefetchAssets(pictures);
  }, [isWanted, pictures]);
}
