import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { type MessageTemplate, TemplateTypes } from '@/model/template';

// Slices handle these actions. To avoid circular imports this file must import no slice.

/** A template or a folder, as the app stores it. */
export type TemplateNode = MessageTemplate & {
  /** True for a folder with WhatsApp templates. */
  isWhatsAppFolder?: boolean;
};

type GetTemplatesArgument = {
  /** The conversation's channel: each has its own approved WhatsApp templates. */
  channelId: string;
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
