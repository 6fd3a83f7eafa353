/*
 * Checks both directions between typed text and stored documents. Typed lines become paragraphs
 * with text and mention nodes; documents become either the full text for editors or the light one
 * for previews.
 */
import {
  EMPTY_PROSEMIRROR_NODE,
  getDocumentFromString,
  getLightStringFromDocument,
  getStringFromDocument,
  type ProsemirrorNode,
} from './richText';

const text = (value: string) => ({ type: 'text', text: value });
const mention = (label: string, id: string) => ({ type: 'mention', attrs: { id, label } });
const toDocument = (...paragraphs: ProsemirrorNode[][]) => ({
  type: 'doc',
  content: paragraphs.map((content) => ({ type: 'paragraph', content })),
});

// Only "@[", a name, "](", an id and ")" without gaps make a mention; everything else stays text
// as typed. An empty line becomes a paragraph with an empty list, not one with an empty text node.
test.each([
  ['Hi @[Jane Doe](42)!', [[text('Hi '), mention('Jane Doe', '42'), text('!')]]],
  ['@[Jane](1)@[Bob](2)', [[mention('Jane', '1'), mention('Bob', '2')]]],
  ['@[Jane](1) thanks :](really)', [[mention('Jane', '1'), text(' thanks :](really)')]]],
  ['@[draft] (v2)](x)', [[text('@[draft] (v2)](x)')]]],
  ['[Jane](1) one\n\ntwo', [[text('[Jane](1) one')], [], [text('two')]]],
  ['See [offer](https://shop.example/a)', [[text('See [offer](https://shop.example/a)')]]],
])('converts %j to a document', (typed, paragraphs) => {
  expect(getDocumentFromString(typed)).toEqual(toDocument(...paragraphs));
});

/**
 * This node has no `text`, and only a stencil's `value` is written, so it adds nothing to either
 * result.
 */
const variable = { type: 'variable', attrs: { title: 'Day', identifier: 'wildcard', value: 'Monday' } };
const city = { type: 'stencil', attrs: { identifier: 'city', value: 'Berlin' } };
const note = toDocument([text('Hi '), mention('Jane', '42'), variable], [], [city]);

// The light text omits the stencil's value, and trimming then removes the line breaks left at the
// end. Brackets in a label are dropped only in the full text, where they would break the markup.
// Paragraphs with missing or null contents count as empty lines.
test.each([
  [note, 'Hi @[Jane](42)\n\nBerlin', 'Hi @Jane'],
  [toDocument([mention('Jane [Sales]', '42')]), '@[Jane Sales](42)', '@Jane [Sales]'],
  [
    {
      type: 'doc',
      content: [{ type: 'paragraph' }, { type: 'paragraph', content: null }, ...toDocument([text(' a ')]).content],
    },
    'a',
    'a',
  ],
  [{ type: 'doc' }, '', ''],
  [undefined, '', ''],
  [EMPTY_PROSEMIRROR_NODE, '', ''],
])('converts a document to the texts for the editor and for previews, case %#', (document, full, light) => {
  expect(getStringFromDocument(document)).toBe(full);
  expect(getLightStringFromDocument(document)).toBe(light);
});
