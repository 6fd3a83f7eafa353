const { withStringsXml } = require('expo/config-plugins');

/** Removes an older entry of the same name, since the projects may be generated again over the old ones. */
const replace = (entries = [], name, value) => [
  ...entries.filter(({ $ }) => $.name !== name),
  { $: { name }, _: value },
];

/**
 * On Android the push service's package looks for its icon and colour under names of its own, and without them shows a
 * bell. The icon itself comes from the plugin of `expo-notifications`.
 */
module.exports = function withNotificationIcon(config, { color }) {
  return withStringsXml(config, (change) => {
    const { resources } = change.modResults;
    resources.drawable = replace(resources.drawable, 'ic_stat_onesignal_default', '@drawable/notification_icon');
    // Here the opacity comes first, without a "#".
    resources.string = replace(resources.string, 'onesignal_notification_accent_color', color.replace('#', 'FF'));
    return change;
  });
};
