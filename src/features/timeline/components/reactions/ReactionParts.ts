import { onFirstUse } from '@/design/shared/onFirstUse';
import { Bar } from './Bar';
import { More } from './More';
import { Reaction } from './Reaction';

/** What shows reactions. Only the parts of the sheet are fetched on first use: a row must not grow while it is read. */
export const ReactionParts = {
  Reaction,
  More,
  Bar,
  Tabs: onFirstUse(async () => (await import('./Tabs')).Tabs),
  Senders: onFirstUse(async () => (await import('./Senders')).Senders),
};
