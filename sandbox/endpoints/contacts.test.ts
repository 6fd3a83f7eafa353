/*
 * Tests contacts from the outside, through HTTP requests and live events, and takes suitable
 * records and expected values from the sandbox's workspace. `ask` sends requests as the default
 * user, while a second member with fewer rights shows what must stay hidden. Tests of live events
 * connect and join a room first, then make the change and wait for the event.
 */
import type { Contact, ContactHandleSearchResult, ReachableInbox } from '../../src/model/contact';
import type { Draft } from '../../src/model/draft';
import type { SendMessageResponse } from '../../src/model/message';
import type { PagedResponse } from '../../src/model/page';
import { maySeeConversation } from '../data/access';
import { type Ask, signIn } from '../testing/httpClient';
import { connectClient, join } from '../testing/liveClient';
import { beginWithSandbox, getMember, getWorkspace } from '../testing/sandbox';
import { until } from '../testing/until';

let ask: Ask;
// Has to stay above `beforeAll`: setup hooks run in the order in which they are registered, and
// signing in needs the sandbox.
beginWithSandbox();
beforeAll(async () => {
  ask = await signIn();
});

const ada = { firstName: 'Ada', lastName: 'Lovelace', email: 'ada@engine.example' };

test('a new contact can be found, and each mail to their address begins a new conversation', async () => {
  const contact = (await ask<Contact>('POST', '/v1/contacts', ada)).body;
  // Only the capitals differ, and the address still counts as taken.
  expect(await ask('POST', '/v1/contacts', { ...ada, email: 'ADA@engine.example' })).toMatchObject({
    status: 409,
    body: { exceptionCode: 'ContactHandleExistsAlreadyException' },
  });
  // The words are in reverse order, last name first, and must still find "Ada Lovelace".
  const found = await ask<PagedResponse<ContactHandleSearchResult>>(
    'GET',
    '/v2/contacts/contact-handles?q=lovelace%20ada&page=0&size=50',
  );
  const handleId = found.body.items[0]?.handles[0]?.id;
  expect(found.body.items).toMatchObject([
    { contact: { id: contact.id }, handles: [{ existingConversation: false, type: 'MAIL' }] },
  ]);

  const entryPoints = (await ask<ReachableInbox[]>('GET', `/v1/contacts/entrypoints?contactHandleId=${handleId}`)).body;
  const open = entryPoints.find(
    (one) => one.userHasAccess && one.channels.some((channel) => channel.type === 'NYLAS_MAIL'),
  );
  // Inboxes that the member may not use are listed as well, so `open` has to be chosen by
  // `userHasAccess`.
  expect(entryPoints.some((one) => !one.userHasAccess)).toBe(true);
  const receiver = { type: 'CHANNEL_AND_CONTACT_HANDLE', channelId: open?.channels[0]?.id, contactHandleId: handleId };
  // There is no conversation yet, so channel and handle together identify the draft.
  const slot = `channelId=${receiver.channelId}&contactHandleId=${handleId}`;
  const text = { type: 'TEXT_MESSAGE', payload: 'Guten Tag', subject: 'Ihr Angebot', fileIds: [] };
  await ask('PUT', `/v1/drafts?${slot}`, text);
  expect((await ask<Draft>('GET', `/v1/drafts/latest?group=MESSAGE&${slot}`)).body.recipient.contact).toEqual({
    id: contact.id,
    displayName: 'Ada Lovelace',
  });

  const write = () => ask<SendMessageResponse>('POST', '/v4/messages', { payload: text, receiver });
  const first = (await write()).body;
  expect(first.objects).toMatchObject([{ timelineType: 'MAIL', subject: 'Ihr Angebot', text: 'Guten Tag' }]);
  // Sending has removed the draft. A missing draft is answered with 200 and null, not with 404.
  expect(await ask('GET', `/v1/drafts/latest?group=MESSAGE&${slot}`)).toEqual({ status: 200, body: null });
  // The receiver is the same in both calls, but a mail to a channel and handle does not continue
  // the earlier conversation.
  expect((await write()).body.conversation.id).not.toBe(first.conversation.id);

  // Saves the draft again, because sending removed it and the next check for null would otherwise
  // prove nothing about deleting the contact.
  await ask('PUT', `/v1/drafts?${slot}`, text);
  await ask('PUT', '/v2/contacts/deleted', { ids: [contact.id] });
  expect(await ask('GET', `/v1/drafts/latest?group=MESSAGE&${slot}`)).toEqual({ status: 200, body: null });
  // Somebody who is still typing to the deleted contact.
  expect((await ask('PUT', `/v1/drafts?${slot}`, text)).status).toBe(404);
  expect((await ask('GET', `/v2/conversations/${first.conversation.id}/`)).status).toBe(404);
});

test('a channel on which the contact has a conversation is not free, even for members who may not see that', async () => {
  const lena = getMember('lena.vogt@tannhof.example');
  const asLena = await signIn(lena.email);
  // The conversation is in one of Lena's inboxes but not assigned to her, so access to the inbox
  // alone does not decide whether she sees it.
  const foreign = [...getWorkspace().conversations.values()].find(
    (one) => one.type === 'SMS' && lena.inboxIds.includes(one.inboxId) && !one.assignedUserIds.includes(lena.id),
  );
  const path = `/v1/contacts/entrypoints?contactHandleId=${foreign?.contactHandleId}`;
  const channels = (await asLena<ReachableInbox[]>('GET', path)).body.flatMap((inbox) => inbox.channels);
  expect(channels).toContainEqual(
    expect.objectContaining({ id: foreign?.channelId, existingConversationId: foreign?.id }),
  );
});

test('a contact quotes a conversation only to members who may see it, in live events too', async () => {
  const lena = getMember('lena.vogt@tannhof.example');
  const foreign = [...getWorkspace().conversations.values()].find((one) => !maySeeConversation(lena, one));
  const { client, heard } = await connectClient(lena.email);
  // The room is named after the `globalId`; the member's `id` would lead to a different name.
  await join(client, `private-user-${lena.globalId}`);
  const load = async (as: Ask) => (await as<Contact>('GET', `/v5/contacts/${foreign?.contactId}`)).body;
  const quoted = { recentConversations: expect.arrayContaining([expect.objectContaining({ id: foreign?.id })]) };
  // Shows that the pattern matches for somebody who may see the conversation. Only then does its
  // absence for Lena mean anything.
  expect(await load(ask)).toMatchObject(quoted);
  expect(await load(await signIn(lena.email))).not.toMatchObject(quoted);

  const rename = { type: 'DEFAULT', id: 'FIRST_NAME', data: { value: 'Emmy' } };
  expect((await ask('PATCH', `/v1/contacts/${foreign?.contactId}`, [rename])).body).toMatchObject(quoted);
  const find = () => heard.find(({ event }) => event === 'v1:contact.updated');
  // The event travels over a separate connection and can arrive after the answer to the request.
  await until(() => find() !== undefined);
  // Makes sure that the event contains the renamed contact, since the negative check below would
  // also pass for an event without any contact.
  expect(find()?.data).toMatchObject({ contact: { firstName: 'Emmy' } });
  expect(find()?.data).not.toMatchObject({ contact: quoted });
});

test('if one change of a contact is invalid, none is applied', async () => {
  const [contact] = getWorkspace().contacts.values();
  const attribute = [...getWorkspace().contactAttributes.values()].find((one) => one.type === 'SINGLE_SELECT');
  const name = { type: 'DEFAULT', id: 'FIRST_NAME', data: { value: 'Grace' }, placeholder: 'Vorname' };
  const wood = {
    type: 'ATTRIBUTE',
    id: attribute?.id,
    data: { value: attribute?.options?.[1]?.id, type: 'SINGLE_SELECT' },
  };
  const change = (changes: object[]) => ask<Contact>('PATCH', `/v1/contacts/${contact?.id}`, changes);
  // The valid change comes first. If changes were applied one by one to the record, the name would
  // already be "Grace" when the unknown option is refused.
  expect((await change([name, { ...wood, data: { value: 'Plastik', type: 'SINGLE_SELECT' } }])).status).toBe(400);
  expect(contact?.firstName).not.toBe('Grace');
  const { body } = await change([name, wood]);
  expect(body).toMatchObject({ firstName: 'Grace', displayName: `Grace ${contact?.lastName}` });
  expect(body.attributes).toContainEqual({ attributeId: attribute?.id, type: 'SINGLE_SELECT', value: wood.data.value });
  // An empty list of changes is valid and not an error.
  expect((await change([])).status).toBe(200);
});

test('an uploaded address book renames a known contact, and colleagues hear of it', async () => {
  const { contacts } = getWorkspace();
  const contact = [...contacts.values()].find(({ handles }) => handles[0]?.phone);
  const { size } = contacts;
  const lena = 'lena.vogt@tannhof.example';
  const { client, heard } = await connectClient(lena);
  await join(client, `private-user-${getMember(lena).globalId}`);
  // The phone number is what identifies the known contact; both names are new.
  const person = { firstName: 'Mary', lastName: 'Somerville', phoneNumber: contact?.handles[0]?.phone };
  await ask('POST', '/v2/contact-uploads/mobile', { contacts: [person] });
  const find = () => heard.find(({ event }) => event === 'v1:contact.updated');
  await until(() => find() !== undefined);
  expect(find()?.data).toMatchObject({ contact: { id: contact?.id, firstName: 'Mary' } });
  // An unchanged size shows that the upload did not add a second contact with the same number.
  expect(contacts.size).toBe(size);
});
