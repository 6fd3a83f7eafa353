import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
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
  pt: {
    '🙏': 'obrigado obrigada',
    '🎁': 'prenda',
  },
};

/**
 * Loads the names and words of European Portuguese, because `emojibase-data` has only the Brazilian ones. Their package is
 * large, and only this script needs it, so it is installed in a temporary folder.
 */
async function loadEuropeanPortuguese() {
  const folder = await mkdtemp(join(tmpdir(), 'emoji-'));
  await run('npm', ['install', '--no-audit', '--prefix', folder, 'cldr-annotations-full@49.0.0']);
  const source = `${folder}/node_modules/cldr-annotations-full/annotations/pt-PT/annotations.json`;
  const { annotations } = JSON.parse(await readFile(source, 'utf8'));
  await rm(folder, { recursive: true });
  return annotations.annotations;
}

/** Removes the character that shows a symbol as a picture instead of as text, because the sources differ in it. */
const toPlain = (char) => char.replaceAll('\uFE0F', '');
const chars = Object.values(EMOJI_TABLE).flatMap((group) => group.trim().split(/\s/));

/** Texts that are better than those of `emojibase-data`, whose words are then only added for the search. */
const preferred = { pt: await loadEuropeanPortuguese() };

for (const language of LANGUAGES) {
  const source = `${root}/node_modules/emojibase-data/${language}/compact.json`;
  const entries = new Map(JSON.parse(await readFile(source, 'utf8')).map((entry) => [toPlain(entry.unicode), entry]));
  const words = {};
  for (const char of chars) {
    const entry = entries.get(toPlain(char));
    if (!entry) throw new Error(`"${language}" has no name for ${char}`);
    const { label, tags = [] } = entry;
    const { tts: [name] = [label], default: keywords = [] } = preferred[language]?.[toPlain(char)] ?? {};
    const named = new Set(name.toLowerCase().split(' '));
    const more = [...keywords, label, ...tags, MORE[language]?.[char] ?? ''].flatMap((tag) =>
      tag.toLowerCase().split(' '),
    );
    // The Italian source has "undefined" among its words.
    const others = new Set(more.filter((word) => word && word !== 'undefined' && !named.has(word)));
    words[char] = [name, [...others].join(' ')].filter(Boolean).join('; ');
  }
  const table = `// Written by scripts/emojiWords.mjs.\nexport const words = ${JSON.stringify(words)};\n`;
  await writeFile(`${root}/src/i18n/emojiWords/${language}.ts`, table);
}
process.exit(await run('biome', ['check', '--write', 'src/i18n/emojiWords']));
