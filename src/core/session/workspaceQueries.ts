import type { ApiClient } from '@/core/api/query/ApiClient';
import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { request } from '@/core/api/query/request';
import type { CurrentUser, UserWorkspace, WorkspaceInvite } from '@/model/people';

/**
 * The app's start waits for these queries. By default a query without a network would wait for one; these fail instead,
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

export const {
  useQuery: useUserWorkspacesList,
  invalidateQueries: invalidateUserWorkspacesList,
  getQueryData: getUserWorkspacesList,
} = smartQueryHookGenerator<UserWorkspace[]>({ endpoint: 'GET /v1/users/workspaces', ...NEEDED_AT_START });

/**
 * For the app's start and its language. Screens read the user from the store: see `getSignedInUser`, and the other
 * `useCurrentUser` in `core/store/team/`.
 */
export const {
  useQuery: useCurrentUser,
  invalidateQueries: invalidateCurrentUser,
  cancelQueries: cancelCurrentUser,
} = smartQueryHookGenerator<CurrentUser>({ endpoint: 'GET /v1/users/me', ...NEEDED_AT_START });

const invites = smartQueryHookGenerator<WorkspaceInvite[]>({ endpoint: 'GET /v1/users/invites' });
export const useCurrentUserInvites = invites.useQuery;

type Invitation = { id: string };

type AnswerLine = 'PUT /v1/users/invites/:id/accept' | 'PUT /v1/users/invites/:id/reject';

/** Loads the list again after a failure too: the platform may have done it, and only its answer was lost. */
async function answerInvitation(client: ApiClient, line: AnswerLine, { id }: Invitation) {
  try {
    await request(client, line, { id }).send();
    invites.setQueryData(client, undefined, (list) => list?.filter((invite) => invite.id !== id));
  } finally {
    void invites.invalidateQueries(client);
  }
}

export async function acceptInvitation(client: ApiClient, invitation: Invitation) {
  try {
    await answerInvitation(client, 'PUT /v1/users/invites/:id/accept', invitation);
  } finally {
    void invalidateUserWorkspacesList(client);
    // The list from which the active workspace is chosen was loaded by the client without a workspace.
    if (client.workspaceId) void invalidateUserWorkspacesList({ ...client, workspaceId: undefined });
  }
}

export const rejectInvitation = (client: ApiClient, invitation: Invitation) =>
  answerInvitation(client, 'PUT /v1/users/invites/:id/reject', invitation);
