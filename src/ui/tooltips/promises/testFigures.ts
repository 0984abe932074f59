// The figures of a printed text, read as a player reads them.

export type Unit = 'amount' | 'count' | 'percent' | 'seconds' | 'yards';

export interface Figure {
  /** As it stands in the text. */
  printed: string;
  /** A bare number may be an amount or a count. Of a range, `value` is the middle, the caster's bonus included. */
  unit: Exclude<Unit, 'count'>;
  value: number;
  ends?: [number, number];
  /** So much of a plain blow comes on top of `value`. */
  weaponShare?: number;
}

/** Something that was measured, and by how much the rounding of the rules may have put it off. */
export interface Sighting {
  unit: Unit;
  value: number;
  slack: number;
}

export const FINISHER_POINTS = 5;

const N = String.raw`(\d+(?:\.\d+)?)`;
const BONUS = String.raw`(?: \(\+${N}\))?`;
const PERCENT_WORDS = { half: 50, 'a quarter': 25, 'a fifth': 20, twice: 100, doubled: 100, triple: 200 };
const ORDINALS = { second: 2, third: 3, fourth: 4 };

type Reading = (numbers: (number | undefined)[], words: string[]) => Omit<Figure, 'printed'>;

/** Where two of them begin at the same place, the earlier one counts. */
const PHRASES: [string, Reading][] = [
  [
    `(?:${N}% )?weapon damage plus ${N}`,
    ([share = 100, value = 0]) => ({ unit: 'amount', value, weaponShare: share / 100 }),
  ],
  [
    `${N} damage plus ${N} for each combo point${BONUS}`,
    ([base = 0, each = 0, bonus = 0]) => ({ unit: 'amount', value: base + FINISHER_POINTS * each + bonus }),
  ],
  [
    `${N} sec, and ${N} sec more for each combo point`,
    ([base = 0, each = 0]) => ({ unit: 'seconds', value: base + FINISHER_POINTS * each }),
  ],
  [`${N}%`, ([value = 0]) => ({ unit: 'percent', value })],
  [`${N} to ${N} sec`, ([low = 0, high = 0]) => ({ unit: 'seconds', value: Number.NaN, ends: [low, high] })],
  [String.raw`${N} sec\b`, ([value = 0]) => ({ unit: 'seconds', value })],
  [String.raw`${N} min\b`, ([value = 0]) => ({ unit: 'seconds', value: value * 60 })],
  [`${N} yards`, ([value = 0]) => ({ unit: 'yards', value })],
  [
    `${N} to ${N}${BONUS}`,
    ([low = 0, high = 0, bonus = 0]) => ({ unit: 'amount', value: (low + high) / 2 + bonus, ends: [low, high] }),
  ],
  [`${N}${BONUS}`, ([value = 0, bonus = 0]) => ({ unit: 'amount', value: value + bonus })],
  [
    String.raw`(?<!stacks |strikes |damage )\b(${Object.keys(PERCENT_WORDS).join('|')})\b(?! a second)`,
    (_, [word]) => ({ unit: 'percent', value: PERCENT_WORDS[word as keyof typeof PERCENT_WORDS] }),
  ],
  [
    `(?<=every )(${Object.keys(ORDINALS).join('|')})`,
    (_, [word]) => ({ unit: 'amount', value: ORDINALS[word as keyof typeof ORDINALS] }),
  ],
];

export function figuresIn(text: string): Figure[] {
  const plain = text.toLowerCase().replace(/(\d),(\d{3})/g, '$1$2');
  const anyPhrase = new RegExp(PHRASES.map(([pattern]) => pattern).join('|'), 'g');
  return [...plain.matchAll(anyPhrase)].flatMap(({ 0: printed, index }) => {
    for (const [pattern, read] of PHRASES) {
      const [, ...words] = Object.assign(new RegExp(pattern, 'y'), { lastIndex: index }).exec(plain) ?? [];
      const numbers = words.map((word) => (word === undefined ? undefined : Number(word)));
      if (words.length > 0) return { printed, ...read(numbers, words) };
    }
    return [];
  });
}

/** `plainBlow`: what the weapon alone does. */
export function isSeen(figure: Figure, sightings: Sighting[], plainBlow: number): boolean {
  const { unit, value, ends, weaponShare } = figure;
  const fitting = sightings.filter((seen) => seen.unit === unit || (seen.unit === 'count' && unit === 'amount'));
  const has = (wanted: number, more = 0) =>
    fitting.some((seen) => Math.abs(seen.value - wanted) <= seen.slack + (seen.slack > 0 ? more : 0));
  if (weaponShare !== undefined) return has(plainBlow * weaponShare + value, (weaponShare - 1) / 2);
  return has(value, ends ? 0.75 : 0) || (ends?.every((end) => has(end)) ?? false);
}
