import { TimelineCells } from '../activity/TimelineCells';
import { OlderPages } from './OlderPages';

type Props = { conversationId: string; isLastPage: boolean; isError: boolean; onRetry: () => void };

/** Above the oldest entry: where the conversation comes from, or that older entries are on their way. */
export const OldestEnd = ({ conversationId, isLastPage, isError, onRetry }: Props) =>
  isLastPage ? (
    <TimelineCells.Config conversationId={conversationId} />
  ) : (
    <OlderPages isError={isError} onRetry={onRetry} />
  );
