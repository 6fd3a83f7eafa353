/*
 * Checks that the translation tables can replace each other. Each table is flattened to pairs of
 * key and text; the German one is checked by itself first and then serves as the model for the
 * others. Only the form of a text is compared, not its wording, with a few exceptions listed by
 * key.
 */
import { supportedLanguages } from '../initializeLocalizationService';
import { de } from './de';
import { tableLoaders } from './tableLoaders';

type Node = string | { [name: string]: Node };

/**
 * Goes down recursively and joins the names with dots, so `{ a: { b: 'x' } }` gives `[['a.b',
 * 'x']]`. The pairs keep the order of the table.
 */
const listTexts = (node: Node, path = ''): [key: string, text: string][] =>
  typeof node === 'string'
    ? [[path, node]]
    : Object.entries(node).flatMap(([name, child]) => listTexts(child, path ? `${path}.${name}` : name));

const german = listTexts(de);

/** These texts have a line break in the other languages but not in English. */
const singleLineInEnglish = ['inbox.no_messages_description', 'attachmentsLibrary.emptyDescription'];

/** Portuguese needs no auxiliary verb for the past tense. */
const leftOutInPortuguese = ['common.has', 'common.have'];

/** The properties of a text that code relies on. They must be equal in all languages. */
const getForm = (text: string) => ({
  isEmpty: text === '',
  placeholders: text.match(/\{.*?\}/g)?.sort(),
  // Placeholders between "[@" and "]" are shown underlined.
  emphasized: text.match(/\[@([^\]]*)\]/g)?.map((span) => span.match(/\{\d\}/g)?.sort()),
  hasLineBreak: text.includes('\n'),
  endsWithLineBreak: text.endsWith('\n'),
});

test('the German texts have valid placeholders, and only certain ones are empty', () => {
  expect(german.filter(([, text]) => text === '').map(([key]) => key)).toEqual([
    'system.ios.NSLocationWhenInUseUsageDescription',
    'teamchat.information.actions.name.helper',
    'teamchat.information.actions.name.placeholder',
    'teamchat.information.actions.description.empty',
  ]);
  for (const [, text] of german) {
    const placeholders = text.match(/\{.*?\}/g) ?? [];
    // A text with only `{1}`, with `{0}` twice or with a named placeholder such as `{name}` fails.
    // Sorting allows `{1}` to come first in the sentence.
    expect([[], ['{0}'], ['{0}', '{1}']]).toContainEqual(placeholders.sort());
  }
});

test('there are texts for every language that the app offers', () => {
  expect(Object.keys(tableLoaders).sort()).toEqual([...supportedLanguages].sort());
});

test.each(Object.entries(tableLoaders))(
  '%s has the same keys as the German table, with texts of the same form',
  async (language, load) => {
    const texts = listTexts(await load());
    // Compares the order of the keys too. The comparison of forms below relies on both lists
    // having the same keys.
    expect(texts.map(([key]) => key)).toEqual(german.map(([key]) => key));

    const expected = german.map(([key, text]) => {
      const form = getForm(text);
      const isSingleLine = language === 'en' && singleLineInEnglish.includes(key);
      // The exception is strict: these texts must be empty in Portuguese, not just may be.
      const isEmpty = form.isEmpty || (language === 'pt' && leftOutInPortuguese.includes(key));
      // Later properties replace those of `form`. If `isSingleLine` is false, spreading it adds
      // nothing.
      return [key, { ...form, isEmpty, ...(isSingleLine && { hasLineBreak: false }) }];
    });
    expect(texts.map(([key, text]) => [key, getForm(text)])).toEqual(expected);
  },
);
