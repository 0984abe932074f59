// Holds a text against the same fight played twice: with what the text describes, and without.
import { type Difference, differences, sightingsOf } from './testDifferences';
import { type Figure, figuresIn, isSeen, type Sighting } from './testFigures';
import type { Fact } from './testWitness';

export interface Subject {
  text: string;
  /** One for each fight; `testScripts.ts` explains them. */
  scripts: string[];
  play(script: string, withIt: boolean): Fact[];
  plainBlow?: number;
}

type Side = 'below' | 'above';

/** How far to either side of a threshold its two fights are played. */
const MARGINS: Record<Figure['unit'], Record<Side, number>> = {
  amount: { below: -1, above: 0 },
  percent: { below: -1.5, above: 1.5 },
  seconds: { below: -0.3, above: 0.3 },
  yards: { below: -0.3, above: 0.3 },
};
/** Where a radius is looked for when the script doesn't say. */
const PROBES = ['near', 'beside'];

function filled(script: string, figures: Figure[], lowered?: Figure): string {
  return script.replace(/([#$])(\d+)/g, (_, mark, place) => {
    const figure = figures[place - 1];
    return String(figure.value + (mark === '$' ? 0 : MARGINS[figure.unit][figure === lowered ? 'below' : 'above']));
  });
}

function compare({ play }: Subject, script: string): { found: Difference[]; facts: Fact[] } {
  const facts = play(script, true);
  return { found: differences(facts, play(script, false)), facts };
}

/** Whether other things happen just below the figure than just above it. */
function turnsAt(subject: Subject, script: string, figures: Figure[], figure: Figure): boolean {
  const [below, above] = [figure, undefined].map((lowered) => {
    const { found } = compare(subject, filled(script, figures, lowered));
    // What grows with time doesn't come at once: there the amounts tell.
    const told = found.map(({ label, kind, value }) => [kind, label, figure.unit === 'seconds' && value].join());
    return [...new Set(told)].sort().join();
  });
  return below !== above;
}

/** A line that says what of the text was not to be seen, or none. */
export function brokenPromises(name: string, subject: Subject): string[] {
  const { text, scripts, plainBlow = 0 } = subject;
  const figures = figuresIn(text);
  const broken: string[] = [];
  const sightings: Sighting[] = [];
  for (const script of scripts) {
    const { found, facts } = compare(subject, filled(script, figures));
    if (found.length === 0 && !script.includes('#')) broken.push(`nothing changes in "${script}"`);
    sightings.push(...sightingsOf(found, facts));
  }

  const isKept = (figure: Figure, place: number) => {
    const using = (mark: string) => scripts.filter((script) => new RegExp(`[${mark}]${place}\\b`).test(script));
    const turns = (script: string) => turnsAt(subject, script, figures, figure);
    if (using('#').length > 0) return using('#').some(turns);
    if (using('$').length > 0 || isSeen(figure, sightings, plainBlow)) return true;
    const probed = (script: string) => PROBES.map((at) => script.replace(/^(\w+> )?/, `$1${at}:#${place} `));
    return figure.unit === 'yards' && scripts.flatMap(probed).some(turns);
  };
  figures.forEach((figure, index) => {
    if (!isKept(figure, index + 1)) broken.push(`#${index + 1} ${figure.printed}`);
  });
  return broken.length > 0 ? [`${name}: ${broken.join(', ')} in "${text}"`] : [];
}
