import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { getReviewsConfig, refreshReviews } from '../state/actions';
import { getReviewsByCategory } from '../state/selectors';
import { getReplyDraftId, sendReply } from './sendReply';

beginWithPlatform();

test('a blank reply is not sent, and without an answer a typed one is kept only if it was not published', async () => {
  await store.dispatch(getReviewsConfig());
  await store.dispatch(refreshReviews());
  const id = getReviewsByCategory(store.getState()).unanswered.find(({ type }) => type === 'GOOGLE')?.id ?? '';
  const draftId = getReplyDraftId(id);
  const request = 'PUT /v1/reviews/*/reply';
  store.dispatch(setDraft({ id: draftId, value: ' \n' }));
  await sendReply(id);
  expect(platform.control.received({ request })).toEqual([]);

  store.dispatch(setDraft({ id: draftId, value: 'Thank you!' }));
  platform.control.fault({ request, status: 504 });
  await sendReply(id);
  expect(selectDraftMessage(store.getState(), draftId)).toBe('Thank you!');
  platform.control.fault({ request, status: 504, after: true });
  await sendReply(id);
  expect(selectDraftMessage(store.getState(), draftId)).toBe('');
  expect(platform.control.received({ request })).toHaveLength(2);
});
