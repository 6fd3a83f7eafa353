import { type AxiosAdapter, AxiosError, type AxiosResponse, isAxiosError } from 'axios';

/** Refusals from which the app concludes that the user has no access any more, or that a record was deleted. */
const CONCLUSIVE = [403, 404, 409];
const PROXY_AUTHENTICATION_REQUIRED = 407;

function isJson(text: string) {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}

type Answer = { status: number; text: string; isPlainTextAllowed: boolean };

/**
 * Whether an answer is not the platform's, or only a part of it. On the way there the sign-in page of a hotel or a
 * company's proxy may answer every request, even with status 200. Taken for data, a page breaks screens, is stored, and
 * makes a lost message look sent.
 */
export function isForeign({ status, text, isPlainTextAllowed }: Answer) {
  if (status >= 300)
    return status === PROXY_AUTHENTICATION_REQUIRED || (CONCLUSIVE.includes(status) && /^\s*</.test(text));
  // After a change some servers answer with a word such as "OK".
  return isPlainTextAllowed ? /^\s*[<{[]/.test(text) && !isJson(text) : !isJson(text);
}

/** Turns foreign answers into lost connections. It has to stand below the response cache, which would keep them. */
export const withoutForeign =
  (send: AxiosAdapter): AxiosAdapter =>
  async (request) => {
    const check = ({ status, data }: AxiosResponse) => {
      if (typeof data === 'string' && isForeign({ status, text: data, isPlainTextAllowed: request.method !== 'get' }))
        throw new AxiosError('The platform has not answered', AxiosError.ERR_NETWORK, request);
    };
    try {
      const answer = await send(request);
      check(answer);
      return answer;
    } catch (failure) {
      if (isAxiosError(failure) && failure.response) check(failure.response);
      throw failure;
    }
  };
