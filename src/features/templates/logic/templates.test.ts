/*
 * Checks the logic behind the template list and the template form without rendering a screen. Flat
 * nodes pass through groupTemplates, toTemplateRows and searchTemplateRows, and the rows are
 * compared by id and depth. For the form, a template with variables in its header and body is
 * turned into form values, and these are read back as the ordered lists to send and as plain text.
 */
import type { ProsemirrorNode } from '@/model/richText';
import type { MessageTemplate, TemplateType } from '@/model/template';
import { mergeTemplateWithPopulatedTemplate } from '../actions/populateTemplate';
import { toResponseWithHelpers } from '../state/actions';
import {
  getFieldOrder,
  getMissing,
  getStringFromTemplate,
  getSuffixesFromTemplateForm,
  getVariablesFromTemplateForm,
  toTemplateForm,
} from './templateForm';
import {
  groupTemplates,
  type SelectTemplateVariant,
  searchTemplateRows,
  toTemplateRows,
  WA_TEMPLATE_GROUP_ID,
} from './templateTree';

/**
 * The title defaults to the id, so only the search test has to name its templates separately.
 */
const node = (id: string, type: TemplateType, parentId: string | null = null, title = id): MessageTemplate => ({
  id,
  type,
  parentId,
  title,
  workspaceId: '',
  body: { type: 'doc' },
});
/**
 * These nodes go into the full list and also into the second argument below, which is what marks
 * "shop" as a WhatsApp folder.
 */
const whatsAppNodes = [node('shop', 'GROUP'), node('offer', 'WHATS_APP', 'shop'), node('alone', 'WHATS_APP')];
const nodes = toResponseWithHelpers(
  [
    node('hello', 'TEXT'),
    node('texts', 'GROUP'),
    node('deep', 'GROUP', 'texts'),
    node('thanks', 'TEXT', 'deep', 'Thank you'),
    node('lost', 'TEXT', 'unknown'),
    ...whatsAppNodes,
  ],
  whatsAppNodes,
);

// Two spaces stand for one level. "lost" is in none of the lists because its parent "unknown" is
// not among the nodes. "default" drops "offer" and "alone" but keeps their folder "shop", since
// the filter looks at each node's type and not at what a folder still contains.
test.each<[SelectTemplateVariant, string[]]>([
  ['default', ['texts', '  deep', '    thanks', 'shop', 'hello']],
  ['whats_app_closed', ['texts', '  deep', 'shop', '  offer', 'alone']],
  ['whats_app', [WA_TEMPLATE_GROUP_ID, '  shop', '    offer', '  alone', 'texts', '  deep', '    thanks', 'hello']],
])('"%s" offers what can be sent, and every folder', (variant, expected) => {
  const rows = toTemplateRows(groupTemplates(nodes, variant, 'WhatsApp'), () => true);
  expect(rows.map(({ level, id }) => '  '.repeat(level - 1) + id)).toEqual(expected);
});

test('a search shows each template below its folder, and the folder only once', () => {
  const rows = toTemplateRows([...nodes, node('thanks2', 'TEXT', 'deep', 'Thank you too')], () => true);
  // Only the direct folder "deep" is expected above the matches; its own parent "texts" is not.
  expect(searchTemplateRows(rows, 'thnk you').map(({ id }) => id)).toEqual(['deep', 'thanks', 'thanks2']);
  expect(searchTemplateRows(rows, 'zebra')).toEqual([]);
});

const variable = (title: string, value?: string): ProsemirrorNode => ({
  type: 'variable',
  attrs: { identifier: title, title, value },
});
const doc = (...lines: ProsemirrorNode[][]): ProsemirrorNode => ({
  type: 'doc',
  content: lines.map((content) => ({ type: 'paragraph', content })),
});

test('values are sent in the order of the text, and those of the header last, though the screen begins with them', () => {
  const body = doc([{ type: 'text', text: 'Hi ' }, variable('Nr. 1')], [variable('Nr. 1'), variable('day')]);
  // The value "Ann" fits the first variable by place and name. "Bob" stands where the body has
  // "Nr. 1" but is named "other", so that field stays empty and is reported as missing.
  const populated = doc([{ type: 'text', text: 'Hi ' }, variable('Nr. 1', 'Ann')], [variable('other', 'Bob')]);
  const template: MessageTemplate = {
    ...node('t', 'WHATS_APP'),
    body: mergeTemplateWithPopulatedTemplate(body, populated),
    header: { type: 'TEXT', headerDocument: doc([variable('Nr. 1')]) },
    buttons: [
      { id: 'b1', text: 'Call', type: 'PHONE_NUMBER' },
      { id: 'b2', text: 'Open', type: 'DYNAMIC_URL' },
    ],
  };
  const form = toTemplateForm(template);
  // A field's key has the number of its paragraph, that of its place there, and its name. Two fields can have one name.
  expect(getMissing(template, form)).toEqual({
    media: false,
    variables: ['1_0_Nr. 1', '1_1_day', 'header_0_0_Nr. 1'],
    suffixes: ['b2'],
  });
  expect(getFieldOrder(template)).toEqual(['header_0_0_Nr. 1', '0_1_Nr. 1', '1_0_Nr. 1', '1_1_day', 'b2']);
  // The keys are deliberately out of text order, so reading the values in the order of this object
  // would fail the test.
  const filled = {
    variables: { 'header_0_0_Nr. 1': 'Order', '1_1_day': 'today', '1_0_Nr. 1': 'come', '0_1_Nr. 1': 'Eve' },
    suffixes: { b2: '/7' },
  };
  expect(getVariablesFromTemplateForm(template, filled)).toEqual(['Eve', 'come', 'today', 'Order']);
  expect(getSuffixesFromTemplateForm(template, filled)).toEqual(['/7']);
  // The header's "Order" is not part of the text, and each paragraph starts a new line.
  expect(getStringFromTemplate(template, filled)).toBe('Hi Eve\ncometoday');
});

test('spaces that were pasted around the end of a web address are not sent, since they would break the link', () => {
  const template: MessageTemplate = {
    ...node('t', 'WHATS_APP'),
    buttons: [{ id: 'b', text: 'Track', type: 'DYNAMIC_URL' }],
  };
  // The form holds the text as it was typed; the spaces go only when the suffixes are read for
  // sending.
  expect(getSuffixesFromTemplateForm(template, { variables: {}, suffixes: { b: ' DE4711 ' } })).toEqual(['DE4711']);
});
