/*
 * Serves each member's notification preferences and issues a login token for push notifications.
 * Only what is switched off is remembered, as a set of "type:channel" strings for each member,
 * which reading consults and patching edits. The sets and the signing key live in memory and are
 * created anew whenever the endpoints are registered.
 */
import { createHmac, randomBytes } from 'node:crypto';
import type { SandboxMember } from '../data/world';
import type { Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { records } from '../server/reader';

type Channel = 'WEB' | 'MOBILE' | 'MAIL' | 'IN_APP';
const CHANNELS: Channel[] = ['WEB', 'MOBILE', 'MAIL', 'IN_APP'];

/**
 * The order here is the order in the response. The constant assertion keeps the exact type names,
 * from which the list of accepted types is derived.
 */
const GROUPS = [
  {
    title: 'Conversations',
    items: [
      ['NEW_MESSAGE_ASSIGNED_ME', 'Assigned to me', 'A customer writes in a conversation that is yours.'],
      ['NEW_MESSAGE_ASSIGNED_OTHERS', 'Assigned to others', 'A customer writes in a colleague’s conversation.'],
      ['NEW_MESSAGE_UNASSIGNED', 'Not assigned', 'A customer writes and nobody is in charge yet.'],
      ['MENTIONED_IN_NOTE', 'Mentions', 'A colleague mentions you in a note.'],
    ],
  },
  {
    title: 'Reminders',
    items: [
      ['ACTIVATE_SNOOZE_ASSIGNED_ME', 'My snoozed conversations', 'A conversation that is yours wakes up.'],
      ['ACTIVATE_SNOOZE', 'Other snoozed conversations', 'Any other conversation wakes up.'],
    ],
  },
  {
    title: 'Team chat',
    items: [
      ['TC_NEW_MESSAGE_DIRECT', 'Direct messages', 'A colleague writes to you.'],
      ['TC_NEW_MESSAGE_GROUP', 'Groups', 'Somebody writes in one of your groups.'],
      ['TC_NEW_MESSAGE_THREAD', 'Replies', 'Somebody answers in a thread of yours.'],
    ],
  },
  { title: 'Reviews', items: [['NEW_REVIEW', 'New reviews', 'A customer has rated you.']] },
] as const;

const TYPES = GROUPS.flatMap((group) => group.items.map(([type]) => type));
/** Notifications that are off until the user switches them on. */
const OFF_AT_FIRST = ['NEW_REVIEW:MOBILE', 'NEW_MESSAGE_ASSIGNED_OTHERS:MOBILE'];

export const notifications: Endpoints = (api) => {
  // The key is the member object itself, not its id, so an entry can vanish together with its
  // member and a new object starts with the defaults.
  const switchedOff = new WeakMap<SandboxMember, Set<string>>();
  const getSwitchedOff = (member: SandboxMember) => {
    // Each member gets a copy of the defaults, or one member's changes would reach the others.
    const known = switchedOff.get(member) ?? new Set(OFF_AT_FIRST);
    switchedOff.set(member, known);
    return known;
  };
  const secret = randomBytes(32);

  // E-mail is always reported as unavailable and off. Otherwise an option is on unless it is in
  // the set: at first, NEW_REVIEW is on for WEB but off for MOBILE.
  api.get('/v1/notifications/preferences', ({ member }) => ({
    groups: GROUPS.map(({ title, items }) => ({
      title,
      items: items.map(([type, name, description]) => ({
        type,
        title: name,
        description,
        options: CHANNELS.map((channel) => ({
          channel,
          available: channel !== 'MAIL',
          enabled: channel !== 'MAIL' && !getSwitchedOff(member).has(`${type}:${channel}`),
        })),
      })),
    })),
  }));

  api.patch('/v1/notifications/preferences', ({ member, body }) => {
    // All changes are read and checked before the set is touched, so a refusal leaves the
    // preferences as they were.
    const changes = records(body).map((change) => {
      const channel = change.oneOf('channel', CHANNELS);
      if (channel === 'MAIL') throw new Refusal(409, 'Notifications by e-mail are not available');
      return { option: `${change.oneOf('type', TYPES)}:${channel}`, enabled: change.flag('enabled') };
    });
    const off = getSwitchedOff(member);
    // Changes apply in their order, so the last one wins if an option is named twice.
    for (const { option, enabled } of changes) {
      if (enabled) off.delete(option);
      else off.add(option);
    }
    return undefined;
  });

  // The token is an HMAC of the login id, so an account gets the same one as long as the key
  // lives.
  api.withoutWorkspace.get('/v1/notifications/one-signal/external-user-login-id-token', ({ account }) => ({
    userLoginId: account.publicUserLoginId,
    token: createHmac('sha256', secret).update(account.publicUserLoginId).digest('hex'),
  }));
};
