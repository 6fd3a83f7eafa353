import { TextInputField, type TextInputFieldProps } from '../inputs/TextInputField';
import { useBottomSheetInputHandlers } from './useBottomSheetInputHandlers';

/** A text field that moves its sheet up while the keyboard is open. */
export function BottomSheetDynamicInput(field: Omit<TextInputFieldProps, 'onFocus' | 'onBlur'>) {
  const { handleOnFocus, handleOnBlur } = useBottomSheetInputHandlers();
  return <TextInputField {...field} onFocus={handleOnFocus} onBlur={handleOnBlur} />;
}
