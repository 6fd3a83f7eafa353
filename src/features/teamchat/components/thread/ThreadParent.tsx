import { ThreadHeader } from '@/design/headers/ThreadHeader';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { renderTeamchatMessage } from '../chat/renderTeamchatMessage';

export type ThreadParentProps = { message?: TeamchatTimelineItem; repliesCount: number };

const context = { visible: [], isThreadParent: true };

/** The message that a thread hangs on, and how many replies follow. */
export const ThreadParent = ({ message, repliesCount }: ThreadParentProps) => (
  <ThreadHeader repliesCount={repliesCount}>
    {message && renderTeamchatMessage({ item: { ...message, replies: null }, extraData: context })}
  </ThreadHeader>
);
