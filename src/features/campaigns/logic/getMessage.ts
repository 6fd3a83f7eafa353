import { getDynamicButtons } from '@/features/templates/logic/templateForm';
import type { ScheduledCampaign } from '@/model/campaign';
import { getStringFromDocument, type ProsemirrorNode } from '@/model/richText';
import type { MessageTemplate } from '@/model/template';

type Suffixes = readonly (ProsemirrorNode | null | undefined)[];

/**
 * The buttons of the message. Some web addresses get their end from the campaign: either one suffix for each of them, in
 * order, or a single one for all.
 */
function getButtons(template: MessageTemplate, suffixes: Suffixes) {
  const dynamicButtons = getDynamicButtons(template);
  return (template.buttons ?? []).map((button) => {
    const place = dynamicButtons.indexOf(button);
    if (place < 0) return button;
    return { ...button, url: `${button.url ?? ''}${getStringFromDocument(suffixes[place] ?? suffixes[0])}` };
  });
}

/** The message of a campaign. The platform has two versions of campaigns, with different fields for it. */
export function getMessage({ content, templateData, dynamicUrlButtonSuffix }: ScheduledCampaign) {
  const suffixes = (content ? content.dynamicUrlButtonSuffixes : [dynamicUrlButtonSuffix]) ?? [];
  if (templateData) {
    const { template, attachment } = templateData.whatsAppTemplateMessageMetadataDTO;
    return {
      template,
      fileUrl: attachment?.absoluteFileUrl,
      values: templateData.wildcardValues ?? [],
      buttons: getButtons(template, suffixes),
    };
  }
  if (!content) return undefined;
  const { template, templateHeaderFile, wildcardValues } = content;
  return {
    template,
    fileUrl: templateHeaderFile?.absoluteFileUrl,
    values: wildcardValues ?? [],
    buttons: getButtons(template, suffixes),
  };
}
