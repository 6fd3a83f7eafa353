/*
 * Checks how texts, notes and templates in a conversation become drafts on the platform, and what
 * is left of them when another device writes, sends or deletes at the same time. `begin` signs in,
 * picks an open conversation and returns the helpers of a test: some move through the app's own
 * screens, others send requests past the app, as a second device would. The tests then compare the
 * text in the store, the drafts that the platform holds and the saves that it has answered. `id`
 * is shared by all helpers and set by `begin`, which has to run before they are used.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { goBack } from '@/core/navigation/navigationService';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { logout } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import '@/features/inbox/state/inbox';
import { getTimeline } from '@/features/timeline/state/actions';
import '@/features/timeline/state/chat';
import { useTemplateDraft } from '@/features/templates/hooks/useTemplateDraft';
import { toTemplateForm } from '@/features/templates/logic/templateForm';
import { getDocumentFromString } from '@/model/richText';
import type { MessageTemplate } from '@/model/template';
import { featureFlags } from '@/platform/featureFlags';
import { identity } from '@/platform/identity';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getDraftWriter } from '../actions/getDraftWriter';
import { sendUnsentMessage } from '../actions/sendUnsentMessage';
import { getNotePlace } from '../state/composer';
import { composers, ownerChanged, write } from '../state/composers';
import { getFiles, selectDraftMessage } from '../state/selectors';
import { useDraftSaving } from './useDraftSaving';
import { useServerDrafts } from './useServerDrafts';

beginAnew();

/**
 * The platform's control matches requests by method and path, without the query. Drafts of
 * messages, notes and templates share this path, so a count or a fault does not tell them apart.
 */
const SAVE = 'PUT /v1/drafts';
let id: string;

/** Resolves when the save under way has ended. One that waits for a pause is dropped. */
const finishSaving = (place: string) =>
  new Promise<void>((resolve) => getDraftWriter(place).add(async () => resolve()));

// Saves go on after the screen has closed, and typed texts outlive a reset: both would reach the next test.
afterEach(async () => {
  // A message and its note have separate writers, and either may still be at work. Both end before
  // the store is reset, so that a late save cannot write into the cleared store.
  for (const place of [id, getNotePlace(id)]) await finishSaving(place);
  // Only the action is dispatched, not the thunk: the store resets as at a sign-out, and nothing
  // else of a sign-out runs.
  store.dispatch(logout.pending('', undefined));
  store.dispatch(restored({ chatsDraft: composers.getInitialState() }));
});

/** Saves nothing before the platform's draft has loaded. */
function Composer() {
  // `latestMessage` is `undefined` while it loads and `null` when the platform has no draft.
  // "loaded" therefore also shows for a conversation without a draft, and `visit` can wait for it
  // in both cases.
  const drafts = useServerDrafts(id);
  useDraftSaving({ conversationId: id, canWrite: true, ...drafts });
  return <Text>{drafts.latestMessage === undefined ? 'loading' : 'loaded'}</Text>;
}
/**
 * Keeps a draft of a template without the real form: while this is mounted, the template counts as
 * being filled in, and closing the screen ends that.
 */
function FilledTemplate() {
  const template = [...platform.workspace.templates.values()].find(
    ({ type }) => type === 'WHATS_APP',
  ) as MessageTemplate;
  // Kept in a state, so that each render passes the same form and a new object does not look like
  // a change.
  const [form] = useState(() => toTemplateForm({ ...template, header: undefined }));
  useTemplateDraft(id, template, form);
  return null;
}

/**
 * Goes past the app's own client and store. The composer learns of the change only when it next
 * loads the draft or the timeline, which is what the tests about two devices depend on.
 */
async function ask(method: string, path: string, body: object) {
  const { id_token } = await platform.control.signIn();
  const headers = {
    authorization: `Bearer ${id_token}`,
    'x-corvaline-workspace-id': platform.workspaceIds[0],
    'content-type': 'application/json',
  };
  // A refused request fails the test here, not later as a draft that never turns up.
  expect(await fetch(platform.origin + path, { method, headers, body: JSON.stringify(body) })).toMatchObject({
    ok: true,
  });
}

async function begin(channel = 'MAIL') {
  const { DraftController, PersistDraft } = LAUNCH_DARKLY_FLAG_KEYS;
  // Turns on the two flags and turns off all others, whatever their defaults are.
  jest
    .spyOn(featureFlags, 'isOn')
    .mockImplementation((flag) => [DraftController, PersistDraft].includes(flag as never));
  await platform.signIn(); // One of the tests signs out.
  await store.dispatch(getUserProfile());
  const { workspace } = platform;
  const conversations = [...workspace.conversations.values()];
  const isUsable = ({ type, status, closedForAnswers }: (typeof conversations)[number]) =>
    type === channel && status === 'OPEN' && !closedForAnswers;
  id = conversations.find(isUsable)?.id ?? '';
  // `getDrafts` lists the drafts of the whole workspace, so those it starts with would appear in
  // each comparison.
  workspace.drafts.clear();
  // `unwrap` throws when the conversation cannot be loaded. Without a conversation in the store
  // there is no draft key, and the hook would silently save nothing.
  await store.dispatch(getConversationDetails(id)).unwrap();
  const { open, routes } = renderRoutes({
    Chat: Composer,
    // Covers the conversation without writing a draft of its own, unlike `ComposeTemplate`.
    Template: () => null,
    ComposeTemplate: FilledTemplate,
  });
  return {
    open,
    routes,
    // Types only after the draft has loaded. The text goes straight into the store, as there is no
    // text field here; without one, the store keeps what an earlier visit left.
    visit: async (text?: string) => {
      await open('Chat', { conversationId: id });
      await screen.findByText('loaded');
      if (text) await act(async () => void store.dispatch(write({ id, text })));
    },
    // Closing the conversation saves at once, without the pause. This resolves when the screen has
    // gone, not when the save has ended, so tests wait for the result themselves.
    leave: () => act(async () => goBack()),
    openTemplate: (isFilled = false) => open(isFilled ? 'ComposeTemplate' : 'Template'),
    // A text draft is shown by its text and any other by its type, for example `['One']` or
    // `['WHATS_APP_TEMPLATE_MESSAGE']`.
    getDrafts: () => [...workspace.drafts.values()].map(({ body }) => ('payload' in body ? body.payload : body.type)),
    /** Writes a draft as the same person on another device. */
    writeElsewhere: (payload: string, ...fileIds: string[]) =>
      ask('PUT', `/v1/drafts?conversationId=${id}`, { type: 'TEXT_MESSAGE', payload, fileIds }),
    /** Begins to fill in a template as the same person on another device. */
    fillInElsewhere: () => {
      const [templateId] = workspace.templates.keys();
      const values = { templateId, variableValues: [], dynamicUrlButtonSuffixes: [], headerFileId: null };
      return ask('PUT', `/v1/drafts?conversationId=${id}`, { type: 'WHATS_APP_TEMPLATE_MESSAGE', ...values });
    },
    /** Sends a message as the same person on another device. With it the platform deletes the draft. */
    sendElsewhere: (payload: string, ...fileIds: string[]) =>
      ask('POST', '/v4/messages', {
        receiver: { type: 'CONVERSATION', conversationId: id },
        payload: { type: 'TEXT_MESSAGE', payload, subject: null, replyTo: null, fileIds },
      }),
  };
}
/**
 * Leaves out requests that have no answer yet. Failed saves count, and so do those of
 * `writeElsewhere`, which is why some tests expect one more than the composer sends.
 */
const countSaves = () => platform.control.received(SAVE).filter(({ status }) => status).length;
const getText = () => selectDraftMessage(store.getState(), id);

test('a slow save from the last visit does not replace a newer one', async () => {
  const { visit, leave, getDrafts } = await begin();
  await visit('One');
  // Holds back the save of "One", so that "Two" is typed and left while it is still under way. If
  // the writer did not run saves one after the other, "One" could arrive last.
  platform.control.fault({ request: SAVE, delay: 400 });
  await leave();
  await visit('Two');
  await leave();
  await waitFor(() => expect(countSaves()).toBe(2));
  expect(getDrafts()).toEqual(['Two']);
});

test('a text is saved before a template, whose own draft replaces it, can be filled in above the conversation', async () => {
  const { visit, openTemplate, getDrafts } = await begin();
  await visit('One');
  await openTemplate();
  // Shorter than the pause of 1000 ms, so the draft can only come from the flush when the
  // conversation loses the focus.
  await waitFor(() => expect(getDrafts()).toEqual(['One']), { timeout: 500 });
});

test('what is typed while a message is being sent stays, though the platform deletes its draft with the message', async () => {
  const { visit, leave, getDrafts } = await begin();
  await visit('One');
  platform.control.fault({ request: 'POST /v4/messages', delay: 300 });
  // Not awaited: "Two" has to be typed and saved before the answer arrives.
  const sending = sendUnsentMessage(id);
  await act(async () => void store.dispatch(write({ id, text: 'Two' })));
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual(['Two']));
  expect(await sending).toBe(true);
  // The platform deletes whatever draft the conversation has, here "Two". The text is now only in
  // the store, and the next visit has to save it again.
  expect(getDrafts()).toEqual([]);
  await visit();
  await waitFor(() => expect(getDrafts()).toEqual(['Two']));
  expect(getText()).toBe('Two');
});

test('the draft of a note stays when it loads, and is gone as soon as the note was sent', async () => {
  const { visit, getDrafts } = await begin();
  const content = getDocumentFromString('One');
  await ask('PUT', `/v1/drafts?conversationId=${id}`, { type: 'NOTE', content });
  await visit();
  // An empty note is saved without a pause. If the composer took the note for empty before its
  // draft had loaded, the draft would be deleted within this time.
  await act(() => sleep(100));
  // The one save is the request above; the composer has added none.
  expect([selectDraftMessage(store.getState(), getNotePlace(id)), countSaves()]).toEqual(['One', 1]);
  await act(async () => void store.dispatch(write({ id: getNotePlace(id), text: '' })));
  // Again shorter than the pause: an emptied note has to be saved at once.
  await waitFor(() => expect(getDrafts()).toEqual([]), { timeout: 500 });
});

test('a template that closes while it is being saved is no draft any more, though the conversation is left at once', async () => {
  const { visit, openTemplate, leave, getDrafts } = await begin();
  await visit();
  platform.control.fault({ request: SAVE, delay: 300 });
  await openTemplate(true);
  // The save has arrived but is not answered yet. Both screens close during this time, so the
  // removal has to wait its turn behind it.
  await waitFor(() => expect(platform.control.received(SAVE)).toHaveLength(1));
  await leave();
  await leave();
  // The second save is the one that removes the template. Sent beside the first, it could be
  // overtaken and the template would stay.
  await waitFor(() => expect(countSaves()).toBe(2));
  expect(getDrafts()).toEqual([]);
});

test('a template that was being filled in when the app ended opens again', async () => {
  const { visit, routes, fillInElsewhere } = await begin('WHATS_APP');
  await fillInElsewhere();
  await visit();
  // The template opens by itself above the conversation, which stays below it for the way back.
  await waitFor(() => expect(routes()).toEqual(['Main', 'Chat', 'ComposeTemplate']));
});

test('a closed template does not open again, though its draft was the first that the composer could load', async () => {
  const { open, openTemplate, leave, routes } = await begin('WHATS_APP');
  // Both failures delay the first draft until the template is open, so the draft that finally
  // loads may be the template's own.
  platform.control.fault({ request: 'GET /v1/drafts/latest', status: 503, times: 2 });
  // Not `visit`, which would wait for "loaded" before the template could open.
  await open('Chat', { conversationId: id });
  await openTemplate(true);
  await screen.findByText('loaded');
  await leave();
  // The composer saves again, which it does not do while a template is about to open.
  await waitFor(() => expect(getDraftWriter(id).isUnsure).toBe(false));
  expect(routes()).toEqual(['Main', 'Chat']);
});

test('an empty composer leaves the template alone that is being filled in on another device', async () => {
  const { visit, getDrafts, fillInElsewhere } = await begin('WHATS_APP');
  await visit();
  await fillInElsewhere();
  await act(() => QUERY_CLIENT.refetchQueries());
  // Before it saves, the composer asks for the draft once more.
  const count = platform.startCounting();
  await waitFor(() => expect(count('GET /v1/drafts/latest')).toBe(1));
  // The count shows only that the load has begun. The save it belongs to has to end before the
  // drafts are compared.
  await finishSaving(id);
  expect(getDrafts()).toEqual(['WHATS_APP_TEMPLATE_MESSAGE']);
});

test('texts written on two devices at the same time are both kept', async () => {
  const { visit, leave, getDrafts, writeElsewhere } = await begin();
  await visit();
  // Written after the composer has loaded, so it still believes that there is no draft and has to
  // find out before it saves.
  await writeElsewhere('There');
  await act(async () => void store.dispatch(write({ id, text: 'Here' })));
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual(['There\nHere']));
  // The composer takes over the joined text as well. With "Here" alone, its next save would drop
  // the other line.
  expect(getText()).toBe('There\nHere');
});

test('a text from another device is kept that arrives while the conversation is left', async () => {
  const { visit, leave, getDrafts, writeElsewhere } = await begin();
  await visit();
  await writeElsewhere('There');
  const request = 'GET /v1/drafts/latest';
  const count = platform.startCounting();
  platform.control.fault({ request, delay: 300 });
  await act(async () => void store.dispatch(write({ id, text: 'Here' })));
  // The load before the save is now under way, and its delay keeps it open while the screen
  // closes.
  await waitFor(() => expect(count(request)).toBeGreaterThan(0));
  await leave();
  // The first save is that of the other device, so the composer's own is the second.
  await waitFor(() => expect(countSaves()).toBeGreaterThan(1));
  // Leaves time for a further save, which could add "There" twice or drop it.
  await act(() => sleep(200));
  expect(getDrafts()).toEqual(['There\nHere']);
});

test('a file that another device has replaced by another one does not return with the next save', async () => {
  const { visit, leave, writeElsewhere } = await begin();
  const { files, drafts } = platform.workspace;
  const [old = '', latest = ''] = files.keys();
  await writeElsewhere('Dear', old);
  await visit();
  await waitFor(() => expect(getText()).toBe('Dear'));
  await writeElsewhere('Dear', latest);
  // The store still holds the old file here. The save has to tell that only the text was changed
  // on this device, and take the files from the platform's draft.
  await act(async () => void store.dispatch(write({ id, text: 'Dear Ada' })));
  await leave();
  await waitFor(() => expect([...drafts.values()]).toMatchObject([{ body: { payload: 'Dear Ada' } }]));
  expect([...drafts.values()]).toMatchObject([{ body: { fileIds: [latest] } }]);
});

test('a photo without a text leaves the composer when it is sent on another device', async () => {
  const { visit, writeElsewhere, sendElsewhere } = await begin();
  const [photo = ''] = platform.workspace.files.keys();
  const getPhotos = () => getFiles(store.getState(), id).map(({ id: fileId }) => fileId);
  // A draft without a text is still a draft while it has a file; it counts as empty only when both
  // are missing.
  await writeElsewhere('', photo);
  await visit();
  await waitFor(() => expect(getPhotos()).toEqual([photo]));
  await sendElsewhere('', photo);
  // The composer learns from the timeline what was sent. As there is no text to compare, the photo
  // has to be recognised by its file.
  await act(async () => void store.dispatch(getTimeline({ id })));
  await waitFor(() => expect(getPhotos()).toEqual([]));
});

test('a text that another device has replaced by saving at the same moment is kept', async () => {
  const { visit, leave, getDrafts, writeElsewhere } = await begin();
  await visit('Here');
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual(['Here']));
  // Looks to the composer like two saves that crossed: its own was answered, yet the platform
  // holds another text.
  await writeElsewhere('There');
  await visit();
  await waitFor(() => expect(getDrafts()).toEqual(['There\nHere']));
});

test('a text that another device has replaced by saving at the same moment returns to the platform by itself', async () => {
  const { visit, getDrafts, writeElsewhere } = await begin();
  await visit('Here');
  await waitFor(() => expect(getDrafts()).toEqual(['Here']), { timeout: 3000 });
  await writeElsewhere('There');
  // Nobody types or leaves here. The composer finds "There" because it loads the draft once more
  // after a save, and then saves both lines after another pause.
  await waitFor(() => expect(getDrafts()).toEqual(['There\nHere']), { timeout: 5000 });
});

test('a text that was continued on another device is not saved again here, which could replace what is typed there', async () => {
  const { visit, leave, getDrafts, writeElsewhere } = await begin();
  await visit('Here');
  await waitFor(() => expect(getDrafts()).toEqual(['Here']), { timeout: 3000 });
  // Contains all of "Here", so it replaces the composer's text and is not added as a second line.
  await writeElsewhere('Here and there');
  await waitFor(() => expect(getText()).toBe('Here and there'), { timeout: 3000 });
  await act(() => finishSaving(id));
  await leave();
  await act(() => finishSaving(id));
  // One save of "Here" and one of the other device. Leaving adds a job to the writer, but as the
  // text equals the platform's draft, no request follows.
  expect(countSaves()).toBe(2);
});

test('while somebody is typing, no text from another device is added, which would move the cursor', async () => {
  const { visit, getDrafts, writeElsewhere } = await begin();
  await visit();
  await writeElsewhere('There');
  const request = 'GET /v1/drafts/latest';
  const count = platform.startCounting();
  platform.control.fault({ request, delay: 300 });
  await act(async () => void store.dispatch(write({ id, text: 'He' })));
  await waitFor(() => expect(count(request)).toBeGreaterThan(0), { timeout: 3000 });
  // Typed while the load that the save of "He" began is still waiting for its answer.
  await act(async () => void store.dispatch(write({ id, text: 'Here' })));
  // Outlasts the delay of the load, but ends before the pause after "Here" is over, so a text
  // added in between would show.
  await act(() => sleep(500));
  expect(getText()).toBe('Here');
  await waitFor(() => expect(getDrafts()).toEqual(['There\nHere']), { timeout: 4000 });
});

test('an unknown draft is not replaced when it cannot be loaded before the save', async () => {
  const { visit, leave, getDrafts, writeElsewhere } = await begin();
  await visit();
  await writeElsewhere('There');
  const request = 'GET /v1/drafts/latest';
  platform.control.fault({ request, status: 500 });
  await act(async () => void store.dispatch(write({ id, text: 'Here' })));
  await leave();
  // The last request is the one before the save; the load at the visit was answered normally.
  await waitFor(() => expect(platform.control.received(request).at(-1)).toMatchObject({ status: 500 }));
  await act(() => sleep(50));
  expect(getDrafts()).toEqual(['There']);
});

test('a text that was deleted after a save without an answer does not come back', async () => {
  const { visit, leave, getDrafts } = await begin();
  // With `after`, the platform stores the draft and then answers with an error. The composer
  // cannot know that "One" was saved, and still has to delete it.
  platform.control.fault({ request: SAVE, status: 503, after: true });
  await visit('One');
  await waitFor(() => expect(getDrafts()).toEqual(['One']));
  await act(async () => void store.dispatch(write({ id, text: '' })));
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual([]));
});

test('a line that another device has deleted from its draft before sending it does not come back', async () => {
  const { visit, leave, getDrafts, writeElsewhere, sendElsewhere } = await begin();
  await writeElsewhere('Dear Ada\nOne moment');
  await visit();
  await waitFor(() => expect(getText()).toBe('Dear Ada\nOne moment'));
  await leave();
  await sendElsewhere('Dear Ada');
  await visit();
  // "One moment" is in the store but not in the sent message. It came with the platform's draft
  // and was not typed here since, so it must go too.
  await waitFor(() => expect(getText()).toBe(''));
  expect(getDrafts()).toEqual([]);
});

test('a draft that was deleted on another device, without a message being sent, does not come back', async () => {
  const { visit, leave, getDrafts } = await begin();
  await visit('Dear Ada');
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual(['Dear Ada']));
  // No message explains the missing draft. As the text was not changed since it was saved, the
  // composer follows the deletion.
  platform.workspace.drafts.clear();
  await visit();
  await waitFor(() => expect(getText()).toBe(''));
  await leave();
  expect(getDrafts()).toEqual([]);
});

// The columns are the text typed after the sending, what stays in the composer, and the payload of
// each save. "Dear Ada\nBye" loses the sent line and "Bye" is saved. "Dear Ad" is only a shortened
// form of what was sent, so nothing is left and no second save follows.
test.each([
  ['Dear Ada\nBye', 'Bye', ['Dear Ada', 'Bye']],
  // An empty text is none: the platform could keep it as a draft.
  ['Dear Ad', '', ['Dear Ada']],
])('what another device has sent is not saved again with what is typed since: %j', async (typed, left, saved) => {
  const { visit, leave, getDrafts, sendElsewhere } = await begin();
  await visit('Dear Ada');
  await waitFor(() => expect(getDrafts()).toEqual(['Dear Ada']));
  await sendElsewhere('Dear Ada');
  await act(async () => void store.dispatch(write({ id, text: typed })));
  await leave();
  await waitFor(() => expect(getText()).toBe(left));
  await act(() => finishSaving(id));
  expect(platform.control.received(SAVE).map(({ body }) => body)).toMatchObject(saved.map((payload) => ({ payload })));
});

// The columns are the text in the store, the message sent elsewhere, the draft written there
// afterwards, and the result. An unrelated message takes nothing away, so "Dear Ada" returns,
// below "See you" if that is the new draft. "Dear Ada, hello" contains the draft, so nothing is
// left; a sent "Dear Ada" leaves "Bye" of the two lines.
test.each([
  ['Dear Ada', 'One moment', '', 'Dear Ada'],
  ['Dear Ada', 'One moment', 'See you', 'See you\nDear Ada'],
  ['Dear Ada', 'Dear Ada, hello', '', ''],
  ['Dear Ada\nBye', 'One moment', '', 'Dear Ada\nBye'],
  ['Dear Ada\nBye', 'Dear Ada', '', 'Bye'],
])(
  'the draft "Dear Ada", now %j, after %j was sent and %j was written on another device, becomes %j',
  async (typed, sent, written, left) => {
    const { visit, leave, getDrafts, sendElsewhere, writeElsewhere } = await begin();
    await visit('Dear Ada');
    await leave();
    await waitFor(() => expect(getDrafts()).toEqual(['Dear Ada']));
    // Not saved yet, as without a connection.
    store.dispatch(write({ id, text: typed }));
    // Sent before the new draft is written, because the platform deletes the conversation's draft
    // with the message.
    await sendElsewhere(sent);
    if (written) await writeElsewhere(written);
    await visit();
    await waitFor(() => expect(getDrafts()).toEqual(left ? [left] : []));
    await waitFor(() => expect(getText()).toBe(left));
  },
);

test('a draft that is still being compared with sent messages at the sign-out is not shown to the next user', async () => {
  const { visit, leave, getDrafts, sendElsewhere, writeElsewhere } = await begin();
  store.dispatch(ownerChanged('ada'));
  await visit('Dear Ada');
  await leave();
  await waitFor(() => expect(getDrafts()).toEqual(['Dear Ada']));
  await sendElsewhere('One moment');
  await writeElsewhere('See you');
  const request = `GET /v9/conversations/${id}/timeline`;
  // The timeline shows which messages were sent. Its delay keeps the comparison open until after
  // the sign-out.
  platform.control.fault({ request, delay: 200 });
  await visit();
  await act(async () => void store.dispatch(logout.pending('', undefined)));
  await waitFor(() => expect(platform.control.received(request)).toMatchObject([{ status: 200 }]));
  // Gives the comparison time to end after the answer. Writing its result to the store now would
  // bring the text back.
  await act(() => sleep(50));
  expect(getText()).toBe('');
});

test('a text that waits for a slow save at the sign-out does not become a draft of the next user', async () => {
  const { visit, leave, getDrafts } = await begin();
  await visit('One');
  // "One" is under way for the whole delay, and "Two" has to wait behind it while the user
  // changes.
  platform.control.fault({ request: SAVE, delay: 400 });
  await leave();
  await visit('Two');
  await leave();
  await identity.clear();
  await platform.signIn('emre.aydin@tannhof.example');
  await waitFor(() => expect(countSaves()).toBe(1));
  // Time in which "Two" would be sent if the writer went on with it under the new sign-in.
  await act(() => sleep(200));
  expect(getDrafts()).toEqual(['One']);
});
