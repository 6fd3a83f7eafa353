/*
 * Sends values through the real store and expects the selector to return strings unchanged, but an
 * empty text for objects and arrays.
 */
import { store } from '@/core/store/store';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { setDraft } from './composers';

test.each([
  ['Guten Tag', 'Guten Tag'],
  ['', ''],
  [{ content: 'Guten Tag' }, ''],
  [['Guten Tag'], ''],
])('a composer shows text and nothing else: %j', (value, shown) => {
  store.dispatch(setDraft({ id: 'a', value: value as string }));
  expect(selectDraftMessage(store.getState(), 'a')).toBe(shown);
});
