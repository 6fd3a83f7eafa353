import type { ReactElement } from 'react';
import { TimelineCells } from '@/features/timeline/components/activity/TimelineCells';
import type { TeamchatRow } from '../../logic/toChatRows';
import { hasReplies } from '../../state/timelines';
import { ThreadDeletedParent } from '../message/ThreadDeletedParent';
import type { V2TeamchatProps } from '../message/types';
import { V2Teamchat } from '../message/V2Teamchat';

/** Data that all rows of a list share. */
type TeamchatRowContext = Pick<
  V2TeamchatProps,
  'isThreadMessage' | 'isThreadParent' | 'threadId' | 'withReadStatusUpdates'
> & {
  /** The ids of the visible items. */
  visible: readonly string[];
  /** The id of the first unread item, which has the "new" divider above it. */
  unread?: string;
  /** Whether the list was opened to show this item, or one of its files. */
  isSearchedMessage?: (id: string, attachments?: readonly { id: string }[]) => boolean;
};

type RowProps = { item: TeamchatRow; extraData: TeamchatRowContext };

/** Renders a row of a chat, of a thread or of the list of threads. */
export function renderTeamchatMessage({ item, extraData }: RowProps): ReactElement | null {
  if (item.type === 'DIVIDER') return <TimelineCells.TeamchatTimestamp timestamp={item.timestamp} />;
  const row = renderItem(item, extraData);
  if (!row || extraData.unread !== item.id) return row;
  return (
    <>
      <TimelineCells.TeamchatTimestamp variant="new" timestamp={item.createdAt} />
      {row}
    </>
  );
}

function renderItem(item: Exclude<TeamchatRow, { type: 'DIVIDER' }>, extraData: TeamchatRowContext) {
  const { visible, isSearchedMessage = () => false, unread: _, ...place } = extraData;
  const { id, message, conversation, ...fields } = item;
  const replies = hasReplies(item) ? item.replies : null;
  const common = { ...fields, ...place, id, replies, isVisible: visible.includes(id) };
  switch (item.type) {
    case 'MESSAGE':
      return <V2Teamchat {...common} isSearchedMessage={isSearchedMessage(id, item.attachments)} />;
    case 'INBOX_SHARED_MESSAGE':
      return (
        <V2Teamchat
          {...common}
          sharedMessage={message}
          isSearchedMessage={isSearchedMessage(id, message?.attachments)}
        />
      );
    case 'INBOX_SHARED_CONVERSATION':
      return <V2Teamchat {...common} sharedConversation={conversation} isSearchedMessage={isSearchedMessage(id)} />;
    case 'DELETED_THREAD_PARENT':
      return (
        <ThreadDeletedParent
          id={id}
          chatId={item.chatId}
          createdAt={item.createdAt}
          replies={replies}
          isThreadParent={place.isThreadParent}
        />
      );
    case 'MEMBERS_CHANGED':
      return <TimelineCells.MembersChange members={item.members} action={item.action} createdAt={item.createdAt} />;
    default:
      // The platform may send types that are newer than this app. Every known type needs a case.
      item.type satisfies never;
      return null;
  }
}
