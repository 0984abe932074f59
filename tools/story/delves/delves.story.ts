// Both delves by every class, by pairs on heroic, and by those who ignore what their bosses ask for.
import { describe, expect, it } from 'vitest';
import { delveAffixes } from '../../../src/game/content/instances/delves/affixes';
import { delveDefs } from '../../../src/game/content/instances/delves/delveDefs';
import { delveModules } from '../../../src/game/content/instances/delves/delveModules';
import { lockTiers } from '../../../src/game/content/instances/delves/lockTables';
import { interiorSiteAt } from '../../../src/game/content/instances/interiors';
import type { Id } from '../../../src/game/content/shared/constants';
import { handleDeath } from '../../../src/game/sim/combat/handleDeath';
import { enterDelve, leaveDelve } from '../../../src/game/sim/instances/delves/entering';
import { generateLockPage, judgeMove, visibleCells } from '../../../src/game/sim/instances/delves/lockPage';
import { type DelveRun, delveRunForPlayer } from '../../../src/game/sim/instances/delves/run';
import { jumpTo } from '../../../src/game/sim/instances/delves/testDelve';
import type { Entity } from '../../../src/game/sim/world/entity';
import { eventsOf, run as pass, teleport, testWorld } from '../../../src/game/sim/world/testWorld';
import { loners, pairs } from './delvers';
import { Descent, type DescentPlan, type DescentReport } from './descent';
import { nextMove } from './lockpicker';

const rooms = new Set<string>();
const affixes = new Set<string>();

function play(plan: DescentPlan): DescentReport {
  const report = new Descent(plan).play();
  const { cleared, minutes, deaths } = report;
  for (const room of report.rooms) rooms.add(room);
  for (const affix of report.affixes) affixes.add(affix);
  const who = plan.builds.map(({ cls, spec }) => `${cls} (${spec})`).join(' and ');
  const how = `${cleared ? 'cleared' : 'lost'} in ${minutes.toFixed(1)} minutes, ${deaths} deaths`;
  console.log(`${who}, ${plan.delveId} ${plan.tierId ?? 'normal'} ${report.affixes}: ${how}`);
  return report;
}

describe.each([
  ['collapsed_reliquary', 9],
  ['drowned_litany', 14],
])('%s, alone at %i', (delveId, level) => {
  it.each(loners)('is cleared by a $cls', (build) => {
    // The second death ends a run: as a player would, he may try again.
    const tries = [1, 2, 3].map((seed) => () => play({ delveId, level, builds: [build], seed }));
    expect(tries.some((attempt) => attempt().cleared)).toBe(true);
  });
});

it.each(
  [1, 2, 3, 4, 5, 6, 7, 8].flatMap((seed) => [
    ['collapsed_reliquary', 10, seed] as const,
    ['drowned_litany', 15, seed] as const,
  ]),
)('two clear %s on heroic at %i (%i)', (delveId, level, seed) => {
  expect(play({ delveId, level, seed, tierId: 'heroic', builds: pairs[seed % pairs.length] }).cleared).toBe(true);
});

it('every room and every hardship has been played', () => {
  const all = Object.values(delveDefs).flatMap(({ modules, finaleModuleId }) => [...modules, finaleModuleId]);
  expect(all.filter((id) => !rooms.has(id))).toEqual([]);
  expect(Object.keys(delveModules).length).toBe(all.length);
  expect(Object.keys(delveAffixes).filter((id) => !affixes.has(id))).toEqual([]);
});

it.each(loners)(
  "a $cls who stands in Nhalia's marks and in deep water mostly dies, and the second death ends the run",
  (build) => {
    const neglect = { marks: true, water: true };
    const isLost = (seed: number) => {
      const { cleared, deaths, events } = play({
        delveId: 'drowned_litany',
        level: 14,
        builds: [build],
        neglect,
        seed,
      });
      expect([deaths === 2, eventsOf(events, 'delveFailed').length === 1]).toEqual([!cleared, !cleared]);
      return !cleared;
    };
    expect([1, 2, 3, 4, 5].filter(isLost).length).toBeGreaterThan(2);
  },
);

it('the dead answer the Deacon unless a grave is touched', () => {
  const answers = [true, false].map((graves) => {
    const { events } = play({ delveId: 'collapsed_reliquary', level: 9, builds: [loners[0]], neglect: { graves } });
    return eventsOf(events, 'log').filter(({ text }) => text.startsWith('The dead answer')).length > 0;
  });
  expect(answers).toEqual([true, false]);
});

it.each(Object.entries(lockTiers))('five thousand locks open to who goes by what he sees: %s', (_, tier) => {
  for (let seed = 1; seed <= 5000; seed++) {
    const page = generateLockPage(seed * 104_729, tier);
    let at = { col: 0, row: page.startRow };
    while (at.col < tier.cols - 1) {
      const tool = nextMove({ ...at, visible: visibleCells(page, at.col), allowed: [...tier.allowedActions] });
      const judged = tool && judgeMove(page, at.col, at.row, tool);
      if (!judged || !('col' in judged)) throw new Error(`seed ${seed} catches him in column ${at.col}`);
      at = judged;
    }
  }
});

it('two hundred runs, left in every way, leave nothing behind', () => {
  const world = testWorld({ config: { playerClass: undefined } });
  const { ctx } = world;
  const pid = world.addPlayer('warrior', 'Hero');
  world.setPlayerLevel(20, pid);
  const seat = world.seat(pid);
  const before = ctx.entities.size;
  const origins = new Set<{ x: number; z: number }>();
  const told = new Set<string>();
  const live = (seconds: number, done?: () => boolean) => {
    for (const event of pass(world, seconds, done)) told.add('outcome' in event ? `${event.outcome}` : event.type);
  };

  const goTo = (id: Id | null): Id => {
    const { pos } = ctx.entities.get(id ?? -1) as Entity;
    teleport(world, seat.player, { x: pos.x, z: pos.z - 3 });
    return id as Id;
  };
  /** The lock of the one delve, the rite of the other. */
  const beginOnChest = (run: DelveRun) => {
    jumpTo(ctx, run, delveDefs[run.delveId].finaleModuleId);
    for (const id of run.mobIds) handleDeath(ctx, ctx.entities.get(id) as Entity, seat.player);
    live(0.1);
    const chest = goTo(run.rewardChestId);
    seat.delveInteract(chest);
    if (run.delveId === 'drowned_litany') seat.delveRiteChoose('steady');
    else seat.lockpickEngage(chest, 3);
    live(1);
  };
  const waysOut: ((run: DelveRun, turn: number) => void)[] = [
    (_, turn) => live(turn % 3),
    beginOnChest,
    (run) => {
      beginOnChest(run);
      // A lock that nobody works opens in the end.
      live(30, () => run.surfaceExitId !== null);
      if (run.surfaceExitId !== null) seat.delveInteract(goTo(run.surfaceExitId));
    },
    () => {
      for (let deaths = 0; deaths < 2; deaths++) {
        handleDeath(ctx, seat.player, null);
        seat.releaseSpirit();
      }
    },
  ];
  for (let turn = 0; turn < 200; turn++) {
    enterDelve(ctx, pid, turn % 2 ? 'drowned_litany' : 'collapsed_reliquary', turn % 4 < 2 ? 'heroic' : 'normal');
    const run = delveRunForPlayer(ctx, pid) as DelveRun;
    origins.add(run.origin);
    waysOut[Math.floor(turn / 4) % waysOut.length](run, turn);
    leaveDelve(ctx, pid);
    live(301);
  }
  expect([...told]).toEqual(expect.arrayContaining(['delveComplete', 'delveFailed', 'success', 'abandoned']));
  const left = [...origins].filter(({ x, z }) => interiorSiteAt(x, z + 20));
  expect([ctx.entities.size, left, ctx.delveRuns.filter(({ partyKey }) => partyKey)]).toEqual([before, [], []]);
});
