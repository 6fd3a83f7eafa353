/*
 * Opens the app the way a share from another app does, picks a customer, and checks the messages
 * that arrive in the sandbox. The conversations are prepared in the sandbox's data first and the
 * address is opened afterwards, so that the list is loaded with the expired one in it.
 */
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getCustomerName, getWorkspace, listOpen, page, sandbox } from './support/inbox';

const SHARED =
  '/?presentation=ShareExtension&text=Look%20at%20this%3A&text=https%3A%2F%2Fshop.example%2Fsofa&file=favicon.ico';

beginAtInbox();

const sent = () => sandbox.control.received('POST /v4/messages');

test('text and files from another app can be edited, sent to a customer, and sent again after a failure', async () => {
  // `listOpen` puts the newest first, so `expired` would stand between `chosen` and `next`. The
  // check for its absence depends on this order.
  const [chosen, expired, next] = listOpen().filter(({ type }) => type === 'WHATS_APP');
  if (!chosen || !expired || !next) throw new Error('There are too few conversations');
  expired.openUntil = new Date(Date.now() - 1000).toISOString();
  const getRow = ({ contactId }: typeof chosen) => page.getByRole('link', { name: getCustomerName(contactId) });

  // Keeps the origin of the open page and replaces its path and query.
  await page.goto(new URL(SHARED, page.url()).href);
  // The list is complete down to this row: an expired conversation would stand above it.
  await getRow(next).waitFor();
  expect(await getRow(expired).count()).toBe(0);
  await getRow(chosen).click();
  const field = page.getByRole('textbox');
  // The two `text` values of the address arrive as one text, joined by a line break.
  await expectSoon(() => field.inputValue(), 'Look at this:\nhttps://shop.example/sofa');
  await page.getByText('favicon.ico').waitFor();
  await field.fill('Look at this sofa');

  const share = page.getByRole('button', { name: 'Share' });
  sandbox.control.fault({ request: 'POST /v4/messages', status: 500 });
  await share.click();
  await page.getByRole('alert').getByText('Message was not sent.').waitFor();
  expect(await field.inputValue()).toBe('Look at this sofa');

  await share.click();
  await field.waitFor({ state: 'detached' });
  // The failed attempt counts as well. Only the second request succeeded, so that one request
  // created both entries below, the file before the text.
  expect(sent()).toHaveLength(2);
  expect(getWorkspace().timelines.get(chosen.id)?.slice(-2)).toMatchObject([
    { attachments: [{ fileName: 'favicon.ico' }] },
    { payload: 'Look at this sofa' },
  ]);

  await page.getByRole('button', { name: 'Close' }).click();
  // Passed as a string because `corvalineCalls` exists only in the page and TypeScript does not
  // know it.
  expect(await page.evaluate(`corvalineCalls.some(({ operation }) => operation === 'close')`)).toBe(true);
});
