// Forty players of every specialisation play their rotations on one spot. This file is bundled and runs in the page.
import { talentDefs } from '../../src/game/content/classes/talentDefs';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { MAX_LEVEL } from '../../src/game/content/shared/formulas';
import { angleToward, distXZ, type Point } from '../../src/game/content/shared/geometry';
import { tamePet } from '../../src/game/sim/pets/taming';
import type { Entity } from '../../src/game/sim/world/entity';
import { Fighter } from '../../tools/story/rotations/fighter';

/** Means of a frame's script in milliseconds, and the most draw calls that the effects took in any. */
export interface CrowdCost {
  effects: number;
  outside: number;
  renderCall: number;
  calls: number;
  callsBesideShows: number;
  /** How many abilities were seen. */
  abilities: number;
}

declare global {
  interface Window {
    crowd: { gather: typeof gather; play: typeof play };
  }
}

const PLAYERS = 40;
const FOES = 4;
/** Yards from the middle. */
const RING = { foes: 2.5, melee: 4.5, ranged: 13 };
/** Everybody stays wounded, so that the healers have work. */
const HEALTH = 0.6;
const PARTY_SIZE = 5;

/** From now on they fight, until the page closes. The player is one of them. */
function gather(middle: Point): void {
  const { world } = window.__game;
  const { ctx } = world;
  const put = (unit: Entity, turn: number, radius: number) => {
    const angle = 2 * Math.PI * turn;
    const pos = ctx.groundPos(middle.x - radius * Math.sin(angle), middle.z - radius * Math.cos(angle));
    Object.assign(unit.prevPos, Object.assign(unit.pos, pos));
    Object.assign(unit, { spawnPos: pos, fallStartY: pos.y });
    ctx.rebucket(unit);
  };
  const wolves = [...world.entities.values()].filter(({ templateId, dead }) => templateId === 'forest_wolf' && !dead);
  const foes = wolves.splice(0, FOES);
  for (const [k, foe] of foes.entries()) put(Object.assign(foe, { maxHp: 1e6, moveSpeed: 0 }), k / FOES, RING.foes);

  const builds = [0, 1, 2].flatMap((k) => PLAYER_CLASSES.map((cls) => ({ cls, spec: talentDefs[cls].specs[k].id })));
  const own = builds.findIndex(({ cls }) => cls === world.player.templateId);
  const members = Array.from({ length: PLAYERS }, (_, k) => {
    const { cls, spec } = builds[(own + k) % builds.length];
    const pid = k === 0 ? world.playerId : world.addPlayer(cls, `Ally${k}`);
    world.setPlayerLevel(MAX_LEVEL, pid);
    const seat = world.seat(pid);
    const fighter = new Fighter(seat, spec, 'group');
    const turn = k / PLAYERS;
    put(seat.player, turn, fighter.reach < RING.ranged ? RING.melee : RING.ranged);
    const beast = cls === 'hunter' && wolves.pop();
    if (beast) {
      put(beast, turn, RING.ranged - 1);
      tamePet(ctx, seat.player, beast);
    }
    return { me: seat.player, fighter, foe: foes[Math.round(FOES * turn) % FOES], isReady: false };
  });

  const tick = world.tick.bind(world);
  world.tick = () => {
    for (const foe of foes) Object.assign(foe, { hp: foe.maxHp / 2, leashAnchor: null, spawnPos: { ...foe.pos } });
    for (const [k, member] of members.entries()) {
      const { me, fighter, foe } = member;
      const first = k - (k % PARTY_SIZE);
      const party = members.slice(first, first + PARTY_SIZE).map((other) => other.me);
      me.hp = Math.ceil(HEALTH * me.maxHp);
      if (me.resourceType === 'mana') me.resource = me.maxResource;
      member.isReady ||= !fighter.prepare(party);
      if (!member.isReady) continue;
      // Nobody walks: who has leapt or blinked away is set down again.
      if (distXZ(me.pos, foe.pos) > Math.max(fighter.reach, RING.melee)) put(me, k / PLAYERS, RING.melee);
      me.facing = angleToward(me.pos, foe.pos);
      fighter.fight(foe, party);
    }
    return tick();
  };
}

/** Lets so many seconds pass in frames of even length, however slow the machine, and answers what they cost. */
async function play(seconds: number, frameMs: number): Promise<CrowdCost> {
  const { renderer, perf } = window.__game;
  const { spells } = renderer.effects;
  const sums = { effects: 0, picture: 0, renderCall: 0, calls: 0, callsBesideShows: 0 };
  const timed = <Owner extends object>(owner: Owner, ...names: (keyof Owner)[]) => {
    for (const name of names) {
      const method = owner[name] as (...args: unknown[]) => unknown;
      Reflect.set(owner, name, (...args: unknown[]) => {
        const start = performance.now();
        const result = method.apply(owner, args);
        sums.effects += performance.now() - start;
        return result;
      });
    }
    return () => {
      for (const name of names) Reflect.deleteProperty(owner, name);
    };
  };
  const stops = [
    timed(spells, 'sync'),
    timed(spells.director, 'handleSpellfx', 'handleSpellfxAt', 'beginBlow', 'onDamage', 'onAuraGained'),
  ];
  const callsOf = (group?: typeof spells.fx.group) => {
    let calls = 0;
    group?.traverseVisible((object) => {
      if ('isMesh' in object) calls++;
    });
    return calls;
  };

  const realFrame = window.requestAnimationFrame;
  let waiting: FrameRequestCallback[] = [];
  window.requestAnimationFrame = (callback) => waiting.push(callback);
  let now = await new Promise(realFrame);
  const frames = Math.round((1000 * seconds) / frameMs);
  perf.reset();
  for (let frame = 0; frame < frames; frame++) {
    const due = waiting;
    waiting = [];
    now += frameMs;
    for (const callback of due) callback(now);
    const { total, submit } = renderer.lastFrameStats.phaseMs;
    const calls = callsOf(spells.fx.group);
    sums.picture += total - submit;
    sums.renderCall += submit;
    sums.calls = Math.max(sums.calls, calls);
    sums.callsBesideShows = Math.max(sums.callsBesideShows, calls - callsOf(spells.director.shows?.group));
    // Bodies and shows are fetched meanwhile.
    if (frame % 5 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  window.requestAnimationFrame = realFrame;
  for (const callback of waiting) realFrame(callback);
  for (const stop of stops) stop();
  // The forty minds run within the tick here, and on a realm neither is the page's work.
  const { events, hud, other } = perf.report().mainMs;
  return {
    ...sums,
    effects: sums.effects / frames,
    outside: sums.picture / frames + events.avg + hud.avg + other.avg,
    renderCall: sums.renderCall / frames,
    abilities: spells.fx.stats.size,
  };
}

window.crowd = { gather, play };
