import { getAttribute, type ProsemirrorNode } from '@/model/richText';
import type { MessageTemplate } from '@/model/template';

/**
 * The paragraphs of the message. The campaign's own variables get the given values, in order. A variable with another
 * value for each recipient, such as the first name, shows its name.
 */
export function populatedWithCampaignVariableValues(
  { body }: Pick<MessageTemplate, 'body'>,
  values: readonly string[] = [],
): ProsemirrorNode[] | undefined {
  let next = 0;
  const fill = (node: ProsemirrorNode): ProsemirrorNode => {
    if (node.type !== 'variable') return node;
    const isWildcard = getAttribute(node, 'identifier') === 'wildcard';
    return { type: 'text', text: isWildcard ? (values[next++] ?? '') : `<${getAttribute(node, 'title')}>` };
  };
  return body.content?.map((paragraph) => ({ ...paragraph, content: paragraph.content?.map(fill) }));
}
