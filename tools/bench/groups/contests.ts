// As many matches at once as a realm has room for, or nearly.
import { ARENA_SLOTS } from '../../../src/game/content/contests/arenas';
import { FIELD_SLOTS, FIELD_TEAM_SIZE } from '../../../src/game/content/contests/battleground';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import type { Id } from '../../../src/game/content/shared/constants';
import { startArenaMatch } from '../../../src/game/sim/pvp/arena/matches';
import { startBattleground } from '../../../src/game/sim/pvp/battleground/entering';
import { testWorld } from '../../../src/game/sim/world/testWorld';
import { build, Lists } from '../../story/contests/lists';
import { arenaMind, devuMind, fieldMind, type Mind } from '../../story/contests/minds';
import { type Row, row } from '../table';
import { measureCrowd } from '../worldTicks';

const MAZES = 4;
const SECONDS = 40;
const BUILDS = [
  build('warrior', 'arms'),
  build('priest', 'holy'),
  build('mage', 'frost'),
  build('rogue', 'combat'),
  build('hunter', 'marksmanship'),
  build('paladin', 'retribution'),
  build('druid', 'restoration'),
  build('warlock', 'affliction'),
  build('shaman', 'enhancement'),
];

/**
 * Fills one world with three kinds of match and times its ticks, then runs an idle world to see
 * what the stages cost with no match on.
 */
export async function measure(): Promise<Row[]> {
  await loadFieldGround();
  // One entry for each match: the size of a team, and the mind that plays it. The mind also
  // decides further down how the match is started.
  const sizes = [
    ...Array<[number, Mind]>(FIELD_SLOTS).fill([FIELD_TEAM_SIZE, fieldMind]),
    ...Array<[number, Mind]>(MAZES).fill([5, devuMind]),
    ...Array<[number, Mind]>(ARENA_SLOTS).fill([2, arenaMind]),
  ];
  // Two teams to a match, so a maze of five a side needs 10 fighters and the four mazes need 40.
  const count = sizes.reduce((sum, [size]) => sum + 2 * size, 0);
  // The builds go round by index: fighter 9 is a warrior again, like fighter 0.
  const { world, fighters } = new Lists(Array.from({ length: count }, (_, index) => BUILDS[index % BUILDS.length]));
  const { ctx } = world;
  const minds = new Map<Id, Mind>();
  const waiting = fighters.map(({ seat }) => seat.playerId);
  for (const [size, mind] of sizes) {
    // Taking the ids out of the queue keeps anyone from standing in two teams. As count was summed
    // from the same sizes, the queue ends up exactly empty.
    const teams: [Id[], Id[]] = [waiting.splice(0, size), waiting.splice(0, size)];
    for (const pid of teams.flat()) minds.set(pid, mind);
    if (mind === fieldMind) startBattleground(ctx, teams);
    else startArenaMatch(ctx, mind === devuMind ? 'devu5' : '2v2', ...teams);
  }
  // The gates open together.
  for (const match of [...ctx.arenaMatches.values(), ...ctx.bgMatches.values()]) match.timer = 0.05;
  let ms = 0;
  let ticks = 0;
  // Twenty ticks to the second, so 800 in all.
  for (; ticks < SECONDS * 20; ticks++) {
    // A bout is decided within seconds: nobody is to fall.
    if (ticks % 10 === 0) for (const { me } of fighters) if (!me.dead) me.hp = me.maxHp;
    // The minds act before the clock starts, so that the figure holds the world's own tick and not
    // their thinking.
    for (const fighter of fighters) minds.get(fighter.seat.playerId)?.(fighter);
    const start = performance.now();
    world.tick();
    ms += performance.now() - start;
  }
  // Goes into the label of the row, where a cheap result can be told from one in which few were
  // fighting.
  const fighting = fighters.filter(({ me }) => me.inCombat).length;

  const idle = testWorld();
  let lapStart = 0;
  let restingMs = 0;
  // A label closes the lap that began at the label before it. Other labels must move lapStart too,
  // or their time would be added to the stages.
  idle.ctx.cfg.perfLap = (label) => {
    const now = performance.now();
    if (label === 'arena' || label === 'battleground') restingMs += now - lapStart;
    lapStart = now;
  };
  for (let tick = 0; tick < 5000; tick++) idle.tick();
  return [
    row(
      `${FIELD_SLOTS} battles, ${ARENA_SLOTS} arenas, ${MAZES} mazes; ${fighting} of ${count} fight`,
      ms / ticks,
      'ms',
      measureCrowd().mean,
      'ms for 200 players, 1,000 creatures',
      1,
    ),
    row('  their stages while nobody plays', restingMs / 5000, 'ms', 50, 'ms a tick may take', 0.0002),
  ];
}
