const { TestEnvironment } = require('jest-environment-jsdom');

/** What browsers and Node.js both have and jsdom lacks or keeps to itself. */
const missing = {
  AbortController,
  AbortSignal,
  ArrayBuffer,
  Headers,
  ReadableStream,
  Request,
  Response,
  TextDecoder,
  TextEncoder,
  TransformStream,
  Uint8Array,
  WritableStream,
  crypto,
  fetch,
  structuredClone,
};

/** A browser page in which the local back end can run as well. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    // jsdom logs every lost connection. Tests cause them on purpose, and by closing the back end.
    const { virtualConsole } = this.dom;
    const [report] = virtualConsole.listeners('jsdomError');
    virtualConsole.removeAllListeners('jsdomError').on('jsdomError', (error) => {
      if (error.type !== 'XMLHttpRequest') {
        report(error);
      }
    });
    for (const [name, value] of Object.entries(missing)) {
      Object.defineProperty(this.global, name, { value, configurable: true, writable: true });
    }
  }
};
