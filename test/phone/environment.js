const ReactNative = require('@react-native/jest-preset/jest/react-native-env');
// Jest translates what stands up here.
const { startSandbox } = require('../../sandbox/startSandbox');
const Watchdog = require('./watchdog');

// What the engine on phones or the app's start provides, and Jest's empty room does not.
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

/** A phone for the app and, outside of it, a platform of its own. */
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

  /** An app plans ahead for ever. What is left of it would run on without its phone, and keep the process from ending. */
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
