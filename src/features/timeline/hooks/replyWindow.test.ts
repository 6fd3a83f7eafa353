/*
 * Tests two rules that depend on time: whether a message can be sent, and the text that counts
 * down to the end of the reply window. Fake timers hold the clock until a test moves it, so the
 * steps between the texts are exact.
 */
import { act, renderHook } from '@testing-library/react';
import type { InboxConversation } from '@/features/inbox/state/types';
import { canSendMessage } from './useCanSendMessage';
import { useExpirationTimeUpdater } from './useExpirationTimeUpdater';

const MINUTE = 60_000;
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The table below calls this while the file loads, still on the real clock. The fake clock starts
 * from the real time, so one minute ahead is still ahead when the case runs.
 */
const inMinutes = (minutes: number) => new Date(Date.now() + minutes * MINUTE).toISOString();
const nylas = { messageChannelConfiguration: { id: 'a', channelConfigurationType: 'NYLAS_MAIL' } };

test.each<[what: string, Partial<InboxConversation> | undefined, isEnforced: boolean, canSend: boolean]>([
  ['an unknown conversation', undefined, false, true],
  ['WhatsApp in time', { type: 'WHATS_APP', openUntil: inMinutes(1) }, false, true],
  ['WhatsApp too late', { type: 'WHATS_APP', openUntil: inMinutes(-1) }, false, false],
  ['WhatsApp without a window', { type: 'WHATS_APP' }, false, false],
  ['SMS', { type: 'SMS' }, false, true],
  ['mail of an old connection', { type: 'MAIL', isNylasV2: true }, false, false],
  ['mail before the migration', { type: 'MAIL', ...nylas }, false, true],
  ['mail once the migration is enforced', { type: 'MAIL', ...nylas }, true, false],
])('whether a message can be sent: %s', (_, conversation, isEnforced, canSend) => {
  // `conversation &&` keeps undefined as it is; otherwise the first case would test a conversation
  // that has only an id.
  expect(canSendMessage(conversation && { id: 'c', ...conversation }, isEnforced)).toBe(canSend);
});

test('the countdown goes from days to the last minute and stops there', () => {
  const start = Date.now();
  const initialProps: Parameters<typeof useExpirationTimeUpdater>[0] = { expirationTime: start + 1440 * MINUTE };
  const { result, rerender } = renderHook(useExpirationTimeUpdater, { initialProps });
  const wait = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * MINUTE));
  expect(result.current.countdownText).toBe('1 d to reply');
  // 1439 minutes are 23 hours and 59 minutes, and the text rounds down.
  wait(1);
  expect(result.current.countdownText).toBe('23 h to reply');
  // Leaves exactly 60 minutes, which still read as an hour. One minute less switches to minutes.
  wait(1439 - 60);
  expect(result.current.countdownText).toBe('1 hour left to reply');
  wait(1);
  expect(result.current.countdownText).toBe('59 min to reply');
  wait(100);
  expect(result.current.countdownText).toBe('0 min to reply');
  // The countdown must not leave a timer running after the end, yet a new end has to start it
  // again.
  expect(jest.getTimerCount()).toBe(0);
  rerender({ expirationTime: Date.now() + 90 * MINUTE });
  expect(result.current.countdownText).toBe('1 hour left to reply');
  // The phone sleeps longer than the time left.
  jest.setSystemTime(Date.now() + 1440 * MINUTE);
  // Setting the system time fires no timers, so a second has to pass before the countdown notices
  // the jump.
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current.countdownText).toBe('0 min to reply');
  // The end has passed here too, but being closed takes precedence over "0 min to reply".
  rerender({ expirationTime: start, isClosed: true });
  expect(result.current.countdownText).toBe('Conversation closed');
  rerender({ expirationTime: undefined });
  expect(result.current.countdownText).toBe('');
});
