/*
 * Checks the editing of a note that is stored with markup while its text field shows only names.
 * Edits are verified in both directions: the markup they lead to, and that this markup shows
 * exactly what was typed. The other tests follow a new mention from finding its keyword at the
 * caret to replacing it.
 */
import { changeShownText, findMentionKeyword, getShownText, insertMention } from './mentions';

const ADA = '@[Ada Lind](7)';
const BOB = '@[Bob](8)';

test.each<[what: string, before: string, shown: string, after: string]>([
  ['typing around a mention', `Ask ${ADA} now`, 'Ask @Ada Lind right now', `Ask ${ADA} right now`],
  ['typing right after it', ADA, '@Ada Lind,', `${ADA},`],
  ['typing right before it', ADA, 'x@Ada Lind', `x${ADA}`],
  ['an equal letter before it', ADA, '@@Ada Lind', `@${ADA}`],
  ['an equal letter after it', BOB, '@Bobb', `${BOB}b`],
  ['deleting its last letter', `Ask ${ADA}`, 'Ask @Ada Lin', 'Ask @Ada Lin'],
  ['writing into it', `${ADA} ${BOB}`, '@Ada xLind @Bob', `@Ada xLind ${BOB}`],
  ['deleting from one into the next', `${ADA} and ${BOB}!`, '@Adaob!', '@Adaob!'],
  ['deleting one of two', `${ADA} ${BOB}`, '@Bob', BOB],
  ['replacing all', `${ADA} now`, 'Later', 'Later'],
  ['clearing', ADA, '', ''],
  ['lines', `${ADA}\nnow`, '@Ada Lind\n\nnow', `${ADA}\n\nnow`],
])('keeps unchanged mentions: %s', (_, before, shown, after) => {
  expect(changeShownText(before, shown)).toBe(after);
  expect(getShownText(after)).toBe(shown);
});

test.each<[text: string, keyword: string | undefined]>([
  ['@', ''],
  ['Ask @ad', 'ad'],
  ['Ask\n(@ad', 'ad'],
  ['Ask @ad ', undefined],
  ['info@firm', undefined],
  [`Ask ${ADA}`, undefined],
  [`Ask ${ADA} @b`, 'b'],
])('finds the keyword of a mention in %j', (text, keyword) => {
  // The caret counts shown characters, so the length of the markup would be too far right.
  expect(findMentionKeyword(text, getShownText(text).length)?.keyword).toBe(keyword);
});

test.each([
  [', please', ' , please'],
  [' please', ' please'],
  ['\nplease', ' \nplease'],
])('replaces the typed keyword by a mention and a space, also before %j', (rest, restAfter) => {
  const text = `${BOB} and @a${rest}`;
  const found = findMentionKeyword(text, '@Bob and @a'.length);
  // If no keyword were found, the fallback would insert at the start and the next check would
  // fail.
  const { markup, caret } = insertMention(text, found ?? { from: 0, to: 0 }, { id: '7', name: 'Ada [Lind]' });
  expect(markup).toBe(`${BOB} and ${ADA}${restAfter}`);
  // The caret is 9 + 9 + 1 = 19, after the space, whether that was inserted or already there.
  expect(getShownText(markup).slice(0, caret)).toBe('@Bob and @Ada Lind ');
});
