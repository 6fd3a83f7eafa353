import { supportedLanguages } from '../initializeLocalizationService';
import { de } from './de';
import { tableLoaders } from './tableLoaders';

type Node = string | { [name: string]: Node };

const listTexts = (node: Node, path = ''): [key: string, text: string][] =>
  typeof node === 'string'
    ? [[path, node]]
    : Object.entries(node).flatMap(([name, child]) => listTexts(child, path ? `${path}.${name}` : name));

const german = listTexts(de);

/** In English these two are short enough for one line. */
const singleLineInEnglish = ['inbox.no_messages_description', 'attachmentsLibrary.emptyDescription'];

/** In Portuguese the past needs no second verb. */
const leftOutInPortuguese = ['common.has', 'common.have'];

/** What code relies on in a text, whatever its words. */
const getForm = (text: string) => ({
  isEmpty: text === '',
  placeholders: text.match(/\{.*?\}/g)?.sort(),
  // The names inside a span are drawn underlined.
  emphasized: text.match(/\[@([^\]]*)\]/g)?.map((span) => span.match(/\{\d\}/g)?.sort()),
  hasLineBreak: text.includes('\n'),
  endsWithLineBreak: text.endsWith('\n'),
});

test('the German texts have the form that code expects', () => {
  expect(german.filter(([, text]) => text === '').map(([key]) => key)).toEqual([
    'system.ios.NSLocationWhenInUseUsageDescription',
    'teamchat.information.actions.name.helper',
    'teamchat.information.actions.name.placeholder',
    'teamchat.information.actions.description.empty',
  ]);
  for (const [, text] of german) {
    const placeholders = text.match(/\{.*?\}/g) ?? [];
    expect([[], ['{0}'], ['{0}', '{1}']]).toContainEqual(placeholders.sort());
  }
});

test('every language that the app offers has its texts', () => {
  expect(Object.keys(tableLoaders).sort()).toEqual([...supportedLanguages].sort());
});

describe.each(Object.entries(tableLoaders))('%s', (language, load) => {
  test('has the keys of the German table in its order, and each text the form of the German one', async () => {
    const texts = listTexts(await load());
    expect(texts.map(([key]) => key)).toEqual(german.map(([key]) => key));

    const expected = german.map(([key, text]) => {
      const form = getForm(text);
      const isSingleLine = language === 'en' && singleLineInEnglish.includes(key);
      const isEmpty = form.isEmpty || (language === 'pt' && leftOutInPortuguese.includes(key));
      return [key, { ...form, isEmpty, ...(isSingleLine && { hasLineBreak: false }) }];
    });
    expect(texts.map(([key, text]) => [key, getForm(text)])).toEqual(expected);
  });

  test('a marked span holds no colon, or it is not recognised', async () => {
    const spans = listTexts(await load()).flatMap(([, text]) => text.match(/\[@[^\]]*\]/g) ?? []);
    expect(spans.filter((span) => span.includes(':'))).toEqual([]);
    expect(spans).toHaveLength(9);
  });
});
