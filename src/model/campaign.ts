import type { ProsemirrorNode } from './richText';
import type { MessageTemplate } from './template';

type HeaderFile = { absoluteFileUrl: string };

/** A message to many recipients that is sent at a later time. It is written outside the app. */
export type ScheduledCampaign = {
  id: string;
  name?: string | null;
  createdAt: string;
  scheduledAt: string;
  /** If set, used instead of `scheduledAt`. */
  scheduling?: { type: 'IMMEDIATELY' | 'SCHEDULED'; value: string } | null;
  createdBy?: { firstName: string; lastName: string; profilePictureUrl?: string | null } | null;
  /** `total`: the number of recipients. */
  funnel?: { total?: number | null } | null;
  /** The message, as newer endpoints return it. */
  content?: {
    template: MessageTemplate;
    templateHeaderFile?: HeaderFile | null;
    wildcardValues: string[];
    dynamicUrlButtonSuffixes: ProsemirrorNode[];
  };
  /** The message, as older endpoints return it. */
  templateData?: {
    whatsAppTemplateMessageMetadataDTO: { template: MessageTemplate; attachment?: HeaderFile | null };
    wildcardValues: string[];
  };
  /** Only with `templateData`. */
  dynamicUrlButtonSuffix?: ProsemirrorNode | null;
};

export type CampaignReschedule = { id: string; returnToDraft: boolean; scheduledAt: string };
