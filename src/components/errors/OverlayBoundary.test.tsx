/*
 * Lets an overlay work, fail and work again beside a screen that stays drawn throughout.
 */
import { render } from '@testing-library/react';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { logError } from '@/services/crashReporting';
import { OverlayBoundary } from './OverlayBoundary';

jest.mock('@/platform/feedback/systemToast');
jest.mock('@/services/crashReporting');

function Content({ text }: { text: string }) {
  if (!text) throw new Error('No text');
  return text;
}

test('an overlay that fails is reported and closed, and shows again the next time', () => {
  const onClose = jest.fn();
  const app = (showing: number, text: string) => (
    <>
      <Content text="Screen" />
      <OverlayBoundary name="Sheet" resetKey={showing} onClose={onClose}>
        <Content text={text} />
      </OverlayBoundary>
    </>
  );
  const { container, rerender } = render(app(1, 'First'));
  // The new key and the failure come in the same update. `ErrorBoundary` looks at whether it had
  // failed before that update, so it does not retry here, and each of the three below is told
  // once.
  rerender(app(2, ''));
  expect(container.textContent).toBe('Screen');
  for (const told of [onClose, showSystemToast, logError]) expect(told).toHaveBeenCalledTimes(1);
  rerender(app(3, 'Third'));
  expect(container.textContent).toBe('ScreenThird');
});
