/*
 * Finds the pairs by file name alone and searches the source of `pairs.types.ts` for each of them
 * as text.
 */
import { readdirSync, readFileSync } from 'node:fs';

test('`pairs.types.ts` compares the exports of every file for one system with those of the common file', () => {
  const names = readdirSync(__dirname).map((file) => file.replace(/\.tsx?$/, ''));
  const pairs = names.filter((name) => {
    // "push.web" becomes "push" and counts if that file exists too. "network.types" stays as it is
    // and is left out.
    const common = name.replace(/\.(web|android|ios)$/, '');
    return common !== name && names.includes(common);
  });
  const compared = readFileSync(`${__dirname}/pairs.types.ts`, 'utf8');
  expect(pairs).toContain('push.web');
  expect(pairs.filter((name) => !compared.includes(`'./${name}'`))).toEqual([]);
});
