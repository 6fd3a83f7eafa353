import { CommonActions } from '@react-navigation/native';
import { AppRegistry, Platform } from 'react-native';
import { App } from './src/app/App';
import { addSlices } from './src/app/slices';
import { fillSources } from './src/app/sources';
import { restoreQueries } from './src/core/api/query/persistedQueries';
import { navigationRef } from './src/core/navigation/navigationService';
import { prepareDesign } from './src/design/theme/prepareDesign';
import { followArrivals } from './src/features/composer/actions/followArrivals';
import { followOtherTabs } from './src/features/composer/actions/followOtherTabs';
import { followSignedInUser } from './src/features/composer/actions/followSignedInUser';
import { keepFiles } from './src/features/composer/actions/keepFiles';
import { initializeLocalizationService } from './src/i18n/initializeLocalizationService';
import { addDevelopmentMenuItem } from './src/platform/developmentMenu';
import { completeSignInPopup, identity } from './src/platform/identity';
import { registerRoot } from './src/platform/registerRoot';
import { keepSplash } from './src/platform/splash';

// In the browser, the sign-in page ends at this address in a popup. The popup only
// passes on its result and must not start the app.
if (!completeSignInPopup()) {
  keepSplash().catch(() => {
    // If this fails, the app starts without a splash screen.
  });
  // Start loading what the first screen needs before React starts.
  const ready = Promise.all([prepareDesign(), initializeLocalizationService(), restoreQueries()]);
  void identity.renewEarly();
  addSlices();
  fillSources();
  // Only browsers have tabs.
  if (Platform.OS === 'web') followOtherTabs();
  void followSignedInUser();
  followArrivals();
  void keepFiles();
  if (__DEV__) addDevelopmentMenuItem('Gallery', () => navigationRef.dispatch(CommonActions.navigate('Gallery')));
  registerRoot(App, ready);
  // Native code can start the main app and the share target by these names.
  AppRegistry.registerComponent('Corvaline', () => App);
  AppRegistry.registerComponent('CorvalineShare', () => App);
}
