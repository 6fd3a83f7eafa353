import type { ScheduledCampaign } from '@/model/campaign';
import { getStringFromDocument } from '@/model/richText';

/** What the campaign sends, from whichever generation of the platform it comes. */
export function getMessage({ content, templateData, dynamicUrlButtonSuffix }: ScheduledCampaign) {
  const suffix = getStringFromDocument(content ? content.dynamicUrlButtonSuffixes?.[0] : dynamicUrlButtonSuffix);
  if (templateData) {
    const { template, attachment } = templateData.whatsAppTemplateMessageMetadataDTO;
    return { template, fileUrl: attachment?.absoluteFileUrl, values: templateData.wildcardValues ?? [], suffix };
  }
  if (!content) return undefined;
  const { template, templateHeaderFile, wildcardValues } = content;
  return { template, fileUrl: templateHeaderFile?.absoluteFileUrl, values: wildcardValues ?? [], suffix };
}
