/*
 * Checks what a request for a review adds to the draft of a conversation: nothing, a fixed link or
 * a filled template. The first test uses a profile without a template, so the link alone decides.
 * The second starts from a temporary conversation that continues under a real id, and types while
 * the template is being filled.
 */
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { continueConversation } from '@/features/composer/actions/newConversation';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import { addNewConversation } from '@/features/inbox/state/inbox';
import type { ReviewConfigEntry } from '@/model/review';
import { getReviewsConfig } from '../state/actions';
import { selectReviewConfig } from '../state/selectors';
import { setReviewConfigForConversation } from './setReviewConfigForConversation';

beginAnew();

const { dispatch, getState } = store;
/**
 * Has no `requestTemplateId`, which leads to the branch that returns without asking the platform
 * for a template.
 */
const config = { id: '', name: '', internalName: '', logoUrl: '' };
const find = () => {
  const { workspace } = platform;
  const [record] = workspace.conversations.values();
  // The last test looks for a review link in the text, so the template must contain the variable
  // for it.
  const template = [...workspace.templates.values()].find(
    ({ type, body }) => type !== 'GROUP' && JSON.stringify(body).includes('reviewURL'),
  );
  if (!record || !template) throw new Error('The demo data lacks a conversation or a template');
  return { record, template };
};

// The link goes on a line of its own after typed text, while an empty draft gets no leading line
// break.
test.each([
  ['', 'https://link.example'],
  ['Danke!', 'Danke!\nhttps://link.example'],
])('adds the link of the profile to "%s", and nothing if it has none', async (typed, expected) => {
  const { id } = find().record;
  dispatch(addNewConversation({ id }));
  dispatch(setDraft({ id, value: typed }));
  await setReviewConfigForConversation(config, id);
  expect(selectDraftMessage(getState(), id)).toBe(typed);
  await setReviewConfigForConversation({ ...config, staticReviewLink: 'https://link.example' }, id);
  expect(selectDraftMessage(getState(), id)).toBe(expected);
});

test('fills the template, also for a conversation that was just created, and keeps what is typed meanwhile', async () => {
  await dispatch(getReviewsConfig());
  const { record, template } = find();
  const { id, contactId, channelId } = record;
  const place = 'new:whatsapp:1';
  const conversation = { contact: { id: contactId }, messageChannelConfiguration: { id: channelId } };
  dispatch(addNewConversation({ ...conversation, id: place, temporary: true } as never));
  // From here on `place` leads to the real id: the function is called with `place`, yet the draft
  // is read under `id`.
  continueConversation(place, id);
  const [known] = selectReviewConfig(getState()) as [ReviewConfigEntry];
  const filling = setReviewConfigForConversation({ ...known, requestTemplateId: template.id }, place);
  // The call above is already waiting for the template. Its text is added to the draft as it
  // stands when the answer arrives, so 'Moin' comes first.
  dispatch(setDraft({ id, value: 'Moin' }));
  await filling;
  expect(selectDraftMessage(getState(), id)).toMatch(/^Moin\n.+https:\/\/reviews\.example\//s);
  const request = 'POST /v1/template-nodes/*/evaluate';
  // For a conversation that is still new, the id would be left out of the request.
  expect(platform.control.received(request)).toMatchObject([{ body: { conversationId: id } }]);
});
