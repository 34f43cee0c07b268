/*
 * Drives the phone page with a mocked web view, which keeps its latest props so that the tests can
 * call the message and navigation callbacks themselves. Going back runs through the page's handle,
 * and fake time shows whether the close timer was stopped or ran out.
 */
import { act, render } from '@testing-library/react';
import { createRef, useImperativeHandle as mockUseHandle, type Ref } from 'react';
import type { WebPageHandle } from './WebPage';

// The file for phones, which the browser's preset would pass over.
const { WebPage } = jest.requireActual<typeof import('./WebPage')>('./WebPage.tsx');

const mockGoBack = jest.fn();
let mockWebView: {
  ref: Ref<object>;
  applicationNameForUserAgent?: string;
  onMessage(event: { nativeEvent: { data: string } }): void;
  onNavigationStateChange(state: { canGoBack: boolean }): void;
};

jest.mock('@/services/api/requestHeaders', () => ({ getAppVersion: () => '42' }));
jest.mock('react-native-webview', () => ({
  WebView(props: typeof mockWebView) {
    mockWebView = props;
    // Fills the ref that WebPage passes down; without a handle its optional call to goBack would
    // do nothing and the count would stay 0.
    mockUseHandle(props.ref, () => ({ goBack: mockGoBack }));
    return null;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockGoBack.mockClear();
});

function open() {
  const page = createRef<WebPageHandle>();
  const onClose = jest.fn();
  render(<WebPage ref={page} url="https://a.test" title="" useAppUserAgent onClose={onClose} />);
  return { onClose, goBack: () => page.current?.goBack() };
}

const step = (delta: number) =>
  mockWebView.onMessage({ nativeEvent: { data: JSON.stringify({ source: 'mirelo-nav', delta }) } });
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('back undoes the steps of a page, and closes it when none is left', () => {
  const { onClose, goBack } = open();
  expect(mockWebView.applicationNameForUserAgent).toBe('MireloApp/42');
  // The depth stays at 0 instead of falling to -1, so the next step makes it 1 and the first
  // goBack goes to the web view.
  step(-1);
  step(1);
  goBack();
  // This report stops the 450 ms timer, so a full second passes without a close.
  step(-1);
  pass(1000);
  expect(onClose).not.toHaveBeenCalled();
  goBack();
  expect([mockGoBack.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
});

test('a page that does not go back is closed a moment later', () => {
  const { onClose, goBack } = open();
  mockWebView.onNavigationStateChange({ canGoBack: true });
  goBack();
  pass(449);
  expect(onClose).not.toHaveBeenCalled();
  pass(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});
