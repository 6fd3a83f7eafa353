import { View } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { getIsSearchActive } from '@/features/search/state/search';
import { isMultiSelection } from '../../state/selection';
import { InboxHeader } from './InboxHeader';
import { SearchInput } from './SearchInput';

/** Above the status tabs: the name of the view, and the search. */
export function SearchHeader() {
  const isSearchActive = useAppSelector(getIsSearchActive);
  const isSelecting = useAppSelector(isMultiSelection);
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark60, colors.greyscale.white);
  return (
    <View style={{ backgroundColor, paddingBottom: 8 }}>
      <InboxHeader isSearchActive={isSearchActive} />
      {/* Until there are results to show. */}
      {!isSelecting && <SearchInput disabled />}
    </View>
  );
}
