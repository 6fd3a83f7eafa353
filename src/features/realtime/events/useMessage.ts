/*
 * Brings new and changed messages of conversations from the channel into the store, through
 * changes that `applyMessages` builds and `applyLive` applies.
 */
import { Logger } from '@/core/helpers/Logger';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import { applyMessageUpdate, applyNewMessage } from './applyMessages';
import type { ListenerProps, MessageUpdateEvent, NewMessageEvent } from './types';

/**
 * The version is part of each event's name, and the two differ: `v3` and `v1`. `useUnread` binds
 * `newMessage` as well.
 */
export const messageEventTypes = { newMessage: 'v3:messages.new', messageUpdate: 'v1:messages.update' } as const;

/** Listens to new and changed messages. */
export function useMessage({ channel }: ListenerProps) {
  useEvent<NewMessageEvent>(channel, messageEventTypes.newMessage, (event) => {
    Logger.info('PUSHER', messageEventTypes.newMessage, event);
    applyLive(applyNewMessage(event));
  });
  useEvent<MessageUpdateEvent>(channel, messageEventTypes.messageUpdate, (event) => {
    Logger.info('PUSHER', messageEventTypes.messageUpdate, event);
    applyLive(applyMessageUpdate(event));
  });
}
