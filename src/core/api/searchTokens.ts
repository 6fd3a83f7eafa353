/**
 * The search feature owns the token. `app/` replaces these functions with the feature's own before the first request.
 */
export const searchTokens = {
  /** The current token, if there is one. */
  get: (): string | undefined => undefined,
  /** Fetches a new token. Rejects if that fails. */
  renew: async (): Promise<unknown> => {
    throw new Error('Nobody provides search tokens');
  },
};
