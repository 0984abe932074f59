import { expect, it } from 'vitest';
import { withOlderStyles } from './olderStyles';

const PAIR = 'color: light-dark(#040, color-mix(in srgb, var(--ok) 55%, black));';
const FAINT = 'background: color-mix(in srgb, var(--ok) 12%, transparent);';

it.for([
  [
    PAIR,
    'color: var(--ok); ' +
      '@supports (color: color-mix(in srgb, red, red)) { color: color-mix(in srgb, var(--ok) 55%, black); } ' +
      `@supports (color: light-dark(red, red)) { ${PAIR} }`,
  ],
  [FAINT, `background: transparent; @supports (color: color-mix(in srgb, red, red)) { ${FAINT} }`],
])('gives older browsers a plain colour beside %s', ([newest, all]) => {
  expect(withOlderStyles(`.roll { top: 0; ${newest} }`)).toBe(`.roll { top: 0; ${all} }`);
});

it('leaves keyframes whole, which hold no conditions', () => {
  const glow = `@keyframes glow { from { top: 0; } to { ${FAINT} } }`;
  expect(withOlderStyles(`${glow} .roll { ${FAINT} }`)).toMatch(`${glow} .roll { background: transparent; @supports`);
});
