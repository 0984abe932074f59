const DEEPEST = 100; // levels
/** Records and lists. The largest map has some 30,000, and millions of empty ones would take hundreds of megabytes. */
const MOST = 200_000;

const QUOTE = 0x22;
const BACKSLASH = 0x5c;
/** Square and curly, which differ by this bit. */
const CURLY = 0x20;
const OPENING = 0x7b;
const CLOSING = 0x7d;

function isExcessive(text: Buffer): boolean {
  let depth = 0;
  let count = 0;
  let quoted = false;
  for (let at = 0; at < text.length; at++) {
    const sign = text[at];
    if (sign === QUOTE) quoted = !quoted;
    else if (quoted) at += sign === BACKSLASH ? 1 : 0;
    else if ((sign | CURLY) === OPENING && (++depth > DEEPEST || ++count > MOST)) return true;
    else if ((sign | CURLY) === CLOSING) depth--;
  }
  return false;
}

/** For what strangers send: a few megabytes of nothing but brackets would keep the parser, and with it the worlds, for seconds. */
export function parseShallowJson(text: Buffer): unknown {
  if (isExcessive(text)) throw new SyntaxError('nested too deeply, or too often');
  return JSON.parse(text.toString());
}
