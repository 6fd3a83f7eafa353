/*
 * Operates the drawer, the filters and the display settings of the inbox in a browser and checks
 * which rows and numbers appear. Expected counts of unread or filtered conversations are computed
 * from the workspace, so they follow the demo data. The tests start from an inbox whose first row
 * is there, since counting an unloaded list would prove nothing. Some steps change the workspace
 * or set a fault in the sandbox, and have to come before the press that makes the app load again.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getMember, getWorkspace, listOpen, page, sandbox, stage } from './support/inbox';
import { drawer, inboxTitle, press, rows, search } from './support/screen';
import { scroll } from './support/scroll';

beginAtInbox();
beforeEach(async () => {
  await rows().first().waitFor();
});

const openFilters = () => page.getByTestId('INBOX_HEADER_FILTERS').click();

test('the drawer shows unread counts and opens a single inbox', async () => {
  const { conversations, inboxes } = getWorkspace();
  const own = getMember().inboxIds;
  // The drawer shows two kinds of numbers: the entry for all inboxes counts conversations, that of
  // a single inbox sums up messages. Two unread conversations with 2 and 3 messages in the same
  // inbox give 2 and 5. Spam, archived conversations and inboxes of other members count in
  // neither.
  const unread = [...conversations.values()].filter(
    ({ status, unreadCount, inboxId }) =>
      own.includes(inboxId) && unreadCount > 0 && !['SPAM', 'ARCHIVED'].includes(status),
  );
  const [inbox] = [...inboxes.values()].filter(({ id }) => unread.some(({ inboxId }) => inboxId === id));
  const messages = unread.reduce((sum, one) => sum + (one.inboxId === inbox?.id ? one.unreadCount : 0), 0);
  const row = drawer().getByRole('button', { name: `${inbox?.name} ${messages}`, exact: true });

  await inboxTitle().click();
  await drawer()
    .getByRole('button', { name: `All conversations ${unread.length}`, exact: true })
    .waitFor();
  await row.click();
  await page.keyboard.press('Escape');
  await drawer().waitFor({ state: 'hidden' });

  // After a failed request the old counts must stay. Without any, everything would seem to be read.
  sandbox.control.fault({ request: 'GET /v1/conversations/unread', status: 500, times: 9 });
  // Listening begins before the press, because the answer could otherwise arrive unnoticed.
  const answer = page.waitForResponse((each) => each.url().endsWith('/conversations/unread') && each.status() === 500);
  await inboxTitle().click();
  await answer;
  expect(await atRest(() => row.isVisible())).toBe(true);

  // This is the view of the expanded inbox, which has no count. That of all inboxes has one.
  await drawer().getByRole('button', { name: 'All conversations', exact: true }).click();
  await drawer().waitFor({ state: 'hidden' });
  expect(await inboxTitle().innerText()).toBe(inbox?.name);
  // Rows without the inbox's name. An empty list has none of these either, so the check below also
  // demands at least one row.
  const others = rows().filter({ hasNot: page.getByText(inbox?.name ?? '', { exact: true }) });
  await expectSoon(async () => (await rows().count()) > 0 && (await others.count()) === 0, true);
});

test('the list can be filtered by label and assignee, and all filters can be reset at once', async () => {
  const { labels, members } = getWorkspace();
  // Choose a label and a member with few conversations, because only visible rows can be counted.
  const pairs = listOpen().flatMap(({ labelIds, assignedUserIds }) =>
    labelIds.flatMap((label) => assignedUserIds.map((member) => ({ label, member }))),
  );
  // A conversation with two labels and two assigned members yields four pairs, one lacking labels
  // or members yields none. The same pair can occur repeatedly, which does no harm, as only the
  // first suitable one is taken.
  const count = ({ label, member }: (typeof pairs)[number]) =>
    listOpen().filter((one) => one.labelIds.includes(label) && one.assignedUserIds.includes(member)).length;
  const pair = pairs.find((one) => count(one) > 1 && count(one) < 5);
  if (!pair) throw new Error('No label and member have a suitable number of conversations');
  const label = labels.get(pair.label);
  const member = members.get(pair.member);
  const all = await atRest(() => rows().count());

  await openFilters();
  await press(/^Labels/);
  await search().fill(label?.name ?? '');
  await page.getByRole('checkbox', { name: label?.name, exact: true }).click();
  await press('Save');
  await press('Custom');
  await page.getByRole('checkbox', { name: `${member?.firstName} ${member?.lastName}` }).click();
  await press('Select');
  await press('Filter');
  await expectSoon(() => rows().count(), count(pair));

  await openFilters();
  await press('Reset');
  await expectSoon(() => rows().count(), all);
  expect(stage.errors).toEqual([]);
});

test('a search for colleagues shows the best matches, however far the list was scrolled', async () => {
  // True if the top of every checkbox lies below that of the search field. One checkbox scrolled
  // past the field makes it false.
  const isAtStart = async () => {
    const { y = 0 } = (await search().boundingBox()) ?? {};
    const tops = page.getByRole('checkbox').evaluateAll((boxes) => boxes.map((box) => box.getBoundingClientRect().top));
    return (await tops).every((top) => top > y);
  };
  await openFilters();
  await press('Custom');
  await page.getByRole('checkbox', { name: 'Jana Petersen' }).waitFor();
  await scroll(page, 3000);
  // Proves that the list has left its start. Otherwise the last check would pass even if scrolling
  // had done nothing.
  await expectSoon(isAtStart, false);
  await search().fill('e');
  await expectSoon(isAtStart, true);
});

test('an empty result names the filters as the reason and offers to reset them', async () => {
  // With no unread message left, the unread filter matches nothing although open conversations
  // exist.
  for (const one of getWorkspace().conversations.values()) one.unreadCount = 0;
  await inboxTitle().click();
  await drawer()
    .getByRole('button', { name: /^Unread/ })
    .click();
  await page.getByText('No search result').waitFor();
  expect(await page.getByText('No open conversations').count()).toBe(0);
  await press('Reset');
  await rows().first().waitFor();
});

test('a switched-off part of the rows disappears at once and stays hidden after a restart', async () => {
  const name = getWorkspace().inboxes.get(listOpen()[0]?.inboxId ?? '')?.name ?? '';
  const inboxLines = () => rows().getByText(name, { exact: true });
  // The name must be seen once, or its absence later would prove nothing.
  await inboxLines().first().waitFor();
  await page.getByTestId('INBOX_HEADER_SETTINGS').click();
  await page.getByRole('switch', { name: 'Inbox' }).click();
  await page.keyboard.press('Escape');
  await rows().first().waitFor();
  expect(await inboxLines().count()).toBe(0);

  await page.reload();
  await rows().first().waitFor();
  expect(await inboxLines().count()).toBe(0);
});
