import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { Html } from '@/features/timeline/components/mail/Html';
import { MailFrame } from '@/platform/mailFrame';
import { onAndroid } from './systemTests';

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

onAndroid('a very long mail has its whole height, because nothing scrolls inside it', () => {
  render(
    <QueryClientProvider client={QUERY_CLIENT}>
      <Html message="<p>Hello</p>" />
    </QueryClientProvider>,
  );
  tell({ height: 25_000 });
  expect(getPage().props.style).toMatchObject({ height: 25_000 });
});
