/*
 * Builds the rows of the screens about a chat as plain data, from the arguments alone and without
 * reading the store. Rows that open a sheet share one helper for their press handler; the others
 * pass just the id to the group actions, which read the group when pressed. The result is a
 * snapshot, so it has to be built again when the group or the permissions change.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { icons } from '@/design/icons/icons';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import type { MenuProps } from '@/design/quickActions/Menu';
import { colors } from '@/design/theme/colors';
import type { Translator } from '@/i18n/Translator';
import type { V2Chat } from '@/model/teamChat';
import type { TeamchatPermissions } from '../logic/permissions';
import { deleteGroup, leaveFromV2Group, toggleNotifications } from './groupActions';

type AboutSection = { title?: string; actions: MenuProps[] };

type GroupSheet = 'Information' | 'Members' | 'Privacy' | 'Media';

/**
 * Spread into a row after its title and icon, so that the look of a submenu and the opening of its
 * sheet stay together.
 */
const toSheet = (name: GroupSheet, id: string) => ({
  variant: ListMenuVariants.SUBMENU,
  onPress: withHaptic(() => openBottomSheet(name, { id })),
});

const getFilesRow = ({ teamchat }: Translator, id: string): MenuProps => ({
  title: teamchat.about.actions.info.attachments(),
  Icon: icons.images,
  ...toSheet('Media', id),
});

export const getAboutV2DirectActions = (t: Translator, id: string): AboutSection[] => [
  { actions: [getFilesRow(t, id)] },
];

/** The rows of the screen about a group. While the group is not loaded, only those that need no data of it. */
export function getAboutV2GroupActions(
  t: Translator,
  id: string,
  group: V2Chat | null,
  permissions: Pick<TeamchatPermissions, 'owner' | 'delete'>,
): AboutSection[] {
  const { general, info, actions } = t.teamchat.about.actions;
  // Whatever is not `ENABLED` counts as muted, a missing status too. `toggleNotifications` makes
  // the same comparison, which keeps the label in step with what a press does.
  const isMuted = group?.notificationStatus !== 'ENABLED';
  // Without a group this is 0, which also hides the row for leaving. That row needs a second
  // member: with a count of 1 it is absent, with 2 it is shown.
  const memberCount = group?.members.length ?? 0;
  const rows: (MenuProps | false)[] = [
    group !== null && {
      title: isMuted ? actions.unmute() : actions.mute(),
      Icon: isMuted ? icons.bell : icons.bellOff,
      onPress: () => toggleNotifications(id),
    },
    memberCount > 1 && { title: actions.leave(), Icon: icons.logOut, onPress: () => leaveFromV2Group({ id }) },
    permissions.delete && {
      title: actions.delete(),
      Icon: icons.trash2,
      iconProps: { color: colors.lunar.alert },
      titleStyle: { color: colors.lunar.alert },
      onPress: () => deleteGroup(id),
    },
  ];
  const sections: AboutSection[] = [
    {
      title: general.title(),
      actions: [
        { title: general.name(), Icon: icons.info, ...toSheet('Information', id) },
        { title: general.members(), Icon: icons.users, count: memberCount, ...toSheet('Members', id) },
        ...(permissions.owner ? [{ title: general.privacy(), Icon: icons.lock, ...toSheet('Privacy', id) }] : []),
      ],
    },
    { title: info.title(), actions: [getFilesRow(t, id)] },
    { title: actions.title(), actions: rows.filter((row) => row !== false) },
  ];
  // Without a group and without the permission to delete, all three optional rows are `false`, and
  // the last section would be a title with nothing below it.
  return sections.filter((section) => section.actions.length > 0);
}
