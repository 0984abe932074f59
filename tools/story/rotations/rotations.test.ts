/*
 * Puts simulated fighters through their rotations and judges them by the world's events and by who
 * is left standing. The first two tests run for each dps, tank and healer build: one wants the
 * loop's names among the events and no error, the other a win over a bandit at low level. Tanks
 * and healers then get a scene of their own, staged by setting threat, a cast or health by hand.
 * The last test plays one druid through a client session, where answers come later than the
 * presses.
 */
import { describe, expect, it } from 'vitest';
import { abilityDefs } from '../../../src/game/content/abilities/abilityDefs';
import { turnOn } from '../../../src/game/sim/combat/engagement';
import { addMob, eventsOf } from '../../../src/game/sim/world/testWorld';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { layTable } from '../../realm/wire/testClients';
import { engage, TrainingGround } from '../training/trainingGround';
import { buildsOf, healParty, strikeDummies } from '../training/trials';
import { Fighter } from './fighter';
import { rotations } from './rotations';

/** What is only seen when the specialisation's own loop goes round: names of blows, heals and auras. */
const LOOPS: Record<string, string[]> = {
  'warrior arms': ['Maiming Strike', 'Redhand', 'Breachmaker'],
  'warrior fury': ['Twinstrike', 'Red Harvest'],
  'warrior prot': ['Bulwark Slam', 'Quaking Blow'],
  'paladin holy': ['Divine Ascension', 'Solar Invocation'],
  'paladin protection': ['Divine Ascension', 'Sunward Disc'],
  'paladin retribution': ['Divine Ascension', 'Verdict of the Sun God', 'Hammer of Wrath'],
  'hunter beast_mastery': ['Unleash Beast', 'Stampede'],
  'hunter marksmanship': ['Measured Shot', 'Long Draw', 'Cold Focus'],
  'hunter survival': ['Bloodhook Wound', 'Bloodhook Re-entry', 'Woundrend'],
  'rogue assassination': ['Venomrend'],
  'rogue combat': ['Haymaker', 'Lights Out'],
  'rogue subtlety': ['Gloam', 'Veiled Edge'],
  'priest discipline': ['Doctrine', 'Scouring Mercy'],
  'priest holy': ['Seraphic Vigil', 'Lingering Grace'],
  'priest shadow': ['Effigy', 'Tithefiend Strike'],
  'shaman elemental': ['Thunder', 'Echoing Elements', 'Skybranch'],
  'shaman enhancement': ['Stormcast', 'Arc Bolt', 'Galeheart Echo'],
  'shaman restoration': ['Mending Current', 'Unleash Weapon'],
  'mage fire': ['Hot Streak', 'Pyrelance'],
  'mage frost': ['Glacial Spike', 'Ice Lance', 'Water Jet'],
  'mage arcane': ['Temporal Echo', 'Arcane Charge'],
  'warlock affliction': ['Maledict Gaze', 'Sentence'],
  'warlock demonology': ['Soul Lance', 'Reaping Command', 'Lich Form'],
  'warlock destruction': ['Conflagrate', 'Ruinbolt', 'Pyre Aura'],
  'druid balance': ['Moonseed', 'Moonlash'],
  'druid feral': ['Marrowbreak', 'Old Blood'],
  'druid restoration': ['Overbloom', 'Rejuvenation'],
};

const tanks = buildsOf('tank');
const healers = buildsOf('healer');
/**
 * Errors are kept as their texts, so a failing check against an empty list prints the refusals
 * themselves.
 */
const refusalsIn = (events: WorldEvent[]) => eventsOf(events, 'error').map(({ text }) => text);

/**
 * Blows, heals and auras go into one list without repeats. Order and number are lost, so it shows
 * that something happened, not when or how often.
 */
function namesIn(events: WorldEvent[]): (string | null)[] {
  const lines = [...eventsOf(events, 'damage'), ...eventsOf(events, 'heal2')];
  return [...new Set([...lines.map(({ ability }) => ability), ...eventsOf(events, 'aura').map(({ name }) => name)])];
}

describe.each([...buildsOf('dps'), ...tanks, ...healers])('a $spec $cls', (build) => {
  it('plays his loop, and presses nothing that is refused', () => {
    // The lookup goes by object identity, which works because the builds spread into the table
    // above are the very objects held in `healers`.
    const { events } = healers.includes(build) ? healParty(build, 1, 60) : strikeDummies(build, 1, 1, 60);
    // Further names are allowed and order is ignored. A new build needs its own entry in LOOPS
    // under class and specialisation, such as 'mage frost', because the matcher accepts nothing
    // but an array.
    expect(namesIn(events)).toEqual(expect.arrayContaining(LOOPS[`${build.cls} ${build.spec}`]));
    expect(refusalsIn(events)).toEqual([]);
    // A misspelt ability would pass for one that isn't learnt yet.
    const { before, priorities } = rotations[build.cls][build.spec];
    const ids = [...before, ...priorities].map((step) => (typeof step === 'string' ? step : step.ability));
    // An unknown id yields undefined, which equals no class, so misspelt abilities and those of
    // another class both stay in the list and are named by the failure.
    expect(ids.filter((id) => abilityDefs[id]?.class !== build.cls)).toEqual([]);
  });

  it('beats a bandit alone with what he knows at a low level', () => {
    for (const level of [3, 9]) {
      const ground = new TrainingGround(1, level);
      const hero = ground.enlist(build, 'alone');
      const foe = addMob(ground.world, 'vale_bandit', { x: 0, z: 30 }, level);
      ground.run(30, { act: () => engage(hero, foe), until: () => foe.dead });
      // Compared as a pair, so that a failure tells a foe who outlived the run from a hero who
      // fell.
      expect([foe.dead, hero.me.dead], `level ${level}`).toEqual([true, false]);
    }
  });
});

it.each(tanks)('a $spec $cls picks up what is after his healer, and interrupts', (build) => {
  const ground = new TrainingGround(1);
  const tank = ground.enlist(build, 'group');
  const healer = ground.addPlayer(healers[0]);
  // The healer has to be in the party: `pickUp` only goes for an enemy whose target is a friend
  // other than the tank himself.
  const party = [tank.me, healer];
  const [foe, loose] = [3, 4].map((z) => addMob(ground.world, 'fallen_captain_aldren', { x: 0, z }));
  // Equal threat on different targets: `foe` is already on the tank and gives `pickUp` no cause,
  // which leaves `loose` as the one to fetch.
  turnOn(foe, tank.me, 1000);
  turnOn(loose, healer, 1000);
  const act = () => engage(tank, foe, party);
  ground.run(1, { act });
  expect(loose.aggroTargetId).toBe(tank.me.id);

  const caster = addMob(ground.world, 'training_dummy', { x: 0, z: 2 });
  // The cast is written straight onto the dummy, since `interrupt` chooses the first enemy whose
  // `castingAbility` is set.
  Object.assign(caster, { castingAbility: 'fireball', castRemaining: 5, castTotal: 5 });
  ground.run(5, { act, until: () => caster.castingAbility === null });
  expect(caster.castingAbility).toBeNull();
});

it.each(healers)('a $spec $cls tends the most hurt first', (build) => {
  const ground = new TrainingGround(1);
  const { fighter, me } = ground.enlist(build, 'group');
  // Each tank build joins the ground, but just the first two are named and tended, so at least two
  // must exist.
  const [scratched, wounded] = tanks.map((tank) => ground.addPlayer(tank));
  scratched.hp = Math.round(scratched.maxHp * 0.65);
  wounded.hp = Math.round(wounded.maxHp * 0.4);
  const events: WorldEvent[] = [];
  // The worst hurt is handed over last. Sorted by share of health the order becomes 0.4, 0.65,
  // then the healer, so taking the party as it comes would heal the wrong one.
  ground.run(5, { act: () => fighter.tend([me, scratched, wounded]), watch: (event) => events.push(event) });
  expect(eventsOf(events, 'heal2')[0]).toMatchObject({ sourceId: me.id, targetId: wounded.id });
});

it('plays over a realm as it does offline, and no late answer makes it undo a shape', async () => {
  const table = await layTable();
  const ada = await table.join('Ada', 'druid', { level: 20 });
  const { session } = ada;
  const fighter = new Fighter(session, 'balance');
  // He looks twice as often as the realm answers.
  const play = async (ticks: number, act: () => unknown) => {
    // The realm steps in the loop's update clause, after both calls, so the second call acts
    // before the realm has moved on from the first. 130 ticks make 260 calls.
    for (let tick = 0; tick < ticks; tick++, await table.step()) for (const _ of [1, 2]) act();
  };
  await play(130, () => fighter.prepare());
  expect(fighter.prepare()).toBe(false);

  const { pos, facing } = table.unitOf(ada);
  // Three yards straight ahead of her: facing 0 adds 3 to z, and a quarter turn adds 3 to x.
  const { id } = addMob(table.world, 'training_dummy', {
    x: pos.x + 3 * Math.sin(facing),
    z: pos.z + 3 * Math.cos(facing),
  });
  await table.step(10);
  // Looked up by id on each call, because the fighter must be given the session's own entity and
  // not the one in the realm's world. A missing one fails the test at once.
  await play(100, () => fighter.fight(session.entities.get(id) ?? expect.unreachable()));
  expect(namesIn(ada.events)).toEqual(expect.arrayContaining(LOOPS['druid balance']));
  expect(refusalsIn(ada.events)).toEqual([]);
});
