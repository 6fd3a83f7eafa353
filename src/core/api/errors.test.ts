/*
 * Checks how a failed request becomes an error and how that error reaches the user. The first
 * group sends requests through `httpClient` to a test platform that is told to fail, and passes
 * the failures to `getError`. The second calls `ErrorMsg` directly, then reads and answers its
 * alerts through `alertQueue`. Those tests share one queue, so an alert left open would get in the
 * way of the next test.
 */
import { getTranslator } from '@/i18n/getTranslator';
import { alertQueue } from '@/platform/alert';
import { identity } from '@/platform/identity';
import { actIn } from '../session/Actor';
import { createAppThunk, store } from '../store/store';
import { httpClient } from './clients';
import { ErrorMsg } from './ErrorMsg';
import {
  type ApiError,
  ApiException,
  ForbiddenError,
  getError,
  isForbidden,
  isTimeout,
  NotFoundError,
  ServiceUnavailableError,
  TimeoutError,
  UnauthorizedError,
  ValidationError,
} from './errors';
import { beginWithPlatform, platform } from './testing/platform';

describe('getError', () => {
  beginWithPlatform();

  const request = 'GET /v1/users/me';
  // Returns the failure as a value, so that a test can inspect it. The cache is off because a kept
  // answer would hide the fault.
  const ask = (timeout = 1000) => httpClient.get('/users/me', { cache: false, timeout }).catch((failure) => failure);

  test.each([
    [400, ServiceUnavailableError],
    [401, UnauthorizedError],
    [403, ForbiddenError],
    [404, NotFoundError],
    [409, ValidationError],
    [500, ServiceUnavailableError],
  ])('an answer with the status %i becomes an error of its own class', async (status, Kind) => {
    platform.control.fault({ request, status, times: 2, body: { userErrorMessage: 'Not today' } });
    const failure = await ask();
    const error = getError(failure) as ApiError;
    // Removes what is left of the fault, which was set for two requests, so that it cannot answer
    // a request of the next case.
    platform.control.clearFaults();
    // Compares the constructor itself, because `toBeInstanceOf` would also accept a subclass. The
    // status 400 has no entry in `kinds` and so falls back to `ServiceUnavailableError`.
    expect(error.constructor).toBe(Kind);
    expect(error).toMatchObject({
      statusCode: status,
      userMessage: 'Not today',
      message: 'Not today',
      throwable: failure,
    });
    // `isForbidden` has to give the same result for the client's failure and for the converted
    // error: both true for 403, both false in the other rows.
    expect([isForbidden(failure), isForbidden(error)]).toEqual(Array(2).fill(status === 403));
  });

  test('a late answer becomes a `TimeoutError`, and a lost connection stays the original error', async () => {
    platform.control.fault({ request, delay: 300 });
    // The limit of 50 ms runs out long before the answer, which is delayed by 300 ms.
    const late = await ask(50);
    expect(getError(late)).toBeInstanceOf(TimeoutError);
    expect([isTimeout(late), isTimeout(getError(late))]).toEqual([true, true]);

    // jsdom writes a lost connection to the console.
    jest.spyOn(console, 'error').mockImplementation();
    platform.control.fault({ request, drop: true });
    const lost = await ask();
    // `toBe` demands the same object: with neither a response nor a timeout, `getError` must not
    // wrap the failure.
    expect(getError(lost)).toBe(lost);
    expect(isTimeout(lost)).toBe(false);
  });
});

describe('ErrorMsg', () => {
  const t = getTranslator();
  // Answers the open alert with the button of this text. If no button has it, the alert is
  // answered without one, as when the system closes it, and no handler runs.
  const press = (text: string) => {
    const alert = alertQueue.getCurrent();
    alertQueue.answer(
      alert?.id ?? 0,
      alert?.buttons.find((button) => button.text === text),
    );
  };
  // With no alert open, all three entries are undefined.
  const shown = () => {
    const { title, message, buttons } = alertQueue.getCurrent() ?? {};
    return [title, message, buttons?.map(({ text }) => text)];
  };

  test('shows the texts that fit to the error', () => {
    const trouble = 'We are facing some difficulties at the moment. Please try again later.';
    const timeout = expect.stringContaining('You are not connected to the internet');
    // A message in `props` wins over the platform's text. An `ApiError` without a text and a plain
    // `Error` both get the general message, so "Network Error" is never shown to the user.
    const cases: [error: unknown, title: string, message: string, props?: { message: string }][] = [
      [new NotFoundError({}, 404, 'It is gone'), 'Error', 'It is gone'],
      [new NotFoundError({}, 404, 'It is gone'), 'Error', 'Ours', { message: 'Ours' }],
      [new NotFoundError({}, 404), 'Error', trouble],
      [new TimeoutError(), 'Timeout', timeout],
      [new Error('Network Error'), 'Error', trouble],
    ];
    for (const [error, title, message, props] of cases) {
      ErrorMsg.show({ t, error, props });
      expect(shown()).toEqual([title, message, ['Ok']]);
      press('Ok');
    }
  });

  test('one alert answers for all failures that would look the same', () => {
    const retries = [jest.fn(), jest.fn(), jest.fn()] as const;
    ErrorMsg.showWithRetry(t, undefined, retries[0]);
    ErrorMsg.showWithRetry(t, undefined, retries[1]);
    // A timeout has a title and text of its own, so it does not join the open alert. It is
    // dropped, and its retry stays at 0 calls.
    ErrorMsg.showWithRetry(t, new TimeoutError(), retries[2]);
    press('Try again');
    expect(retries.map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);
    expect(alertQueue.getCurrent()).toBeUndefined();
  });

  test('shows one alert at a time, and a new one even if a button of the last has thrown an error', () => {
    const retry = jest.fn(() => {
      throw new Error('The screen is gone');
    });
    ErrorMsg.showWithRetry(t, new TimeoutError(), retry);
    // Dropped, because the timeout alert is open and this one is not patient. The patient message
    // and the alert of `showUnsaved` wait, and appear below in that order.
    ErrorMsg.show({ t });
    ErrorMsg.show({ t, props: { message: 'Your message was not sent', isPatient: true } });
    const reopen = jest.fn();
    ErrorMsg.showUnsaved(t, undefined, reopen);
    expect(shown()[2]).toEqual(['Cancel', 'Try again']);
    // The handler's error reaches whoever answered the alert, but the queue must have moved on to
    // the next one all the same.
    expect(() => press('Try again')).toThrow();
    expect(shown()[1]).toBe('Your message was not sent');
    press('Ok');
    press('Try again');
    expect(reopen).toHaveBeenCalledTimes(1);
    expect(alertQueue.getCurrent()).toBeUndefined();
  });

  test('shows the next alert after the system has closed one without an answer', () => {
    const retry = jest.fn();
    ErrorMsg.showWithRetry(t, undefined, retry);
    // Answers without a button. The alert must still give up its place, or the next `show` would
    // be dropped.
    alertQueue.answer(alertQueue.getCurrent()?.id ?? 0);
    ErrorMsg.show({ t });
    expect(shown()[2]).toEqual(['Ok']);
    press('Ok');
    expect(retry).not.toHaveBeenCalled();
  });

  test('a retry that fails at once shows its error again', () => {
    const retry: jest.Mock = jest.fn(() => {
      // The running call is already counted: the first and the second call show an alert, and a
      // third would not, which keeps the mock from repeating without end.
      if (retry.mock.calls.length < 3) ErrorMsg.showWithRetry(t, undefined, retry);
    });
    retry();
    // The second alert is requested while the first is still being answered. It must not be taken
    // for a duplicate and dropped.
    press('Try again');
    expect(retry).toHaveBeenCalledTimes(2);
    press('Cancel');
    expect(alertQueue.getCurrent()).toBeUndefined();
  });

  test('offers a retry only in the workspace in which the failed action began', async () => {
    const [failure, retry] = [new TimeoutError(), jest.fn()];
    const fail = createAppThunk('probe/fail', () => Promise.reject(failure));
    actIn('a');
    // The action begins in workspace "a" and its failure is shown in "b", where a retry would act
    // on the wrong workspace. Hence the alert offers only "Ok".
    const failing = store.dispatch(fail());
    actIn('b');
    ErrorMsg.showWithRetry(t, (await failing).payload, retry);
    expect(shown()[2]).toEqual(['Ok']);
    press('Ok');

    actIn('a');
    ErrorMsg.showWithRetry(t, failure, retry);
    // Here the workspace changes while the alert is already open, so the check has to happen again
    // when the button is pressed.
    actIn('b');
    press('Try again');
    expect(retry).not.toHaveBeenCalled();
  });

  test('at the sign-out an alert that waits for another one is dropped, and the open one retries nothing', async () => {
    const retry = jest.fn();
    ErrorMsg.showWithRetry(t, undefined, retry);
    ErrorMsg.show({ t, props: { message: 'The message of a user who signs out', isPatient: true } });
    // One alert is open and a patient one waits at this moment. Once the open one is answered,
    // nothing may follow, or the next user could read a message meant for the last.
    await identity.clear();
    press('Try again');
    expect(alertQueue.getCurrent()).toBeUndefined();
    expect(retry).not.toHaveBeenCalled();
  });

  test('a failure of `request` is shown after the open alert, with texts of the platform or our own', () => {
    const cases: [failure: Error, title: string, message: string][] = [
      [new ApiException({ message: 'Too late', description: 'It has expired' }), 'Too late', 'It has expired'],
      [new TypeError('Failed to fetch'), 'Error', expect.stringContaining('difficulties')],
    ];
    for (const [failure, title, message] of cases) {
      ErrorMsg.show({ t });
      // Waits for the open alert instead of being dropped, and appears once "Ok" is pressed. An
      // `ApiException` supplies title and text from its `info`; the `TypeError` has none and gets
      // the general ones.
      ErrorMsg.showApiExceptionError(t, failure);
      press('Ok');
      // Dropped, because the second alert is still open.
      ErrorMsg.show({ t });
      expect(shown()).toEqual([title, message, ['Cancel']]);
      press('Cancel');
      expect(alertQueue.getCurrent()).toBeUndefined();
    }
  });
});
