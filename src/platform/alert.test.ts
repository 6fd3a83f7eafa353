/*
 * Records the current alert's title at each change of the browser's queue.
 */
import { alertQueue, showAlert } from './alert.web';

test('alerts are shown one after the other, and a button runs once, after its dialog has closed', () => {
  const drawn: (string | undefined)[] = [];
  const stop = alertQueue.subscribe(() => drawn.push(alertQueue.getCurrent()?.title));
  const confirm = { text: 'Delete', onPress: () => drawn.push(`pressed over ${alertQueue.getCurrent()?.title}`) };
  showAlert('First', '', [{ text: 'Cancel', style: 'cancel' }, confirm]);
  showAlert('Second');
  const first = alertQueue.getCurrent();
  alertQueue.answer(first?.id ?? 0, confirm);
  // The first alert has already left the queue, so this answer finds no request and changes
  // nothing.
  alertQueue.answer(first?.id ?? 0, confirm);
  expect(alertQueue.getCurrent()?.buttons).toEqual([{ text: 'OK' }]);
  // Adding the second alert also notifies, while the first is still current, hence "First" twice.
  expect(drawn).toEqual(['First', 'First', 'Second', 'pressed over Second']);
  stop();
});
