/*
 * Checks both patterns through `split`. Each has one capturing group, so the matches are kept in
 * the result and stand at the odd indexes.
 */
import { PARSED_TEXT_NOTE_MENTION_REGEXP, PARSED_TEXT_REGEXP } from './parsedText';

test.each([
  ['You have [@Ada and Tim] assigned', ['You have ', 'Ada and Tim', ' assigned']],
  ['the label [@Size: L and 2 more] added', ['the label ', 'Size: L and 2 more', ' added']],
  ['the label VIP added', ['the label VIP added']],
])('the emphasised part of "%s"', (text, parts) => {
  expect(text.split(PARSED_TEXT_REGEXP)).toEqual(parts);
});

// A mention ends before punctuation and after at most two words. The at sign in the mail address
// follows a letter, so `\B` rejects it.
test.each([
  ['Ask @Ada Lovelace, please', ['Ask ', '@Ada Lovelace', ', please']],
  ['(@Tim)', ['(', '@Tim', ')']],
  ['Ask @Ana José today', ['Ask ', '@Ana José', ' today']],
  ['to info@acme.test today', ['to info@acme.test today']],
])('the mention in "%s"', (text, parts) => {
  expect(text.split(PARSED_TEXT_NOTE_MENTION_REGEXP)).toEqual(parts);
});

test('a note of thousands of at signs does not freeze the app', () => {
  const start = performance.now();
  '@'.repeat(50_000).split(PARSED_TEXT_NOTE_MENTION_REGEXP);
  // The word limits bound the work for each at sign; without them it would grow with the square of
  // the length.
  expect(performance.now() - start).toBeLessThan(1000);
});
