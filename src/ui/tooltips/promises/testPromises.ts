// Holds a text against the same fight played twice: with what the text describes, and without.
import { type Difference, differences, sightingsOf } from './testDifferences';
import { type Figure, figuresIn, isSeen, type Sighting } from './testFigures';
import type { Fact } from './testWitness';

export interface Subject {
  text: string;
  scripts: string[];
  play(script: string, withIt: boolean): Fact[];
  plainBlow?: number;
}

/** How far to either side of a threshold the two fights are played. */
const MARGINS: Record<Figure['unit'], [number, number]> = {
  amount: [-1, 0],
  percent: [-1.5, 1.5],
  seconds: [-0.3, 0.3],
  yards: [-0.3, 0.3],
};
/** Where a radius is looked for when the script doesn't say. */
const PROBES = ['near', 'beside'];

function filled(script: string, figures: Figure[], shifted?: Figure, side = 1): string {
  return script.replace(/([#$])(\d+)/g, (_, mark, place) => {
    const figure = figures[place - 1];
    if (mark === '$') return String(figure.value);
    return String(figure.value + MARGINS[figure.unit][figure === shifted ? side : 1]);
  });
}

/** Answers what of the text was not to be seen, or nothing. */
export function brokenPromises(name: string, { text, scripts, play, plainBlow = 0 }: Subject): string[] {
  const figures = figuresIn(text);
  if (process.env.MUT) {
    const fs = require('node:fs');
    const all = scripts.flatMap((s) => { const f = play(filled(s, figures), true); return sightingsOf(differences(f, play(filled(s, figures), false)), f); });
    figures.forEach((f, i) => { if (!isSeen(f, all, plainBlow)) { fs.appendFileSync(process.env.MUT, 'other\n'); return; }
      for (const k of [0.8, 1.25]) { const m = (v: number) => (Math.abs(v * k - v) < 1 ? v + Math.sign(k - 1) : Math.round(v * k));
      fs.appendFileSync(process.env.MUT, `${isSeen({ ...f, value: m(f.value), ends: f.ends?.map(m) as any }, all, plainBlow) ? 'MISSED' : 'caught'} ${f.unit} ${name} ${f.printed} ${k}\n`); } });
    return [];
  }
  const compare = (script: string): [Difference[], Fact[]] => {
    const facts = play(script, true);
    return [differences(facts, play(script, false)), facts];
  };
  const outcome = (script: string, figure: Figure, side: number) => {
    const [found] = compare(filled(script, figures, figure, side));
    // What grows with time doesn't come at once: there the amounts tell.
    const told = found.map(({ label, kind, value }) => [kind, label, figure.unit === 'seconds' && value].join());
    return [...new Set(told)].sort().join();
  };
  const turnsAt = (script: string, figure: Figure) => outcome(script, figure, 0) !== outcome(script, figure, 1);

  const broken: string[] = [];
  const sightings: Sighting[] = [];
  for (const script of scripts) {
    const [found, facts] = compare(filled(script, figures));
    if (found.length === 0 && !script.includes('#')) broken.push(`nothing changes in "${script}"`);
    if (process.env.SHOW && process.env.SHOW.split(',').includes(name.trim())) console.log(script, (process.env.ALL ? facts.filter((f) => f.step >= 0) : found).map((f: any) => `${f.step} ${f.label} ${f.kind} ${f.value} from ${f.from} instead ${f.instead}`).join('\n'));
    sightings.push(...sightingsOf(found, facts));
  }
  figures.forEach((figure, index) => {
    const mark = `#${index + 1}`;
    const bound = scripts.filter((script) => new RegExp(`${mark}\\b`).test(script));
    const isGiven = scripts.some((script) => new RegExp(`\\$${index + 1}\\b`).test(script));
    if (bound.length === 0 && (isGiven || isSeen(figure, sightings, plainBlow))) return;
    const probing = figure.unit === 'yards' ? scripts.flatMap((script) => PROBES.map((at) => script.replace(/^(\w+> )?/, `$1${at}:${mark} `))) : [];
    if (!(bound.length > 0 ? bound : probing).some((script) => turnsAt(script, figure))) broken.push(`${mark} ${figure.printed}`);
  });
  return broken.length > 0 ? [`${name}: ${broken.join(', ')} in "${text}"`] : [];
}
