import type { AxiosError } from 'axios';

/** Whether the platform refused a new contact because another one has the same address. */
export const isAddressTaken = (failure: unknown) =>
  (failure as AxiosError<{ exceptionCode?: string }> | undefined)?.response?.data?.exceptionCode ===
  'ContactHandleExistsAlreadyException';
