const { TestEnvironment } = require('jest-environment-jsdom');

// Real HTTP in tests: the sandbox runs in the same process, so the page gets Node's network and crypto.
const lent = {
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
    this.global.lent = lent;
  }
};
