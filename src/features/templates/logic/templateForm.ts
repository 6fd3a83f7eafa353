import type { LocalAttachment, StoredFile } from '@/model/files';
import { getAttribute, getParagraphs, type ProsemirrorNode, ProsemirrorNodeTypes } from '@/model/richText';
import { type MessageTemplate, TemplateHeaderType, type TemplateHeaderTypeValue } from '@/model/template';

/** The values that the user fills in. */
export type TemplateForm = {
  /** The keys are from `getTemplateFormVariableKey`. */
  variables: Record<string, string>;
  /** The file in the header. */
  media?: LocalAttachment;
  /** The ends of the buttons' web addresses, by button id. */
  suffixes: Record<string, string>;
};

export const getFieldTitle = (node: ProsemirrorNode) => getAttribute(node, 'title') || getAttribute(node, 'identifier');

const isText = ({ type }: ProsemirrorNode) =>
  type === ProsemirrorNodeTypes.Text || type === ProsemirrorNodeTypes.Paragraph;

/** The key of a variable's value: its position and title. '' for a plain text, which has no value. */
export const getTemplateFormVariableKey = (node: ProsemirrorNode, nodeIndex: number, paragraphIndex: number) =>
  isText(node) ? '' : `${paragraphIndex}_${nodeIndex}_${getFieldTitle(node)}`;

/** The variables of a document in their order, with the values that the platform has filled in. */
const getFields = (document?: ProsemirrorNode | null, prefix = '') =>
  getParagraphs(document).flatMap((nodes, paragraphIndex) =>
    nodes.flatMap((node, nodeIndex) => {
      const key = getTemplateFormVariableKey(node, nodeIndex, paragraphIndex);
      return key ? [{ key: prefix + key, value: getAttribute(node, 'value') }] : [];
    }),
  );

/** Marks the keys of the header's variables. Their values are sent after those of the body. */
export const HEADER_PREFIX = 'header_';

export const getTemplateFields = ({ body, header }: MessageTemplate) => [
  ...getFields(body),
  ...(header?.type === TemplateHeaderType.text ? getFields(header.headerDocument, HEADER_PREFIX) : []),
];

export const getDynamicButtons = ({ buttons = [] }: MessageTemplate) =>
  buttons.filter(({ type }) => type === 'DYNAMIC_URL');

/** The keys of all text fields, from the top of the screen to the bottom: header, body, ends of web addresses. */
export function getFieldOrder(template: MessageTemplate): string[] {
  const keys = getTemplateFields(template).map(({ key }) => key);
  const isInHeader = (key: string) => key.startsWith(HEADER_PREFIX);
  return [
    ...keys.filter(isInHeader),
    ...keys.filter((key) => !isInHeader(key)),
    ...getDynamicButtons(template).map(({ id }) => id),
  ];
}

export const hasMediaHeader = ({ header }: MessageTemplate) =>
  !!header?.type && header.type !== TemplateHeaderType.text;

/** The kind of a header's file, as the texts name it. */
export function getMediaKind(type: TemplateHeaderTypeValue) {
  if (type === TemplateHeaderType.image) return 'image';
  return type === TemplateHeaderType.video ? 'video' : 'document';
}

export const toMedia = ({ id, name, fileUrl, contentType }: StoredFile): LocalAttachment => ({
  id,
  fileId: id,
  name,
  uri: fileUrl,
  type: contentType,
});

export function toTemplateForm(template: MessageTemplate): TemplateForm {
  const file = hasMediaHeader(template) ? template.header?.exampleFile : undefined;
  return {
    variables: Object.fromEntries(getTemplateFields(template).map(({ key, value }) => [key, value])),
    suffixes: Object.fromEntries(getDynamicButtons(template).map(({ id }) => [id, ''])),
    media: file && toMedia(file),
  };
}

/** The fields without a value. */
export function getMissing(template: MessageTemplate, { variables, media, suffixes }: TemplateForm) {
  return {
    media: hasMediaHeader(template) && !media,
    variables: getTemplateFields(template).flatMap(({ key }) => (variables[key]?.trim() ? [] : key)),
    suffixes: getDynamicButtons(template).flatMap(({ id }) => (suffixes[id]?.trim() ? [] : id)),
  };
}

export const getVariablesFromTemplateForm = (template: MessageTemplate, { variables }: TemplateForm) =>
  getTemplateFields(template).map(({ key }) => variables[key] ?? '');

/** Without the spaces that are easily pasted with a tracking number: they would break the customer's link. */
export const getSuffixesFromTemplateForm = (template: MessageTemplate, { suffixes }: TemplateForm) =>
  getDynamicButtons(template).map(({ id }) => (suffixes[id] ?? '').trim());

function write(document: ProsemirrorNode | null | undefined, { variables }: TemplateForm, prefix = '') {
  const toText = (node: ProsemirrorNode, nodeIndex: number, paragraphIndex: number) => {
    const key = getTemplateFormVariableKey(node, nodeIndex, paragraphIndex);
    return (key && variables[prefix + key]) || (node.text ?? '');
  };
  return getParagraphs(document)
    .map((nodes, index) => nodes.map((node, nodeIndex) => toText(node, nodeIndex, index)).join(''))
    .join('\n')
    .trim();
}

export const getStringFromTemplate = ({ body }: MessageTemplate, form: TemplateForm) => write(body, form);
export const getHeaderFromTemplate = ({ header }: MessageTemplate, form: TemplateForm) =>
  write(header?.headerDocument, form, HEADER_PREFIX);

/** The identifiers of the variables in a document. */
export const getAttributesFromDocument = (document?: ProsemirrorNode | null) =>
  getParagraphs(document)
    .flat()
    .flatMap((node) => (isText(node) ? [] : getAttribute(node, 'identifier') || []));
