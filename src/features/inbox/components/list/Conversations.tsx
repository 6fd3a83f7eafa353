import { useIsFocused } from '@react-navigation/native';
import { lazy, Suspense, useEffect } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { useAppSelector } from '@/core/store/store';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import type { ConversationStatusValue } from '@/model/conversation';
import { useConversations } from '../../hooks/useConversations';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../../logic/listSettings';
import { getAppliedFilters, getIsNarrowed } from '../../state/filterSelectors';
import { InboxSwipeableController } from '../../state/InboxSwipeableController';
import { selectFilteredConversations } from '../../state/selectFilteredConversations';
import './emptyInbox';
import { ListEmptyLoader } from './Loader';
import { NothingHighlighted } from './NothingHighlighted';
import { NothingMatches } from './NothingMatches';

/** The list's code loads while the first request is under way: the app starts sooner without it. */
const loadList = () => loadPatiently(async () => ({ default: (await import('./FilledList')).FilledList }));
const FilledList = lazy(loadList);

type Props = { status: ConversationStatusValue; isInSight?: boolean };

/** The conversations of a status tab. While spam or trash is chosen in the drawer, every tab shows that instead. */
export function Conversations({ status, isInSight }: Props) {
  const { status: chosen, highlighted } = useAppSelector(getAppliedFilters);
  const shown = NOT_AVAILABLE_FOR_HIGHLIGHT.includes(chosen) ? chosen : status;
  const load = useConversations(shown, isInSight);
  const rows = useAppSelector((state) => selectFilteredConversations(state, shown));
  const isNarrowed = useAppSelector(getIsNarrowed);
  const isFocused = useIsFocused();

  // biome-ignore lint/correctness/useExhaustiveDependencies: swiped rows are forgotten on each change, and on unmount
  useEffect(() => () => InboxSwipeableController.clear(), [chosen, isFocused]);

  useEffect(() => void loadList(), []);

  if (rows.length > 0)
    return (
      <Suspense fallback={<ListEmptyLoader />}>
        <FilledList {...load} status={status} rows={rows} />
      </Suspense>
    );
  if (load.isLoading || load.isRefreshing) return <ListEmptyLoader />;
  if (load.isError) return <LoadFailed onRetry={load.refresh} style={$failed} />;
  if (isNarrowed) return <NothingMatches status={shown} refresh={load.refresh} />;
  if (highlighted) return <NothingHighlighted refresh={load.refresh} />;
  return <EmptyState.Inbox variant={shown} refresh={load.refresh} />;
}

const $failed = { paddingTop: 100 };
