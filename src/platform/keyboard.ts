import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

/** How much of the app the on-screen keyboard covers, from the bottom. 0 while it is hidden. */
export function useKeyboardHeight(): number {
  // No event reports a keyboard that is open already, as it is when a save button appears during a search.
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    const show = (event: KeyboardEvent) => setHeight(event.endCoordinates.height);
    const hide = () => setHeight(0);
    const listeners = [
      // Only iOS reports the keyboard before it moves. The later events correct a height that was read meanwhile.
      Keyboard.addListener('keyboardWillShow', show),
      Keyboard.addListener('keyboardWillHide', hide),
      Keyboard.addListener('keyboardDidShow', show),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  // The app reaches below Android's navigation bar, which the reported height leaves out.
  return height > 0 && Platform.OS === 'android' ? height + bottom : height;
}
