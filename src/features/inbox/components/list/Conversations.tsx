import { useFocusEffect } from '@react-navigation/native';
import { Suspense, useEffect } from 'react';
import { lazyComponent } from '@/core/helpers/lazyComponent';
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
const { preload, Component: FilledList } = lazyComponent(async () => (await import('./FilledList')).FilledList);

type Props = { status: ConversationStatusValue; isInSight?: boolean };

/** The conversations of a status tab. While spam or trash is chosen in the drawer, every tab shows that instead. */
export function Conversations({ status, isInSight }: Props) {
  const { status: chosen, highlighted } = useAppSelector(getAppliedFilters);
  const shown = NOT_AVAILABLE_FOR_HIGHLIGHT.includes(chosen) ? chosen : status;
  const load = useConversations(shown, isInSight);
  const rows = useAppSelector((state) => selectFilteredConversations(state, shown));
  const isNarrowed = useAppSelector(getIsNarrowed);

  // Swiped rows are closed when a screen covers the list and when another status is chosen.
  useFocusEffect(closeSwipedLater);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the status is a reason to close them
  useEffect(closeSwipedLater, [chosen]);

  useEffect(() => void loadPatiently(preload), []);

  if (rows.length > 0)
    return (
      <Suspense fallback={<ListEmptyLoader />}>
        {/* Without the key, spam would open as far down as the list before it was scrolled, and hide its newest rows. */}
        <FilledList key={shown} {...load} status={status} rows={rows} />
      </Suspense>
    );
  if (load.isLoading || load.isRefreshing) return <ListEmptyLoader />;
  if (load.isError) return <LoadFailed onRetry={load.refresh} style={$failed} />;
  if (isNarrowed) return <NothingMatches status={shown} refresh={load.refresh} />;
  if (highlighted) return <NothingHighlighted refresh={load.refresh} />;
  return <EmptyState.Inbox variant={shown} refresh={load.refresh} />;
}

const closeSwipedLater = () => () => InboxSwipeableController.clear();

const $failed = { paddingTop: 100 };
