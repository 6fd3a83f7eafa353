/**
 * Nobody imports this file: the type checker reads it. Code is checked against a facility's file for phones, so the one
 * for the browser must offer the same.
 */
type Same<Phones, _Browser extends Phones> = true;

/**
 * Each entry is checked on its own: the type checker reports an error at the entry whose browser
 * module is not assignable to the one for phones. If `network.web` lacked `refreshNetworkState`,
 * or returned something else from it, the `network` entry would fail. Further exports in the
 * browser's file are allowed, as the check goes in one direction only. The order has no meaning.
 * Keep the paths in single quotes and without a file extension, because `pairs.test.ts` looks for
 * exactly this text, such as './push.web'. `typeof import` is only a type here, so none of these
 * modules is loaded.
 */
export type Pairs = [
  Same<typeof import('./alert'), typeof import('./alert.web')>,
  Same<typeof import('./analytics'), typeof import('./analytics.web')>,
  Same<typeof import('./backKey'), typeof import('./backKey.web')>,
  Same<typeof import('./camera'), typeof import('./camera.web')>,
  Same<typeof import('./crashReporting'), typeof import('./crashReporting.web')>,
  Same<typeof import('./deviceInfo'), typeof import('./deviceInfo.web')>,
  Same<typeof import('./documentPicker'), typeof import('./documentPicker.web')>,
  Same<typeof import('./featureFlags'), typeof import('./featureFlags.web')>,
  Same<typeof import('./filePart'), typeof import('./filePart.web')>,
  Same<typeof import('./haptics'), typeof import('./haptics.web')>,
  Same<typeof import('./history'), typeof import('./history.web')>,
  Same<typeof import('./hardwareKeyboard'), typeof import('./hardwareKeyboard.web')>,
  Same<typeof import('./identity'), typeof import('./identity.web')>,
  Same<typeof import('./inAppBrowser'), typeof import('./inAppBrowser.web')>,
  Same<typeof import('./incomingFiles'), typeof import('./incomingFiles.web')>,
  Same<typeof import('./keyboard'), typeof import('./keyboard.web')>,
  Same<typeof import('./layoutAnimation'), typeof import('./layoutAnimation.web')>,
  Same<typeof import('./links'), typeof import('./links.web')>,
  Same<typeof import('./mailFrame'), typeof import('./mailFrame.web')>,
  Same<typeof import('./monitoring'), typeof import('./monitoring.web')>,
  Same<typeof import('./network'), typeof import('./network.web')>,
  Same<typeof import('./photoPicker'), typeof import('./photoPicker.web')>,
  Same<typeof import('./push'), typeof import('./push.web')>,
  Same<typeof import('./recording'), typeof import('./recording.web')>,
  Same<typeof import('./restart'), typeof import('./restart.web')>,
  Same<typeof import('./shareBridge'), typeof import('./shareBridge.web')>,
  Same<typeof import('./sharedSecureStore'), typeof import('./sharedSecureStore.web')>,
  Same<typeof import('./shrinkToFit'), typeof import('./shrinkToFit.web')>,
  Same<typeof import('./holdFocus'), typeof import('./holdFocus.web')>,
  Same<typeof import('./browserStyles'), typeof import('./browserStyles.web')>,
  Same<typeof import('./splash'), typeof import('./splash.web')>,
  Same<typeof import('./storeVersion'), typeof import('./storeVersion.web')>,
  Same<typeof import('./supportChat'), typeof import('./supportChat.web')>,
  Same<typeof import('./dateTimePicker'), typeof import('./dateTimePicker.web')>,
  Same<typeof import('./gifs'), typeof import('./gifs.web')>,
  Same<typeof import('./themeSwitch'), typeof import('./themeSwitch.web')>,
];
