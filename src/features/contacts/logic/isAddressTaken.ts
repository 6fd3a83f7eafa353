import type { AxiosError } from 'axios';

/** Whether the platform refused a phone number or an e-mail address because another contact has it. */
export const isAddressTaken = (failure: unknown) =>
  (failure as AxiosError<{ exceptionCode?: string }> | undefined)?.response?.data?.exceptionCode ===
  'ContactHandleExistsAlreadyException';
