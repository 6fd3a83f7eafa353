type Level = 'success' | 'info' | 'warn' | 'error';

/** ANSI colour codes for the console of a development build. */
const colors = { error: 31, success: 32, warn: 33, info: 36, white: 37 };

const print: Record<Level, (...values: unknown[]) => void> = {
  success: console.log,
  info: console.log,
  warn: console.warn,
  error: console.error,
};

const write =
  (level: Level) =>
  (tag: string, message: unknown = '', ...values: unknown[]) => {
    // Logged errors may contain requests with their tokens, so the released app writes nothing.
    if (__DEV__) print[level](`\u001b[${colors[level]}m[${tag}]\u001b[0m`, message, ...values);
  };

export const Logger = {
  success: write('success'),
  info: write('info'),
  warn: write('warn'),
  error: write('error'),
};
