/*
 * Shows the conversations of one tab in a recycling list, with pull to refresh, further pages at
 * the end and a button back to the top. The rows pass through `useGradualRows` before they reach
 * the list, which reports the rows it shows to `noteRows`. That keeps the reader's place and the
 * record of departed rows up to date. The view is registered under the tab's status, and
 * `scrollToTop` finds it there.
 */
import type { LegendListRef } from '@legendapp/list/react-native';
import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Routes, TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { useGlobalAppContext } from '@/core/session/GlobalAppContext';
import { isShare } from '@/core/session/shareMode';
import { useAppSelector } from '@/core/store/store';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { useKeptPlace } from '@/design/lists/useKeptPlace';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { MainTabListRefs } from '@/design/tabs/MainTabListRefs';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/design/text/screen';
import { showFailure } from '@/design/toasts/showFailure';
import { useControlLabels } from '@/i18n/controlLabels';
import type { ConversationStatusValue } from '@/model/conversation';
import { hasNextPage, isLastPage } from '@/model/paging';
import { dismissKeyboard } from '@/platform/keyboard';
import type { useConversations } from '../../hooks/useConversations';
import { useGradualRows } from '../../hooks/useGradualRows';
import { getRowHeight } from '../../logic/getRowHeight';
import { fetchConversations } from '../../state/actions';
import { getAppliedFilters } from '../../state/filterSelectors';
import { InboxListRefs } from '../../state/InboxListRefs';
import { InboxSwipeableController } from '../../state/InboxSwipeableController';
import { rowDeparture } from '../../state/rowDeparture';
import type { InboxConversation } from '../../state/types';
import { Conversation } from '../cell/Conversation';
import { ListFooterComponent } from './Loader';
import { ScrollToTop } from './ScrollToTop';
import { SlideInUpVertical } from './SlideInUpVertical';

type Props = ReturnType<typeof useConversations> & {
  /** The status of the tab. The rows can have another one: spam and trash show in every tab. */
  status: ConversationStatusValue;
  rows: InboxConversation[];
};

/** When the list is scrolled further than this, the button that leads back to the top appears. */
const FAR = 100;

export function FilledList({ status, rows, page, isError, isLoadingMore, refresh, next }: Props) {
  const { bottom } = useSafeAreaInsets();
  const labels = useControlLabels();
  const { presentationOptions } = useGlobalAppContext();
  const [isFar, setIsFar] = useState(false);
  const data = useGradualRows(rows, useAppSelector(getAppliedFilters));
  const place = useKeptPlace<InboxConversation>();

  const scrollToTop = () => InboxListRefs.get(status)?.scrollToOffset({ offset: 0, animated: true });
  // `rowDeparture.note` takes the earlier rows first, the reverse of this callback's order. The
  // kept place decides whether the new rows call for a scroll to the top.
  const noteRows = (shown: readonly InboxConversation[], before: readonly InboxConversation[]) => {
    if (place.noteRows(shown)) scrollToTop();
    rowDeparture.note(before, shown);
  };

  // The returned function is the cleanup of the ref: React calls it when the view goes or another
  // ref function takes over. It has to undo both registrations, or the registries would hold on to
  // a view that is gone. The key is the status of the tab, even while the rows are spam or trash.
  const register = (view: LegendListRef | null) => {
    if (!view) return;
    InboxListRefs.add({ [status]: view });
    const forget = MainTabListRefs.push(Routes.Inbox, [view]);
    return () => {
      forget();
      InboxListRefs.remove(status);
    };
  };
  const pull = async () => {
    // The promise of the thunk resolves even if the request failed, so a failure is recognised by
    // the returned action and not by a `catch`.
    const outcome = await refresh();
    // Without this message the old rows would look as if they were up to date.
    if (fetchConversations.rejected.match(outcome)) showFailure(labels.refresh, outcome.payload);
  };
  const startDrag = () => {
    InboxSwipeableController.clear();
    dismissKeyboard();
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    place.follow(nativeEvent.contentOffset.y);
    // At an offset of 100 the button is still hidden, at 101 it shows. Setting the same value
    // again on later scroll events changes nothing.
    setIsFar(nativeEvent.contentOffset.y > FAR);
  };

  const getFooter = () => {
    // Comes first, so that during a retry the loader replaces the message about the earlier
    // failure.
    if (isLoadingMore) return <ListFooterComponent />;
    if (!isError || isLastPage(page)) return null;
    // Conversations that have just changed their status are listed even if the list itself has never loaded.
    return <LoadFailed onRetry={hasNextPage(page) ? next : refresh} />;
  };
  // `presentationOptions` decides the row heights and is also the `extraData`, so a change of it
  // reaches the rows already shown. The bottom padding lets the last row scroll clear of the tab
  // bar: with an inset of 34 it is the bar's height plus 94.
  return (
    <View style={$fill}>
      <RecyclingList
        ref={register}
        data={data}
        onRowsShown={noteRows}
        renderItem={renderItem}
        keyExtractor={getKey}
        getItemType={getShape}
        estimatedItemSize={130}
        getFixedItemSize={(item) => getRowHeight(item, presentationOptions)}
        extraData={presentationOptions}
        estimatedListSize={WINDOW}
        maintainVisibleContentPosition={place.maintainVisibleContentPosition}
        contentContainerStyle={{ paddingBottom: TAB_BAR_HEIGHT + bottom + 60 }}
        ListFooterComponent={getFooter()}
        onRefresh={pull}
        onEndReached={next}
        onScrollBeginDrag={startDrag}
        onScroll={follow}
      />
      <View pointerEvents="box-none" style={$over}>
        {isFar && (
          <SlideInUpVertical>
            <ScrollToTop onPress={scrollToTop} />
          </SlideInUpVertical>
        )}
      </View>
    </View>
  );
}

/**
 * The import sits inside a function, so the inbox does not need the share feature's code in order
 * to start.
 */
const ShareCell = onFirstUse(
  async () => (await import('@/features/share/components/ConversationCell')).ConversationCell,
);

/**
 * Declared outside the component, so the list gets the same function on every render.
 */
const renderItem = ({ item }: { item: InboxConversation }) =>
  isShare ? <ShareCell {...item} /> : <Conversation {...item} />;

/** The list reuses a row only for conversations with the same parts, since adding and removing parts takes time. */
const getShape = ({ labels, assignedUsers }: InboxConversation) =>
  `${Boolean(labels?.length)} ${Boolean(assignedUsers?.length)}`;

/**
 * Held weakly: an entry can go as soon as its conversation object is no longer used elsewhere.
 */
const keys = new WeakMap<InboxConversation, string>();

/** Keeps the keys: whenever a row is added or moves, the list asks for those of all its thousands of rows. */
function getKey(conversation: InboxConversation) {
  const known = keys.get(conversation);
  if (known) return known;
  // The status is part of the key, so a conversation that changes its status counts as a different
  // row. Since keys are stored per object, such a change must arrive as a new object; a mutated
  // one would keep its old key.
  const key = `INBOX_LIST_${conversation.status}_${conversation.id}`;
  keys.set(conversation, key);
  return key;
}

const WINDOW = { width: SCREEN_WIDTH, height: SCREEN_HEIGHT };

const $fill: ViewStyle = { flex: 1, overflow: 'hidden' };
/**
 * Without a `bottom` this layer is only as tall as the button, and `box-none` lets touches beside
 * the button through to the rows.
 */
const $over: ViewStyle = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 };
