import type { Plugin } from 'vite';

const COPYING = /\.(toSorted|toReversed|toSpliced|with)\(/;

/** For Chrome 109, the last one on Windows 7 and 8. */
export const COPYING_METHODS = `if (![].toSorted) {
  const add = (name, change) => {
    const value = function (...given) {
      const copy = this.slice();
      change(copy, given);
      return copy;
    };
    for (const { prototype } of [Array, Object.getPrototypeOf(Int8Array)]) Object.defineProperty(prototype, name, { value });
  };
  add('toSorted', (copy, given) => copy.sort(...given));
  add('toReversed', (copy) => copy.reverse());
  add('toSpliced', (copy, given) => copy.splice(...given));
  add('with', (copy, [at, value]) => copy.splice(at, 1, value));
}
`;

/** A file's imports run before it, so each that needs the methods brings them. */
export function olderArrays(): Plugin {
  return {
    name: 'older-arrays',
    apply: 'build',
    renderChunk: (code) => (COPYING.test(code) ? { code: COPYING_METHODS + code, map: null } : null),
  };
}
