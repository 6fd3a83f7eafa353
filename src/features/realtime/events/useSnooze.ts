/*
 * Brings the events of a snooze's life from the channel into the store. The payloads share one
 * shape, so each listener adds a type, such as 'SNOOZE_CREATED', that tells `applySnooze` what has
 * happened.
 */
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { applySnooze } from './applyConversations';
import type { ListenerProps, SnoozeEvent } from './types';

/**
 * Exported because `useUnread` binds these too, except `updated`.
 */
export const snoozeEventTypes = {
  created: 'v1:conversations.snooze.created',
  updated: 'v1:conversations.snooze.updated',
  expired: 'v1:conversations.snooze.expired',
  deletedByUser: 'v1:conversations.snooze.deleted.user',
  deletedByMessage: 'v1:conversations.snooze.deleted.message',
} as const;

/** Listens to snoozed conversations and to their reminders. */
export function useSnooze({ channel }: ListenerProps) {
  const { created, updated, expired, deletedByUser, deletedByMessage } = snoozeEventTypes;
  useEvent<SnoozeEvent>(channel, created, (event) => applyLive(applySnooze('SNOOZE_CREATED', event)));
  useEvent<SnoozeEvent>(channel, updated, (event) => applyLive(applySnooze('SNOOZE_UPDATED', event)));
  useEvent<SnoozeEvent>(channel, expired, (event) => applyLive(applySnooze('SNOOZE_EXPIRED', event)));
  useEvent<SnoozeEvent>(channel, deletedByUser, (event) => applyLive(applySnooze('SNOOZE_DELETED_BY_USER', event)));
  // A snooze can be ended by a user or by a new message. The two keep separate types, although
  // `useUnread` treats both as a reopened conversation.
  useEvent<SnoozeEvent>(channel, deletedByMessage, (event) =>
    applyLive(applySnooze('SNOOZE_DELETED_BY_NEW_MESSAGE', event)),
  );
}
