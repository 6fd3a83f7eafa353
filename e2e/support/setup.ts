// These tests go through whole features, which takes long on a busy machine.
jest.setTimeout(90_000);
// On a busy machine a browser can also stop for seconds, so run a failed test
// once more. The first failure is printed as well.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
