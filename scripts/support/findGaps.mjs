import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** The build succeeds without these, but the app would not work. */
const NEEDED = {
  'ios/Corvaline/Info.plist': [
    'AppGroupIdentifier',
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ],
  'ios/Corvaline/Corvaline.entitlements': ['aps-environment', 'com.apple.security.application-groups'],
  'ios/CorvalineShare/Info.plist': ['AppGroupIdentifier', '$(SHARED_ACCESS_GROUP)'],
  'ios/CorvalineShare/CorvalineShare.entitlements': ['com.apple.security.application-groups', '$(SHARED_ACCESS_GROUP)'],
  'ios/Podfile': ["target 'CorvalineShare'", "['APPLICATION_EXTENSION_API_ONLY'] = 'NO'"],
  'android/app/src/main/AndroidManifest.xml': [
    'FOREGROUND_SERVICE_MICROPHONE',
    'POST_NOTIFICATIONS',
    'READ_CONTACTS',
    'READ_MEDIA_IMAGES',
    'READ_MEDIA_VIDEO',
    'RECORD_AUDIO',
    'WRITE_EXTERNAL_STORAGE',
  ].map((name) => `"android.permission.${name}"`),
};

/** Lists what is missing in the generated projects. */
export function findGaps(folder) {
  const read = (file) => readFileSync(join(folder, file), 'utf8');
  const gaps = Object.entries(NEEDED).flatMap(([file, texts]) => {
    const content = read(file);
    return texts.filter((text) => !content.includes(text)).map((text) => `${file} lacks ${text}`);
  });

  // App and share extension need the same group, or the extension finds neither session nor workspace.
  const [, group] =
    /<key>AppGroupIdentifier<\/key>\s*<string>(.+)<\/string>/.exec(read('ios/Corvaline/Info.plist')) ?? [];
  const project = read('ios/Corvaline.xcodeproj/project.pbxproj');
  // One for the debug build and one for the release.
  const ofExtension = [...project.matchAll(/SHARED_ACCESS_GROUP = "(.+)";/g)].map(([, name]) => name);
  const isAllowed = read('ios/Corvaline/Corvaline.entitlements').includes(`<string>${group}</string>`);
  if (!isAllowed || ofExtension.length !== 2 || ofExtension.some((name) => name !== group))
    gaps.push(`The app's group is ${group}, its extension's ${ofExtension.join(' and ')}`);
  return gaps;
}
