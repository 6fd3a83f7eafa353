export const TemplateTypes = { WHATSAPP: 'WHATS_APP', CUSTOM: 'TEXT', GROUP: 'GROUP' } as const;
export type TemplateType = (typeof TemplateTypes)[keyof typeof TemplateTypes];

export const WHATS_APP_TEMPLATE_STATUS = {
  rejected: 'REJECTED',
  approved: 'APPROVED',
  submitted: 'SUBMITTED',
  unknown: 'UNKNOWN',
} as const;

/** A button of a WhatsApp template or interactive message. */
export type TemplateButton = {
  id: string;
  text: string;
  type: 'URL' | 'DYNAMIC_URL' | 'PHONE_NUMBER' | 'QUICK_REPLY';
  url?: string | null;
  exampleUrlSuffix?: string | null;
  phoneNumber?: string | null;
};
