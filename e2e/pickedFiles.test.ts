import { beginAtInbox, getWorkspace, page, stage } from './support/inbox';

beginAtInbox();

const composer = () => page.getByTestId('COMPOSER');
const send = () => page.getByRole('button', { name: 'Send', exact: true });
const tiles = () => composer().getByRole('button', { name: 'Remove' });

/** A file that ends with its name, as from a folder beside the browser. */
function drop(name: string) {
  const type = name.endsWith('.png') ? 'image/png' : 'application/pdf';
  return page.evaluate(`{
    const canvas = Object.assign(document.createElement('canvas'), { width: 40, height: 40 });
    const bytes = Uint8Array.from(atob(canvas.toDataURL().split(',')[1]), (letter) => letter.charCodeAt(0));
    const dataTransfer = new DataTransfer();
    dataTransfer.items.add(new File([bytes, '${name}'], '${name}', { type: '${type}' }));
    document.body.dispatchEvent(new DragEvent('drop', { dataTransfer, bubbles: true, cancelable: true }));
  }`);
}

/** How many files the browser keeps for the app. */
const countCopies = () =>
  page.evaluate<number>(`new Promise((resolve, reject) => {
    const opening = indexedDB.open('corvaline-files');
    opening.onupgradeneeded = () => opening.transaction.abort();
    opening.onerror = () => resolve(0);
    opening.onsuccess = () => {
      const counting = opening.result.transaction('copies').objectStore('copies').count();
      counting.onerror = reject;
      counting.onsuccess = () => resolve(counting.result);
      opening.result.close();
    };
  })`);

async function untilCopies(expected: number) {
  for (let tries = 0; tries < 60 && (await countCopies()) !== expected; tries++) await page.waitForTimeout(50);
  expect(await countCopies()).toBe(expected);
}

/** The newest conversation that can be answered. */
async function openCustomer() {
  const workspace = getWorkspace();
  const soon = new Date(Date.now() + 60_000).toISOString();
  const [newest] = [...workspace.conversations.values()]
    .filter(({ type, status, openUntil }) => type === 'WHATS_APP' && status === 'OPEN' && (openUntil ?? '') > soon)
    .sort((a, b) => (b.lastActivity.sentAt ?? '').localeCompare(a.lastActivity.sentAt ?? ''));
  const { firstName, lastName } = workspace.contacts.get(newest?.contactId ?? '') ?? {};
  await page.getByText(`${firstName} ${lastName}`, { exact: true }).click();
  await composer().getByRole('textbox').waitFor();
}

async function pick(...names: string[]) {
  const before = await tiles().count();
  for (const [index, name] of names.entries()) {
    await drop(name);
    await tiles()
      .nth(before + index)
      .waitFor();
  }
  await untilCopies(before + names.length);
}

test('picked files outlive the app, before and after Send, and leave nothing behind once the customer has them', async () => {
  await openCustomer();
  await pick('a.png', 'b.png', 'c.png');
  await page.reload();
  await tiles().nth(2).waitFor();
  await page.waitForFunction(
    `[...document.querySelectorAll('[data-testid=COMPOSER] img')].every((one) => one.naturalWidth === 40)`,
  );
  await tiles().first().click();
  await untilCopies(2);

  stage.sandbox.control.fault({ request: 'POST /v1/files*', hold: true });
  await send().click();
  await tiles().first().waitFor({ state: 'detached' });
  await page.reload();
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();
  await tiles().nth(1).waitFor();
  await untilCopies(2);

  stage.sandbox.control.clearFaults();
  await send().click();
  await untilCopies(0);
  const sent = stage.sandbox.control.received({ request: 'POST /v4/messages' });
  const fileIds = sent.flatMap(({ body }) => (body as { payload: { fileIds: string[] } }).payload.fileIds);
  const ends = fileIds.map((id) => Buffer.from(getWorkspace().files.get(id)?.bytes as Uint8Array).subarray(-5));
  expect(ends.map(String)).toEqual(['b.png', 'c.png']);
  expect(stage.errors).toEqual([]);
});

test('the newest file comes into view, and all go when their person signs out', async () => {
  await openCustomer();
  await pick('a.pdf', 'b.pdf', 'c.pdf');
  await page.waitForFunction(
    `[...document.querySelectorAll('[data-testid=COMPOSER] [aria-label=Remove]')].at(-1).getBoundingClientRect().right < 390`,
  );
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByTestId('PROFILE_TAB').click();
  await page.getByRole('button', { name: 'Logout' }).click();
  await untilCopies(0);
});
