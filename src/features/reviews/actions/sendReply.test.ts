/*
 * Runs sendReply against the store and a simulated platform, and checks when the typed text is
 * cleared and when it stays. The tests load the reviews, put a draft under the review's composer
 * id, and then let a request fail or the data change around the sending. The draft left at the end
 * shows whether sendReply took the reply as published.
 */
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { deleteComment, getReviews, getReviewsConfig, refreshReviews } from '../state/actions';
import { getReviewById, getReviewsByCategory } from '../state/selectors';
import { getReplyDraftId, sendReply } from './sendReply';

beginAnew();
beforeEach(() => store.dispatch(getReviewsConfig()));

test('a blank reply is not sent, and without an answer a typed one is kept only if it was not published', async () => {
  await store.dispatch(refreshReviews());
  const id = getReviewsByCategory(store.getState()).unanswered.find(({ type }) => type === 'GOOGLE')?.id ?? '';
  const draftId = getReplyDraftId(id);
  const request = 'PUT /v1/reviews/*/reply';
  // Blank rather than empty: trimming leaves '', so sendReply returns before it makes a request.
  store.dispatch(setDraft({ id: draftId, value: ' \n' }));
  await sendReply(id);
  expect(platform.control.received(request)).toEqual([]);

  store.dispatch(setDraft({ id: draftId, value: 'Thank you!' }));
  // This fault strikes before the reply is stored, so the reload finds no matching comment and the
  // draft stays. With `after: true` below, the reply is stored and only the answer is lost: the
  // reload finds the same comment and the draft is cleared.
  platform.control.fault({ request, status: 504 });
  await sendReply(id);
  expect(selectDraftMessage(store.getState(), draftId)).toBe('Thank you!');
  platform.control.fault({ request, status: 504, after: true });
  await sendReply(id);
  expect(selectDraftMessage(store.getState(), draftId)).toBe('');
  // One request for each of the two typed attempts. Finding out the outcome does not send the
  // reply again.
  expect(platform.control.received(request)).toHaveLength(2);
});

test('whether a reply was published is also found out for a review that is not among the newest ones', async () => {
  const { reviews } = platform.workspace;
  // It must have no reply yet, as sendReply returns early for a review that has one.
  const old = [...reviews.values()].find(({ type, reply }) => type === 'GOOGLE' && !reply);
  if (!old) throw new Error('The demo data has no such review');
  const addNewer = (name: string, amount: number) => {
    for (let count = 0; count < amount; count++)
      reviews.set(`${name} ${count}`, { ...old, id: `${name} ${count}`, createdAt: new Date().toISOString() });
  };
  // The old review gets 120 and then 40 newer ones before it, 160 in all, and 148 once 12 are
  // deleted. Its place when it is loaded is thus not its place when sendReply looks for it again.
  addNewer('new', 120);
  await store.dispatch(refreshReviews());
  // The list does not have these, but they move its reviews further down.
  addNewer('newest', 40);
  await store.dispatch(getReviews({ page: 1, size: 100 }));
  // A colleague deletes some, so the others move up.
  for (let count = 0; count < 12; count++) reviews.delete(`new ${count}`);

  store.dispatch(setDraft({ id: getReplyDraftId(old.id), value: 'Thank you!' }));
  platform.control.fault({ request: 'PUT /v1/reviews/*/reply', status: 504, after: true });
  await sendReply(old.id);
  expect(selectDraftMessage(store.getState(), getReplyDraftId(old.id))).toBe('');
});

test('a text typed while an earlier reply is being sent stays', async () => {
  await store.dispatch(refreshReviews());
  const id = getReviewsByCategory(store.getState()).unanswered.find(({ type }) => type === 'GOOGLE')?.id ?? '';
  const draftId = getReplyDraftId(id);
  store.dispatch(setDraft({ id: draftId, value: 'Thank you!' }));
  // Not awaited, but sendReply reads the draft before its first await, so 'Thank you!' is what
  // gets sent whatever is typed below.
  const sending = sendReply(id);
  // Deleting the reply shows the text field again.
  const deletion = store.dispatch(deleteComment({ reviewId: id }));
  store.dispatch(setDraft({ id: draftId, value: 'Thank you very much!' }));
  await Promise.all([sending, deletion]);
  // The draft is cleared only if it still equals the comment that was sent, and the longer text
  // does not.
  expect(selectDraftMessage(store.getState(), draftId)).toBe('Thank you very much!');
});

test('a reply that a colleague has sent meanwhile is not replaced, and the own text stays', async () => {
  await store.dispatch(refreshReviews());
  const id = getReviewsByCategory(store.getState()).unanswered.find(({ type }) => type === 'GOOGLE')?.id ?? '';
  store.dispatch(setDraft({ id: getReplyDraftId(id), value: 'Thank you!' }));
  const stored = platform.workspace.reviews.get(id);
  const reply = { comment: 'Thanks from Lena', updatedAt: new Date().toISOString() };
  // Changes only the platform's record. The store still holds the review without a reply, so the
  // early check in sendReply passes and the clash turns up during addComment.
  Object.assign(stored ?? {}, { reply });
  await sendReply(id);
  expect(stored?.reply).toEqual(reply);
  expect(getReviewById(store.getState(), id)?.reply).toEqual(reply);
  expect(selectDraftMessage(store.getState(), getReplyDraftId(id))).toBe('Thank you!');
});
