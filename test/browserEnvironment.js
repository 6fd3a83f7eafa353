const { TestEnvironment } = require('jest-environment-jsdom');

// Tests send real requests to a sandbox in the same process, so jsdom gets Node's network functions and crypto.
const fromNode = {
  fetch,
  AbortController,
  AbortSignal,
  Request,
  Response,
  Headers,
  FormData,
  Blob,
  File,
  TextEncoder,
  TextDecoder,
  crypto,
  structuredClone,
};

module.exports = class BrowserEnvironment extends TestEnvironment {
  async setup() {
    await super.setup();
    for (const [name, value] of Object.entries(fromNode))
      Object.defineProperty(this.global, name, { value, configurable: true, writable: true });
  }
};
