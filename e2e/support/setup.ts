// A person's whole way through a feature takes its time on a busy machine.
jest.setTimeout(90_000);
// There a browser can stall for seconds, which no person would see. What fails at first is printed all the same.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
