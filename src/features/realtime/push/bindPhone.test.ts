/*
 * Keeps the removal of the previous user's id pending while the next user is bound, and checks
 * that setting the new id is the last recorded push call.
 */
import { signOut, whenForgotten } from '@/core/session/signOut';
import { push } from '@/platform/push';
import { getRecordedCalls } from '@/platform/recordedCalls';
import { bindPhone } from './bindPhone';

test('whoever signs in right after a sign-out still gets notifications', async () => {
  const removal = Promise.withResolvers<void>();
  jest.spyOn(push, 'removeExternalUserId').mockImplementation(() => removal.promise);
  // Has to settle although the removal is still pending: the timer that ends it starts further
  // down.
  await signOut();
  const binding = bindPhone({ userLoginId: 'next', token: '' });
  setTimeout(removal.resolve, 50);
  await Promise.all([binding, whenForgotten()]);
  expect(getRecordedCalls('push').at(-1)).toMatchObject({ operation: 'setExternalUserId', args: ['next'] });
});
