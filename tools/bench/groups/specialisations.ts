// The 27 specialisations side by side, each played by its rotation. The fights are seeded: the figures only move with the rules.
import type { Build } from '../../story/training/trainingGround';
import {
  addTo,
  buildsOf,
  healParty,
  holdElite,
  holdWithPet,
  standAlone,
  strikeDummies,
  type Tally,
  TRIAL_SECONDS,
  totalOf,
} from '../../story/training/trials';
import { type Row, row } from '../table';

/**
 * The seeds 1 to 10. Every build fights with the same ones, so no build has luck of its own
 * choosing.
 */
const SEEDS = Array.from({ length: 10 }, (_, index) => index + 1);
const SOURCES_NAMED = 3;
const PET_OWNERS = buildsOf('dps').filter(({ cls }) => cls === 'hunter' || cls === 'warlock');
const PET_LEVELS = [10, 20];
/** An ordinary creature falls before it has had time to turn. */
const TOUGHNESS = 3;

interface Score {
  build: Build;
  /**
   * Its unit depends on the trial: an amount a second, seconds alive, or per cent.
   */
  value: number;
  /** Its largest sources. */
  note: string;
}

/**
 * Needs at least one value; an empty list gives `NaN`.
 */
function mean(values: number[]): number {
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}

function medianOf(scores: Score[]): number {
  const sorted = scores.map(({ value }) => value).sort((a, b) => a - b);
  // Both indexes meet in the middle of an odd count: for five values each is 2. For four they are
  // 1 and 2, and the mean of the two is taken. `map` has made a new array, so the scores keep
  // their order.
  return (sorted[(sorted.length - 1) >> 1] + sorted[sorted.length >> 1]) / 2;
}

function largestSources(tallies: Tally[]): string {
  const all: Tally = new Map();
  // Fights are added together before sorting, so a source that is large in a single fight doesn't
  // outrank one that is steady in all ten.
  for (const tally of tallies) for (const [source, amount] of tally) addTo(all, source, amount);
  return [...all]
    .sort(([, a], [, b]) => b - a)
    .slice(0, SOURCES_NAMED)
    .map(([source, amount]) => `${source} ${Math.round((100 * amount) / totalOf(all))} %`)
    .join(', ');
}

function perSecond(build: Build, tallies: Tally[]): Score {
  // The mean total of the fights over a trial's length: totals of 900 and 1,100 make 1,000, which
  // is then divided by `TRIAL_SECONDS`.
  return { build, value: mean(tallies.map(totalOf)) / TRIAL_SECONDS, note: largestSources(tallies) };
}

/**
 * `replace` with a string changes the first underscore only.
 */
const nameOf = ({ cls, spec }: Build) => `${spec.replace('_', ' ')} ${cls}`;

function rowsOf(
  scores: Score[],
  what: string,
  unit: string,
  reference: number,
  against: string,
  band: Pick<Row, 'least' | 'aim'>,
): Row[] {
  // `band` is spread after the row, so its bounds take the place of whatever `row` has set. Both
  // are shares of the reference: with a median of 200, `least: 0.8` means 160 and `aim: 1.2` means
  // 240.
  return scores.map(({ build, value, note }) => ({
    ...row(`${nameOf(build)}, ${what}`, value, unit, reference, against),
    ...band,
    note,
  }));
}

function atDummies(build: Build, count: number): Score & { waiting: number } {
  const fights = SEEDS.map((seed) => strikeDummies(build, seed, count));
  const damage = fights.map((fight) => fight.damage);
  // `waiting` is a share of the time from 0 to 1, and becomes per cent only in `measureDealers`.
  return { ...perSecond(build, damage), waiting: mean(fights.map(({ waiting }) => waiting)) };
}

/**
 * The score is how long the build lasts, and the note names what spared it the most damage.
 */
function againstElite(build: Build): Score {
  const fights = SEEDS.map((seed) => standAlone(build, seed));
  return {
    build,
    value: mean(fights.map(({ seconds }) => seconds)),
    note: largestSources(fights.map(({ spared }) => spared)),
  };
}

function measureDealers(): { rows: Row[]; best: Build } {
  const one = buildsOf('dps').map((build) => atDummies(build, 1));
  const four = buildsOf('dps').map((build) => atDummies(build, 4));
  // Both lists come from `buildsOf('dps')` in the same order, so an index means the same build in
  // each. The worse of its two waits counts: 0.04 and 0.07 give 7 %. Builds that never wait get no
  // row.
  const waits = one
    .map(({ build, waiting }, index) => ({ build, value: 100 * Math.max(waiting, four[index].waiting), note: '' }))
    .filter(({ value }) => value > 0);
  const rows = [
    ...rowsOf(one, 'one dummy', 'a second', medianOf(one), 'median', { least: 0.8, aim: 1.2 }),
    ...rowsOf(four, 'four dummies', 'a second', medianOf(four), 'median', { least: 0.5 }),
    ...rowsOf(waits, 'waits for mana, at worst', '%', 100, '% of the time', { aim: 0.1 }),
  ];
  // Judged by the single dummy alone; in a tie the earlier build stays. It becomes the rival the
  // tanks must hold the elite against.
  return { rows, best: one.reduce((best, score) => (score.value > best.value ? score : best)).build };
}

function measureTanks(rival: Build): Row[] {
  const alive = buildsOf('tank').map(againstElite);
  // The damage dealers face the same elite, as a second yardstick. If their median is 30 s, a tank
  // must last 45 s, however the tanks compare with one another.
  const dealersAlive = medianOf(buildsOf('dps').map(againstElite));
  const holding = buildsOf('tank').map((build) => {
    const fights = SEEDS.map((seed) => holdElite(build, rival, seed));
    const note = largestSources(fights.map(({ damage }) => damage));
    // `held` is a share of the fight, averaged over the seeds: 0.97 becomes 97 %, just above the
    // 95 asked for.
    return { build, value: 100 * mean(fights.map(({ held }) => held)), note };
  });
  return [
    ...rowsOf(alive, 'alive unhealed', 's', medianOf(alive), 'median', { least: 0.75, aim: 1.25 }),
    ...rowsOf(alive, 'alive unhealed', 's', dealersAlive, "damage dealers' median", { least: 1.5 }),
    ...rowsOf(holding, `holds it against a ${nameOf(rival)}`, '%', 100, '% of the fight', { least: 0.95 }),
  ];
}

function measureHealers(): Row[] {
  const healing = buildsOf('healer').map((build) =>
    perSecond(
      build,
      SEEDS.map((seed) => healParty(build, seed).healing),
    ),
  );
  // Healers are compared only with one another, from three quarters of their median to a quarter
  // above it.
  return rowsOf(healing, 'healing and absorbs', 'a second', medianOf(healing), 'median', { least: 0.75, aim: 1.25 });
}

/** Each at the level where he does worse. */
function measurePets(): Row[] {
  return PET_OWNERS.flatMap((build) => {
    // Averages the seeds at each level first and then takes the lower level, so a single bad fight
    // doesn't decide. Means of 0.9 and 0.7 give 70 %.
    const worst = (figure: (seed: number, level: number) => number) =>
      100 * Math.min(...PET_LEVELS.map((level) => mean(SEEDS.map((seed) => figure(seed, level)))));
    // The fourth argument turns the pet's auto-taunt on here and off in the next line.
    const held = (toughness: number) => worst((seed, level) => holdWithPet(build, seed, level, true, toughness).held);
    // A yes counts as 1 and a no as 0, so the mean is the share of fights in which the creature
    // came for the owner: 8 of 10 make 80 %.
    const came = worst((seed, level) => Number(holdWithPet(build, seed, level, false, TOUGHNESS).cameForHim));
    const name = nameOf(build);
    return [
      {
        ...row(`${name}, his pet holds a creature`, Math.min(held(1), held(TOUGHNESS)), '%', 100, '% of the fight'),
        least: 0.8,
      },
      row(`${name}, without auto-taunt it comes for him`, came, '%', 100, '% of the fights'),
    ];
  });
}

export function measure(): Row[] {
  // The dealers must go first, because the tanks need the best of them as their rival.
  const { rows, best } = measureDealers();
  return [...rows, ...measureTanks(best), ...measureHealers(), ...measurePets()];
}
