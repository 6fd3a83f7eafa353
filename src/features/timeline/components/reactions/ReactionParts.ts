import { onFirstUse } from '@/design/shared/onFirstUse';
import { Bar } from './Bar';
import { More } from './More';
import { Reaction } from './Reaction';

/** The components for reactions. Only those of the sheet load on first use: a row must not change its height later. */
export const ReactionParts = {
  Reaction,
  More,
  Bar,
  Tabs: onFirstUse(async () => (await import('./Tabs')).Tabs),
  Senders: onFirstUse(async () => (await import('./Senders')).Senders),
};
