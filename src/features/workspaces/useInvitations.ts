import { useRef } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import type { ApiClient } from '@/core/api/query/ApiClient';
import { acceptInvitation, rejectInvitation, useCurrentUserInvites } from '@/core/session/workspaceQueries';
import { useLocalization } from '@/i18n/useLocalization';

/**
 * The user's invitations and functions to answer them. If an answer fails, an error is shown and the invitation stays.
 */
export function useInvitations(client: ApiClient) {
  const { t } = useLocalization();
  const answering = useRef(new Set<string>());
  const { data: invitations = [], isLoadingError: hasFailed, refetch } = useCurrentUserInvites(client);

  const answer = (send: typeof acceptInvitation) => async (id: string) => {
    // The invitation is shown until the platform has answered. Ignore a second press, because it would fail.
    if (answering.current.has(id)) return;
    answering.current.add(id);
    try {
      await send(client, { id });
    } catch (error) {
      answering.current.delete(id);
      ErrorMsg.showApiExceptionError(t, error);
    }
  };

  return { invitations, hasFailed, refetch, accept: answer(acceptInvitation), reject: answer(rejectInvitation) };
}
