const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withPodfile, withXcodeProject } = require('expo/config-plugins');

const NAME = 'CorvalineShare';
const FILES = ['ShareViewController.swift', 'Info.plist', `${NAME}.entitlements`];

/** Names have quotes only until Xcode saves the project for the first time. */
const SPELLINGS = [NAME, `"${NAME}"`];

function addTarget(project) {
  // If these sections are missing, the library silently omits the dependency that builds the extension before the app.
  const { objects } = project.hash.project;
  objects.PBXTargetDependency ??= {};
  objects.PBXContainerItemProxy ??= {};

  const { uuid } = project.addTarget(NAME, 'app_extension');
  // Embed the extension before the app's build scripts run. If this comes after them, Xcode reports a cycle.
  const { buildPhases } = project.getFirstTarget().firstTarget;
  const resources = buildPhases.findIndex(({ value }) => objects.PBXResourcesBuildPhase[value]);
  buildPhases.splice(resources + 1, 0, buildPhases.pop());

  const group = project.addPbxGroup(FILES, NAME, NAME);
  project.addToPbxGroup(group.uuid, project.getFirstProject().firstProject.mainGroup);
  project.addBuildPhase(['ShareViewController.swift'], 'PBXSourcesBuildPhase', 'Sources', uuid);
  project.addBuildPhase([], 'PBXFrameworksBuildPhase', 'Frameworks', uuid);
  project.addBuildPhase([], 'PBXResourcesBuildPhase', 'Resources', uuid);
}

function setBuildSettings(project, { version, ios, modRequest }, accessGroup) {
  for (const { buildSettings } of Object.values(project.pbxXCBuildConfigurationSection())) {
    if (!SPELLINGS.includes(buildSettings?.PRODUCT_NAME)) continue;
    Object.assign(buildSettings, {
      // The app's libraries also use functions that are not allowed in extensions by default.
      APPLICATION_EXTENSION_API_ONLY: 'NO',
      CODE_SIGN_ENTITLEMENTS: `${NAME}/${NAME}.entitlements`,
      CURRENT_PROJECT_VERSION: ios.buildNumber ?? '1',
      INFOPLIST_FILE: `${NAME}/Info.plist`,
      IPHONEOS_DEPLOYMENT_TARGET: project.getBuildProperty(
        'IPHONEOS_DEPLOYMENT_TARGET',
        'Release',
        modRequest.projectName,
      ),
      MARKETING_VERSION: version,
      PRODUCT_BUNDLE_IDENTIFIER: `"${ios.bundleIdentifier}.share"`,
      SHARED_ACCESS_GROUP: `"${accessGroup}"`,
      SWIFT_VERSION: '5.0',
      TARGETED_DEVICE_FAMILY: '"1"',
    });
  }
}

/**
 * By default CocoaPods does not let the libraries of an extension use the application object, which many of them do.
 */
const PERMISSION = `
    installer.pods_project.targets.each do |target|
      target.build_configurations.each { |config| config.build_settings['APPLICATION_EXTENSION_API_ONLY'] = 'NO' }
    end
`;

/** The extension runs the same program, so it needs all libraries of the app. */
function addPods(podfile) {
  if (podfile.includes(`target '${NAME}'`)) return podfile;
  const [, pods] = /^target '.+' do\n([\s\S]+?)^ {2}post_install do/m.exec(podfile) ?? [];
  if (!pods) throw new Error('The pods of the app were not found in the Podfile');
  const permitted = podfile.replace(/^( {2}post_install do .+\n[\s\S]+?)^ {2}end$/m, `$1${PERMISSION}  end`);
  return `${permitted.trimEnd()}\n\ntarget '${NAME}' do\n${pods.trimEnd()}\nend\n`;
}

/** Adds the share extension to the iOS project. On Android the module's own manifest adds the share target. */
module.exports = function withShareExtension(config, { accessGroup }) {
  const withPods = withPodfile(config, (change) => {
    change.modResults.contents = addPods(change.modResults.contents);
    return change;
  });
  return withXcodeProject(withPods, (change) => {
    cpSync(join(__dirname, 'extension'), join(change.modRequest.platformProjectRoot, NAME), { recursive: true });
    const project = change.modResults;
    if (!SPELLINGS.some((name) => project.pbxTargetByName(name))) addTarget(project);
    // Also for an existing target: the version or the access group can have changed since.
    setBuildSettings(project, change, accessGroup);
    return change;
  });
};
