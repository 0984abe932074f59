import type { Plugin } from 'vite';

const KNOWS_PAIRS = '(color: light-dark(red, red))';
const KNOWS_MIXES = '(color: color-mix(in srgb, red, red))';
/** Keyframes are passed over: a step that holds a condition is dropped by the minifier. */
const DECLARATIONS =
  /@keyframes[^{]*\{(?:[^{}]*\{[^{}]*\})*|(?<=[{;/]\s*)[\w-]+:[^;{}]*(light-dark|color-mix)\([^;{}]*;/g;
/** A colour, or a call whose arguments call at most one function deeper. */
const COLOR = String.raw`(?:[^(),]|\((?:[^()]|\([^()]*\))*\))+`;
const PAIRS = new RegExp(String.raw`light-dark\(${COLOR},\s*(${COLOR})\)`, 'g');
const MIXES = new RegExp(
  String.raw`color-mix\(in \w+,\s*(${COLOR}?)(?: ([\d.]+)%| calc\(.*?\))?,\s*(${COLOR}?)(?: [\d.]+%)?\)`,
  'g',
);
/** The minifier's number for it. What that writes instead can't follow a scheme that is set at run time. */
const LIGHT_DARK = 1048576;

const RIM = 'paint-order: stroke fill;';
/** Until it knew pairs, Chrome painted the rim over the letters. Safari never did. */
const SHADOW = `@supports not (${KNOWS_PAIRS} or (font: -apple-system-body)) {
  -webkit-text-stroke-width: 0 !important;
  text-shadow: 0 0 3px #070a16, 0 0 2px #070a16;
}`;

/** Of two colours older browsers get the dark one, since nearly everything here is dark, and of a mix the stronger. */
function withOlderColors(newest: string): string {
  if (newest.startsWith('@')) return newest;
  const dark = newest.replace(PAIRS, '$1');
  const plain = dark.replace(MIXES, (_, first, share, second) => (share < 50 ? second : first));
  const mixed = dark === plain ? '' : ` @supports ${KNOWS_MIXES} { ${dark} }`;
  const paired = newest === dark ? '' : ` @supports ${KNOWS_PAIRS} { ${newest} }`;
  return plain + mixed + paired;
}

export const withOlderStyles = (css: string): string =>
  css.replace(DECLARATIONS, withOlderColors).replaceAll(RIM, `${RIM} ${SHADOW}`);

export function olderStyles(): Plugin {
  return {
    name: 'older-styles',
    apply: 'build',
    enforce: 'pre',
    config: () => ({ css: { lightningcss: { exclude: LIGHT_DARK } } }),
    transform: { filter: { id: /\.css$/ }, handler: (code) => ({ code: withOlderStyles(code), map: null }) },
  };
}
