/*
 * Runs four chat modals through what a user sees and what their owner is told, with fake timers in
 * a DOM. Mocked callbacks stand for the owner, and some of them render the modal again as hidden,
 * so that a real exit follows. Several tests count calls both before and after moving the clock,
 * because the order of closing and acting is what they check.
 */
import { act, fireEvent, render as renderBare, screen } from '@testing-library/react';
import type { ComponentProps, ReactNode } from 'react';
import { copyText } from '@/platform/sharing/clipboard';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { MenuModal } from './MenuModal';
import { MessageOptionsModal } from './messageOptions/MessageOptionsModal';
import { RatingReviewModal } from './rating/RatingReviewModal';
import { ReportModal } from './report/ReportModal';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
// Returns nothing by itself, so a test that presses copy must first give it a promise.
jest.mock('@/platform/sharing/clipboard', () => ({ copyText: jest.fn() }));
jest.mock('@/components/lottie/Animation', () => ({ Animation: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The wrapper also stays in place for a later rerender.
 */
const render = (view: ReactNode) => renderBare(view, { wrapper: ThemeProvider });
/**
 * The async form lets promises settle as well, so pass(0) is enough for a refused copy to be
 * handled.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (testID: string) => fireEvent.click(screen.getByTestId(testID));
const pressEscape = () => fireEvent.keyDown(document, { key: 'Escape' });
/**
 * Gives the texts in document order, and throws when nothing matches.
 */
const textsOf = (testID: RegExp) => screen.getAllByTestId(testID).map((row) => row.textContent);

describe('the menu', () => {
  function show(props: Partial<ComponentProps<typeof MenuModal>>) {
    const on = { onClose: jest.fn(), onClearChat: jest.fn(), onReport: jest.fn() };
    // The props come last, so a test can replace a mock as well as add an option.
    render(<MenuModal visible {...on} onDeleteChat={jest.fn()} {...props} />);
    return on;
  }

  // The comparison covers the order too. The last two cases show no Delete Chat although its
  // handler is given, and challenge mode ends with Give Up.
  test.each([
    [{}, ['Replay', 'Report', 'Delete Chat']],
    [{ isChallengerBot: true, showReportOption: false }, ['Replay']],
    [
      { isChallengeMode: true, shareable: true, showPlayGuideOption: true },
      ['Replay', 'Play Guide', 'Report', 'Share', 'Give Up'],
    ],
  ])('with %j offers %j', (props, entries) => {
    show(props);
    expect(textsOf(/^menu_item/)).toEqual(entries);
  });

  test('has closed before it opens a player', async () => {
    const onPlayVideo = jest.fn();
    const { onClose } = show({ showPlayVideoOption: true, onPlayVideo });
    press('menu_item_play_video');
    // Right after the press the menu has asked to close, but the player must still wait; its call
    // follows within 20 ms.
    expect([onClose.mock.calls.length, onPlayVideo.mock.calls.length]).toEqual([1, 0]);
    await pass(20);
    expect(onPlayVideo).toHaveBeenCalledTimes(1);
  });
});

describe('the message options', () => {
  async function show(fromBot = true) {
    const on = { onClose: jest.fn(), onReport: jest.fn() };
    const messagePosition = { x: 0, y: 0, width: 100, height: 40 };
    const selection = { messageId: 'm1', messageText: 'Hello', messagePosition, fromBot };
    const open = <MessageOptionsModal visible showDeleteTurn {...selection} {...on} />;
    const { rerender } = render(open);
    // Plays the owner, which hides the modal and clears the selection in one step. It is set after
    // the first render because it needs rerender.
    on.onClose.mockImplementation(() =>
      rerender(<MessageOptionsModal visible={false} messageId={null} messageText="" {...on} />),
    );
    // Outlasts the 300 ms entry, so that the tests press a menu at rest.
    await pass(400);
    return { ...on, reopen: () => rerender(open) };
  }

  test("only copy the user's own line, and stay when the clipboard refuses", async () => {
    // Keeps the expected failure out of the test output.
    const logged = jest.spyOn(console, 'error').mockImplementation();
    jest.mocked(copyText).mockRejectedValue(new Error('Refused'));
    const { onClose } = await show(false);
    expect(textsOf(/^msg_option/)).toEqual(['Copy']);
    press('msg_option_copy');
    await pass(0);
    expect(copyText).toHaveBeenCalledWith('Hello');
    expect(onClose).not.toHaveBeenCalled();
    logged.mockRestore();
  });

  test('report the pressed message when they have left', async () => {
    const { onReport } = await show();
    press('msg_option_report');
    // The text prop is already empty here, so this shows that the exit keeps the old content.
    expect(textsOf(/preview_text/)).toEqual(['Hello']);
    expect(onReport).not.toHaveBeenCalled();
    // Outlasts the 120 ms exit, after which the held report runs with the text and the id from the
    // press.
    await pass(300);
    expect(onReport.mock.calls).toEqual([['Hello', 'm1']]);
  });

  test.each(['back', 'reopening'])('drop the report on %s during their exit', async (way) => {
    const { onReport, onClose, reopen } = await show();
    press('msg_option_report');
    if (way === 'back') pressEscape();
    else reopen();
    await pass(400);
    // After a reopening no exit has finished yet. Closing once more gives a report that was still
    // held its chance to fire, and so proves that it was dropped.
    onClose();
    await pass(400);
    expect(onReport).not.toHaveBeenCalled();
  });
});

describe('the report', () => {
  const on = {
    onOptionSelect: jest.fn(),
    onNext: jest.fn(),
    onUserDescriptionChange: jest.fn(),
    onClose: jest.fn(),
  };

  test('takes no submit of blanks, and one of a burst', async () => {
    const onSubmit = jest.fn();
    const props = { ...on, onSubmit, visible: true, step: 2, selectedReason: 'Spam' } as const;
    const { rerender } = render(<ReportModal {...props} userDescription="   " />);
    // The counter takes the three blanks as characters, while the submit does not accept them.
    expect(screen.queryByText('3/300')).not.toBeNull();
    press('report_submit');
    expect(onSubmit).not.toHaveBeenCalled();

    rerender(<ReportModal {...props} userDescription="Rude" />);
    // The presses fall at 0, 400, 800 and 1500 ms, and two of the four get through.
    for (const pause of [400, 400, 700, 0]) {
      press('report_submit');
      await pass(pause);
    }
    expect(onSubmit).toHaveBeenCalledTimes(2);
  });
});

describe('the rating', () => {
  function show() {
    const on = { onClose: jest.fn(), onSubmit: jest.fn(), onDismissWithData: jest.fn() };
    const sheet = (visible: boolean) => (
      <RatingReviewModal visible={visible} subjectName="Meera" subjectImage="" {...on} />
    );
    const { rerender } = render(sheet(true));
    on.onClose.mockImplementation(() => rerender(sheet(false)));
    return on;
  }

  /** A digit is a star, a text in quotes is typed, and anything else is a chip. */
  function fill(steps: readonly string[]) {
    // JSON.parse takes off the outer quotes and keeps the blanks inside, which the trimming cases
    // depend on.
    for (const step of steps) {
      if (/^\d$/.test(step)) press(`rating_star_${step}`);
      else if (!step.startsWith('"')) fireEvent.click(screen.getByLabelText(step));
      else fireEvent.change(screen.getByRole('textbox'), { target: { value: JSON.parse(step) } });
    }
  }

  // The same star again keeps the answers, and a different star clears them. In the third case
  // another chip replaces Other, and its text goes too. Text is trimmed, so blanks under Other
  // give an empty string, while an answer without Other gives undefined.
  test.each([
    [
      ['4', 'Other', '" Fine "', '4'],
      [4, ['Other'], 'Fine'],
    ],
    [
      ['4', 'Other', '"Fine"', '2'],
      [2, [], undefined],
    ],
    [
      ['2', 'Other', '"Fine"', 'Slow replies'],
      [2, ['Slow replies'], undefined],
    ],
    [
      ['2', 'Other', '"  "'],
      [2, ['Other'], ''],
    ],
  ])('after %j submits %j when its thanks have shown', async (steps, answer) => {
    const { onSubmit } = show();
    fill(steps);
    press('rating_submit');
    // Stops 1 ms short, which pins the submit to 3500 ms after the press.
    await pass(3499);
    expect(onSubmit).not.toHaveBeenCalled();
    await pass(1);
    expect(onSubmit.mock.calls).toEqual([answer]);
    expect(screen.queryByText("Thanks! We've received your feedback")).not.toBeNull();
  });

  test('that is closed during its thanks is reported once, as dismissed', async () => {
    const { onSubmit, onDismissWithData } = show();
    fill(['3', 'Other', '" "']);
    press('rating_submit');
    pressEscape();
    await pass(4000);
    // Blanks count as no text here and give undefined, where a submit gives an empty string.
    expect(onDismissWithData.mock.calls).toEqual([[3, ['Other'], undefined]]);
    expect(onSubmit).not.toHaveBeenCalled();
  });

  test('without a star only closes', () => {
    const { onClose, onDismissWithData } = show();
    // Has no effect without a rating, so the single onClose comes from the dismissal.
    press('rating_submit');
    press('rating_dismiss');
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(onDismissWithData).not.toHaveBeenCalled();
  });
});
