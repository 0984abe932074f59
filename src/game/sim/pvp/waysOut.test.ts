// Whoever fights comes back as he went, whichever way the match lets go of him.
import { beforeAll, describe, expect, it } from 'vitest';
import { type ArenaFormat, isArenaFormat } from '../../content/contests/arenas';
import { loadFieldGround } from '../../content/contests/field/loadField';
import type { PlayerClass } from '../../content/shared/constants';
import { handleDeath } from '../combat/handleDeath';
import { applySicknessAura } from '../combat/spirit';
import { Collider } from '../movement/collider';
import { collisionWorldFor } from '../movement/colliders';
import { tamePet } from '../pets/taming';
import type { SavedCharacter } from '../saving/savedCharacter';
import { setPlayerLevel } from '../world/population/players';
import { addMob, run, teleport, testWorld } from '../world/testWorld';
import { endArenaMatch, startArenaMatch } from './arena/matches';
import { startBattleground } from './battleground/entering';
import { finishBattleground } from './battleground/result';
import { createVcupState } from './vcup/match';
import { endVcupMatch, startVcupMatch } from './vcup/matches';
import { teamOf } from './vcup/teams';

beforeAll(loadFieldGround);

type Mode = ArenaFormat | 'battleground' | 'sowfield' | 'practice';
const TEAM: Record<Mode, number> = {
  '1v1': 1,
  '2v2': 2,
  fiesta: 2,
  devu3: 3,
  devu5: 5,
  battleground: 2,
  sowfield: 4,
  practice: 1,
};

/** What a match may well change. */
const MAY_DIFFER = /^(arena|bg|vcup|honor|deed|counters|playtime|renown|visited|milestone)/i;
const kept = (saved: SavedCharacter) =>
  JSON.parse(JSON.stringify(Object.fromEntries(Object.entries(saved).filter(([key]) => !MAY_DIFFER.test(key)))));

function begin(mode: Mode) {
  const world = testWorld({ config: { playerClass: undefined } });
  const { ctx } = world;
  const size = TEAM[mode];
  const classes: PlayerClass[] = [
    'hunter',
    'warlock',
    'mage',
    'warrior',
    'priest',
    'rogue',
    'druid',
    'shaman',
    'paladin',
    'mage',
  ];
  const pids = classes.slice(0, 2 * size).map((cls, index) => {
    const pid = world.addPlayer(cls, `Osk${index}`);
    const mayBeYoung = mode === 'fiesta' || mode.startsWith('devu');
    setPlayerLevel(ctx, pid, mayBeYoung && index === 3 ? 6 : 20);
    const { player } = world.seat(pid);
    teleport(world, player, { x: 10 * index, z: 5 });
    player.facing = index / 3;
    player.hp = 40 + index;
    player.cooldowns.set('charge', 300);
    return pid;
  });
  const [hunter, warlock, third] = pids.map((pid) => world.seat(pid).player);
  tamePet(ctx, hunter, addMob(world, 'forest_wolf', hunter.pos));
  const wolf = ctx.entities.get(hunter.petId ?? -1);
  if (wolf) wolf.hp = 7;
  world.seat(warlock.id).castAbility('summon_imp');
  run(world, 12);
  warlock.hp = 30;
  if (third) applySicknessAura(ctx, third, 'resurrection', 200);
  const before = pids.map((pid) => kept(world.saveCharacter(pid)));

  const [teamA, teamB] = [pids.slice(0, size), pids.slice(size)];
  const arena = isArenaFormat(mode) ? startArenaMatch(ctx, mode, teamA, teamB) : null;
  const battle = mode === 'battleground' ? startBattleground(ctx, [teamA, teamB]) : null;
  if (mode === 'sowfield' || mode === 'practice') ctx.vcup = createVcupState();
  if (mode === 'sowfield') {
    const [a, b] = [teamA, teamB].map((team) => ({ ...teamOf([], 'vale'), pids: team }));
    startVcupMatch(ctx, 4, a, b, { rated: true });
  }
  if (mode === 'practice') for (const pid of pids) world.seat(pid).vcupPracticeStart(3);
  const finish = () => {
    for (const match of new Set(ctx.vcup?.seats.values())) endVcupMatch(ctx, match, 'A');
    if (arena) endArenaMatch(ctx, arena, 'A', 'defeat');
    if (battle) finishBattleground(ctx, battle, 0, 'caps');
    run(world, 13, () => ctx.lentFighters.size === 0);
  };
  const states = () => pids.map((pid) => kept(world.saveCharacter(pid)));
  return { world, ctx, pids, before, states, finish };
}

const WHEN = {
  'in the countdown': () => {},
  'in the fight': ({ world }: ReturnType<typeof begin>) => void run(world, 21),
  'when he is down': ({ world, ctx, pids }: ReturnType<typeof begin>) => {
    run(world, 21);
    const unit = ctx.entities.get(pids[0]);
    if (unit) handleDeath(ctx, unit, null);
  },
};

describe.each(Object.keys(TEAM) as Mode[])('%s', (mode) => {
  it.each(Object.entries(WHEN))('lets go of everybody as he came, %s', (_, reach) => {
    const stopped = begin(mode);
    reach(stopped);
    // A realm that stops, or is killed, leaves this.
    expect(stopped.states()).toEqual(stopped.before);

    const { world, ctx, pids, before, finish } = begin(mode);
    reach({ world, ctx, pids } as ReturnType<typeof begin>);
    const [leaver, ...others] = pids;
    world.preparePlayerLeave(leaver);
    const left = kept(world.saveCharacter(leaver));
    world.removePlayer(leaver);
    // Who deserts a battle comes back rested.
    const rested = mode === 'battleground' && { hp: left.hp, resource: left.resource, cooldowns: left.cooldowns };
    expect(left).toEqual({ ...before[0], ...rested });
    finish();
    expect(others.map((pid) => kept(world.saveCharacter(pid)))).toEqual(before.slice(1));
    expect([ctx.lentFighters.size, ctx.arenaMatches.size, ctx.bgMatches.size, ctx.devuCatMatches.size]).toEqual([
      0, 0, 0, 0,
    ]);
  });

  it('gives back after its result what it was lent, and each his one pet', () => {
    const { world, ctx, before, states, finish } = begin(mode);
    run(world, 21);
    finish();
    expect(states()).toEqual(before);
    expect([...ctx.entities.values()].filter(({ ownerId }) => ownerId !== null)).toHaveLength(2);
  });
});

it('sets him down on the rock that he stood on, not inside it', () => {
  const world = testWorld({ level: 20 });
  const { ctx, player } = world;
  const rock = { type: 'circle', x: 0, z: 10, r: 3, moveTopY: 4, standable: true } as const;
  collisionWorldFor(ctx.cfg.seed).add(new Collider(rock));
  player.pos.z = 10;
  player.pos.y = 4;
  run(world, 0.1);
  const match = startArenaMatch(ctx, '1v1', [player.id], [world.addPlayer('mage', 'Osk')]);
  if (match) endArenaMatch(ctx, match, 'A', 'forfeit');
  run(world, 0.1);
  expect([player.pos, player.onGround]).toEqual([{ x: 0, y: 4, z: 10 }, true]);
});
