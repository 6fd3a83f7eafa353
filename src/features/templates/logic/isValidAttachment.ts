import type { TemplateHeaderTypeValue } from '@/model/template';

/** The types of files that WhatsApp accepts in the header of a template. */
export const headerFileTypes: Record<TemplateHeaderTypeValue, string[]> = {
  IMAGE: ['image/jpeg', 'image/png'],
  VIDEO: ['video/mp4'],
  DOCUMENT: ['application/pdf'],
  TEXT: [],
};

export const isValidAttachment = (type: TemplateHeaderTypeValue, contentType?: string) =>
  !!contentType && headerFileTypes[type].includes(contentType);
