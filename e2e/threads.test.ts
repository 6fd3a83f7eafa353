/*
 * Runs two browser tests of the thread list in the team chat. The test data supplies a group
 * thread, replies are written through the sandbox, and the page must follow without a reload. The
 * second test goes from a reply's author to the direct chat and back with Escape.
 */
import { beginAtInbox, getWorkspace, page, sandbox } from './support/inbox';
import { press, shown } from './support/screen';

const GROUP = 'Lieferplanung';

beginAtInbox();

/** The thread with the newest reply in the group. */
function findThread() {
  const workspace = getWorkspace();
  const chat = [...workspace.chats.values()].find(({ name }) => name === GROUP);
  const items = workspace.chatItems.get(`${chat?.id}`) ?? [];
  // Takes the parent of the last item that is a reply, so it relies on the items being stored
  // oldest first.
  const threadId = items.findLast(({ parentId }) => parentId)?.parentId;
  if (!chat || !threadId) throw new Error(`There is no thread in "${GROUP}"`);
  return { chatId: chat.id, threadId, replies: items.filter(({ parentId }) => parentId === threadId) };
}

test('the list of threads shows the last replies live, can be marked as read, and opens a whole thread', async () => {
  await page.getByTestId('TEAMCHAT_TAB').click();
  // Set before the click that opens the list, so that its first request fails. The retry has to
  // succeed.
  sandbox.control.fault({ request: 'GET /teamchat/v1/threads', status: 500 });
  await page.getByText('Threads', { exact: true }).first().click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Try again' }).click();

  // `filter` made a new array, so `replies` does not grow with the messages below. With 5 replies,
  // the page must offer "Show 5 more answers" and then count 8.
  const { replies, ...place } = findThread();
  const [first] = replies;
  await shown(`${first?.text}`).waitFor();
  await shown('NEW').first().waitFor();
  for (const text of ['Ich kann am Sonntag', 'Ich auch', 'Dann zu dritt'])
    sandbox.control.colleagueWrites({ ...place, text });
  await shown('Dann zu dritt').waitFor();
  await shown(`${first?.text}`).waitFor({ state: 'detached' });

  await press('Open menu');
  await shown('Mark all as read').click();
  await shown('NEW').first().waitFor({ state: 'detached' });
  await shown(`Show ${replies.length} more answers`).click();
  await shown(`${replies.length + 3} Answers`).waitFor();
  await shown(`${first?.text}`).waitFor();
});

test('the chat with the author of a reply opens above the list of threads, to which "back" returns', async () => {
  await page.getByTestId('TEAMCHAT_TAB').click();
  await page.getByText('Threads', { exact: true }).first().click();
  await press('Lena Vogt');
  await page.getByPlaceholder('Message to Lena Vogt').waitFor();
  await page.keyboard.press('Escape');
  await shown('All threads').waitFor();
});
