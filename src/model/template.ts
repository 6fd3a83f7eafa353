import type { StoredFile } from './files';
import type { ProsemirrorNode } from './richText';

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

export const TemplateHeaderType = { document: 'DOCUMENT', image: 'IMAGE', text: 'TEXT', video: 'VIDEO' } as const;
export type TemplateHeaderTypeValue = (typeof TemplateHeaderType)[keyof typeof TemplateHeaderType];

/** A message template, or a folder of templates. */
export type MessageTemplate = {
  id: string;
  title: string;
  workspaceId: string;
  type: TemplateType;
  parentId?: string | null;
  body: ProsemirrorNode;
  /** `headerDocument` for a text, `exampleFile` for the other types. */
  header?: {
    type: TemplateHeaderTypeValue;
    headerDocument?: ProsemirrorNode;
    exampleFile?: StoredFile;
  } | null;
  footer?: string | null;
  buttons?: TemplateButton[];
};
