import { Platform, type ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

/** For lists inside a sheet. On Android the list's scrolling has to be coordinated with the sheet's gestures. */
export const renderSheetScroll =
  Platform.OS === 'android'
    ? ({ hitSlop: _, ...props }: ScrollViewProps) => <ScrollView {...(props as object)} />
    : undefined;
