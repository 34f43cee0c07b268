import { render, screen } from '@testing-library/react';
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { useRootNavigationState } from '@/navigation/useRootNavigationState';
import { FloatingVideoOverlay } from './Overlays';

jest.mock('@/navigation/useRootNavigationState');
jest.mock('@/components/floatingVideo/FloatingVideoPlayerHost', () => ({
  FloatingVideoPlayerHost: () => 'video',
}));

test('the video makes way for the search, and comes back', async () => {
  const open = (name: string) =>
    jest.mocked(useRootNavigationState).mockReturnValue({ index: 0, routes: [{ name }] } as never);
  open('Main');
  useFloatingVideoPlayerStore.getState().openFloating({ url: 'a.mp4', source: 'home' });
  const { rerender } = render(<FloatingVideoOverlay />);
  expect(await screen.findByText('video')).toBeTruthy();
  open('SearchOverlay');
  rerender(<FloatingVideoOverlay />);
  expect(screen.queryByText('video')).toBeNull();
  open('Main');
  rerender(<FloatingVideoOverlay />);
  expect(screen.getByText('video')).toBeTruthy();
});
