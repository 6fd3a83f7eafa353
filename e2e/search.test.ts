/*
 * Checks the search of the inbox, of one conversation and of the team chat: which results appear,
 * what is left when the user steps back, and how failures are repeated. The tests begin at a
 * loaded inbox list and compare what the page shows before and after a detour. Several also count
 * the search requests that reached the sandbox, because a return to earlier results must not
 * search again. Faults are set just before the search that should meet them.
 */
import { atRest } from './support/atRest';
import { expectSoon } from './support/expectSoon';
import { getTextsInView } from './support/getTextsInView';
import { beginAtInbox, getCustomerName, listOpen, page, sandbox, stage } from './support/inbox';
import { isInView, openChat, press, rows, search, shown } from './support/screen';
import { scroll } from './support/scroll';
import { OLD_TEXT, writeOldMessage } from './support/writeOldMessage';

const SEARCH = 'POST /search/multi_search';

beginAtInbox();
beforeEach(async () => {
  await rows().first().waitFor();
});

/**
 * Hidden screens can stay in the page below the current one, so only visible results count.
 */
const results = () => page.getByTestId('SEARCH_RESULT').filter({ visible: true });
const countSearches = () => sandbox.control.received(SEARCH).length;

test('a late answer to an older search is ignored, the results stay while one is open, and the list returns afterwards', async () => {
  // Taken before the search begins, to compare with the list that returns at the end.
  const list = await rows().allTextContents();
  await search().click();
  sandbox.control.fault({ request: SEARCH, delay: 3000 });
  await search().pressSequentially('termin');
  // The delayed request must have arrived before the text changes. Otherwise the delay would hit
  // the newer search for "liefer" instead of the older one. It also shows that typing six letters
  // led to one request.
  await expectSoon(countSearches, 1);
  await search().fill('liefer');
  await results().first().waitFor();
  const found = await results().allTextContents();
  expect(found.filter((text) => !/liefer/i.test(text))).toEqual([]);
  // The time watched is as long as the delay, so the late answer for "termin" falls into it and
  // would show up as changed results.
  expect(await atRest(() => results().allTextContents(), 3000)).toEqual(found);

  await page.getByRole('tab', { name: 'Notes' }).click();
  const note = page
    .getByRole('button', { name: /Note/ })
    .filter({ hasText: /liefer/i })
    .first();
  // Cuts the excerpt out of the text of the result. From "... die Lieferung kommt Note" this takes
  // "... die Lieferung kommt ", and below the leading dots are dropped and at most 30 characters
  // are kept, since the conversation shows the note itself and not the excerpt.
  const words = (await note.textContent())?.split('Note')[0] ?? '';
  await note.click();
  await page.getByTestId('COMPOSER').waitFor();
  await page.getByText(words.replace('... ', '').slice(0, 30)).last().waitFor();
  // Counted while the note is open, so that a search repeated on the way back would raise the
  // number.
  const searches = countSearches();
  await page.keyboard.press('Escape');
  await note.waitFor();
  expect(await atRest(countSearches)).toBe(searches);

  // The first Escape closed the conversation, this one ends the search.
  await page.keyboard.press('Escape');
  await page.getByTestId('INBOX_FAB').waitFor();
  expect(await search().inputValue()).toBe('');
  expect(await rows().allTextContents()).toEqual(list);
  expect(stage.errors).toEqual([]);
});

test('a contact that the user deletes from the results is gone from them afterwards', async () => {
  const name = getCustomerName(listOpen()[0]?.contactId ?? '');
  await search().fill(name);
  // A locator is evaluated anew at each use, so the same one finds the results before the deletion
  // and proves their absence after it.
  const found = results().filter({ hasText: name });
  // The first result is the contact itself, which opens no conversation.
  await found.nth(1).click();
  await page.getByTestId('COMPOSER').waitFor();
  await press(new RegExp(name));
  await press('Delete contact');
  await press('Delete');
  await expectSoon(() => found.count(), 0);
  await shown('No search result').waitFor();
});

test('a search in one conversation can be repeated after a failure, and leads to an old message', async () => {
  const { customer } = writeOldMessage();
  await openChat(customer);
  await press('Open menu');
  await page.getByText('Search conversation').click();

  sandbox.control.fault({ request: SEARCH, status: 500 });
  await search().fill(OLD_TEXT);
  await press('Try again');
  await results().first().waitFor();
  // Inside one conversation there is nothing to find among contacts, so that tab must be missing.
  expect(await page.getByRole('tab').filter({ visible: true }).allTextContents()).not.toContain('Contacts');
  await results().filter({ hasText: OLD_TEXT }).click();
  await page.getByTestId('COMPOSER').waitFor();
  // An old message could be in the page and still out of sight, so its position is checked and not
  // just its presence.
  await expectSoon(() => isInView(OLD_TEXT), true);
  await page.getByTestId('HIGHLIGHT').waitFor();
});

test('a search in a conversation leaves the results of the search from which it was opened as they were', async () => {
  await search().fill('liefer');
  await results().first().waitFor();
  await page.getByRole('tab', { name: 'Messages' }).click();
  // Scrolled on purpose: the texts in view then depend on the scroll position too, and the
  // comparison at the end covers both.
  await scroll(page, 500);
  // The list recycles its rows, so their order in the page is not that on the screen.
  const getResults = async () => (await getTextsInView(page)).sort();
  const before = await atRest(getResults);
  // A click through a locator may first scroll its target into view and so change the position
  // that is compared later. A click at fixed coordinates does not.
  await page.mouse.click(200, 400);
  await page.getByTestId('HIGHLIGHT').waitFor();

  await press('Open menu');
  await page.getByText('Search conversation').click();
  // The search below has a field of its own, which is hidden by then.
  await page.getByTestId('COMPOSER').waitFor({ state: 'hidden' });
  await search().fill('ist');
  await results().first().waitFor();
  // Includes the search for "ist". The two steps back, first to the conversation and then to the
  // outer results, must add nothing to it.
  const searches = countSearches();
  await page.keyboard.press('Escape');
  await page.getByTestId('COMPOSER').waitFor();
  await page.keyboard.press('Escape');
  await results().first().waitFor();
  expect(await search().inputValue()).toBe('liefer');
  expect(await getResults()).toEqual(before);
  expect(await atRest(countSearches)).toBe(searches);
});

test('the browser’s back button ends a search and a selection before it leaves the tab', async () => {
  const tab = page.url();
  // The address is compared as well, because one step back too many would leave the tab.
  const expectList = async () => {
    await page.getByTestId('INBOX_FAB').waitFor();
    expect(page.url()).toBe(tab);
  };
  await search().fill('liefer');
  await results().first().click();
  await page.getByTestId('COMPOSER').waitFor();
  // Two steps back from the conversation: the first shows the results again, the second ends the
  // search.
  await page.goBack();
  await results().first().waitFor();
  await page.goBack();
  await expectList();

  await search().click();
  await page.getByTestId('SEARCH_HEADER_CLOSE').click();
  await expectList();
  // Holding the button for 700 ms selects the row, where a short click would open it.
  await rows().first().click({ delay: 700 });
  await page.getByText('1 Chat selected').waitFor();
  await page.goBack();
  await expectList();

  await page.getByTestId('TEAMCHAT_TAB').click();
  await search().click();
  await page.getByTestId('SEARCH_HEADER_CLOSE').waitFor();
  // In the other tab the first step back ends its search, and the second one returns to the inbox.
  await page.goBack();
  await page.getByTestId('TEAMCHAT_FAB').waitFor();
  await page.goBack();
  await expectList();
  expect(stage.errors).toEqual([]);
});
