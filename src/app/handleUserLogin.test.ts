/*
 * Checks that signing in and out holds up when outside services are slow: an anonymous
 * identification from the start does not replace the user, and analytics or a support chat that
 * never answer block nothing. What reached the services is read from the recorded calls.
 */
import { ampli } from '@/core/observability/Ampli';
import { signOut } from '@/core/session/signOut';
import { identity } from '@/platform/identity';
import { clearRecordedCalls, getRecordedCalls } from '@/platform/recordedCalls';
import { supportChat } from '@/platform/supportChat';
import { handleUserLogin, identifyAnonymously } from './handleUserLogin';

const workspace = { globalId: 'w', name: 'W' };
const person = { globalId: 'lena', email: 'l@v.example', role: 'USER', language: 'DE', workspace };

afterEach(() => jest.useRealTimers());

test('a user who is known right after the start keeps their own flags', async () => {
  // Not awaited yet, so that it is still under way when the login begins.
  const start = identifyAnonymously();
  await handleUserLogin(person as never);
  await start;
  expect(getRecordedCalls('featureFlags').at(-1)?.args).toMatchObject([{ key: 'lena' }]);
});

test('outside services that never answer do not prevent a sign-out, and still learn about the next user', async () => {
  jest.useFakeTimers();
  await ampli.load('key');
  const never = () => new Promise<never>(() => {});
  jest.spyOn(ampli, 'flush').mockImplementation(never);
  jest.spyOn(supportChat, 'signOut').mockImplementation(never);
  const clear = jest.spyOn(identity, 'clear');

  await signOut();
  // Runs while the calls of the first sign-out are still unanswered.
  await signOut();
  expect(clear).toHaveBeenCalledTimes(2);

  clearRecordedCalls();
  // Not awaited, because a wait on a timer ends only while the fake clock is advanced.
  void handleUserLogin(person as never);
  await jest.advanceTimersByTimeAsync(10_000);
  const identified = getRecordedCalls('analytics').map(({ args: [userId] }) => userId);
  expect(identified.at(-1)).toBe('lena');
  const signIn = { operation: 'signIn', args: [{ userId: 'lena', languageOverride: 'de' }] };
  expect(getRecordedCalls('supportChat').at(-1)).toMatchObject(signIn);
});
