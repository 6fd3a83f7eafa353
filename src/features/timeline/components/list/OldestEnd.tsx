import { TimelineCells } from '../activity/TimelineCells';
import { OlderPages } from './OlderPages';

type Props = { conversationId: string; isLastPage: boolean; isError: boolean; onRetry: () => void };

/** Shown above the oldest loaded entry: the channel of the conversation, or the state of loading older entries. */
export const OldestEnd = ({ conversationId, isLastPage, isError, onRetry }: Props) =>
  isLastPage ? (
    <TimelineCells.Config conversationId={conversationId} />
  ) : (
    <OlderPages isError={isError} onRetry={onRetry} />
  );
