import { readFile, writeFile } from 'node:fs/promises';
import { EMOJI_TABLE } from '../src/model/emojiTable.ts';
import { root } from './support/paths.mjs';
import { run } from './support/run.mjs';

// Writes the names and search words of emoji in the languages of the app. Run it again after a change of the emoji
// table or of the package with the texts: `npx tsx scripts/emojiWords.mjs`.

const LANGUAGES = ['de', 'en', 'es', 'fr', 'it', 'pt'];

/** Words that people type and the package lacks. */
const MORE = {
  en: {
    '😂': 'laughing',
    '😊': 'happy',
    '😋': 'savouring',
    '👢': 'boots',
    '👰': 'bride',
    '💁': 'information desk',
    '🏃': 'runner',
    '🎱': 'billiards',
    '💿': 'disc',
    '💽': 'minidisc',
    '🔟': 'ten',
    '✅': 'ok',
    '❌': 'no',
  },
};

/** Removes the character that shows a symbol as a picture instead of as text, because the sources differ in it. */
const toPlain = (char) => char.replaceAll('\uFE0F', '');
const chars = Object.values(EMOJI_TABLE).flatMap((group) => group.trim().split(/\s/));

for (const language of LANGUAGES) {
  const source = `${root}/node_modules/emojibase-data/${language}/compact.json`;
  const entries = new Map(JSON.parse(await readFile(source, 'utf8')).map((entry) => [toPlain(entry.unicode), entry]));
  const words = {};
  for (const char of chars) {
    const entry = entries.get(toPlain(char));
    if (!entry) throw new Error(`"${language}" has no name for ${char}`);
    const { label, tags = [] } = entry;
    const named = new Set(label.toLowerCase().split(' '));
    const more = [...tags, MORE[language]?.[char] ?? ''].flatMap((tag) => tag.toLowerCase().split(' '));
    // The Italian source has "undefined" among its words.
    const others = new Set(more.filter((word) => word && word !== 'undefined' && !named.has(word)));
    words[char] = [label, [...others].join(' ')].filter(Boolean).join('; ');
  }
  const table = `// Written by scripts/emojiWords.mjs.\nexport const words = ${JSON.stringify(words)};\n`;
  await writeFile(`${root}/src/i18n/emojiWords/${language}.ts`, table);
}
process.exit(await run('biome', ['check', '--write', 'src/i18n/emojiWords']));
