// A person's whole way through a feature takes its time on a busy machine.
jest.setTimeout(90_000);
