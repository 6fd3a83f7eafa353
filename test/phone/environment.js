const ReactNative = require('@react-native/jest-preset/jest/react-native-env');
// Jest translates what stands up here.
const { startSandbox } = require('../../sandbox/startSandbox');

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
  async setup() {
    await super.setup();
    this.sandbox = await startSandbox();
    this.global.sandbox = this.sandbox;
    this.global.outside = { fetch, FormData, Blob, WebSocket, crypto, lent };
  }

  async teardown() {
    await this.sandbox?.stop();
    await super.teardown();
  }
};
