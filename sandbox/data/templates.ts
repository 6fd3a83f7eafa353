import { getParagraphs, type ProsemirrorNode } from '../../src/model/richText';
import type { MessageTemplate } from '../../src/model/template';
import type { TimelineMessage } from '../../src/model/timeline';

/** Everything but plain text is filled in when the template is used. */
const isField = (node: ProsemirrorNode) => node.type !== 'text';

/** The fields of a document, in their order. */
export const getFields = (document: ProsemirrorNode | undefined): ProsemirrorNode[] =>
  getParagraphs(document).flatMap((nodes) => nodes.filter(isField));

/** The text of a document with the given values in its fields. */
export function fillDocument(document: ProsemirrorNode | undefined, values: readonly string[]): string {
  let next = 0;
  const toText = (node: ProsemirrorNode) => (isField(node) ? (values[next++] ?? '') : (node.text ?? ''));
  return getParagraphs(document)
    .map((nodes) => nodes.map(toText).join(''))
    .join('\n');
}

/** The parts that a template adds to the message sent with it. */
export function toTemplateExtras(
  template: MessageTemplate,
  headerValues: readonly string[],
  suffixes: readonly string[],
): Partial<TimelineMessage> {
  const { header, footer = null, buttons = [] } = template;
  let suffix = 0;
  return {
    ...(buttons.length > 0 && { timelineType: 'MESSAGE_WHATS_APP_INTERACTIVE' }),
    footer,
    headerFormatType: header?.type ?? null,
    headerPayload: header?.type === 'TEXT' ? fillDocument(header.headerDocument, headerValues) : null,
    buttons: buttons.map((button) =>
      button.type === 'DYNAMIC_URL' ? { ...button, url: `${button.url ?? ''}${suffixes[suffix++] ?? ''}` } : button,
    ),
  };
}
