/** The search feature keeps the token. `app/` puts its functions in here before the first request. */
export const searchTokens = {
  /** The token held at this moment. */
  get: (): string | undefined => undefined,
  /** Fetches a new one; rejects when there is none to be had. */
  renew: async (): Promise<unknown> => {
    throw new Error('Nobody provides search tokens');
  },
};
