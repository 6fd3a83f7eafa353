/*
 * Checks where links begin and end: punctuation after an address stays outside, and upper case is
 * accepted.
 */
import { LINK_REGEX } from './LINK_REGEX';

test.each([
  ['See https://tannhof.example/sofa?id=3, or call.', ['https://tannhof.example/sofa?id=3']],
  ['HTTP://Tannhof.example. WWW.tannhof.example/a,b/c[1].', ['HTTP://Tannhof.example', 'WWW.tannhof.example/a,b/c[1]']],
  ['tannhof.example, https://tannhof.e, mail@tannhof.example', []],
])('links in "%s"', (text, links) => {
  // `match` returns null rather than an empty list if there is no link.
  expect(text.match(LINK_REGEX) ?? []).toEqual(links);
});
