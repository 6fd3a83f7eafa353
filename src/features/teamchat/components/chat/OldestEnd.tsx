import type { ViewStyle } from 'react-native';
import { OlderPages } from '@/features/timeline/components/list/OlderPages';
import type { V2Chat } from '@/model/teamChat';
import { isGroupChat } from '../../logic/chatTypes';
import { GroupInformation } from './GroupInformation';

type Props = { chat: V2Chat | null; isLastPage: boolean; isError: boolean; onRetry: () => void };

/** Shown above the oldest loaded message: a loading indicator, or the start of the group's timeline. */
export function OldestEnd({ chat, isLastPage, isError, onRetry }: Props) {
  if (!isLastPage) return <OlderPages isError={isError} onRetry={onRetry} />;
  return isGroupChat(chat) ? <GroupInformation group={chat} containerStyle={$group} /> : null;
}

const $group: ViewStyle = { marginTop: 80, marginBottom: 12 };
