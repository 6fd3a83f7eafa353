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

type Answer = 'PUT /v1/users/invites/:id/accept' | 'PUT /v1/users/invites/:id/reject';

/** Loads the list again after a failure too: the platform may have done it, and only its answer was lost. */
async function answerInvitation(client: ApiClient, endpoint: Answer, { id }: Invitation) {
  try {
    const answer = await request(client, endpoint, { id }).send();
    setCurrentUserInvitesQueryData(client, undefined, (invites) => invites?.filter((invite) => invite.id !== id));
    return answer;
  } finally {
    void invalidateCurrentUserInvites(client);
  }
}

export async function acceptInvitation(client: ApiClient, invitation: Invitation) {
  try {
    return await answerInvitation(client, 'PUT /v1/users/invites/:id/accept', invitation);
  } finally {
    void invalidateUserWorkspacesList(client);
    // The list from which the active workspace is chosen was loaded by the client without a workspace.
    if (client.workspaceId) void invalidateUserWorkspacesList({ ...client, workspaceId: undefined });
  }
}

export const rejectInvitation = (client: ApiClient, invitation: Invitation) =>
  answerInvitation(client, 'PUT /v1/users/invites/:id/reject', invitation);
