import { Platform, type ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

/**
 * For lists in a `StackSheet`, and for those in a `BottomSheet` that must not move it: they scroll sideways or can be
 * pulled to refresh. On Android the list's scrolling has to be coordinated with the sheet's gestures.
 */
export const renderSheetScroll =
  Platform.OS === 'android' ? (props: ScrollViewProps) => <ScrollView {...props} /> : undefined;
