/*
 * Tests planned campaigns from the list in the profile: sending one at once, moving it to another
 * time, and how its page copes with deletion, scrolling and narrow windows. `openCampaign` leaves
 * the campaign open and returns its button in the list, which tests use later to open it again or
 * to see that it is gone. Whether a change was really sent is read from the requests that the
 * sandbox received, refused ones included.
 */
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getWorkspace, page, sandbox } from './support/inbox';
import { button, getTop, press } from './support/screen';

beginAtInbox();

const getChanges = () => sandbox.control.received('PATCH /v1/campaigns/*');

async function openCampaign() {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await press('Planned campaigns');
  const campaign = button(/Stammkunden/);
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

test('a planned campaign can be sent at once after a confirmation, and is planned again if that is refused', async () => {
  const campaign = await openCampaign();
  await page.getByText('412 recipients').waitFor();

  const sendNow = async () => {
    await press('Send now');
    // The confirmation's button has the same name as the one pressed before, so the search is
    // limited to the dialog.
    await page.getByRole('dialog').getByRole('button', { name: 'Send now' }).click();
  };
  sandbox.control.fault({ request: 'PATCH /v1/campaigns/*', status: 500 });
  await sendNow();
  await page.getByText(/^Failed: Neue Kollektion/).waitFor();
  await campaign.click();
  // The browser's back button only closes the menu.
  await page.goBack();
  await campaign.click();
  await sendNow();
  await page.getByText('Sent', { exact: true }).waitFor();
  expect(await campaign.count()).toBe(0);
  expect(getChanges()).toHaveLength(2);
});

test('a campaign can be moved to another time, but not to one in the past', async () => {
  const campaign = await openCampaign();
  await press('Change sending time');
  await sheet().getByRole('button', { name: 'Save' }).click();
  await page.getByText('Saved').waitFor();
  // The time is still the same, so there was nothing to send.
  expect(getChanges()).toEqual([]);

  await campaign.click();
  await press('Change sending time');
  // Swedish formatting gives dates as year-month-day, such as 2030-03-01, the form the picker's
  // input is filled with. The day is that of Berlin, which can differ from that of the machine.
  const today = new Intl.DateTimeFormat('sv', { timeZone: 'Europe/Berlin' }).format();
  await choose(/^Date/, today);
  await choose(/^Time/, '00:00');
  await sheet().getByRole('button', { name: 'Save' }).click();
  await sheet().getByText('Time must be in the future').waitFor();
  expect(getChanges()).toEqual([]);

  const year = new Date().getFullYear() + 1;
  await choose(/^Date/, `${year}-03-01`);
  await sheet().getByRole('button', { name: 'Save' }).click();
  await expectSoon(() => getChanges().length, 1);
  // The time is still 00:00 from the refused attempt. Berlin is one hour ahead of UTC on 1 March,
  // so 2030-03-01 00:00 there becomes 2030-02-28T23:00:00.000Z.
  const scheduledAt = new Date(`${year}-03-01T00:00:00+01:00`).toISOString();
  expect(getChanges()[0]?.body).toMatchObject({ scheduledAt });
});

test('a campaign that was deleted on another device cannot be changed, and the list returns without it', async () => {
  const campaign = await openCampaign();
  // The page must have loaded the campaign before it is deleted, or the test might not reach the
  // sheet.
  await page.getByText('412 recipients').waitFor();
  getWorkspace().campaigns.clear();
  await press('Change sending time');
  await choose(/^Date/, `${new Date().getFullYear() + 1}-03-01`);
  await sheet().getByRole('button', { name: 'Save' }).click();
  await page.getByText(/^Failed: Neue Kollektion/).waitFor();
  await sheet().waitFor({ state: 'detached' });
  expect([await campaign.count(), await page.getByText('Saved').count()]).toEqual([0, 0]);

  // The other campaigns are deleted too. One that is opened now leads back to the list, which no longer has it.
  const other = button(/Leipzig/);
  await other.click();
  await button(/Fjord/).waitFor();
  await other.waitFor({ state: 'detached' });
});

test('a campaign begins at its top, however far the one before was scrolled', async () => {
  await page.setViewportSize({ width: 390, height: 480 });
  const campaign = await openCampaign();
  await page.getByText('412 recipients').waitFor();
  // The wheel scrolls what lies under the pointer, so the pointer must be over the campaign first.
  await page.mouse.move(200, 240);
  await page.mouse.wheel(0, 1000);
  await expectSoon(async () => (await getTop('412 recipients')) < 60, true);
  await press('Back');
  await button(/Sammellieferung/).click();
  await campaign.waitFor({ state: 'hidden' });
  expect(await getTop('Sammellieferung Leipzig und Umgebung')).toBeGreaterThan(60);
});

test('a label is smaller only as long as the window is too narrow for it', async () => {
  await openCampaign();
  // 14px is the full size of the label, and text wider than its box counts as cut off. In the
  // narrow window the label has to shrink until it fits, and after widening it must grow back.
  const getLook = () =>
    page.getByText('Change sending time').evaluate((text) => ({
      isSmaller: getComputedStyle(text).fontSize !== '14px',
      isCut: text.scrollWidth > text.clientWidth,
    }));
  await page.setViewportSize({ width: 320, height: 640 });
  await expectSoon(getLook, { isSmaller: true, isCut: false });
  await page.setViewportSize({ width: 844, height: 390 });
  await expectSoon(getLook, { isSmaller: false, isCut: false });
});
