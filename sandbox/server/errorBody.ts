const titles: Record<number, string> = {
  400: 'Malformed request',
  401: 'Not signed in',
  403: 'No access',
  404: 'Not found',
  409: 'Not possible',
};

/** The body of an error. Some clients show `userErrorMessage`, others `message` as title and `description` as text. */
export const errorBody = (status: number, text: string, exceptionCode?: string) => ({
  userErrorMessage: text,
  message: titles[status] ?? 'Something went wrong',
  description: text,
  ...(exceptionCode && { exceptionCode }),
});
