/*
 * Tests small helpers that stand between the screens and the device: app state, haptics, alerts,
 * links, the in-app browser and the composer's offset. Calls to the platform are either mocked or
 * read back from the recorded calls, and alerts are answered through `alertQueue`. The record of
 * calls is emptied before each test, so the expected lists hold only what that test caused.
 */
import { act, renderHook } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import { getTranslator } from '@/i18n/getTranslator';
import { alertQueue } from '@/platform/alert';
import * as inAppBrowser from '@/platform/inAppBrowser';
import * as links from '@/platform/links';
import { clearRecordedCalls, getRecordedCalls } from '@/platform/recordedCalls';
import { getStatusBarStyle, setStatusBarStyle } from '@/platform/statusBar';
import { ask } from './ask';
import { callNumber } from './callNumber';
import { Logger } from './Logger';
import { openInAppBrowser } from './openInAppBrowser';
import { openUrl } from './openUrl';
import { useAppState } from './useAppState';
import { getKeyboardStickyViewOffset } from './useKeyboardStickyViewOffset';
import { withHaptic } from './withHaptic';

// Both functions are bare mocks, so that each case can decide whether the browser exists and
// whether opening it fails.
jest.mock('@/platform/inAppBrowser', () => ({ isInAppBrowserAvailable: jest.fn(), openBrowser: jest.fn() }));
const browser = jest.mocked(inAppBrowser);

beforeEach(clearRecordedCalls);
beforeAll(() => jest.spyOn(Logger, 'warn').mockImplementation());
const operations = () => getRecordedCalls().map(({ operation, args }) => [operation, ...args]);

test('useAppState calls the background listener once, even if the state changes twice on the way', () => {
  // Takes the listener that the hook registers, so that the test can send state changes by itself.
  let change: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: jest.fn() } as unknown as ReturnType<typeof AppState.addEventListener>;
  });
  const heard: string[] = [];
  const { result } = renderHook(() =>
    useAppState({
      onApplicationWillEnterForeground: () => heard.push('foreground'),
      onApplicationWillEnterBackground: () => heard.push('background'),
      onApplicationWillChangeState: (state) => heard.push(`to ${state}`),
    }),
  );
  act(() => {
    change('inactive');
    change('background');
  });
  act(() => change('active'));
  // Both `inactive` and `background` are reported as changes, but leaving counts once, at the
  // first of them. The specific listener is heard before the general one.
  expect(heard).toEqual(['background', 'to inactive', 'to background', 'foreground', 'to active']);
  expect(result.current).toBe('active');
});

test('withHaptic plays the haptic before the callback, which gets no event', () => {
  // Returns the operations recorded so far. The result of the press therefore proves that the
  // haptic came first.
  const callback = jest.fn(() => operations());
  const press = withHaptic(callback, 'light') as (event?: unknown) => unknown;
  expect(press({ type: 'press' })).toEqual([['impactLight']]);
  expect(callback).toHaveBeenCalledWith();
});

test('a double press asks only once, and the next press asks again', () => {
  const remove = jest.fn();
  const press = () => ask('Delete?', '', [{ text: 'Delete', onPress: remove }]);
  // Answers the current alert with its first button. The defaults keep this from throwing when no
  // alert is open.
  const answer = () => {
    const { id = 0, buttons } = alertQueue.getCurrent() ?? {};
    alertQueue.answer(id, buttons?.[0]);
  };
  press();
  press();
  answer();
  // Had the second press also asked, its alert would now be the current one. The answer has reset
  // `isAsking`, so the next press can ask again.
  expect(alertQueue.getCurrent()).toBeUndefined();
  press();
  answer();
  expect(remove).toHaveBeenCalledTimes(2);
});

test('openUrl ignores mail addresses and returns an error for a forbidden or undeclared scheme', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await expect(openUrl('mailto:ada@example.com')).resolves.toBeUndefined();
  await expect(openUrl('javascript:alert(1)')).resolves.toEqual(new Error("can't open url"));
  await expect(openUrl('https://example.com/')).resolves.toBeUndefined();
  // The web address is the only one recorded: neither the mail address nor the `javascript:` one
  // has reached the platform.
  expect(operations()).toEqual([['open', 'https://example.com/']]);

  // A rejected check has to give the same returned error as a refused address, instead of
  // rejecting `openUrl` itself.
  jest.spyOn(links, 'canOpenUrl').mockRejectedValueOnce(new Error('Unable to open URL'));
  await expect(openUrl('market://details')).resolves.toEqual(new Error("can't open url"));
});

// `callNumber` does not reject here: it logs the failure and goes on to the alert, just as it does
// when the address cannot be opened.
test('callNumber shows an alert if the call cannot be started', async () => {
  jest.spyOn(window, 'open').mockImplementation(() => {
    throw new Error('blocked');
  });
  await callNumber('+49 30 1', getTranslator());
  expect(alertQueue.getCurrent()).toMatchObject({ title: 'Error', message: 'Sorry, something went wrong' });
});

// The last column lists the addresses that must be opened outside. A browser that the user closed
// counts as success, so nothing may open a second time; a missing or failing one hands the address
// on.
test.each([
  ['closed by the user', true, undefined, []],
  ['missing', false, undefined, ['https://example.com/']],
  ['failing', true, new Error('No activity'), ['https://example.com/']],
])('openInAppBrowser with an in-app browser that is %s', async (_, isAvailable, failure, outside) => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  setStatusBarStyle('light-content');
  browser.isInAppBrowserAvailable.mockResolvedValue(isAvailable);
  browser.openBrowser.mockImplementation(async () => {
    // Runs while the browser is open, the only time at which the status bar must be dark.
    expect(getStatusBarStyle()).toBe('dark-content');
    if (failure) throw failure;
  });
  await openInAppBrowser('https://example.com/');
  // The earlier style must come back on every path, also after `openBrowser` has thrown.
  expect(getStatusBarStyle()).toBe('light-content');
  expect(getRecordedCalls('links').map(({ args }) => args[0])).toEqual(outside);
});

test('openInAppBrowser leaves e-mail addresses to the system, since no browser can show them', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  // The cases above have already called this mock, and those calls would fail the check below.
  browser.openBrowser.mockClear();
  await openInAppBrowser('mailto:ada@example.com');
  expect(browser.openBrowser).not.toHaveBeenCalled();
  expect(getRecordedCalls('links').map(({ args }) => args[0])).toEqual(['mailto:ada@example.com']);
});

// The same inset gives different results on each system: 34 leads to 14 and 0 on iOS, but to -34
// twice on Android. Without an inset iOS still keeps -10 in both states.
test.each([
  [0, 'ios', -10, -10],
  [16, 'android', -10, -16],
  [34, 'ios', 14, 0],
  [34, 'android', -34, -34],
])(
  'over an inset of %i on %s the composer stands off by %i, and by %i without keyboard',
  (bottom, os, opened, closed) => {
    expect(getKeyboardStickyViewOffset(bottom, os)).toEqual({ opened, closed });
  },
);
