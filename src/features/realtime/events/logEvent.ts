/*
 * Writes an event's name and payload to the log if logging is enabled.
 */
import { Logger } from '@/core/helpers/Logger';

export function logEvent(isEnabled: boolean, eventName: string, payload: unknown) {
  if (isEnabled) Logger.info('PUSHER', eventName, payload);
}
