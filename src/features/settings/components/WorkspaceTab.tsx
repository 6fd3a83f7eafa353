/*
 * Shows the workspace in use as a settings row and opens a bottom sheet to switch to another. The
 * list of workspaces and the active id come from separate hooks, and the row joins them by id. The
 * sheet only reports the chosen id; the switch itself is left to the workspace context.
 */
import { View } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useWorkspaces } from '@/core/session/useWorkspaces';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { Avatar } from '@/design/people/Avatar';
import { ListMenuVariants } from '@/design/quickActions/ListMenuVariants';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials } from '@/model/names';
import { SectionTitle } from './SectionTitle';
import { Settings } from './Settings';

/** The active workspace. A press chooses another one. Hidden for users with only one workspace. */
export function WorkspaceTab() {
  const { t } = useLocalization();
  const { workspaceId, switchWorkspace } = useWorkspaceContext();
  const { workspaces = [] } = useWorkspaces();
  // A list that has not loaded counts as empty, so the row is hidden until then too.
  if (workspaces.length < 2) return null;
  const active = workspaces.find((workspace) => workspace.workspaceId === workspaceId);
  const choose = () =>
    openBottomSheet('WorkspaceSwitcher', {
      activeWorkspaceId: workspaceId,
      // Choosing the active workspace again does nothing. Nothing here waits for the switch to
      // end.
      onSelect: (id) => id !== workspaceId && void switchWorkspace(id),
    });
  return (
    <View>
      <SectionTitle title={t.profile.workspace()} />
      <Settings
        title={active?.name ?? ''}
        picture={<Avatar size={34} url={active?.logoUrl} initials={getInitials(active?.name)} />}
        iconStyle={{ width: 34, height: 34 }}
        variant={ListMenuVariants.SUBMENU}
        testID="SETTINGS_WORKSPACE"
        onPress={withHaptic(choose)}
      />
    </View>
  );
}
