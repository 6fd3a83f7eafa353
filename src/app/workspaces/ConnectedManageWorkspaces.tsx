/*
 * Lists a button for each workspace and a last one for signing out. A press passes the id to
 * `onEnterWorkspaceClick`, so entering is up to the parent, whereas `logout` comes straight from
 * `useAuth`. With an empty list only the sign-out button remains.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useAuth } from '@/core/session/AuthProvider';
import { CorvalineButton } from '@/design/buttons/CorvalineButton';
import { useLocalization } from '@/i18n/useLocalization';
import type { UserWorkspace } from '@/model/people';
import type { IdentityUser } from '@/platform/identityClient';

type Props = {
  workspaces: UserWorkspace[];
  user: IdentityUser | null;
  onRefresh: () => void;
  onEnterWorkspaceClick: (workspaceId: string) => void;
};

/** The workspace chooser of a signed-in person. */
export function ConnectedManageWorkspaces({ workspaces, onEnterWorkspaceClick }: Props) {
  const { t } = useLocalization();
  const { logout } = useAuth();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {workspaces.map(({ workspaceId, name }) => (
        <CorvalineButton key={workspaceId} label={name} onPressed={() => onEnterWorkspaceClick(workspaceId)} />
      ))}
      <CorvalineButton label={t.manageWorkspaces.logout()} onPressed={logout} />
    </ScrollView>
  );
}

/**
 * `flex` makes the scroll view fill its parent, while padding and `gap` belong to the content and
 * scroll with it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { padding: 24, gap: 12 },
});
