// One state begun in the midst of another, and all that is wrong afterwards.
import { teleport } from '../../../src/game/sim/world/testWorld';
import type { World } from '../../../src/game/sim/world/world';
import { comeBack, contradictions, goodsOf, join, type Pair, toldTo, wait } from './pairing';
import { type State, states } from './states';

export type StateName = keyof typeof states;
export const stateNames = Object.keys(states) as StateName[];

const INSTANCE_SPACE_FROM = 100_000;

/** Both go there, unless an instance holds him: then he tries it from where he is. */
function goTo({ world, unit, friend }: Pair, place: State['place']): void {
  if (!place || unit.pos.x > INSTANCE_SPACE_FROM) return;
  const spot = typeof place === 'function' ? place() : place;
  teleport(world, unit, spot);
  unit.facing = spot.facing ?? unit.facing;
  teleport(world, friend.unit, { x: spot.x + 1, z: spot.z });
}

function begin(pair: Pair, { place, begin, takes = 0.1 }: State) {
  goTo(pair, place);
  const answer = begin(pair);
  return { answer, events: wait(pair, takes) };
}

export interface Outcome {
  faults: string[];
  /** For the reader of the whole table. */
  summary: string;
}

export function tryTogether(world: World, first: StateName, second: StateName, number: number): Outcome {
  const hero = join(world, 'druid', 'Hero');
  const pair: Pair = { ...hero, friend: join(world, 'mage', 'Friend') };
  const [one, two]: State[] = [states[first], states[second]];
  wait(pair, 0.1);
  begin(pair, one);
  if (!one.holds(pair)) return { faults: [`never is ${first}`], summary: 'NEVER' };
  const before = goodsOf(pair);
  const { events } = begin(pair, two);

  const [still, both] = [one.holds(pair), two.holds(pair)];
  const faults = contradictions(pair).map((what) => `he ${what}`);
  const told = toldTo(events, pair.pid);
  const toggled = one.toggle !== undefined && one.toggle === two.toggle;
  if (!both && !two.befalls && !toggled && told.length === 0) faults.push('nothing happens, and nobody says why');
  const after = goodsOf(pair);
  if (after.join() !== before.join()) faults.push(`had ${before}, has ${after}`);
  wait(pair, 1);
  faults.push(...contradictions(pair).map((what) => `later he ${what}`));
  faults.push(...comeBack(pair, 'druid'));
  world.removePlayer(pair.friend.pid);
  world.tick();
  return {
    faults: [...new Set(faults)],
    summary: `${still ? 'still' : 'ended'} ${both ? 'both' : `refused: ${told}`}`,
  };
}
