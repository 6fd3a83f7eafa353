/*
 * Drives the settings in a browser and compares what the screen shows with what the sandbox has
 * received and stored. A fault armed for the next matching request delays or refuses it, which
 * separates what the app shows by itself from what the answer brings. `beginAtInbox` has to come
 * before the hook below it, because that hook starts from the open inbox. `expectSoon` waits for
 * what must come about, while `atRest` gives unwanted requests or changes the time to show up.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { beginAtInbox, getMember, page, sandbox, stage } from './support/inbox';

// The emulated system theme is fixed, so that "System settings" leads back to the background
// measured at the start of the theme test.
beginAtInbox({ colorScheme: 'light' });
beforeEach(async () => {
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByTestId('SETTINGS_LIST').waitFor();
});

/**
 * Reads the log anew at each call, so it can be passed to `atRest` as it is.
 */
const sent = () => sandbox.control.received('PUT /v4/users/me').map(({ body }) => body);

async function chooseLanguage(name: RegExp) {
  await page.getByTestId('SETTINGS_PERSONAL_LANGUAGE').click();
  await page.getByRole('radio', { name }).click();
}

test('a chosen language changes all texts at once and is saved; a refused one is taken back', async () => {
  // The answer takes 1500 ms but the German text gets only 1400 ms to appear, so a change that
  // waited for the answer would fail here.
  sandbox.control.fault({ request: 'PUT /v4/users/me', delay: 1500 });
  await chooseLanguage(/Deutsch/);
  await page.getByText('Persönliche Einstellungen').waitFor({ timeout: 1400 });
  await page.getByTestId('INBOX_TAB').getByText('Posteingang').waitFor();
  // `count` does not wait. The two German texts above have to be there first, or this could look
  // at a screen that is still changing.
  expect(await page.getByText(/^(Language|Help|Legal|Logout|Inbox|Profile)$/).count()).toBe(0);
  await expectSoon(() => getMember().language, 'DE');
  await page.reload();
  await page.getByText('Persönliche Einstellungen').waitFor();
  // Still one request after the reload: the app must read the saved language back without saving
  // it again.
  expect(sent()).toHaveLength(1);

  sandbox.control.fault({ request: 'PUT /v4/users/me', status: 409 });
  await chooseLanguage(/Português/);
  await page.getByText('The sandbox was asked to fail here').waitFor();
  // Portuguese may have shown for a moment. The German title proves that the screen went back, and
  // the next line that the stored language never changed.
  await page.getByText('Persönliche Einstellungen').waitFor();
  expect(getMember().language).toBe('DE');
});

test('a chosen theme shows at once and after a restart, and the theme of the system can be restored', async () => {
  const background = () =>
    page.getByTestId('PROFILE_SCREEN').evaluate((screen) => getComputedStyle(screen).backgroundColor);
  const light = await background();
  await page.getByRole('button', { name: 'User interface' }).click();
  await page.getByRole('radio', { name: 'Dark' }).click();
  // Waits for the choice to take effect before Escape closes the options and the button behind
  // them is read.
  await page.getByRole('radio', { name: 'Dark', checked: true }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: /User interface.*Dark/ }).waitFor();
  expect(await background()).not.toBe(light);
  // The reload stands for a restart: whatever the page held in memory is gone, so the dark theme
  // has to come from something that was stored.
  await page.reload();
  await page.getByRole('button', { name: /User interface.*Dark/ }).click();
  expect(await background()).not.toBe(light);
  await page.getByRole('radio', { name: 'System settings' }).click();
  await page.keyboard.press('Escape');
  // Polls, since nothing before it waits for the theme to change back.
  await expectSoon(background, light);
  expect(stage.errors).toEqual([]);
});

test('a profile is validated, shown at once and saved; a refused one returns to the form', async () => {
  // Kept for the whole test and read again after saving, which relies on the sandbox changing this
  // same object.
  const member = getMember();
  await page.getByTestId('SETTINGS_PERSONAL_EDIT_PROFILE').click();
  const field = (name: string) => page.getByRole('textbox', { name });
  const save = () => page.getByRole('button', { name: 'Save' }).click();
  await field('First name').fill('');
  await field('Phone number').fill('12');
  await save();
  await page.getByText('Please fill out this field.').waitFor();
  await page.getByText('The phone number is not valid').waitFor();
  // An empty list at this moment could just be too early. `atRest` returns it only after 500 ms
  // without a new request.
  expect(await atRest(sent)).toEqual([]);

  await field('First name').fill('Johanna');
  await field('Phone number').fill('0170 1234567');
  // The delay leaves 1500 ms in which the new name must already stand in the heading. After the
  // 409 the old name has to return, together with a button for another attempt.
  sandbox.control.fault({ request: 'PUT /v4/users/me', status: 409, delay: 1500 });
  await save();
  const title = page.getByRole('heading', { name: 'Johanna Petersen' });
  await title.waitFor();
  const retry = page.getByRole('button', { name: 'Try again' });
  await retry.waitFor();
  await page.getByRole('heading', { name: 'Jana Petersen' }).waitFor();

  await retry.click();
  // The form must come back with what was typed, not with the stored name that the heading shows
  // again.
  expect(await field('First name').inputValue()).toBe('Johanna');
  await save();
  await title.waitFor();
  // The heading changes before the answer, so seeing the title does not mean that the name is
  // stored yet.
  await expectSoon(() => member.firstName, 'Johanna');
  // "0170 1234567" is split for storage: the space and the leading 0 go, and the country code 49
  // is kept apart.
  expect(member.mobileNumber).toEqual({ mobilePrefix: '49', mobile: '1701234567' });
  // The picture was not touched, so the request must leave its field out altogether.
  expect(sent().at(-1)).not.toHaveProperty('profilePictureFileId');
});

test('a bug report asks for the details of its category, and can be sent again after a failure', async () => {
  await page.getByTestId('SETTINGS_HELP_BUG_REPORT').click();
  const send = () => page.getByTestId('BUG_REPORT_SEND').getByRole('button').click();
  await send();
  expect(await page.getByText('Please fill in this field').count()).toBe(3);

  await page.getByTestId('BUG_REPORT_SELECT_CATEGORY').getByRole('button').click();
  // The settings have a button with this name too. `last` takes the one that comes later in the
  // document.
  await page.getByRole('button', { name: 'Notifications' }).last().click();
  // The fields of the new category must not be marked as empty yet.
  await page.getByTestId('BUG_REPORT_SELECT_CHANNEL').waitFor();
  // Of the three marks, the chosen category removes one, which leaves 2. Marks on the newly shown
  // fields would raise the count.
  expect(await page.getByText('Please fill in this field').count()).toBe(2);
  await page.getByTestId('BUG_REPORT_SELECT_EXTRA').getByRole('button').click();
  await page.getByRole('checkbox', { name: /Emre/ }).click();
  // Without `exact` the name would match any button whose name contains "select".
  await page.getByRole('button', { name: 'Select', exact: true }).click();
  await page.getByTestId('BUG_REPORT_SELECT_CHANNEL').getByRole('button').click();
  await page.getByRole('checkbox', { name: 'Mobile App' }).click();
  await page.getByTestId('BUG_REPORT_CATEGORY_SAVE').getByRole('button').click();
  await page.getByTestId('BUG_REPORT_TITLE').fill('No sound');
  // One character below the minimum brings up the hint; the 80 filled in afterwards are just
  // enough.
  await page.getByTestId('BUG_REPORT_DESCRIPTION').fill('x'.repeat(79));
  await page.getByText('Please enter at least 80 characters').waitFor();
  await page.getByTestId('BUG_REPORT_DESCRIPTION').fill('x'.repeat(80));

  sandbox.control.fault({ request: 'POST /v2/bug-reports', status: 409 });
  await send();
  await page.getByRole('button', { name: 'Try again' }).click();
  const reports = () => sandbox.control.received('POST /v2/bug-reports');
  await expectSoon(() => reports().length, 2);
  // The array must match in length too, so a third report would fail the test. The refused attempt
  // stays in the log as the first entry.
  expect(reports()).toMatchObject([{ status: 409 }, { body: { title: 'No sound', bugReportAttachmentIds: [] } }]);
  expect(reports().at(-1)?.body).toMatchObject({ categoryData: { category: 'NOTIFICATIONS', channels: ['MOBILE'] } });
});

test('a notification setting changes at once and is taken back if it is refused; the last press wins', async () => {
  await page.getByRole('button', { name: 'Notifications' }).click();
  // `nth` counts from zero, so this is the second switch.
  const setting = page.getByRole('switch').nth(1);
  const getState = () => setting.getAttribute('aria-checked');
  const before = await getState();
  const changes = () => sandbox.control.received('PATCH /v1/notifications/preferences');
  sandbox.control.fault({ request: 'PATCH /v1/notifications/preferences', status: 409, delay: 600 });
  await setting.click();
  // Read without waiting: the refusal is 600 ms away, so the switch must have moved on its own.
  expect(await getState()).not.toBe(before);
  await expectSoon(getState, before);
  await setting.click();
  await expectSoon(() => changes().at(-1)?.status, 200);
  expect(await getState()).not.toBe(before);
  // The refused press and the accepted one make two; the app must not repeat the refused change by
  // itself.
  expect(changes()).toHaveLength(2);

  // Here the answer to the first press arrives after the second one.
  sandbox.control.fault({ request: 'PATCH /v1/notifications/preferences', delay: 600 });
  // The switch now differs from `before`. The first press sets it to `before` and the second sets
  // it back, so a late first answer that won would leave `before` on the screen.
  await setting.click();
  await setting.click();
  await page.keyboard.press('Escape');
  await setting.waitFor({ state: 'hidden' });
  await expectSoon(() => changes().map(({ status }) => status), [409, 200, 200, 200]);
  await page.getByRole('button', { name: 'Notifications' }).click();
  await setting.waitFor();
  expect(await atRest(getState)).not.toBe(before);

  // The platform saves this change, but its answer is lost.
  const previous = await getState();
  sandbox.control.fault({ request: 'PATCH /v1/notifications/preferences', status: 503, after: true });
  await setting.click();
  await expectSoon(() => changes().at(-1)?.status, 503);
  // Waits until the app has sent no request of any kind for 500 ms, so that whatever it does after
  // the lost answer is over before the switch is read.
  await atRest(() => sandbox.control.received().length);
  expect(await getState()).not.toBe(previous);
});
