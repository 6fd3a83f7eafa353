/*
 * Connects the list of workspaces to the session and the invitations. Workspaces, user and the way
 * into a workspace come from the parent, while logout and the invitations with their actions come
 * from hooks.
 */
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { useAuth } from '@/core/session/AuthProvider';
import { useLightScreen } from '@/design/loading/GlobalLoadingOverlay';
import type { UserWorkspace } from '@/model/people';
import type { IdentityUser } from '@/platform/identityTokens';
import { ManageWorkspaces } from './ManageWorkspaces';
import { useInvitations } from './useInvitations';

type Props = {
  workspaces: UserWorkspace[];
  user: IdentityUser | null;
  onRefresh: () => unknown;
  onEnterWorkspaceClick: (workspaceId: string) => void;
};

/** The list of workspaces, with the user's data and actions. */
export default function ConnectedManageWorkspaces({ workspaces, user, onRefresh, onEnterWorkspaceClick }: Props) {
  useLightScreen();
  const { logout } = useAuth();
  const { invitations, hasFailed, refetch, accept, reject } = useInvitations(useApiClient());

  // A refresh reloads the parent's data and the invitations side by side, and its promise resolves
  // only when both are done. `hasFailed` tells of the invitations only.
  return (
    <ManageWorkspaces
      user={user}
      workspaces={workspaces}
      workspaceInvites={invitations}
      hasFailed={hasFailed}
      onAcceptInvitationClick={accept}
      onRejectInvitationClick={reject}
      onEnterWorkspaceClick={onEnterWorkspaceClick}
      onRefresh={() => Promise.all([onRefresh(), refetch()])}
      onLogoutClick={logout}
    />
  );
}
