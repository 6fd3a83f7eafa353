/*
 * Drives the reviews tab in a browser against a sandbox platform, which can be told to refuse or
 * delay a request and keeps a log of what it received. The tests go in through openReviews, act on
 * the page by test id, role or text, and then check the page or that log. A fault has to be set
 * before the click or load that it should hit.
 */
import { expectSoon } from './support/expectSoon';
import { beginAnew, enter, page, sandbox, stage } from './support/inbox';
import { button, press, shown } from './support/screen';

beginAnew();

async function openReviews() {
  await enter();
  await page.getByTestId('REVIEWS_TAB').click();
}
const open = (author: string) => page.getByRole('link').filter({ hasText: author, visible: true }).click();
/**
 * Refused requests are in this log too, so the statuses in their order tell a failure from the
 * repeat after it.
 */
const replies = () => sandbox.control.received('PUT /v1/reviews/*/reply');

test('a refused reply stays in the field; sent again it appears below the review and can be deleted', async () => {
  await openReviews();
  await open('Birgit Ahlers');
  const field = page.getByTestId('REVIEW_REPLY');
  const send = page.getByTestId('REVIEW_SCREEN').getByRole('button', { name: 'Reply' });
  await field.fill('Danke, Birgit!');
  // Escape leaves the review before anything is sent, so the text has to survive closing and
  // opening it.
  await page.keyboard.press('Escape');
  await open('Birgit Ahlers');
  expect(await field.inputValue()).toBe('Danke, Birgit!');

  // The delay keeps the request running for 1.5 seconds, long enough for the next wait to see that
  // the field is gone. An immediate refusal could bring it back unnoticed.
  sandbox.control.fault({ request: 'PUT /v1/reviews/*/reply', status: 409, delay: 1500 });
  await send.click();
  await field.waitFor({ state: 'detached' });
  await page.getByText('The sandbox was asked to fail here').waitFor();
  expect(await field.inputValue()).toBe('Danke, Birgit!');
  await send.click();
  await shown('Replied').first().waitFor();
  await shown('Danke, Birgit!').waitFor();
  // Exactly two requests for two clicks: the app did not repeat the refused reply by itself.
  expect(replies().map(({ status }) => status)).toEqual([409, 200]);

  // The button opens a menu with an entry of the same name.
  await press('Delete reply');
  await press('Delete reply');
  await press('Delete');
  await field.waitFor();
  expect(await field.inputValue()).toBe('');
});

test('the list can be filtered by profile, and deleting a review from its card does not open it', async () => {
  await openReviews();
  await shown('Birgit Ahlers').waitFor();
  await page.getByTestId('REVIEWS_HEADER').getByRole('button').click();
  await page.getByRole('searchbox').fill('tannhof');
  await page.getByRole('radio', { name: 'Tannhof' }).click();
  await page.getByTestId('REVIEWS_HEADER').getByText('Tannhof').waitFor();
  await shown('Herr Pawlak').waitFor();
  // A count does not wait. The wait for the other review comes first, so that the filtered list is
  // already there.
  expect(await shown('Birgit Ahlers').count()).toBe(0);

  const card = page.getByRole('link').filter({ hasText: 'Herr Pawlak', visible: true });
  await card.getByRole('button', { name: 'Delete' }).click();
  await press('Delete');
  await card.waitFor({ state: 'detached' });
  // The whole card is a link, so a click on its button that also reached the link would have
  // opened this screen.
  expect(await page.getByTestId('REVIEW_SCREEN').count()).toBe(0);
  await page.getByTestId('INBOX_TAB').click();
  await page.getByTestId('INBOX_HEADER').waitFor();
  expect(stage.errors).toEqual([]);
});

test('failed loads of the profiles and of the reviews can be repeated', async () => {
  // Up to nine requests fail, so that automatic repeats cannot succeed before the button appears.
  // Clearing the faults drops the rest.
  sandbox.control.fault({ request: 'GET /v1/review-configs', status: 500, times: 9 });
  await openReviews();
  const retry = button('Try again');
  await retry.waitFor();
  sandbox.control.clearFaults();
  sandbox.control.fault({ request: 'GET /v1/reviews', status: 500, times: 9 });
  await retry.click();
  const loads = () => sandbox.control.received('GET /v1/reviews');
  // The button of the first failure may still be on the page right after the click. Without this
  // wait for a failed load of the reviews, the next line could be met by that old button.
  await expectSoon(() => loads().some(({ status }) => status === 500), true);
  await retry.waitFor();
  sandbox.control.clearFaults();
  await retry.click();
  await shown('Birgit Ahlers').waitFor();
});
