import { type AxiosError, isAxiosError } from 'axios';
import { IdentityError } from '@/platform/identityTokens';
import { NoAnswerError } from '@/platform/withLimit';
import type { Actor } from '../session/Actor';

export enum HttpStatusCodes {
  UNAUTHORIZED = 401,
  FORBIDDEN = 403,
  NOT_FOUND = 404,
  VALIDATION_ERROR = 409,
  TOO_MANY_REQUESTS = 429,
  INTERNAL_SERVER_ERROR = 500,
}

type Failure = Partial<AxiosError<{ userErrorMessage?: string } | null>>;

const TIMEOUT_CODE = 'ECONNABORTED';

/** The platform answered a request with a failure status. */
export class ApiError extends Error {
  constructor(
    /** The HTTP client's original error, with its request and response. */
    readonly throwable: unknown,
    readonly statusCode: number,
    /** A text from the platform that may be shown to the user. */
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
  /** `isTimeout` recognises the error by this code. */
  readonly code = TIMEOUT_CODE;
}

type ApiExceptionInfo = { message?: string; description?: string };

/**
 * A refused `request` of `query/request.ts`, or an upload of which the platform has not stored all files. For failures of
 * the HTTP clients `getError` creates an `ApiError`.
 */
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

/**
 * Converts a failed request into one of our own errors. If no answer has come and no
 * time has run out, the error is returned unchanged.
 */
export function getError(failure: unknown): unknown {
  const { isTimedOut, response } = (failure ?? {}) as Failure;
  if (isTimedOut || failure instanceof NoAnswerError) return new TimeoutError();
  if (!response) return failure;
  const Kind = kinds[response.status] ?? ServiceUnavailableError;
  return new Kind(failure, response.status, response.data?.userErrorMessage);
}

// `isForbidden`, `isLost` and `isTimeout` accept the HTTP client's failure and also the error that `getError` made of it.

export const isForbidden = (failure: unknown) =>
  getError(failure) instanceof ForbiddenError ||
  (failure instanceof ApiException && failure.statusCode === HttpStatusCodes.FORBIDDEN);

/** Whether a request has failed because what it asked for does not exist, or the user has no access to it. */
export const isLost = (failure: unknown) => getError(failure) instanceof NotFoundError || isForbidden(failure);

const actors = new WeakMap<object, Actor>();

/** Remembers who began the action that has failed, and in which workspace. */
export function setActorOf(failure: unknown, actor: Actor) {
  if (failure instanceof Error) actors.set(failure, actor);
}
export const getActorOf = (failure: unknown) => (failure instanceof Error ? actors.get(failure) : undefined);

/** Whether a request has failed because its user has signed out. */
export const isSignedOut = (failure: unknown) => failure instanceof IdentityError && failure.code === 'no_credentials';

export const isTimeout = (failure: unknown) => (failure as Failure | undefined)?.code === TIMEOUT_CODE;

export const isApiException = (value: unknown): value is { info: ApiExceptionInfo } =>
  typeof value === 'object' && value !== null && 'info' in value;

/**
 * For failures of the HTTP clients: true if no answer has come or the server failed (5xx). The platform may have carried
 * out the change in spite of it.
 */
export function isOutcomeUnknown(failure: unknown): boolean {
  const error = getError(failure);
  return isTimeout(error) || isAxiosError(error) || (error instanceof ApiError && error.statusCode >= 500);
}

const PASSING: number[] = [HttpStatusCodes.UNAUTHORIZED, HttpStatusCodes.TOO_MANY_REQUESTS];

/**
 * For failed loads: whether the same load can succeed later. That is also so if the token could not be renewed, which on
 * a bad line is common after a pause, and if the platform had too many requests.
 */
export function canWorkLater(failure: unknown): boolean {
  const error = getError(failure);
  return (
    isOutcomeUnknown(error) ||
    (error instanceof IdentityError && !isSignedOut(error)) ||
    (error instanceof ApiError && PASSING.includes(error.statusCode))
  );
}

/** For queries: whether the platform would refuse the same request again. */
export const isFinal = (failure: unknown): boolean =>
  failure instanceof ApiException &&
  failure.statusCode !== undefined &&
  failure.statusCode >= 400 &&
  failure.statusCode < 500 &&
  !PASSING.includes(failure.statusCode);
