/**
 * jsdom lacks some classes that the server packages need, so they are taken from Node.js. Import
 * this file before those packages.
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
