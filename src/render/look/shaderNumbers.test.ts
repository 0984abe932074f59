import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

const FOLDER = 'src/render';
/** What can't be below 0, or says what it is then. */
const SAFE = /^(max|abs|clamp|saturate|fract|smoothstep|length|vec3)\(|^[\w.]+$/;

/** The first argument of a call whose bracket opens before `from`. */
function firstArgument(text: string, from: number): string {
  for (let at = from, depth = 0; at < text.length; at++) {
    if (text[at] === '(') depth++;
    if (depth === 0 && (text[at] === ',' || text[at] === ')')) return text.slice(from, at).trim();
    if (text[at] === ')') depth--;
  }
  return '';
}

/** Such a pixel is drawn black, flickers, and may be spread over the picture. On most drivers it never shows, so nobody sees it here. */
test('no shader takes a root, a power or an angle of what rounding can carry past its end', () => {
  const faults: string[] = [];
  for (const path of readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })) {
    if (!path.endsWith('.ts')) continue;
    const text = readFileSync(join(FOLDER, path), 'utf8');
    for (const { 0: call, 1: name, index } of text.matchAll(/(?<![.\w])(pow|sqrt|asin|acos|normalize)\(/g)) {
      const of = firstArgument(text, index + call.length);
      const isFault =
        name === 'normalize'
          ? of.startsWith('cross(')
          : name.startsWith('a')
            ? !of.startsWith('clamp(')
            : !SAFE.test(of) && /[-+]/.test(of.replace(/\([^()]*(\([^()]*\)[^()]*)*\)/g, ''));
      if (isFault) faults.push(`${path}: ${name}(${of})`);
    }
  }
  expect(faults).toEqual([]);
});
