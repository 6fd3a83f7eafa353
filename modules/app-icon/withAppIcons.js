const { cpSync, mkdirSync, readdirSync, writeFileSync } = require('node:fs');
const { basename, join } = require('node:path');
const { withXcodeProject } = require('expo/config-plugins');

const ICONS = join(__dirname, 'icons');

function addIcon(catalog, file) {
  const folder = join(catalog, `${basename(file, '.png')}.appiconset`);
  mkdirSync(folder, { recursive: true });
  cpSync(join(ICONS, file), join(folder, file));
  const images = [{ filename: file, idiom: 'universal', platform: 'ios', size: '1024x1024' }];
  writeFileSync(join(folder, 'Contents.json'), JSON.stringify({ images, info: { author: 'expo', version: 1 } }));
}

/** Adds each picture in `icons` to the iOS app as an icon with the name of the file. */
module.exports = function withAppIcons(config) {
  return withXcodeProject(config, (change) => {
    const { platformProjectRoot, projectName } = change.modRequest;
    // macOS adds hidden files of its own to folders.
    const files = readdirSync(ICONS).filter((file) => file.endsWith('.png'));
    for (const file of files) addIcon(join(platformProjectRoot, projectName, 'Images.xcassets'), file);
    const names = files.map((file) => basename(file, '.png')).join(' ');
    for (const { buildSettings } of Object.values(change.modResults.pbxXCBuildConfigurationSection()))
      if (buildSettings?.ASSETCATALOG_COMPILER_APPICON_NAME)
        buildSettings.ASSETCATALOG_COMPILER_ALTERNATE_APPICON_NAMES = `"${names}"`;
    return change;
  });
};
