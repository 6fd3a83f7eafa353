/*
 * Remembers a picked photo, clears the identity and checks that the list is empty, which relies on
 * the session's "abort" event.
 */
import { identity } from './identity';
import { getNewestPhotos, rememberPhotos } from './newestPhotos.web';

test('the photos that a user has picked in the browser are not offered to the next user', async () => {
  rememberPhotos([{ path: 'blob:1', filename: 'passport.jpg', mime: 'image/jpeg' }]);
  expect(await getNewestPhotos()).toMatchObject([{ filename: 'passport.jpg' }]);
  await identity.clear();
  expect(await getNewestPhotos()).toEqual([]);
});
