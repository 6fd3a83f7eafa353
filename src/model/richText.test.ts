import { getDocumentFromString } from './richText';

const text = (value: string) => ({ type: 'text', text: value });
const mention = (label: string, id: string) => ({ type: 'mention', attrs: { id, label } });

it.each([
  ['Hi @[Jane Doe](42)!', [[text('Hi '), mention('Jane Doe', '42'), text('!')]]],
  ['@[Jane](1)@[Bob](2)', [[mention('Jane', '1'), mention('Bob', '2')]]],
  ['[Jane](1) one\n\ntwo', [[text('[Jane](1) one')], [], [text('two')]]],
])('makes a document of %j', (typed, paragraphs) => {
  expect(getDocumentFromString(typed)).toEqual({
    type: 'doc',
    content: paragraphs.map((content) => ({ type: 'paragraph', content })),
  });
});
