import type { ConversationStatusValue, MessageChannel } from '../../../src/model/conversation';
import type { Random } from './random';
import { HOUR, MINUTE, type Scaffold, toTime } from './scaffold';
import { toWakingHours } from './toWakingHours';

export type Plan = {
  /** The number of the conversation, beginning with 0 for one of the newest. */
  place: number;
  channel: MessageChannel;
  status: ConversationStatusValue;
  /**
   * What happened last. "waiting": the customer's message was read but not answered. "woken": a snooze has ended.
   */
  ending: 'unread' | 'waiting' | 'answered' | 'note' | 'finished' | 'woken' | 'spam';
  lastTime: number;
  earlierTalks: number;
  /** The number of entries, for the few very long conversations. 0 for all others. */
  entries: number;
  snoozedUntil: string | null;
};

const statuses: ConversationStatusValue[] = [
  ...Array<ConversationStatusValue>(12).fill('OPEN'),
  ...Array<ConversationStatusValue>(7).fill('DONE'),
  ...Array<ConversationStatusValue>(2).fill('SNOOZED'),
  'ARCHIVED',
  'SPAM',
];
const openEndings = [
  'woken',
  'unread',
  'unread',
  'unread',
  'waiting',
  'waiting',
  'answered',
  'answered',
  'answered',
  'answered',
  'note',
] as const;
/** How the first conversations in the inbox end, newest first. */
const first: Plan['ending'][] = ['unread', 'answered', 'unread', 'unread', 'waiting', 'unread', 'answered', 'note'];

const weights: Record<string, number> = {
  WHATS_APP: 9,
  MAIL: 7,
  INSTAGRAM: 5,
  LIVE_CHAT: 4,
  FACEBOOK_MESSENGER: 4,
  SMS: 4,
  TELEGRAM: 3,
  GOOGLE_BUSINESS_MESSAGING: 3,
  OTHER: 2,
};

/** How a conversation ends that is not open. */
const otherEndings = { DONE: 'finished', ARCHIVED: 'finished', SNOOZED: 'answered', SPAM: 'spam' } as const;

/** Half of the conversations have no earlier talks, and a few have very many. `roll`: a random number from 0 to 1. */
function countEarlierTalks(random: Random, roll: number): number {
  if (roll < 0.5) return 0;
  if (roll < 0.85) return random.int(1, 3);
  return roll < 0.97 ? random.int(4, 9) : random.int(12, 30);
}

/** The age of a conversation by its place in the list: minutes for the first ones, weeks for the last. */
const minutesAgo = (share: number) => 1 + 28 * 24 * 60 * share ** 1.75;

/**
 * Moves all times to hours in which people write, but keeps the order, so that the list does not depend on the time at
 * which the sandbox starts. The three newest customer messages stay recent, even at night.
 */
function moveToWakingHours(plans: Plan[], by: 'customer' | 'colleague') {
  const times = plans.map((plan, index) =>
    by === 'customer' && index < 3 ? plan.lastTime : toWakingHours(plan.lastTime, by),
  );
  times.sort((a, b) => b - a);
  for (const [index, plan] of plans.entries()) plan.lastTime = times[index] ?? plan.lastTime;
}

/** Decides on which channel each conversation takes place, how long it is, how it ends and when. */
export function planConversations({ workspace, company, random, now, inboxIds }: Scaffold, count: number): Plan[] {
  const closedInbox = inboxIds.get('jobs');
  const channels = [...workspace.channels.values()].flatMap((channel) =>
    Array<MessageChannel>(channel.inboxId === closedInbox ? 1 : (weights[channel.type] ?? 1)).fill(channel),
  );
  const dealChannel = random.deck(channels);
  const dealStatus = random.deck(statuses);
  const dealEnding = random.deck(openEndings);
  const plans = Array.from({ length: count }, (_, place): Plan => {
    const status = place < first.length ? 'OPEN' : dealStatus();
    const ending = first[place] ?? (status === 'OPEN' ? dealEnding() : otherEndings[status]);
    // Drawn here, not in `countEarlierTalks`: another order of the random numbers would change all demo data.
    const roll = random.next();
    return {
      place,
      channel: dealChannel(),
      status,
      ending,
      lastTime: now - (minutesAgo(place / count) + random.next() * place) * MINUTE,
      entries: 0,
      snoozedUntil: status === 'SNOOZED' ? toTime(Math.ceil((now + random.int(3, 140) * HOUR) / HOUR) * HOUR) : null,
      earlierTalks: countEarlierTalks(random, roll),
    };
  });
  const isCustomers = ({ ending }: Plan) => ending === 'unread' || ending === 'waiting' || ending === 'spam';
  moveToWakingHours(plans.filter(isCustomers), 'customer');
  moveToWakingHours(
    plans.filter((plan) => !isCustomers(plan)),
    'colleague',
  );
  // Business customers who have written nearly every day for years.
  const daily = [...workspace.channels.values()].find(
    (channel) => channel.channelConfigurationType === 'WHATS_APP_CLOUD_DIRECT',
  );
  const open = plans.filter((plan) => plan.status === 'OPEN');
  for (const [index, entries] of [
    [2, 2000],
    [9, 620],
    [24, 240],
  ] as const) {
    const plan = open[index];
    if (plan && daily && company.key === 'tannhof') Object.assign(plan, { channel: daily, entries });
  }
  return plans;
}
