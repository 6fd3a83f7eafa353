import { ErrorMsg } from '@/core/api/ErrorMsg';
import type { ApiClient } from '@/core/api/query/ApiClient';
import type { QueryOptions } from '@/core/api/query/queryHookGenerators';
import { haptic } from '@/core/helpers/haptic';
import { acceptInvitation, rejectInvitation, useCurrentUserInvites } from '@/core/session/workspaceQueries';
import { useLocalization } from '@/i18n/useLocalization';
import type { WorkspaceInvite } from '@/model/people';

/** The person's open invitations and their answers. A failed answer is told, and the invitation stays. */
export function useInvitations(client: ApiClient, options?: QueryOptions<WorkspaceInvite[]>) {
  const { t } = useLocalization();
  const { data: invitations = [], refetch } = useCurrentUserInvites(client, undefined, options);

  const answer = (send: typeof acceptInvitation) => (id: string) => {
    send(client, { id }).catch((error) => {
      haptic.error();
      ErrorMsg.showApiExceptionError(t, error);
    });
  };

  return { invitations, refetch, accept: answer(acceptInvitation), reject: answer(rejectInvitation) };
}
