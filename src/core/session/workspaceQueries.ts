import type { ApiClient } from '@/core/api/query/ApiClient';
import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { request } from '@/core/api/query/request';
import type { CurrentUser, UserWorkspace, WorkspaceInvite } from '@/model/people';

/**
 * The app's start waits for these queries. By default a query without a network would wait for one; these fail at once,
 * so that the user sees an error.
 */
const NEEDED_AT_START = {
  limit: 10_000,
  defaultQueryOptions: {
    gcTime: Number.POSITIVE_INFINITY,
    staleTime: Number.POSITIVE_INFINITY,
    networkMode: 'always',
    refetchOnReconnect: true,
  },
} as const;

export const { useQuery: useUserWorkspacesList, invalidateQueries: invalidateUserWorkspacesList } =
  smartQueryHookGenerator<UserWorkspace[]>({ endpoint: 'GET /v1/users/workspaces', ...NEEDED_AT_START });

export const { useQuery: useCurrentUser, invalidateQueries: invalidateCurrentUser } =
  smartQueryHookGenerator<CurrentUser>({ endpoint: 'GET /v1/users/me', ...NEEDED_AT_START });

export const {
  useQuery: useCurrentUserInvites,
  setQueryData: setCurrentUserInvitesQueryData,
  invalidateQueries: invalidateCurrentUserInvites,
} = smartQueryHookGenerator<WorkspaceInvite[]>({ endpoint: 'GET /v1/users/invites' });

type Invitation = { id: string };

const dropInvitation = (client: ApiClient, id: string) =>
  setCurrentUserInvitesQueryData(client, undefined, (invites) => invites?.filter((invite) => invite.id !== id));

// Both functions load the lists again after a failure too: the platform may have done it, and only its answer was lost.

export async function acceptInvitation(client: ApiClient, { id }: Invitation) {
  try {
    const answer = await request(client, 'PUT /v1/users/invites/:id/accept', { id }).send({ method: 'PUT' });
    dropInvitation(client, id);
    return answer;
  } finally {
    void invalidateCurrentUserInvites(client);
    void invalidateUserWorkspacesList(client);
    // The list from which the active workspace is chosen was loaded by the client without a workspace.
    if (client.workspaceId) void invalidateUserWorkspacesList({ ...client, workspaceId: undefined });
  }
}

export async function rejectInvitation(client: ApiClient, { id }: Invitation) {
  try {
    const answer = await request(client, 'PUT /v1/users/invites/:id/reject', { id }).send({ method: 'PUT' });
    dropInvitation(client, id);
    return answer;
  } finally {
    void invalidateCurrentUserInvites(client);
  }
}
