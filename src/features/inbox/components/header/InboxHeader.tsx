/*
 * Chooses what stands at the top of the inbox: the selection header, the name of the view, or only
 * empty space. Selecting is checked first, so it wins over an active search.
 */
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/store';
import { ScreenHeader } from '@/design/headers/ScreenHeader';
import { Divider } from '@/design/stackSheet/Divider';
import { useLocalization } from '@/i18n/useLocalization';
import { getInboxHeaderName } from '../../state/filterSelectors';
import { isMultiSelection } from '../../state/selection';
import { InboxTitle } from './InboxTitle';

/** The title area of the inbox. While a search is active the search field replaces the title. */
export function InboxHeader({ isSearchActive }: { isSearchActive: boolean }) {
  const { top } = useSafeAreaInsets();
  const { t } = useLocalization();
  const title = useAppSelector((state) => getInboxHeaderName(state, t));
  const isSelecting = useAppSelector(isMultiSelection);
  // An inset of 0 counts as 20. With an inset of 47 the padding is 67, or 47 during a search;
  // without one it is 40 or 20.
  const $top: ViewStyle = { paddingTop: (top || 20) + (isSearchActive ? 0 : 20) };
  if (isSelecting)
    return (
      <View style={$top}>
        <ScreenHeader.MultiSelection />
        <Divider style={{ marginTop: 16 }} />
      </View>
    );
  return <View style={$top}>{!isSearchActive && <InboxTitle title={title} />}</View>;
}
