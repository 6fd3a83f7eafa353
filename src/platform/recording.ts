import UXCam from 'react-native-ux-cam';
import { settings } from './settings';

/** Session recording. Does nothing without a key. */
export const recording = {
  start(): void {
    if (!settings.UXCAM_KEY) return;
    UXCam.optIntoSchematicRecordings();
    const configuration = {
      userAppKey: settings.UXCAM_KEY,
      enableAutomaticScreenNameTagging: true,
      // The native code reads this option, but the package's types lack it.
      enableImprovedScreenCapture: true,
      enableCrashHandling: true,
      occlusions: [],
    };
    UXCam.startWithConfiguration(configuration);
  },

  async isRecording(): Promise<boolean> {
    return Boolean(settings.UXCAM_KEY) && UXCam.isRecording();
  },

  startNewSession(): void {
    if (settings.UXCAM_KEY) UXCam.startNewSession();
  },

  setUser(id: string, properties: Record<string, string> = {}): void {
    if (!settings.UXCAM_KEY) return;
    UXCam.setUserIdentity(id);
    for (const [name, value] of Object.entries(properties)) UXCam.setUserProperty(name, value);
  },

  stopAndUpload(): void {
    if (settings.UXCAM_KEY) UXCam.stopSessionAndUploadData();
  },
};
