import { useRef } from 'react';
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
  const answering = useRef(new Set<string>());
  const { data: invitations = [], refetch } = useCurrentUserInvites(client, undefined, options);

  const answer = (send: typeof acceptInvitation) => async (id: string) => {
    // The card stands until the platform has answered: a second press would find the invitation gone.
    if (answering.current.has(id)) return;
    answering.current.add(id);
    try {
      await send(client, { id });
    } catch (error) {
      answering.current.delete(id);
      haptic.error();
      ErrorMsg.showApiExceptionError(t, error);
    }
  };

  return { invitations, refetch, accept: answer(acceptInvitation), reject: answer(rejectInvitation) };
}
