import { ThreadHeader } from '@/design/headers/ThreadHeader';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { renderTeamchatMessage } from '../chat/renderTeamchatMessage';

type Props = {
  message?: TeamchatTimelineItem;
  /** Counts the loaded replies, so it grows with each page of older ones. */
  repliesCount: number;
};

const context = { visible: [], isThreadParent: true };

/** The first message of a thread, and the number of replies. */
export const ThreadParent = ({ message, repliesCount }: Props) => (
  <ThreadHeader repliesCount={repliesCount}>
    {message && renderTeamchatMessage({ item: { ...message, replies: null }, extraData: context })}
  </ThreadHeader>
);
