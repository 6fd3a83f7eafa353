import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { type MessageTemplate, TemplateTypes } from '@/model/template';

// Heard by slices: this file imports none of them.

/** A template or folder as the app keeps it. */
export type TemplateNode = MessageTemplate & {
  /** A folder that holds WhatsApp templates. */
  isWhatsAppFolder?: boolean;
};

type GetTemplatesArgument = {
  /** The conversation's channel: each has its own approved WhatsApp templates. */
  channelId: string;
  /** Leaves what is shown until the answer comes. */
  keep?: boolean;
};

/** Marks the folders that came with the WhatsApp templates. */
export function toResponseWithHelpers(nodes: MessageTemplate[], whatsAppNodes: MessageTemplate[]): TemplateNode[] {
  const folders = new Set(whatsAppNodes.filter(({ type }) => type === TemplateTypes.GROUP).map(({ id }) => id));
  return nodes.map((node) => (folders.has(node.id) ? { ...node, isWhatsAppFolder: true } : node));
}

export const getTemplates = createAppThunk(
  'templates/getTemplates',
  async ({ channelId }: GetTemplatesArgument, { signal }) => {
    const [own, whatsApp] = await Promise.all([
      RestApi.getTemplates({ signal }),
      RestApi.getWhatsAppTemplateFolders({ channelId, signal }),
    ]);
    return toResponseWithHelpers([...own.data, ...whatsApp.data], whatsApp.data);
  },
);
