import { useNavigation } from '@react-navigation/native';
import { useSheet } from '../sheet/sheetContext';
import type { QuickActionItem } from './types';

/**
 * Runs an entry's action with the function that closes the sheet. Once the sheet closes, or something else took its
 * place, presses come too late: an action would run twice or on the screen beneath.
 */
export function useActionPress() {
  const sheet = useSheet();
  const navigation = useNavigation();
  return (item?: QuickActionItem) => {
    if (sheet.isClosing() || !navigation.isFocused()) return;
    if (typeof item?.onPress === 'function') item.onPress(sheet.dismiss);
    else sheet.close();
  };
}
