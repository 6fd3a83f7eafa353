import { isForbidden, NotFoundError } from '@/core/api/errors';

/** Whether the chat does not exist or the user has no access to it any more. */
export const isLost = (failure: unknown) => failure instanceof NotFoundError || isForbidden(failure);
