import { beginAtInbox, page, stage } from './support/inbox';

beginAtInbox();

const press = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).click();

test('a planned campaign is moved, and sent after a question; a refusal brings it back and says so', async () => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press('Planned campaigns');
  const campaign = page.getByRole('button', { name: /Stammkunden/ }).filter({ visible: true });
  await campaign.click();
  await page.getByText('412 recipients').waitFor();

  await press('Change sending time');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Save' }).click();
  await page.getByText('Saved').waitFor();
  await campaign.click();

  const sendNow = async () => {
    await press('Send now');
    await sheet.getByRole('button', { name: 'Send now' }).click();
  };
  stage.sandbox.control.fault({ request: 'PATCH /v1/campaigns/*', status: 500 });
  await sendNow();
  await page.getByText(/Stammkunden Hamburg\n/).waitFor();
  await campaign.click();
  await page.goBack();
  await campaign.click();
  await sendNow();
  await page.getByText('Sent', { exact: true }).waitFor();
  expect(await campaign.count()).toBe(0);
  expect(stage.sandbox.control.received({ request: 'PATCH /v1/campaigns/*' })).toHaveLength(2);
});
