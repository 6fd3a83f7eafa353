import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import './src/app/slices';
import { App } from './src/app/App';
import { completeSignInPopup } from './src/platform/identity';

// The sign-in page of the browser comes back to this address in a popup, which only hands its result over.
if (!completeSignInPopup()) {
  registerRootComponent(App);
  AppRegistry.registerComponent('Corvaline', () => App);
  AppRegistry.registerComponent('CorvalineShare', () => App);
}
