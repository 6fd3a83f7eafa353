/*
 * Checks how rich-text documents become editor values and plain text, and when they count as
 * empty. The helpers build small documents from one node of each kind, and the tests pass these
 * through the conversion and then the serialization. Malformed documents must lead to an error
 * instead of being skipped.
 */
import {
  getEditorValueFromProsemirrorNode,
  getVariableIdentifiersInProsemirrorNode,
  isProsemirrrorNodeEmpty,
  serializeEditorValueToText,
} from './editorValue';
import { EMPTY_PROSEMIRROR_NODE, type ProsemirrorNode } from './richText';

/**
 * Puts all nodes into a single paragraph, which is why the flattened text below ends with exactly
 * one line break.
 */
const toDocument = (...content: ProsemirrorNode[]) => ({ type: 'doc', content: [{ type: 'paragraph', content }] });
const mention = { type: 'mention', attrs: { id: '42', label: 'Jane' } };
const variable = { type: 'variable', attrs: { title: 'Day', identifier: 'wildcard' } };
const toStencil = (value: string) => ({ type: 'stencil', attrs: { identifier: 'city', value } });
const workflowVariable = { type: 'workflow-variable', attrs: { variable: { path: 'contact.name' } } };

// Mentions and blanks don't count as content, but a variable does even without a value. A
// placeholder counts only if its value is more than blanks.
test.each<[string, ProsemirrorNode | undefined, boolean]>([
  ['nothing', undefined, true],
  ['the empty document', EMPTY_PROSEMIRROR_NODE, true],
  ['blanks and a mention', toDocument({ type: 'text', text: '  ' }, mention), true],
  ['a blank placeholder', toDocument(toStencil(' ')), true],
  ['a filled placeholder', toDocument(toStencil('Berlin')), false],
  ['a variable', toDocument(variable), false],
  ['a workflow variable', toDocument(workflowVariable), false],
])('knows whether %s counts as empty', (_, document, isEmpty) => {
  expect(isProsemirrrorNodeEmpty(document)).toBe(isEmpty);
});

test('flattens a document', () => {
  // The three blanks are expected to shrink to one, and the filled placeholder to become ordinary
  // text.
  const document = toDocument({ type: 'text', text: '   ' }, mention, variable, toStencil('Berlin'), variable);
  const value = getEditorValueFromProsemirrorNode(document);
  expect(value).toEqual([
    {
      type: 'paragraph',
      children: [
        { text: ' ' },
        { type: 'mention', id: '42', label: 'Jane' },
        { type: 'variable', title: 'Day', identifier: 'wildcard', isMutable: false, children: [{ text: '' }] },
        { text: 'Berlin' },
        expect.objectContaining({ type: 'variable' }),
      ],
    },
  ]);
  // The parts are " ", "Jane", "" for the variable, "Berlin" and "" again, then the line break of
  // the paragraph. Without the two flags the mention would cause an error, as the last test shows.
  expect(serializeEditorValueToText(value, true, true)).toBe(' JaneBerlin\n');
  // Repeated variables are listed each time, and the placeholder's "city" is not among them.
  expect(getVariableIdentifiersInProsemirrorNode(document)).toEqual(['wildcard', 'wildcard']);
  // With `retainStencils` the placeholder stays a separate element. `isMutable` distinguishes it
  // from a real variable, and its value becomes the child text.
  expect(getEditorValueFromProsemirrorNode(toDocument(toStencil('Berlin')), { retainStencils: true })).toEqual([
    {
      type: 'paragraph',
      children: [{ type: 'variable', title: '', identifier: 'city', isMutable: true, children: [{ text: 'Berlin' }] }],
    },
  ]);
});

// Each document breaks one rule, from the root down to a single attribute.
test.each([
  ['Root must be doc', { type: 'paragraph' }],
  ['First level nodes must be paragraph', { type: 'doc', content: [{ type: 'text' }] }],
  ['Unimplemented', toDocument({ type: 'image' })],
  ['"variable" must have attributes', toDocument({ type: 'variable' })],
  ['"title" must be text', toDocument({ type: 'variable', attrs: { identifier: 'day' } })],
])('refuses with "%s"', (message, document) => {
  // `toThrow` with a text only requires that the error message contains it.
  expect(() => isProsemirrrorNodeEmpty(document)).toThrow(message);
});

test('refuses to write other elements as text by default', () => {
  // Converted outside the `expect`, so that only the serialization can satisfy it by throwing.
  const value = getEditorValueFromProsemirrorNode(toDocument(mention));
  expect(() => serializeEditorValueToText(value)).toThrow('Cannot serialize non-text element to text');
});
