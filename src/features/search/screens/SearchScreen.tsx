/*
 * Shows a search bar above the results for one conversation. The typed text lives in this
 * component and flows from the bar to the tabs, together with the conversation id from the route.
 * The bar is active for as long as the screen is open, so switching it off means leaving the
 * screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteParams } from '@/core/navigation/types';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { useColours } from '@/design/theme/useColours';
import { SearchInput } from '../components/SearchInput';
import { SearchTabs } from '../components/SearchTabs';

/** The search inside one conversation. */
export default function SearchScreen() {
  // The route can be opened without parameters; the id is then undefined.
  const { conversationId } = useRoute<RouteProp<RouteParams, 'Search'>>().params ?? {};
  // The padding above the bar is at least 20, also where the inset is smaller or 0.
  const { top } = useSafeAreaInsets();
  const { ground: backgroundColor } = useColours();
  const leave = useLeaveRoute();
  const [text, setText] = useState('');
  return (
    <View style={[$screen, { backgroundColor, paddingTop: Math.max(top, 20) }]}>
      <SearchInput
        value={text}
        onChange={setText}
        isSearchActive
        setIsSearchActive={(isActive) => !isActive && leave()}
        autofocus
      />
      <View style={$results}>
        <SearchTabs place="conversation" text={text} conversationId={conversationId} />
      </View>
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
const $results: ViewStyle = { flex: 1, marginTop: 8 };
