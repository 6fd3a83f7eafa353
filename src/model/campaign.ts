import type { ProsemirrorNode } from './richText';
import type { MessageTemplate } from './template';

type HeaderFile = { absoluteFileUrl: string };

/** A message to many recipients that waits for its time. */
export type ScheduledCampaign = {
  id: string;
  name?: string | null;
  createdAt: string;
  scheduledAt: string;
  /** Wins over `scheduledAt`. */
  scheduling?: { type: 'IMMEDIATELY' | 'SCHEDULED'; value: string } | null;
  createdBy?: { firstName: string; lastName: string; profilePictureUrl?: string | null } | null;
  /** `total`: the number of recipients. */
  funnel: { total: number };
  /** The message, from the newer routes. */
  content?: {
    template: MessageTemplate;
    templateHeaderFile?: HeaderFile | null;
    wildcardValues: string[];
    dynamicUrlButtonSuffixes: ProsemirrorNode[];
  };
  /** The message, from the older routes. */
  templateData?: {
    whatsAppTemplateMessageMetadataDTO: { template: MessageTemplate; attachment?: HeaderFile | null };
    wildcardValues: string[];
  };
  /** Beside `templateData`. */
  dynamicUrlButtonSuffix?: ProsemirrorNode | null;
};

export type CampaignReschedule = { id: string; returnToDraft: boolean; scheduledAt: string };
