import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { store, useAppSelector } from '@/core/store/store';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { useClosableSearch } from '../hooks/useClosableSearch';
import { getSearchText, setSearchText } from '../state/search';
import { SearchInput } from './SearchInput';
import { SearchTabs } from './SearchTabs';

/** The search of the team chat. It covers the list of chats. */
export function TeamchatSearch() {
  const { top } = useSafeAreaInsets();
  const text = useAppSelector((state) => getSearchText(state, 'teamchat'));
  const close = useClosableSearch();
  return (
    <View style={[$fill, { paddingTop: top || 20 }]}>
      <SearchInput
        value={text}
        onChange={(next) => store.dispatch(setSearchText(next))}
        isSearchActive
        setIsSearchActive={close}
        autofocus
      />
      <View style={$results}>
        <FocusReturn>
          <SearchTabs place="teamchat" text={text} />
        </FocusReturn>
      </View>
    </View>
  );
}

const $fill: ViewStyle = { flex: 1 };
const $results: ViewStyle = { flex: 1, marginTop: 8 };
