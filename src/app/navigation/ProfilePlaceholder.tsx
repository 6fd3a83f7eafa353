import { View, type ViewStyle } from 'react-native';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAuth } from '@/core/session/AuthProvider';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { CorvalineButton, CorvalineButtonStyle } from '@/design/buttons/CorvalineButton';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Goes when the settings are built: until then there is no other way out. */
export function ProfilePlaceholder() {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { logout } = useAuth();
  const { workspaceId, switchWorkspace } = useWorkspaceContext();
  const backgroundColor = adaptable(key, colors.lunar.dark60, colors.greyscale.white);

  const chooseWorkspace = () =>
    openBottomSheet('WorkspaceSwitcher', {
      activeWorkspaceId: workspaceId,
      onSelect: (id) => id !== workspaceId && void switchWorkspace(id),
    });

  return (
    <View style={[$screen, { backgroundColor }]}>
      <CorvalineButton label={t.workspaceSwitcher.title()} onPressed={chooseWorkspace} />
      <CorvalineButton label={t.profile.logout()} styled={CorvalineButtonStyle.RED} onPressed={logout} />
    </View>
  );
}

const $screen: ViewStyle = { flex: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 24 };
