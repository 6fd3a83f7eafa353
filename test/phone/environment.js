const ReactNative = require('@react-native/jest-preset/jest/react-native-env');
// Jest compiles the imports of environments, so this can be TypeScript.
const { startSandbox } = require('../../sandbox/startSandbox');
const Watchdog = require('./watchdog');

// Functions that phones have but Jest's environment for React Native lacks.
const lent = {
  fetch,
  Headers,
  Request,
  Response,
  AbortController,
  AbortSignal,
  TextEncoder,
  TextDecoder,
  URL,
  URLSearchParams,
};

/** Simulates a phone, and starts a sandbox outside of it. */
module.exports = class PhoneEnvironment extends ReactNative {
  timers = new Set();

  async setup() {
    await super.setup();
    for (const name of ['setTimeout', 'setInterval', 'setImmediate']) this.keepTimers(name);
    this.sandbox = await startSandbox();
    this.watchdog = new Watchdog();
    this.global.sandbox = this.sandbox;
    this.global.outside = {
      fetch,
      FormData,
      Blob,
      WebSocket,
      crypto,
      lent,
      endAfter: (limit, work) => this.watchdog.watch(limit, work),
    };
  }

  /** Remembers all timers of the app, to end them with the test. Otherwise they would keep the process alive. */
  keepTimers(name) {
    const begin = this.global[name];
    this.global[name] = (...values) => {
      const timer = begin(...values);
      this.timers.add(timer);
      return timer;
    };
  }

  async teardown() {
    for (const timer of this.timers) {
      clearTimeout(timer);
      clearImmediate(timer);
    }
    await this.watchdog?.stop();
    await this.sandbox?.stop();
    await super.teardown();
  }
};
