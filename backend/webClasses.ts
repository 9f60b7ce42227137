/**
 * The test runner's browser lacks some things that every real browser has and that the server is
 * built on. They come from the Node.js around it. Must be imported before the server's packages.
 */
import { runInThisContext } from 'node:vm';

const names = [
  'Headers',
  'Request',
  'Response',
  'ReadableStream',
  'TransformStream',
  'WritableStream',
  'TextDecoder',
  'TextEncoder',
  'structuredClone',
];

for (const name of names) {
  if (!(name in globalThis)) {
    Object.defineProperty(globalThis, name, {
      value: runInThisContext(name),
      configurable: true,
      writable: true,
    });
  }
}
