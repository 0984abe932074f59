// One state begun in the midst of another, and all that is wrong afterwards.
import { run, teleport } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import { comeBack, contradictions, goodsOf, join, type Pair, toldTo } from './pairing';
import { type State, states } from './states';

export type StateName = keyof typeof states;

export function statesOf(game: 'classic' | 'kal7'): StateName[] {
  const isOurs = (name: StateName) => ((states[name] as State).game ?? game) === game;
  return (Object.keys(states) as StateName[]).filter(isOurs);
}

const INSTANCE_SPACE_FROM = 100_000;

/** Both go there, unless an instance holds him: then he tries it from where he is. */
function goTo({ world, unit, friend }: Pair, place: State['place']): void {
  if (!place || unit.pos.x > INSTANCE_SPACE_FROM) return;
  const spot = typeof place === 'function' ? place() : place;
  teleport(world, unit, spot);
  unit.facing = spot.facing ?? unit.facing;
  teleport(world, friend.unit, { x: spot.x + 1, z: spot.z });
}

function enter(pair: Pair, { place, begin, takes = 0.1 }: State): WorldEvent[] {
  goTo(pair, place);
  begin(pair);
  return run(pair.world, takes);
}

/** Answers what is wrong. */
export function tryTogether(world: World, first: StateName, second: StateName): string[] {
  const hero = join(world, 'druid', 'Hero');
  const pair: Pair = { ...hero, friend: join(world, 'mage', 'Friend') };
  const [one, two]: State[] = [states[first], states[second]];
  run(pair.world, 0.1);
  enter(pair, one);
  if (!one.holds(pair)) return [`never is ${first}`];
  const before = goodsOf(pair);
  const events = enter(pair, two);

  const faults = contradictions(pair).map((what) => `he ${what}`);
  const isSwitch = one.toggle !== undefined && one.toggle === two.toggle;
  const isExplained = two.befalls || isSwitch || toldTo(events, pair.pid).length > 0;
  if (!two.holds(pair) && !isExplained) faults.push('nothing happens, and nobody says why');
  const after = goodsOf(pair);
  if (after.join() !== before.join()) faults.push(`had ${before}, has ${after}`);
  run(pair.world, 1);
  faults.push(...contradictions(pair).map((what) => `later he ${what}`));
  faults.push(...comeBack(pair, 'druid'));
  world.removePlayer(pair.friend.pid);
  world.tick();
  return [...new Set(faults)];
}
