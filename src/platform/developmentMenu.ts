import { DevSettings } from 'react-native';

/** An entry in the menu that a development build opens when the phone is shaken. */
export function addDevelopmentMenuItem(title: string, action: () => void): void {
  DevSettings.addMenuItem(title, action);
}
