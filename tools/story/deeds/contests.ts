// Players against players: in the arena, the Fiesta, the field and on the pitch.
import { battlegroundOrigin, FIELD_TIMES } from '../../../src/game/content/contests/battleground';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { bgFieldTeams } from '../../../src/game/content/contests/field/places';
import type { GrantedDeedId } from '../../../src/game/content/deeds/deed';
import type { Id } from '../../../src/game/content/shared/constants';
import type { FiestaState } from '../../../src/game/sim/pvp/arena/fiestaState';
import type { ArenaMatch } from '../../../src/game/sim/pvp/arena/match';
import type { VcupMatch } from '../../../src/game/sim/pvp/vcup/match';
import { cupWorld } from '../../../src/game/sim/pvp/vcup/testPitch';
import { run, teleport } from '../../../src/game/sim/world/testWorld';
import { type Attempt, type Hero, hero, recordOf, strikeDown, unitOf } from './attempt';

/** He and so many others, of the last level, side by side. */
function crowd(count: number): Hero & { pids: Id[] } {
  const me = hero();
  const pids = [me.pid];
  while (pids.length < count) pids.push(me.world.addPlayer('warrior', `Rival${pids.length}`));
  for (const [index, pid] of pids.entries()) {
    me.world.setPlayerLevel(20, pid);
    teleport(me.world, unitOf(me.world, pid), { x: 3 * index, z: 5 });
  }
  run(me.world, 0.1);
  return { ...me, pids };
}

function bout(format: '1v1' | '2v2' | 'fiesta') {
  const scene = crowd(format === '1v1' ? 2 : 4);
  const { world, pids, pid } = scene;
  return {
    ...scene,
    begin() {
      for (const each of pids) world.arenaQueueJoin(format, each);
      run(world, 20, () => world.ctx.arenaMatches.get(pid)?.state === 'active');
      const match = world.ctx.arenaMatches.get(pid);
      if (!match) throw new Error('no bout has begun');
      const foes = match.teamA.includes(pid) ? match.teamB : match.teamA;
      return { match, foes: foes.map((foe) => unitOf(world, foe)) };
    },
  };
}

export function wonBout(format: '1v1' | '2v2', rating?: number): Attempt {
  const { world, pid, pids, begin } = bout(format);
  for (const each of pids) {
    const record = recordOf(world, each);
    if (rating) record.arenaRating = record.arena2v2Rating = rating - 1;
  }
  const { foes } = begin();
  return {
    world,
    pid,
    earn() {
      for (const foe of foes) strikeDown(world, pid, foe);
    },
  };
}

export function fiesta() {
  const scene = bout('fiesta');
  const { match, foes } = scene.begin();
  if (!match.fiesta) throw new Error('there is no Fiesta');
  return { ...scene, foes, match: match as ArenaMatch & { fiesta: FiestaState } };
}

/** The others are behind when time runs out. */
function wonFiesta(): Attempt & ReturnType<typeof fiesta> {
  const scene = fiesta();
  const { match, pid } = scene;
  Object.assign(match.fiesta, match.teamA.includes(pid) ? { scoreA: 3 } : { scoreB: 3 });
  return { ...scene, earn: () => Object.assign(match, { timer: 1e6 }) };
}

function fiestaKill(prepare: (fiesta: FiestaState, me: Id, foe: Id) => void, falls = 1): Attempt {
  const { world, match, foes, pid } = fiesta();
  prepare(match.fiesta, pid, foes[0].id);
  return {
    world,
    pid,
    earn() {
      for (const foe of foes.slice(0, falls)) strikeDown(world, pid, foe);
    },
  };
}

await loadFieldGround();

/** The third banner of a battle, which also ends it. */
export function fieldCapture(prepare: (record: Hero['record']) => void): Attempt {
  const { world, pid, pids, record, unit } = crowd(10);
  prepare(record);
  for (const each of pids) world.bgQueueJoin(each);
  run(world, 0.1);
  for (const each of pids) world.bgRespond(true, each);
  run(world, FIELD_TIMES.countdown + 0.1);
  const match = world.ctx.bgMatches.get(pid);
  const mine = world.bgInfo?.match?.myTeam;
  if (!match || mine === undefined) throw new Error('no battle has begun');
  match.scores[mine] = 2;
  const origin = battlegroundOrigin(match.slot);
  const stand = ({ x, z }: { x: number; z: number }) => teleport(world, unit, { x: origin.x + x, z: origin.z + z });
  return {
    world,
    pid,
    earn() {
      stand(bgFieldTeams[mine === 0 ? 1 : 0].flag);
      world.bgFlagAction(pid);
      run(world, 0.05);
      stand(bgFieldTeams[mine].flag);
      run(world, FIELD_TIMES.goingHome + 1);
    },
  };
}

interface Pitch extends Hero {
  match: VcupMatch;
  /** A ball flies so that nobody but a keeper in its way could stop it. */
  shoot(side: 'A' | 'B', kicker: Id, yardsAway?: number): void;
}

function pitch(bracket: 1 | 3, role = 'striker'): Pitch {
  const world = cupWorld();
  const { ctx, playerId: pid } = world;
  const pids = [pid];
  while (pids.length < 2 * bracket) pids.push(world.addPlayer('warrior', `Rival${pids.length}`));
  for (const each of pids)
    world.vcupQueueJoin(bracket, each === pid ? 'vale' : 'moon', each === pid ? role : 'striker', false, each);
  run(world, 0.1);
  for (const each of pids) world.vcupReady(each);
  run(world, 5, () => world.cup.match?.phase === 'active');
  const { match } = world.cup;
  if (!match) throw new Error('no match has begun');
  const shoot = (side: 'A' | 'B', kicker: Id, yardsAway = 0) => {
    const [x, vx] = side === 'A' ? [24.5 - yardsAway, 28] : [-46.5 + yardsAway, -28];
    const flight = { x, y: 0, z: -112, vx, vz: 0, holderPid: null };
    const kick = { lastKickPid: kicker, lastKickTeam: side, lastKickAt: ctx.time };
    if (match.ball) Object.assign(match.ball, flight, kick);
    run(world, 8);
  };
  return { world, pid, record: recordOf(world, pid), unit: world.player, match, shoot };
}

function goal(bracket: 1 | 3, prepare: (match: VcupMatch, me: Id) => void): Attempt {
  const { world, pid, match, shoot } = pitch(bracket);
  prepare(match, pid);
  return { world, pid, earn: () => shoot(match.teamA.includes(pid) ? 'A' : 'B', pid) };
}

type ContestDeed = Extract<GrantedDeedId, `pvp_${string}`>;
export const contestDeeds: Record<ContestDeed, () => Attempt> = {
  pvp_arena_first_match: () => wonBout('1v1'),
  pvp_fiesta_first_bout: wonFiesta,
  pvp_fiesta_first_win: wonFiesta,
  pvp_fiesta_full_build() {
    const attempt = wonFiesta();
    attempt.record.fiestaAugments.push('aug_toughness', 'aug_bounty_hunter', 'aug_keen_eye');
    return attempt;
  },
  pvp_fiesta_double: () => fiestaKill(() => {}, 2),
  pvp_fiesta_shutdown: () => fiestaKill(({ streak }, _, foe) => streak.set(foe, 3)),
  pvp_fiesta_ten: () => fiestaKill(({ kills }, me) => kills.set(me, 9)),
  pvp_vcup_first_goal: () => goal(1, () => {}),
  pvp_vcup_first_win: () => goal(1, (match) => Object.assign(match, { scoreA: 4, scoreB: 4 })),
  pvp_vcup_golden_goal: () => goal(3, (match) => Object.assign(match, { golden: true, phase: 'golden' })),
  pvp_vcup_hat_trick: () => goal(3, ({ goals }, me) => goals.set(me, 2)),
  pvp_vcup_first_save() {
    const { world, pid, unit, match, shoot } = pitch(3, 'keeper');
    const isWest = match.teamA.includes(pid);
    return {
      world,
      pid,
      earn() {
        teleport(world, unit, { x: isWest ? -48 : 26, z: -112 });
        shoot(isWest ? 'B' : 'A', match[isWest ? 'teamB' : 'teamA'][0], 6);
      },
    };
  },
  pvp_vcup_clean_sheet() {
    const { world, pid, match } = pitch(3, 'keeper');
    Object.assign(match, match.teamA.includes(pid) ? { scoreA: 1 } : { scoreB: 1 }, { clock: 359.5 });
    return { world, pid, earn: () => run(world, 1) };
  },
};
