import { expect, it } from 'vitest';
import { growthSince, survey } from './survey';
import { HOUR, Trial } from './trial';

/** Of the realm's time, each of which takes some minutes. */
const HOURS = Number(process.env.REALM_HOURS ?? 2);
const KILLS = 3;
const LONGEST_HOUR = 1_200_000; // ms
/** Besides dealings, in which coins only pass on. Time takes the fee of who crafts. */
const BRINGS_COINS = ['lootCorpse', 'sellAllJunk', 'time', 'turnInQuest'];

it(
  'forty players live through three crashes, and every coin and copy is accounted for',
  async () => {
    const end = HOURS * HOUR;
    const kills = Array.from({ length: KILLS }, (_, index) => Math.round(((index + 1) * end) / (2 * KILLS)) + 7);
    const trial = await Trial.begin(1, kills);
    const { accounts, quests, told, givenUp, expeditions, realm } = trial;

    await trial.play(Math.min(HOUR, end / 2));
    const first = survey(realm);
    await trial.play(end);
    const last = survey(realm);
    await trial.close();

    console.log({ expeditions, quests, told, givenUp, dealt: accounts.dealt, sources: accounts.sources });
    console.log(`${first.megabytes.toFixed(0)} MB at first, ${last.megabytes.toFixed(0)} MB at its end`);
    expect(accounts.faults).toEqual([]);
    expect(accounts.outsideSources()).toEqual(BRINGS_COINS);
    expect(growthSince(first, last, 100)).toEqual([]);
    expect(last.megabytes).toBeLessThan(1.2 * first.megabytes);
    for (const type of ['arenaEnd', 'bgEnd', 'vcupEnd', 'duelEnd', 'craftResult', 'tradeDone', 'mailArrived'])
      expect(told.get(type), type).toBeGreaterThan(0);
  },
  HOURS * LONGEST_HOUR,
);
