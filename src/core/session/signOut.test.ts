import { getRecordedCalls } from '@/platform/recordedCalls';
import { signOut } from './signOut';

test('a sign-out removes the notifications of the user from the phone', async () => {
  await signOut();
  expect(getRecordedCalls('push').map(({ operation }) => operation)).toContain('removeShownNotifications');
});
