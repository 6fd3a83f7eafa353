/*
 * Turns what would be sent into what is stored as a draft, so that both kinds of message can be
 * kept unsent. The overloads tie each kind of message to its kind of draft.
 */
import type { WriteDraftDTO } from '@/model/draft';
import type { TemplateMessagePayload, TextMessagePayload } from '@/model/message';
import { assertUnreachable } from './assertUnreachable';

type Written<Type> = Extract<WriteDraftDTO, { type: Type }>;

/** Converts the body of a send request to that of a draft. */
export function getWriteDraftDTOFromV4SendMessagePayload(message: TextMessagePayload): Written<'TEXT_MESSAGE'>;
export function getWriteDraftDTOFromV4SendMessagePayload(
  message: TemplateMessagePayload,
): Written<'WHATS_APP_TEMPLATE_MESSAGE'>;
export function getWriteDraftDTOFromV4SendMessagePayload(
  message: TextMessagePayload | TemplateMessagePayload,
): WriteDraftDTO {
  switch (message.type) {
    case 'TEXT_MESSAGE':
      // A payload of null becomes undefined, the same as a missing one.
      return { ...message, payload: message.payload ?? undefined };
    case 'WHATS_APP_TEMPLATE':
      // The type has to follow the spread, or the message's own type would overwrite it.
      return {
        ...message,
        type: 'WHATS_APP_TEMPLATE_MESSAGE',
        dynamicUrlButtonSuffixes: message.dynamicUrlButtonSuffixes ?? [],
      };
    default:
      return assertUnreachable(message);
  }
}
