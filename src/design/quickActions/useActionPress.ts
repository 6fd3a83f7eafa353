import { useNavigation } from '@react-navigation/native';
import { useSheet } from '../sheet/sheetContext';
import type { QuickActionItem } from './types';

/**
 * Returns a function that runs an entry's action and passes it the function that closes the sheet. Ignores presses once
 * the sheet is closing or was replaced: the action would run twice or on the screen below.
 */
export function useActionPress() {
  const sheet = useSheet();
  const navigation = useNavigation();
  return (item: QuickActionItem) => {
    if (sheet.isClosing() || !navigation.isFocused()) return;
    if (item.onPress) item.onPress(sheet.dismiss);
    else sheet.close();
  };
}
