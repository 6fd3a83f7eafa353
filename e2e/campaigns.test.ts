import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

beginAtInbox();

const press = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).click();

async function openCampaign() {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press('Planned campaigns');
  const campaign = page.getByRole('button', { name: /Stammkunden/ }).filter({ visible: true });
  await campaign.click();
  return campaign;
}

const sheet = () => page.getByRole('dialog', { name: 'Change sending time' });

/** Chooses a value in the picker of this field of the sheet. */
async function choose(name: RegExp, value: string) {
  await sheet().getByRole('button', { name }).click();
  const picker = page.locator('dialog');
  await picker.locator('input').fill(value);
  await picker.getByRole('button', { name: 'Save' }).click();
}

test('a planned campaign can be moved, and sent at once after a confirmation; a refused change is taken back', async () => {
  const campaign = await openCampaign();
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

test('a campaign cannot be moved to a time in the past', async () => {
  await openCampaign();
  await press('Change sending time');
  const today = new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Berlin' }).format();
  await choose(/^Date/, today);
  await choose(/^Time/, '00:00');
  await sheet().getByRole('button', { name: 'Save' }).click();
  await sheet().getByText('Time must be in the future').waitFor();
  expect(stage.sandbox.control.received({ request: 'PATCH /v1/campaigns/*' })).toEqual([]);

  const year = new Date().getFullYear() + 1;
  await choose(/^Date/, `${year}-03-01`);
  await sheet().getByRole('button', { name: 'Save' }).click();
  await page.getByText('Saved').waitFor();
  expect(stage.sandbox.control.received({ request: 'PATCH /v1/campaigns/*' })).toHaveLength(1);
});

test('a campaign that was deleted on another device cannot be changed, and the list returns without it', async () => {
  const campaign = await openCampaign();
  await page.getByText('412 recipients').waitFor();
  getWorkspace().campaigns.clear();
  await press('Change sending time');
  await choose(/^Date/, `${new Date().getFullYear() + 1}-03-01`);
  await sheet().getByRole('button', { name: 'Save' }).click();
  await page.getByText(/^Failed: Neue Kollektion/).waitFor();
  await sheet().waitFor({ state: 'detached' });
  expect([await campaign.count(), await page.getByText('Saved').count()]).toEqual([0, 0]);

  const other = page.getByRole('button', { name: /Leipzig/ }).filter({ visible: true });
  await other.click();
  await page.getByRole('button', { name: /Fjord/ }).filter({ visible: true }).waitFor();
  await other.waitFor({ state: 'detached' });
});
