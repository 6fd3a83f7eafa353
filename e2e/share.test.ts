import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

const SHARED =
  '/?presentation=ShareExtension&text=Look%20at%20this%3A&text=https%3A%2F%2Fshop.example%2Fsofa&file=favicon.ico';

beginAtInbox();

const sent = () => stage.sandbox.control.received({ request: 'POST /v4/messages' });

test('what another app shares goes to the chosen customer, as it was edited; a failure keeps it', async () => {
  const workspace = getWorkspace();
  const open = [...(workspace.conversations.values() ?? [])]
    .filter(({ type, status }) => type === 'WHATS_APP' && status === 'OPEN')
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''));
  const [chosen, expired] = open;
  if (!chosen || !expired) throw new Error('There are too few conversations');
  expired.openUntil = new Date(Date.now() - 1000).toISOString();
  const getRow = ({ contactId }: typeof chosen) => {
    const { firstName, lastName } = workspace.contacts.get(contactId) ?? {};
    return page.getByRole('link', { name: `${firstName} ${lastName}` });
  };

  await page.goto(new URL(SHARED, page.url()).href);
  await getRow(chosen).click();
  expect(await getRow(expired).count()).toBe(0);
  const field = page.getByRole('textbox');
  expect(await field.inputValue()).toBe('Look at this:\nhttps://shop.example/sofa');
  await page.getByText('favicon.ico').waitFor();
  await field.fill('Look at this sofa');

  const share = page.getByRole('button', { name: 'Share' });
  stage.sandbox.control.fault({ request: 'POST /v4/messages', status: 500 });
  await share.click();
  await page.getByRole('alert').getByText('Message was not sent.').waitFor();
  expect(await field.inputValue()).toBe('Look at this sofa');

  await share.click();
  await field.waitFor({ state: 'detached' });
  expect(sent()).toHaveLength(2);
  expect(workspace.timelines.get(chosen.id)?.slice(-2)).toMatchObject([
    { attachments: [{ fileName: 'favicon.ico' }] },
    { payload: 'Look at this sofa' },
  ]);

  await page.getByRole('button', { name: 'Close' }).click();
  const calls = await page.evaluate(() => JSON.stringify((globalThis as { corvalineCalls?: unknown }).corvalineCalls));
  expect(calls).toContain('"operation":"close"');
});
