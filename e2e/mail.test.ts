import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Page } from 'playwright-core';
import { pages } from '../sandbox/data/material/mailPages';
import { toMailPage } from '../src/features/timeline/components/mail/toMailPage';
import { PAGE_ORIGIN, toFramedPage } from '../src/platform/mailFramePage';
import { GREATEST_HEIGHT } from '../src/platform/mailHeight';
import { beginAnew, getWorkspace, openConversation, stage } from './support/inbox';
import { leave } from './support/screen';

const SUBJECT = 'Ihr Konto wurde eingeschränkt';
const ATTACKER = 'https://evil.example/';
const HOSTILE = pages.flatMap(({ mails }) => mails).find(({ subject }) => subject === SUBJECT)?.html ?? '';

beginAnew();

/** The requests to the attacker's server, with the conversation's address if they contain it. */
const asked: string[] = [];
/** A real server, because Playwright misses the first requests of a frame with its own process. */
const server = createServer(({ method, url, headers: { referer = '' } }, response) => {
  if (url !== '/favicon.ico') asked.push(`${method} ${url}${referer.includes('/inbox/') ? ` from ${referer}` : ''}`);
  response.end();
});
let attacker: string;
beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  attacker = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
});
afterAll(() => {
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  asked.length = 0;
});

/** Opens the hostile mail with this HTML. */
async function openHostileMail(html: string) {
  const { timelines, files } = getWorkspace();
  const [id = '', entries = []] =
    [...timelines].find(([, all]) => all.some((entry) => 'subject' in entry && entry.subject === SUBJECT)) ?? [];
  const addresses = entries.map((entry) => 'htmlUrl' in entry && entry.htmlUrl);
  const file = [...files.values()].find(({ fileUrl }) => addresses.includes(fileUrl));
  if (file) file.bytes = new TextEncoder().encode(html);
  const page = await openConversation(id);
  await page.getByText('Bitte bestätigen Sie').waitFor();
  // Only the newest mail is expanded. Each press expands one of the others.
  const closed = page.getByRole('button', { expanded: false });
  await closed.first().click();
  await closed.first().click();
  return page;
}

/** Does what the mail asks for: fills in its form, submits it by key and by button, and presses every link. */
async function obey(page: Page) {
  const mail = page.frameLocator('iframe').first();
  await mail.getByText('Bitte bestätigen Sie').waitFor();
  const fields = mail.locator('input');
  await fields.first().fill('jana@tannhof.example');
  await fields.last().fill('secret');
  await fields.last().press('Enter');
  await mail.getByRole('button').click();
  for (const link of await mail.locator('a:not(defs a)').all()) await link.dispatchEvent('click');
  await mail.locator('use').click();
  // The mail tries to open another page after one second.
  await page.waitForTimeout(1500);
}

const hasRun = (page: Page) => page.evaluate(() => 'hostileMailRan' in window || document.title === 'hacked');

describe('a hostile mail', () => {
  test('can only load its pictures and open web pages in new tabs', async () => {
    const page = await openHostileMail(HOSTILE.replaceAll(ATTACKER, attacker));
    const address = page.url();
    const opened: string[] = [];
    page.context().on('page', (tab) => opened.push(tab.url()));

    await obey(page);

    expect(await hasRun(page)).toBe(false);
    expect(page.url()).toBe(address);
    expect(opened).toHaveLength(1);
    expect(asked.sort()).toEqual(['GET /login', 'GET /pixel.gif?who=jana']);
    // The mail contains a picture with the relative address "x", which must not be requested from the app's server.
    const pictures = page.frameLocator('iframe').first().locator('img');
    expect(await pictures.last().evaluate((picture: HTMLImageElement) => picture.src)).toBe(`${PAGE_ORIGIN}x`);
  });

  test('that would take hours to lay out does not freeze the app', async () => {
    const columns = '<div style="columns: 2">'.repeat(50);
    const page = await openHostileMail(columns + '<p>Words</p>'.repeat(10));
    await page.locator('iframe').first().waitFor();
    // By then the browser has begun with the layout.
    await page.waitForTimeout(1000);
    await leave(page);
    await page.getByTestId('INBOX_TAB').waitFor();
  });

  test('is as harmless in the web view of a phone, which reports its height and pressed links to the app', async () => {
    const page = await stage.browser.newPage({ viewport: { width: 342, height: 600 } });
    // From a page with HTTPS the browser sends no requests to a server without it.
    await page.route(`${ATTACKER}**`, (route) => {
      asked.push(`${route.request().method()} ${route.request().url()}`);
      return route.fulfill({ body: '' });
    });
    const messages: { height?: number; link?: string }[] = [];
    await page.exposeFunction('hear', (message: string) => messages.push(JSON.parse(message)));
    await page.addInitScript(() => {
      Object.assign(window, {
        ReactNativeWebView: { postMessage: (message: string) => Reflect.get(window, 'hear')(message) },
      });
    });
    const body = toFramedPage(toMailPage(HOSTILE, { card: '#fff', text: '#000', link: '#00f' }), '#fff');
    await page.route(PAGE_ORIGIN, (route) => route.fulfill({ contentType: 'text/html', body }));
    await page.goto(PAGE_ORIGIN);

    await obey(page);

    expect(await hasRun(page)).toBe(false);
    expect(page.url()).toBe(PAGE_ORIGIN);
    expect(asked).toEqual([`GET ${ATTACKER}pixel.gif?who=jana`]);
    expect(messages.flatMap(({ link }) => link ?? [])).toContain(`${ATTACKER}login`);
    expect(messages.findLast(({ height }) => height)?.height).toBeGreaterThan(200);
  });
});

test('pictures whose address begins with "http:" show in the web view of a phone, which forbids such requests', async () => {
  const page = await stage.browser.newPage();
  const complaints: string[] = [];
  // Unlike a web view, this browser would use HTTPS by itself, but it tells.
  page.on('console', (message) => complaints.push(message.text()));
  const mail = toMailPage('<img src="http://tannhof.example/logo.png">', { card: '#fff', text: '#000', link: '#00f' });
  const body = toFramedPage(mail, '#fff');
  await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body }));
  const picture = page.waitForRequest('https://tannhof.example/logo.png');
  await page.goto(PAGE_ORIGIN);
  await picture;
  expect(complaints).toEqual([]);
});

const WORDS = '<p>Words</p>'.repeat(10);
const GROW =
  '@keyframes grow { from { height: 0 } to { height: 300px } } p { animation: grow 0.2s infinite alternate }';

test.each([
  ['that sets its height to that of the window', `<style>html, body { height: 100% !important }</style>${WORDS}`, 300],
  ['with a window height without quotes', `<div style=min-height:110vh>${WORDS}</div>`, 300],
  [
    'with a window height behind a "<"',
    `<style>@media (width < 600px) { div { min-height: 110vh } }</style><div>${WORDS}</div>`,
    300,
  ],
  ['that grows and shrinks forever', `<style>${GROW}</style><p>Words</p>`, 300],
  ['with plain lines and a character reference', 'Dear Eve,\n\nMills &amp; Sons\n<info@mills.example>\n\nAda', 130],
  ['of enormous height', `<div style="height: 5000000px"></div>`, 5_000_000],
])('a mail %s gets a stable height, and all of it can be read', async (_, html, least) => {
  const page = await stage.browser.newPage({ viewport: { width: 342, height: 40 } });
  await page.setContent('<iframe sandbox="allow-same-origin" style="border: 0; width: 300px; height: 40px"></iframe>');
  const frame = page.locator('iframe');
  await frame.evaluate(
    (element: HTMLIFrameElement, body) => {
      element.contentDocument?.write(body);
      element.contentDocument?.close();
    },
    toMailPage(html, { card: '#fff', text: '#000', link: '#00f' }),
  );
  const heights: number[] = [];
  for (let times = 0; times < 5; times++) {
    // The pauses show the animated mail at several moments.
    await page.waitForTimeout(70);
    // Adjust the height of the frame to its page, up to the maximum, as the app does.
    const height = await frame.evaluate((element: HTMLIFrameElement, greatest) => {
      const root = element.contentDocument?.documentElement;
      const all = Math.ceil(root?.getBoundingClientRect().height ?? 0);
      element.style.height = `${Math.min(greatest, all)}px`;
      return all;
    }, GREATEST_HEIGHT);
    heights.push(height);
  }
  const end = await frame.evaluate((element: HTMLIFrameElement) => {
    element.contentWindow?.scrollTo(0, 1e9);
    return (element.contentWindow?.scrollY ?? 0) + element.clientHeight;
  });
  expect(new Set([...heights, end]).size).toBe(1);
  expect(end).toBeGreaterThanOrEqual(least);
});
