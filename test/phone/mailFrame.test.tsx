import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { MailFrame } from '@/platform/mailFrame';

const getPage = () => screen.UNSAFE_getByType(WebView);
const tell = (message: object) =>
  act(() => getPage().props.onMessage({ nativeEvent: { data: JSON.stringify(message) } }));
/** The system ends the page's process, to save memory in the background or because the page has crashed. */
const endProcess = () =>
  act(() => getPage().props[Platform.OS === 'ios' ? 'onContentProcessDidTerminate' : 'onRenderProcessGone']());

test('a mail that the system has emptied loads again, but not one that ends its process while it loads', () => {
  const onEnd = jest.fn();
  render(<MailFrame page="Hello" color="white" height={40} onHeight={jest.fn()} onLink={jest.fn()} onEnd={onEnd} />);
  const first = getPage();
  tell({ end: true });
  endProcess();
  const second = getPage();
  expect(second === first).toBe(false);

  onEnd.mockClear();
  endProcess();
  expect(getPage() === second).toBe(true);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test.each([
  ['https://tannhof.example/', ['https://tannhof.example/']],
  ['about:blank', ['about:blank']],
  // Relative addresses: "#top", and an empty one, which would replace the mail with an error page.
  ['https://mail.invalid/#top', []],
  ['https://mail.invalid/', []],
])('a pressed link to %s never replaces the mail, and is reported unless it is relative', (url, reported) => {
  const onLink = jest.fn();
  render(<MailFrame page="Hello" color="white" height={40} onHeight={jest.fn()} onLink={onLink} onEnd={jest.fn()} />);
  expect(getPage().props.onShouldStartLoadWithRequest({ url, navigationType: 'click' })).toBe(false);
  expect(onLink.mock.calls.flat()).toEqual(reported);
});
