// One state begun in the midst of another, and all that is wrong afterwards.
import { partyOf } from '../../../src/game/sim/groups/party';
import { bandTogether } from '../../../src/game/sim/groups/testParty';
import { createVcupState } from '../../../src/game/sim/pvp/vcup/match';
import { run, teleport } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { comeBack, contradictions, goodsOf, join, type Pair, toldTo } from './pairing';
import type { State } from './state';
import { states } from './states';

/**
 * Puts a hero and his friend into one state, begins a second on top of it, and answers with
 * sentences about what does not fit. Begin moves the pair, starts the state, and lets the friend
 * start it too if it is shared and they are in a party; enter then lets the world run. tryTogether
 * looks for contradictions at once, a second later and through comeBack, and at its end clears
 * friend, guests and match out of the world it was given.
 */
export type StateName = keyof typeof states;

export function statesOf(game: 'classic' | 'kal7'): StateName[] {
  // A state that names no game is compared with the game asked for itself, and so belongs to both.
  const isOurs = (name: StateName) => ((states[name] as State).game ?? game) === game;
  return (Object.keys(states) as StateName[]).filter(isOurs);
}

/** Each once, in the first game that has it. */
export const eachState = (Object.keys(states) as StateName[]).map(
  (name) => [(states[name] as State).game ?? 'classic', name] as const,
);

const INSTANCE_SPACE_FROM = 100_000;

/** Both go there, unless an instance or a match holds him: then he tries it from where he is. */
function goTo({ world, unit, friend }: Pair, place: State['place']): void {
  // A state without a place is begun wherever the two happen to stand.
  if (!place || unit.pos.x > INSTANCE_SPACE_FROM || world.ctx.lentFighters.has(unit.id)) return;
  const spot = typeof place === 'function' ? place() : place;
  teleport(world, unit, spot);
  unit.facing = spot.facing ?? unit.facing;
  teleport(world, friend.unit, { x: spot.x + 1, z: spot.z });
}

export function begin(pair: Pair, state: State): void {
  goTo(pair, state.place);
  state.begin(pair);
  // The friend's own fields are laid over the hero's and the hero becomes his friend, so the same
  // begin serves both.
  if (state.shared && partyOf(pair.world.ctx, pair.pid)) state.begin({ ...pair, ...pair.friend, friend: pair });
}

function enter(pair: Pair, state: State): WorldEvent[] {
  begin(pair, state);
  return run(pair.world, state.takes ?? 0.1);
}

/** Unless one of them has found another, or is gone. */
export function formParty({ world: { ctx }, pid, friend }: Pair): void {
  const pids = [friend.pid, pid];
  // Does nothing when either already has a party, so it may be called a second time.
  if (pids.every((one) => ctx.players.has(one) && !partyOf(ctx, one))) bandTogether(ctx, pids);
}

/** Answers what is wrong. */
export function tryTogether(world: World, first: StateName, second: StateName): string[] {
  const [one, two]: State[] = [states[first], states[second]];
  // The first state's class wins: with none there and a rogue in the second, the hero is a rogue;
  // with a mage first and a rogue second, the pair is left out as faultless.
  const cls = one.cls ?? two.cls ?? 'druid';
  // Nobody can be both.
  if (two.cls && two.cls !== cls) return [];
  const hero = join(world, cls, 'Hero');
  const pair: Pair = { ...hero, friend: join(world, 'mage', 'Friend'), guests: [] };
  run(pair.world, 0.1);
  // A shared first state needs the party beforehand, because begin gives the friend his turn only
  // when there is one.
  if (one.grouped || (one.shared && two.grouped)) formParty(pair);
  enter(pair, one);
  if (!one.holds(pair)) return [`never is ${first}`];
  if (two.grouped) formParty(pair);
  // Counted after the first state has begun, so that only what changes from the second on is held
  // against it.
  const before = goodsOf(pair);
  const events = enter(pair, two);

  const faults = contradictions(pair).map((what) => `he ${what}`);
  // Two states with the same toggle switch each other off, so the second need not hold; the check
  // for undefined keeps two states without a toggle from counting as such.
  const isSwitch = one.toggle !== undefined && one.toggle === two.toggle;
  const isExplained = two.befalls || isSwitch || toldTo(events, pair.pid).length > 0;
  if (!two.holds(pair) && !isExplained) faults.push('nothing happens, and nobody says why');
  const after = goodsOf(pair);
  if (after.join() !== before.join()) faults.push(`had ${before}, has ${after}`);
  run(pair.world, 1);
  faults.push(...contradictions(pair).map((what) => `later he ${what}`));
  faults.push(...comeBack(pair, cls));
  world.removePlayer(pair.friend.pid);
  for (const id of pair.guests) world.ctx.dropEntity(id);
  world.ctx.vcup = createVcupState();
  world.tick();
  return [...new Set(faults)];
}
