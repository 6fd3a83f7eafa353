/*
 * Connects the header and the search bar to the store. Typed text is dispatched and returns
 * through the selector as the field's value. The `SearchInput` used here belongs to the search
 * feature; the one in this folder takes other props.
 */
import { View } from 'react-native';
import { store, useAppSelector } from '@/core/store/store';
import { useColours } from '@/design/theme/useColours';
import { SearchInput } from '@/features/search/components/SearchInput';
import { getIsSearchActive, getSearchText, setIsSearchActive, setSearchText } from '@/features/search/state/search';
import { isMultiSelection } from '../../state/selection';
import { InboxHeader } from './InboxHeader';

/** What is above the status tabs: the name of the view and the search bar, or the number of selected conversations. */
export function SearchHeader() {
  const isSearchActive = useAppSelector(getIsSearchActive);
  const searchText = useAppSelector(getSearchText);
  // While conversations are selected the search bar is not rendered. Its text lives in the store,
  // not in the field.
  const isSelecting = useAppSelector(isMultiSelection);
  const backgroundColor = useColours().ground;
  return (
    <View style={{ backgroundColor, paddingBottom: 8 }}>
      <InboxHeader isSearchActive={isSearchActive} />
      {!isSelecting && (
        <SearchInput
          value={searchText}
          onChange={(text) => store.dispatch(setSearchText(text))}
          isSearchActive={isSearchActive}
          setIsSearchActive={(isActive) => store.dispatch(setIsSearchActive(isActive))}
        />
      )}
    </View>
  );
}
