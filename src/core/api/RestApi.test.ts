/*
 * Pins down the requests that the endpoint functions send: each row of the table pairs one call
 * with the method, address and JSON body expected from it. A single test body serves all rows. It
 * notes how many requests the platform has received, makes the call, and compares what was added
 * since. The last test covers the opposite case, an id for which nothing may be sent.
 */
import { RestApi } from './RestApi';
import { beginWithPlatform, platform } from './testing/platform';

beginWithPlatform();

/**
 * The blank inbox id, `ALL` and `false` all mean "no filter", so none of them may show up in the
 * expected address. The missing `status` has to come out as `status=OPEN`.
 */
const filters = {
  assignmentStatus: ['UNASSIGNED' as const],
  users: ['ada', 'bob'],
  inbox: { id: '', name: '' },
  readStatus: 'ALL' as const,
  highlighted: false,
  sortBy: 'NEWEST' as const,
};
/**
 * Addresses are compared as text, so the order here has to match the order of the kinds requested
 * in `endpoints/messages.ts`.
 */
const TIMELINE_TYPES =
  'types=INBOX_MAPPING&types=LABEL&types=MESSAGE&types=NOTE&types=OPT_IN_OUT&types=STATUS&types=LIVE_CHAT_SESSION' +
  '&types=USER_ASSIGNMENT&types=WHATS_APP_AD_MESSAGE&types=SNOOZE_CREATED&types=SNOOZE_DELETED_BY_USER' +
  '&types=SNOOZE_DELETED_BY_NEW_MESSAGE&types=SNOOZE_UPDATED&types=SNOOZE_EXPIRED';
const { teamchat } = RestApi;

// These ids do not exist, so the requests may fail. The test only looks at what was sent.
test.each<[request: string, send: () => Promise<unknown>]>([
  [
    'GET /v6/conversations?page=0&size=15&assigned=UNASSIGNED&assigned=ada&assigned=bob&status=OPEN&sorting=NEWEST',
    () => RestApi.getV2Conversations({ filters, page: 0, size: 15 }),
  ],
  ['GET /v2/conversations/c/', () => RestApi.getMessageAdditionalData('c')],
  [
    `GET /v9/conversations/c/timeline?page=0&size=20&${TIMELINE_TYPES}`,
    () => RestApi.getTimeline({ id: 'c', page: 0, size: 20 }),
  ],
  ['GET /v1/message-channels', () => RestApi.getChannels(undefined, [])],
  ['GET /v1/message-channels?contactId=x&inboxIds=a&inboxIds=b', () => RestApi.getChannels('x', ['a', 'b'])],
  ['GET /v1/messages/m/find-page?conversationId=c&size=20', () => RestApi.getMessagePageIndex('m', 'c')],
  [
    'POST /v3/messages/m/reactions {"emoji":"👍","operation":"ADD"}',
    () => RestApi.reactToMessage({ id: 'm', emoji: '👍' }),
  ],
  ['PUT /v2/notes/deleted {"ids":["n"]}', () => RestApi.deleteNote('n')],
  ['GET /v2/contacts/contact-handles?page=0&q=&size=50', () => RestApi.getContactHandles({})],
  ['GET /v1/reviews?page=0&size=50', () => RestApi.getReviews()],
  ['GET /v1/reviews?page=1&size=9&reviewConfigIds=a&reviewConfigIds=b', () => RestApi.getReviews(1, 9, ['a', 'b'])],
  ['GET /v1/template-nodes?type=TEXT&type=GROUP', () => RestApi.getTemplates()],
  [
    'GET /v1/workflow-runs?contactId=x&requiresAction=false',
    () => RestApi.workflow.getWorkflowRuns({ contactId: 'x', requiresAction: false }),
  ],
  [
    'POST /v1/workflow-manual-runs {"conversationId":"c","workflowIds":["w"]}',
    () => RestApi.workflow.startManualWorkflow({ conversationId: 'c', workflow: { id: 'w' } }),
  ],
  [
    'GET /v5/campaigns?page=0&size=20&status=SCHEDULED',
    () => RestApi.v5Campaigns.getV5Campaigns({ page: 0, size: 20 }),
  ],
  ['DELETE /v1/campaigns/delete?campaignIds=k', () => RestApi.campaigns.deleteCampaign({ id: 'k' })],
  ['GET /v1/users?role=USER', () => RestApi.getTeamMembers('role=USER')],
  ['POST /v2/search/token', () => RestApi.getSearchToken()],
  ['GET /teamchat/v1/chats?page=0&size=15', () => teamchat.getChats({})],
  ['GET /teamchat/v1/chats/search?excludeUserGroups=false&page=0&size=0', () => teamchat.searchInGroups({ size: 0 })],
  ['GET /teamchat/v2/chats/t/timeline?page=2&size=15', () => teamchat.getChatTimeline({ id: 't', page: 2 })],
  ['GET /teamchat/v1/threads/t/timeline?page=0&size=15', () => teamchat.getThreadTimeline({ id: 't' })],
  ['DELETE /teamchat/v1/messages {"ids":["m"]}', () => teamchat.deleteTeamchatMessages({ ids: ['m'] })],
  ['PUT /v1/messages/..%2Fnotes/read', () => RestApi.readMessage('../notes')],
])('sends %s', async (request, send) => {
  // Marks where this row's own requests begin, so that those of earlier rows are not compared.
  const before = platform.control.received().length;
  // Without this `catch`, a failed answer would end the test before the comparison.
  await send().catch(() => {});
  const sent = platform.control.received().slice(before);
  // `filter(Boolean)` drops a missing body, so a GET leaves no trailing space. Comparing with a
  // list of one also fails when a call sends nothing or sends twice.
  expect(
    sent.map(({ method, url, body }) => [method, url, body && JSON.stringify(body)].filter(Boolean).join(' ')),
  ).toEqual([request]);
});

// Percent-encoding turns `../notes` into `..%2Fnotes`, but it leaves a bare `..` as it is, so that
// id has to be refused instead.
test('refuses an id that would change the address', async () => {
  const count = platform.startCounting();
  await expect(RestApi.deleteReview('..')).rejects.toThrow();
  // A rejection alone could also come from a failed answer; the count shows that no request was
  // sent.
  expect(count()).toBe(0);
});
