import { DevSettings } from 'react-native';

/** Adds an entry to the menu that opens in development builds when the phone is shaken. */
export function addDevelopmentMenuItem(title: string, action: () => void): void {
  DevSettings.addMenuItem(title, action);
}
