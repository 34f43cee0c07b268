/*
 * Renders the card inside the real theme and checks which ways out it leaves open in each state.
 * Buttons are found by test ID, and leaving is tried by click, browser back and Escape.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { pressBack as pressBrowserBack } from '@/platform/input/backPress.web';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { ConfirmationModal } from './ConfirmationModal';

/**
 * The given props come last and so override the defaults. The returned mocks are the default
 * handlers.
 */
function show(props: Partial<ComponentProps<typeof ConfirmationModal>>) {
  const handlers = { onClose: jest.fn(), onConfirm: jest.fn() };
  render(
    <ThemeProvider>
      <ConfirmationModal visible title="Sure?" message="It is final." {...handlers} {...props} />
    </ThemeProvider>,
  );
  return handlers;
}

/** The browser's back button and the Escape key. */
const pressBack = () => {
  pressBrowserBack();
  fireEvent.keyDown(document, { key: 'Escape' });
};
/**
 * The IDs come in document order, which lets the tests check the order of the buttons.
 */
const buttons = () =>
  screen.getAllByTestId(/^confirm_(yes|no)$/).map((button) => button.dataset.testid);

test('both buttons and the back request call the caller', () => {
  const { onClose, onConfirm } = show({});
  expect(buttons()).toEqual(['confirm_no', 'confirm_yes']);
  fireEvent.click(screen.getByText('Confirm'));
  fireEvent.click(screen.getByText('Cancel'));
  pressBack();
  // The three closings are the Cancel button, the back button and the Escape key.
  expect([onConfirm.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 3]);
});

test('nothing leads out while the step runs', () => {
  const { onClose, onConfirm } = show({ loading: true, reverseButtonOrder: true });
  expect(buttons()).toEqual(['confirm_yes', 'confirm_no']);
  // The loader has replaced the text, so the label alone still names the button.
  expect(screen.queryByLabelText('Confirm')).not.toBeNull();
  for (const button of screen.getAllByTestId(/^confirm_(yes|no)$/)) fireEvent.click(button);
  pressBack();
  expect(onClose).not.toHaveBeenCalled();
  expect(onConfirm).not.toHaveBeenCalled();
});

test('with a single action only the confirm button leads out', () => {
  const { onClose, onConfirm } = show({ singleAction: true });
  expect(buttons()).toEqual(['confirm_yes']);
  // No closing handler reaches the dialog here, although the caller passed one.
  pressBack();
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.click(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});
