import { crashReporting } from '@/platform/crashReporting';
import { getRecordedCalls } from '@/platform/recordedCalls';
import { signOut, whenForgotten } from './signOut';

test('a sign-out removes the notifications of the user from the phone', async () => {
  await signOut();
  expect(getRecordedCalls('push').map(({ operation }) => operation)).toContain('removeShownNotifications');
});

test('crash reports after a sign-out do not name the user', async () => {
  crashReporting.setUser('lena');
  await signOut();
  await whenForgotten();
  expect(getRecordedCalls('crashReporting').at(-1)).toMatchObject({ operation: 'setUser', args: [undefined] });
});
