import { type AxiosError, isAxiosError } from 'axios';
import { IdentityError } from '@/platform/identityTokens';
import { NoAnswerError } from '@/platform/withLimit';

/** Reads both ways: a name gives its code, a code its name. */
export enum HttpStatusCodes {
  OK = 200,
  CREATED = 201,
  BAD_REQUEST = 400,
  UNAUTHORIZED = 401,
  FORBIDDEN = 403,
  NOT_FOUND = 404,
  VALIDATION_ERROR = 409,
  INTERNAL_SERVER_ERROR = 500,
  BAD_GATEWAY = 502,
  SERVICE_UNAVAILABLE = 503,
  GATEWAY_TIMEOUT = 504,
}

type Failure = Partial<AxiosError<{ userErrorMessage?: string } | null>>;

const TIMEOUT_CODE = 'ECONNABORTED';

/** The platform answered a request with a failure status. */
export class ApiError extends Error {
  constructor(
    /** As the HTTP client reported it, with request and answer. */
    readonly throwable: unknown,
    readonly statusCode: number,
    /** Written by the platform for the user. */
    readonly userMessage?: string,
  ) {
    super(userMessage);
  }
}
export class UnauthorizedError extends ApiError {}
export class NotFoundError extends ApiError {}
export class ForbiddenError extends ApiError {}
export class ValidationError extends ApiError {}
export class ServiceUnavailableError extends ApiError {}

export class TimeoutError extends Error {
  /** Lets `isTimeout` recognise it, so that lists pass over it silently. */
  readonly code = TIMEOUT_CODE;
}

export type ApiExceptionInfo = { message?: string; description?: string };

/** A failed endpoint-keyed call. */
export class ApiException extends Error {
  override readonly name = 'ApiException';
  constructor(
    readonly info: ApiExceptionInfo,
    readonly statusCode?: number,
  ) {
    super('ApiException');
  }
}

const kinds: Record<number, typeof ApiError> = {
  [HttpStatusCodes.UNAUTHORIZED]: UnauthorizedError,
  [HttpStatusCodes.NOT_FOUND]: NotFoundError,
  [HttpStatusCodes.FORBIDDEN]: ForbiddenError,
  [HttpStatusCodes.VALIDATION_ERROR]: ValidationError,
};

/** Turns a failed request into the error that its callers reject with. Without an answer it stays as it came. */
export function getError(failure: unknown): unknown {
  const { isTimedOut, response } = (failure ?? {}) as Failure;
  if (isTimedOut || failure instanceof NoAnswerError) return new TimeoutError();
  if (!response) return failure;
  const Kind = kinds[response.status] ?? ServiceUnavailableError;
  return new Kind(failure, response.status, response.data?.userErrorMessage);
}

/** Takes the failure as it came and as `getError` has turned it. */
export const isForbidden = (failure: unknown) =>
  failure instanceof ForbiddenError ||
  (failure instanceof ApiException && failure.statusCode === HttpStatusCodes.FORBIDDEN) ||
  (failure as Failure | undefined)?.response?.status === HttpStatusCodes.FORBIDDEN;

/** Whoever asked has signed out before the request could go out. */
export const isSignedOut = (failure: unknown) => failure instanceof IdentityError && failure.code === 'no_credentials';

export const isTimeout = (failure: unknown) => (failure as Failure | undefined)?.code === TIMEOUT_CODE;

export const isApiException = (value: unknown): value is { info: ApiExceptionInfo } =>
  typeof value === 'object' && value !== null && 'info' in value;

/** No answer has come, or one of a server that failed on the way: the platform may have done it all the same. */
export function isOutcomeUnknown(failure: unknown): boolean {
  const error = getError(failure);
  return isTimeout(error) || isAxiosError(error) || (error instanceof ApiError && error.statusCode >= 500);
}
