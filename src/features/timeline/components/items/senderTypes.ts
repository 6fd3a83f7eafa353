/*
 * A table from the type of a sender to its icon, read by `Mark` in `Sender.tsx`, which also copes
 * with types that are not listed.
 */
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';

/**
 * `Mark` fills in what is left out: a size of 18, the dark default colour and a centred icon.
 */
type Look = { Icon: IconComponent; size?: number; color?: string; isAtBottom?: boolean };

/**
 * One object for several types, so a change here alters the look of them all.
 */
const automatic: Look = { Icon: icons.bot };

/** The icons of automatic senders, such as campaigns, shown instead of a person's picture. */
export const senderTypes: Partial<Record<string, Look>> = {
  BUSINESS_HOURS_AUTO_REPLY: automatic,
  REVIEW_FOLLOW_UP: automatic,
  OPT_IN_WELCOME: automatic,
  WELCOME_MESSAGE: automatic,
  WELCOME_MESSAGE_WHATSAPP_DEMO: automatic,
  AUTOMATED_MESSAGE: automatic,
  CAMPAIGN: { Icon: icons.megaphone },
  ZAPIER: { Icon: icons.zap, color: '#FF4A00' },
  WORKFLOWS: { Icon: icons.workflow },
  PUBLIC_API: { Icon: icons.codeXml },
  USER_ECHO: { Icon: icons.messageCircle, size: 15, isAtBottom: true },
  HUBSPOT_WORKFLOW: { Icon: icons.share2, size: 22, color: '#F8761F' },
  MAKE: { Icon: icons.layers, color: '#6D00CC' },
};
