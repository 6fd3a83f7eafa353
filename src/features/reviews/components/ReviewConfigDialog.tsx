/*
 * Shows a sheet with a search bar above a single-choice list of review profiles. Typing changes
 * the local `query`, which the store selector takes to narrow the rows, so a search leaves the
 * stored choice alone. Pressing a row dispatches the new choice and closes the sheet at once,
 * without waiting for the dispatch to finish. `useReviewConfigs` supplies the calls behind pulling
 * to refresh and behind the retry of the empty state.
 */
import type { LegendListRef } from '@legendapp/list/react-native';
import { useRef, useState } from 'react';
import { useWindowDimensions, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { store, useAppSelector } from '@/core/store/store';
import { ModalSheet } from '@/design/lists/ModalSheet';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import type { ModalContentProps } from '@/design/modals/types';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { SingleSelectOption } from '@/design/select/SingleSelectOption';
import { useBottomSheetInputHandlers } from '@/design/sheet/useBottomSheetInputHandlers';
import { Divider } from '@/design/stackSheet/Divider';
import { text } from '@/design/text/textStyles';
import { useKeyboardHeight } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { useReviewConfigs } from '../hooks/useReviewConfigs';
import { setSelectedReviewConfig } from '../state/actions';
import { ALL_REVIEWS, getQueriedReviewConfigs } from '../state/queriedReviewConfigs';
import { getSelectedReviewConfig, selectReviewConfig } from '../state/selectors';
import { NoConfigs } from './NoConfigs';

/** Chooses the profile whose reviews the list shows. */
export default function ReviewConfigDialog({ dismiss }: ModalContentProps) {
  const { height } = useWindowDimensions();
  const keyboardHeight = useKeyboardHeight();
  const [query, setQuery] = useState('');
  const list = useRef<LegendListRef>(null);
  const configs = useAppSelector((state) => getQueriedReviewConfigs(state, query));
  // With no profile chosen, the id falls back to `ALL_REVIEWS`, so a row with that id is checked
  // like the others.
  const selectedId = useAppSelector(getSelectedReviewConfig)?.id ?? ALL_REVIEWS;
  const { handleOnFocus, handleOnBlur } = useBottomSheetInputHandlers();
  const { refresh, retry } = useReviewConfigs();

  const search = (typed: string) => {
    // A layout animation has to be set up before the state change that it animates, so this comes
    // ahead of `setQuery`.
    prepareLayoutAnimation();
    // A list that was scrolled far down could otherwise stand beyond the end of a much shorter
    // result.
    void list.current?.scrollToOffset({ offset: 0, animated: false });
    setQuery(typed);
  };
  // The profile is looked up in the store at the time of the press. For an id without a profile,
  // `find` gives `undefined`, and that is dispatched as the choice.
  const select = (id: string) => {
    haptic.light();
    // No error handling here: the list shows a failed load itself.
    void store.dispatch(setSelectedReviewConfig(selectReviewConfig(store.getState()).find((one) => one.id === id)));
    void dismiss?.();
  };
  // The selection is not part of `data`, so `extraData` makes the rows redraw when it changes.
  // With `handled`, a row can take a tap while the keyboard is open. The bottom padding lets the
  // last rows scroll clear: a keyboard of 300 gives 320, and a window of 800 without a keyboard
  // gives 800 / 2.5 = 320 too.
  return (
    <ModalSheet.Container>
      <ModalSheet.SearchBar
        autoFocus={false}
        onChange={search}
        onFocus={handleOnFocus}
        onBlur={handleOnBlur}
        style={$search}
      />
      <Divider />
      <RecyclingList
        ref={list}
        data={configs}
        extraData={selectedId}
        keyExtractor={({ id }) => `review_config_${id}`}
        renderItem={({ item: { id, name } }) => (
          <SingleSelectOption
            title={name}
            titleStyle={text.reviewConfigListItem}
            variant={id === selectedId ? ListMenuVariants.SELECT : ListMenuVariants.DEFAULT}
            checkbox={{ variant: 'circle', checked: id === selectedId, size: 19, style: $round }}
            onPress={() => select(id)}
            style={$row}
          />
        )}
        estimatedItemSize={48}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={renderSheetScroll}
        contentContainerStyle={{ paddingBottom: keyboardHeight ? keyboardHeight + 20 : height / 2.5 }}
        onRefresh={refresh}
        ListEmptyComponent={<NoConfigs onRetry={retry} />}
      />
    </ModalSheet.Container>
  );
}

const $search: ViewStyle = { marginVertical: 16 };
/**
 * Half of the checkbox size of 19 is 9.5, so a radius of 10 makes it fully round.
 */
const $round: ViewStyle = { borderRadius: 10 };
/**
 * The height, with no top margin, equals the `estimatedItemSize` of the list. Change both
 * together.
 */
const $row: ViewStyle = { height: 48, marginTop: 0, paddingHorizontal: 16 };
