/*
 * Turns a look into text such as `qel1;gender=female;face=jaw:20` and back. Both directions share
 * the ENTRIES table: encoding asks each entry for its text, and parsing lets the entry with the
 * matching id write into a loose draft. The draft is then sanitised, and each entry that was used
 * compares what was typed with what was kept. Malformed tokens refuse the whole code, while
 * unknown names and altered values are listed beside a successful result.
 */
import { type ModularAppearance, sanitizeAppearance } from '../../content/models/appearance';

export type ShareCodeResult =
  | { ok: true; appearance: ModularAppearance; ignored: string[]; coerced: string[] }
  | { ok: false; reason: 'empty' | 'malformed' | 'header' | 'version' };

/** A look as it was typed: nothing in it is trusted until it has been sanitised. */
type Draft = Record<string, unknown>;
export type ColourName = 'skin' | 'hair' | 'lash' | 'eye';

export interface AppearanceShareEntry {
  id: string;
  encode(look: ModularAppearance): string;
  /** False for a malformed value. */
  apply(draft: Draft, value: string, ignored: string[]): boolean;
  survived(draft: Draft, look: ModularAppearance): boolean;
}

const VERSION = 1;
const LONGEST_CODE = 8192;
/**
 * Differences up to these sizes between typed and kept values do not count as coerced.
 */
const HUE_TOLERANCE = 0.5;
const SHARE_TOLERANCE = 0.005;

/**
 * Keeps one decimal: 0.4236 becomes 42.4.
 */
const percent = (share: number): number => Math.round(share * 1000) / 10;
/**
 * Number('') is 0, so without the blank test `1//3` would pass as a saturation of zero.
 */
const numberIn = (text = ''): number => (text.trim() === '' ? Number.NaN : Number(text));
const near = (typed: unknown, kept: number, tolerance: number): boolean => Math.abs(Number(typed) - kept) <= tolerance;

/**
 * 'skin' gives skinHue, skinSat and skinLight; the literal types let them index a look.
 */
export const colourFields = (name: ColourName) => [`${name}Hue`, `${name}Sat`, `${name}Light`] as const;

/** `26/42/62`: hue, saturation and lightness in percent. */
export function colourShareEntry(id: string, [hue, sat, light]: ReturnType<typeof colourFields>): AppearanceShareEntry {
  return {
    id,
    encode: (look) => `${Math.round(look[hue] * 10) / 10}/${percent(look[sat])}/${percent(look[light])}`,
    apply(draft, value) {
      const parts = value.split('/').map(numberIn);
      // Writes before checking, which is fine because a false answer makes the parser give up the
      // whole draft. Hue stays as typed; the other two go from percent to shares.
      Object.assign(draft, { [hue]: parts[0], [sat]: parts[1] / 100, [light]: parts[2] / 100 });
      return parts.length === 3 && parts.every(Number.isFinite);
    },
    survived: (draft, look) =>
      near(draft[hue], look[hue], HUE_TOLERANCE) &&
      [sat, light].every((field) => near(draft[field], look[field], SHARE_TOLERANCE)),
  };
}

function optionEntry(field: keyof ModularAppearance): AppearanceShareEntry {
  return {
    id: field.toLowerCase(),
    encode: (look) => String(look[field]),
    apply(draft, value) {
      // `lashes` is the boolean field and accepts exactly true or false. Other options take any
      // text that is not empty; one that sanitising replaces then shows up as coerced.
      draft[field] = field === 'lashes' ? value === 'true' : value.toLowerCase();
      return field === 'lashes' ? value === 'true' || value === 'false' : value !== '';
    },
    survived: (draft, look) => draft[field] === look[field],
  };
}

/** `jaw:20,chin:-35`; sliders at rest are left out. */
function sliderEntry(field: 'face' | 'body'): AppearanceShareEntry {
  // The sanitised default look supplies the valid slider names.
  const known = sanitizeAppearance()[field];
  return {
    id: field,
    encode: (look) =>
      Object.entries(look[field])
        .filter(([, value]) => value !== 0)
        .map(([name, value]) => `${name}:${percent(value)}`)
        .join(','),
    apply(draft, value, ignored) {
      const sliders: Record<string, number> = {};
      // Attached before the loop, so an empty `face=` still leaves a group for survived() to read.
      draft[field] = sliders;
      for (const piece of value.split(',').filter((text) => text.trim())) {
        const [name, amount, extra] = piece.split(':').map((text) => text.trim().toLowerCase());
        // Refuses `jaw` without an amount as well as `jaw:1:2`.
        if (!Number.isFinite(numberIn(amount)) || extra !== undefined) return false;
        // Looks at own properties only, so an inherited name such as `constructor` is ignored as
        // unknown.
        if (Object.hasOwn(known, name)) sliders[name] = numberIn(amount) / 100;
        else ignored.push(`${field}.${name}`);
      }
      return true;
    },
    survived: (draft, look) =>
      Object.entries(look[field]).every(([name, kept]) =>
        near((draft[field] as Draft)[name] ?? 0, kept, SHARE_TOLERANCE),
      ),
  };
}

const OPTION_FIELDS = [
  'gender',
  'hair',
  'beard',
  'brows',
  'eyeShape',
  'ears',
  'mouth',
  'earrings',
  'earringMaterial',
  'outfit',
  'lashes',
  'lipstick',
  'blush',
  'eyeshadow',
] as const;
/**
 * Sets the order of the written code. Ids must be lower case and unique, because the parser lowers
 * each key and takes the first match.
 */
const ENTRIES: AppearanceShareEntry[] = [
  ...OPTION_FIELDS.map(optionEntry),
  ...(['skin', 'hair', 'lash', 'eye'] as const).map((name) => colourShareEntry(`${name}colour`, colourFields(name))),
  sliderEntry('face'),
  sliderEntry('body'),
];

export function encodeAppearanceCode(look: ModularAppearance): string {
  return [`qel${VERSION}`, ...ENTRIES.map((entry) => `${entry.id}=${entry.encode(look)}`)].join(';');
}

/** Never half a look: the first fault answers its reason. */
export function parseAppearanceCode(text: unknown): ShareCodeResult {
  if (typeof text !== 'string') return { ok: false, reason: 'empty' };
  if (text.length > LONGEST_CODE) return { ok: false, reason: 'malformed' };
  // Semicolons and line breaks both separate, and blanks drop out: `qel1;;\r\nFoo = 1` gives the
  // header `qel1` and one token.
  const [header, ...tokens] = text
    .split(/[;\r\n]+/)
    .map((token) => token.trim())
    .filter(Boolean);
  if (!header) return { ok: false, reason: 'empty' };
  const version = /^qel(\d+)$/i.exec(header)?.[1];
  if (version === undefined) return { ok: false, reason: 'header' };
  if (Number(version) !== VERSION) return { ok: false, reason: 'version' };

  const draft: Draft = {};
  const ignored: string[] = [];
  // A repeated key overwrites the earlier value, and the set keeps its id from being listed twice
  // under coerced.
  const used = new Set<AppearanceShareEntry>();
  for (const token of tokens) {
    const [, key, value] = /^([a-z]\w*)\s*=\s*(.*)$/i.exec(token) ?? [];
    if (!key) return { ok: false, reason: 'malformed' };
    const entry = ENTRIES.find(({ id }) => id === key.toLowerCase());
    if (!entry) ignored.push(key.toLowerCase());
    else if (entry.apply(draft, value, ignored)) used.add(entry);
    else return { ok: false, reason: 'malformed' };
  }
  const appearance = sanitizeAppearance(draft);
  const coerced = [...used].filter((entry) => !entry.survived(draft, appearance)).map(({ id }) => id);
  return { ok: true, appearance, ignored, coerced };
}
