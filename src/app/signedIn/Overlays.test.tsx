/*
 * Checks when the floating video is hidden, by changing the mocked navigation state between
 * renders while the real player store keeps the video open throughout.
 */
import { render, screen } from '@testing-library/react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { useRootNavigationState } from '@/navigation/useRootNavigationState';
import { FloatingVideoOverlay } from './Overlays';

jest.mock('@/navigation/useRootNavigationState');
jest.mock('@/components/floatingVideo/FloatingVideoPlayerHost', () => ({
  FloatingVideoPlayerHost: () => 'video',
}));

// The doubled brackets make each list arrive as one argument. In the last case the chat is covered
// by a profile but still in the stack, so the video has to stay away.
test.each([[['SearchOverlay']], [['Message']], [['Message', 'BotProfile']]])(
  'the video over home makes way for %j, and comes back',
  async (above) => {
    // Makes the last name the focused route, with the others beneath it.
    const open = (...names: string[]) =>
      jest.mocked(useRootNavigationState).mockReturnValue({
        index: names.length - 1,
        routes: names.map((name) => ({ name })),
      } as never);
    open('Main');
    useFloatingVideoPlayerStore.getState().openFloating({ url: 'a.mp4', source: 'home' });
    const { rerender } = render(<FloatingVideoOverlay />);
    // The player is loaded lazily, so its first appearance has to be awaited; later ones come at
    // once.
    expect(await screen.findByText('video')).toBeTruthy();
    open('Main', ...above);
    rerender(<FloatingVideoOverlay />);
    expect(screen.queryByText('video')).toBeNull();
    open('Main');
    rerender(<FloatingVideoOverlay />);
    expect(screen.getByText('video')).toBeTruthy();
  },
);
