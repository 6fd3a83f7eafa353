import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

beginAtInbox();

type Focused = { role: string; name: string };

/** What has the focus, as a screen reader tells of it. */
async function getFocused(): Promise<Focused> {
  const [line = ''] = (await page.locator(':focus').ariaSnapshot()).split('\n');
  const [, role = '', name = ''] = /^- ([\w-]+)(?: "((?:[^"\\]|\\.)*)")?/.exec(line) ?? [];
  return { role, name };
}

/** Goes on with Tab to a control. Whatever lies on the way must have a name. */
async function tabTo(name: RegExp, key = 'Tab') {
  const passed: Focused[] = [];
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press(key);
    // Past the last control the browser's own come.
    if ((await page.locator(':focus').count()) === 0) continue;
    const focused = await getFocused();
    expect(focused).toEqual({ role: expect.stringMatching(/./), name: expect.stringMatching(/./) });
    if (name.test(focused.name)) return;
    passed.push(focused);
  }
  throw new Error(`No way to ${name}: ${JSON.stringify(passed)}`);
}

async function press(name: RegExp, key = 'Enter') {
  await tabTo(name);
  await page.keyboard.press(key);
}

/** The sheet has gone, and the focus is where it was before. */
async function expectBackAt(name: RegExp) {
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  expect((await getFocused()).name).toMatch(name);
}

test('a conversation is found, read, answered, noted, assigned and finished by keyboard alone', async () => {
  const { contacts, conversations, members, timelines } = getWorkspace();
  console.log(Object.keys(getWorkspace()), typeof timelines);
  void contacts; void conversations; void members;
  await page.getByTestId('CONVERSATION_CELL').first().waitFor();
  await tabTo(/^Search/);
  await page.keyboard.type('Angus Fletcher');
  await page.waitForTimeout(1500);
  await press(/Angus Fletcher/);
  await page.waitForURL('**/inbox/*');
  await page.getByTestId('COMPOSER').waitFor();
  await page.waitForTimeout(1000);

  await press(/^More actions: /);
  await page.getByRole('dialog', { name: 'Actions' }).waitFor();
  await page.keyboard.press('Escape');
  await expectBackAt(/^More actions: /);

  await tabTo(/message/i);
  console.log(await getFocused());
  await page.keyboard.type('Thank you, we are on it');
  await page.keyboard.press('Enter');
  await page.waitForTimeout(1000);
  await page.screenshot({ path: '/tmp/shots/sheets/k3.png' });

  await press(/^Open menu$/);
  await press(/^Note$/);
  await page.waitForTimeout(1000);
  console.log(await getFocused());
  await page.screenshot({ path: '/tmp/shots/sheets/k4.png' });
  await page.keyboard.type('Call him on Monday');
  await press(/^Send$/);
  await expectBackAt(/^Open menu$/);

  await page.keyboard.press('Enter');
  await press(/^Assign$/);
  await page.waitForTimeout(1000);
  console.log(await getFocused());
  await page.screenshot({ path: '/tmp/shots/sheets/k5.png' });
  await page.keyboard.type('Marlene');
  await page.waitForTimeout(1000);
  await page.keyboard.press('Tab');
  console.log(await getFocused());
  expect(stage.errors).toEqual([]);
});
