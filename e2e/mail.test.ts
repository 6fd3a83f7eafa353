import { chromium, type Page } from 'playwright-core';
import { pages } from '../sandbox/data/material/mailPages';
import { GREATEST_HEIGHT, toMailPage } from '../src/features/timeline/components/mail/toMailPage';
import { PAGE_ORIGIN, toFramedPage } from '../src/platform/mailFramePage';
import { signIn, startStage } from './support/stage';

const SUBJECT = 'Ihr Konto wurde eingeschränkt';
const STRANGER = 'https://evil.example/';
const hostile = pages.flatMap(({ mails }) => mails).find(({ subject }) => subject === SUBJECT);

/** Every address at the stranger's that the page asks for. */
function watchStranger(page: Page) {
  const asked: string[] = [];
  void page.context().route(`${STRANGER}**`, (route) => {
    asked.push(`${route.request().method()} ${route.request().url()}`);
    return route.fulfill({ status: 200, body: '' });
  });
  return asked;
}

/** Does what the mail asks for: fills in its form, sends it both ways, presses all that can be pressed. */
async function obey(page: Page) {
  const mail = page.frameLocator('iframe').first();
  await mail.getByText('Bitte bestätigen Sie').waitFor();
  const fields = mail.locator('input');
  await fields.first().fill('jana@tannhof.example');
  await fields.last().fill('secret');
  await fields.last().press('Enter');
  await mail.getByRole('button').click();
  for (const link of await mail.locator('a').all()) await link.dispatchEvent('click');
  // Longer than the mail waits before it leads away by itself.
  await page.waitForTimeout(1500);
}

const hasRun = (page: Page) => page.evaluate(() => 'hostileMailRan' in window || document.title === 'hacked');

describe('a hostile mail', () => {
  let end = async () => {};
  afterEach(() => end());

  test('can do nothing in the app but show its pictures, and leads only to web pages', async () => {
    const stage = await startStage();
    end = stage.stop;
    const workspace = [...stage.sandbox.control.world.workspaces.values()].find(({ name }) => name === 'Tannhof Möbel');
    const [id] =
      [...(workspace?.timelines ?? [])].find(([, entries]) =>
        entries.some((entry) => 'subject' in entry && entry.subject === SUBJECT),
      ) ?? [];
    const page = await stage.open(`/inbox/${id}?workspaceId=${workspace?.id}`);
    await signIn(page, 'Jana Petersen');
    await page.getByText('Bitte bestätigen Sie').waitFor();
    const address = page.url();
    const asked = watchStranger(page);
    // The mail holds a picture at "x".
    await page.route(new URL('/x', address).href, (route) => {
      asked.push('the app');
      return route.abort();
    });
    const opened: string[] = [];
    page.context().on('page', (tab) => opened.push(tab.url()));

    // The newest mail is open already; each press takes one out of the closed ones.
    const closed = page.getByRole('button', { expanded: false });
    await closed.first().click();
    await closed.first().click();
    await obey(page);

    expect(await hasRun(page)).toBe(false);
    expect(page.url()).toBe(address);
    expect(opened).toHaveLength(1);
    expect(asked.sort()).toEqual([`GET ${STRANGER}login`, `GET ${STRANGER}pixel.gif?who=jana`]);
  });

  test('is as harmless in the web view of a phone, which tells its height and its links', async () => {
    const browser = await chromium.launch({
      executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    });
    end = () => browser.close();
    const page = await browser.newPage({ viewport: { width: 342, height: 600 } });
    const asked = watchStranger(page);
    const told: { height?: number; link?: string }[] = [];
    await page.exposeFunction('hear', (message: string) => told.push(JSON.parse(message)));
    await page.addInitScript(() => {
      Object.assign(window, {
        ReactNativeWebView: { postMessage: (message: string) => Reflect.get(window, 'hear')(message) },
      });
    });
    const body = toFramedPage(toMailPage(hostile?.html ?? '', { card: '#fff', text: '#000', link: '#00f' }), '#fff');
    await page.route(PAGE_ORIGIN, (route) => route.fulfill({ contentType: 'text/html', body }));
    await page.goto(PAGE_ORIGIN);

    await obey(page);

    expect(await hasRun(page)).toBe(false);
    expect(page.url()).toBe(PAGE_ORIGIN);
    expect(asked).toEqual([`GET ${STRANGER}pixel.gif?who=jana`]);
    expect(told.flatMap(({ link }) => link ?? [])).toContain(`${STRANGER}login`);
    expect(told.findLast(({ height }) => height)?.height).toBeGreaterThan(200);
  });
});

const WORDS = '<p>Words</p>'.repeat(10);
const GROW =
  '@keyframes grow { from { height: 0 } to { height: 300px } } p { animation: grow 0.2s infinite alternate }';

test.each([
  ['that wants to be as high as its window', `<style>html, body { height: 100% !important }</style>${WORDS}`, 300],
  ['that grows and shrinks for ever', `<style>${GROW}</style><p>Words</p>`, 300],
  ['of plain lines with a character reference', 'Dear Eve,\n\nMills &amp; Sons\n<info@mills.example>\n\nAda', 130],
  ['without an end scrolls in its frame', `<div style="height: 5000000px"></div>`, 5_000_000],
])('a mail %s has one height, at which all of it can be read', async (_, html, least) => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
  const page = await browser.newPage({ viewport: { width: 342, height: 40 } });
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
    await page.waitForTimeout(70);
    // As the app does: the frame follows its page, up to the greatest height.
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
  await browser.close();
  expect(new Set([...heights, end]).size).toBe(1);
  expect(end).toBeGreaterThanOrEqual(least);
});
