import type { ScheduledCampaign } from '@/model/campaign';
import { getStringFromDocument } from '@/model/richText';

/** The message of a campaign. The platform has two versions of campaigns, with different fields for it. */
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
