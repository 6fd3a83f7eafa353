import { isForbidden, NotFoundError } from '@/core/api/errors';

/** Whether a request has failed because the chat or message does not exist, or the user has no access to it. */
export const isLost = (failure: unknown) => failure instanceof NotFoundError || isForbidden(failure);
