// @vitest-environment happy-dom
import { beforeEach, describe, expect, it } from 'vitest';
import { TICK_SECONDS } from '../../game/content/shared/constants';
import { Sparring } from '../../game/sim/classes/testSparring';
import { addMob, eventsOf, testWorld } from '../../game/sim/world/testWorld';
import type { World } from '../../game/sim/world/world';
import type { WorldEvent, WorldEventOf } from '../../game/sim/world/worldEvent';
import { element, testHud, textsOf } from '../kit/testPage';
import { EncounterTally, KEPT_FIGHTS } from './encounterTally';
import { breakdownGroups, meterRows, threatSubject } from './meterModel';
import { MetersController } from './metersController';

beforeEach(() => localStorage.clear());

/** Ticks the world, with its time for the page's clock. */
function play(world: World, tally: EncounterTally, seconds: number, done?: () => boolean): WorldEvent[] {
  const all: WorldEvent[] = [];
  for (let ticks = seconds / TICK_SECONDS; ticks > 0 && !done?.(); ticks--) {
    const batch = world.tick();
    for (const event of batch) tally.onEvent(event, world.time * 1000);
    tally.update(world.time * 1000);
    all.push(...batch);
  }
  return all;
}

function blow(sourceId: number, targetId: number, amount: number, changes = {}): WorldEventOf<'damage'> {
  const plain = { type: 'damage', kind: 'hit', crit: false, school: 'physical', ability: null } as const;
  return { ...plain, sourceId, targetId, amount, ...changes };
}

describe('the tally', () => {
  it('cuts a hunter’s three packs into three fights and a total, with his pet as a group of its own', () => {
    const bout = new Sparring('hunter', { roll: null }).alone();
    const { world, player } = bout;
    const pet = bout.addBeast();
    const tally = new EncounterTally(world);
    const sums = [1, 2, 3].map(() => {
      const events = [-1, 1].flatMap((x) => {
        const wolf = addMob(world, 'forest_wolf', { x: 8 * x, z: 20 }, 12);
        world.targetEntity(wolf.id);
        world.petAttack();
        world.startAutoAttack();
        return play(world, tally, 60, () => wolf.dead);
      });
      events.push(...play(world, tally, 12));
      const ours = eventsOf(events, 'damage').filter(({ sourceId }) => sourceId === player.id || sourceId === pet.id);
      return ours.reduce((sum, { amount }) => sum + amount, 0);
    });

    expect(tally.current).toBeNull();
    expect(tally.history.map(({ tallies }) => tallies.get(player.id)?.dmg).reverse()).toEqual(sums);
    const total = tally.allTime.tallies.get(player.id) ?? expect.unreachable();
    const { groups } = breakdownGroups(total.dmgByAbility.values(), tally.allTime.duration);
    expect(total.dmg).toBe(sums[0] + sums[1] + sums[2]);
    expect(new Set(groups.map(({ petName }) => petName))).toEqual(new Set([null, pet.name]));
  });

  it('leaves out the idle tail, blocked blows and fights in which the group only suffered', () => {
    const world = testWorld();
    const { id } = addMob(world, 'forest_wolf', { x: 0, z: 200 });
    const tally = new EncounterTally(world);
    tally.onEvent(blow(id, world.playerId, 9), 0);
    tally.update(6000);
    expect([tally.current, tally.history]).toEqual([null, []]);

    tally.onEvent(blow(world.playerId, id, 10), 8000);
    tally.onEvent(blow(world.playerId, id, 99, { kind: 'block' }), 20_000);
    tally.update(24_000);
    expect(tally.current).not.toBeNull();
    tally.update(28_000);
    expect([tally.history[0].duration, tally.history[0].tallies.get(world.playerId)?.dmg]).toEqual([12, 10]);
  });

  it('books the last blow of a pet that has gone meanwhile', () => {
    const bout = new Sparring('hunter');
    const { world, foe } = bout;
    const pet = bout.addBeast();
    const tally = new EncounterTally(world);
    tally.onEvent(blow(pet.id, foe.id, 10), 0);
    world.ctx.dropEntity(pet.id);
    tally.onEvent(blow(pet.id, foe.id, 5), 300);
    const entries = tally.current?.tallies.get(world.playerId)?.dmgByAbility.values() ?? [];
    expect([...entries]).toEqual([{ petName: pet.name, ability: null, amount: 15 }]);
  });

  it('holds no more after 100,000 events than after 10,000', () => {
    const world = testWorld();
    const mobs = Array.from({ length: 50 }, (_, x) => addMob(world, 'forest_wolf', { x, z: 200 }));
    const tally = new EncounterTally(world);
    const heldAfter = (from: number, to: number) => {
      for (let n = from; n < to; n++) {
        const now = 10 * n + 10_000 * Math.floor(n / 500);
        tally.update(now);
        tally.onEvent(blow(world.playerId, mobs[n % 50].id, 5, { ability: `Blow ${n % 7}` }), now);
      }
      const tallies = [tally.allTime, ...tally.history].flatMap((fight) => [...fight.tallies.values()]);
      return tallies.reduce((sum, { dmgByMob, dmgByAbility }) => sum + dmgByMob.size + dmgByAbility.size, 0);
    };
    expect(heldAfter(0, 10_000)).toBe(heldAfter(10_000, 100_000));
    expect(tally.history).toHaveLength(KEPT_FIGHTS);
  });

  it('sums up what doesn’t fit in five rows', () => {
    const entries = [7, 6, 5, 4, 3, 2, 0].map((amount) => ({ petName: null, ability: `No. ${amount}`, amount }));
    const [{ rows }] = breakdownGroups(entries, 3).groups;
    expect(rows.map(({ amount, others }) => [amount, others])).toEqual([
      [7, 0],
      [6, 0],
      [5, 0],
      [4, 0],
      [5, 2],
    ]);
  });
});

it('shows the creature’s own table as threat: a taunt moves the mark, though it does no damage', () => {
  const { world, player, foe } = new Sparring('mage');
  const tally = new EncounterTally(world);
  const tank = world.addPlayer('warrior', 'Osk');
  world.setPlayerLevel(20, tank);
  world.partyInvite(tank);
  world.partyAccept(tank);
  const rows = () =>
    meterRows(world, 'threat', tally.current, threatSubject(world, tally.current)).map((row) => [
      row.name,
      row.value,
      row.aggro,
    ]);
  world.castAbility('fire_blast');
  world.castAbility('fireball');
  play(world, tally, 4);
  expect(rows()).toEqual([['Tester', foe.threat.get(player.id), true]]);

  world.targetEntity(foe.id, tank);
  world.castAbility('taunt', tank);
  play(world, tally, 0.1);
  expect(rows()).toContainEqual(['Osk', foe.threat.get(tank), true]);
  expect(rows()).toContainEqual(['Tester', foe.threat.get(player.id), false]);
});

describe('the windows', () => {
  function open() {
    const world = testWorld({ config: { playerName: '<b>Osk</b>' } });
    const encounters = new EncounterTally(world);
    const { hud, page, tooltips } = testHud(world, { encounters, openMenu: (_, [item]) => item.run?.() });
    return { world, encounters, page, tooltips, meters: new MetersController(hud) };
  }

  it('page from the last fight to the total, show a name as typed, and rest when nothing changes', () => {
    const { world, encounters, meters, page, tooltips } = open();
    const wolf = addMob(world, 'forest_wolf', { x: 0, z: 200 });
    meters.toggle();
    expect(textsOf('.mt-sub')).toEqual(['No combat yet']);
    for (const amount of [10, 20]) {
      encounters.onEvent(blow(world.playerId, wolf.id, amount), 0);
      encounters.endEncounter();
    }
    meters.everyQuarter();
    const seen = [1, 2, 3, 4, 5].map(() => {
      const shown = textsOf('.mt-view, .mt-num').join(' ');
      element('#meters-window .mt-prev').click();
      return shown;
    });
    expect(seen).toEqual([
      'Damage: Last fight 20 (20/s)',
      'Damage: Fight 1 20 (20/s)',
      'Damage: Fight 2 10 (10/s)',
      'Damage: All fights 30 (15/s)',
      'Damage: All fights 30 (15/s)',
    ]);
    expect(textsOf('.mt-label')).toEqual(['<b>Osk</b>']);
    expect(tooltips.get(element('.mt-row'))?.()).not.toContain('<b>');
    const { writes } = page;
    meters.everyQuarter();
    expect(page.writes).toBe(writes);
  });

  it('separate, close and open together, and stand whole on a smaller page after a reload', () => {
    localStorage.setItem('qel_frame_healing', JSON.stringify({ version: 1, x: 1700, y: 900, w: 300, h: 200 }));
    localStorage.setItem('qel_frame_meters', '{"version":1,"x":"left"}');
    const { meters } = open();
    meters.toggle();
    element('[data-tab=heal]').dispatchEvent(new MouseEvent('contextmenu'));
    meters.toggle();
    expect(textsOf('.mt-view')).toEqual([]);
    meters.toggle();
    expect(textsOf('.mt-view')).toEqual(['Damage: Current', 'Healing: Current']);
    expect(element('#meters-window').style.left).toBe('');

    const reloaded = open().meters;
    const { left, top, width } = element('#heal-window').style;
    expect(textsOf('.mt-view')).toEqual(['Healing: Current']);
    expect([left, top, width]).toEqual([`${innerWidth - 308}px`, `${innerHeight - 208}px`, '300px']);
    reloaded.resetFrames();
    element('#heal-window .mt-close').click();
    expect([element('#heal-window').style.left, localStorage.getItem('qel_meters_separated')]).toEqual(['', '']);
  });
});
