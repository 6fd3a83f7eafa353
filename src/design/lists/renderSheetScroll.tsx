import { Platform, type ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

/** For lists inside a sheet. On Android their scrolling has to agree with the sheet's own gestures. */
export const renderSheetScroll =
  Platform.OS === 'android'
    ? ({ hitSlop: _, ...props }: ScrollViewProps) => <ScrollView {...(props as object)} />
    : undefined;
