import { getTranslator } from '@/i18n/getTranslator';
import { getNameString } from '@/model/names';
import type { V2Chat } from '@/model/teamChat';
import { isDirectChat, isGroupChat } from './chatTypes';

/** The name of a chat. For a direct chat without one, the name of the other person. */
export function getChatName(chat?: Partial<V2Chat> | null): string {
  if (!chat) return '';
  if (chat.name || isGroupChat(chat)) return chat.name ?? '';
  const { firstName, lastName } = chat.participant ?? {};
  return isDirectChat(chat) ? getNameString(getTranslator(), firstName, lastName) : '';
}
