/*
 * Plays random walks through both games and prints what goes wrong, with no expectation on the
 * findings. Each of the 1200 seeds gets a fresh world with a druid and his friend, and takes up to
 * 20 steps, each either a state from the table or a bare command. After every step both players
 * are checked for contradictions, and at the end his goods are compared and he is made to come
 * back. Faults and exceptions land in one map for the whole game, printed last beside a tally of
 * the states reached.
 */
import { beforeAll, it } from 'vitest';
import { loadFieldGround } from '../../../src/game/content/contests/field/loadField';
import { SeededRandom } from '../../../src/game/content/shared/random';
import { kal7Rules } from '../../../src/game/sim/kal7/kal7Rules';
import { type CommandName, commands } from '../../../src/game/sim/world/commands';
import { rightArguments } from '../../../src/game/sim/world/testCommands';
import { run, teleport } from '../../../src/game/sim/world/testWorld';
import { comeBack, contradictions, goodsOf, join, meadow, type Pair } from './pairing';
import { type State, states } from './states';
import { statesOf } from './together';

beforeAll(loadFieldGround);
it.each(['classic', 'kal7'] as const)('fuzz %s', (game) => {
  const found = new Map<string, string>();
  const tally = new Map<string, number>();
  const names = statesOf(game);
  const all = (Object.keys(commands) as CommandName[]).filter(
    (n) => n !== 'setMoveInput' && n !== 'discardItem' && n !== 'castAbility',
  );
  for (let seed = 1001; seed <= 2200; seed++) {
    const rng = new SeededRandom(seed);
    const world = meadow(game === 'kal7' ? kal7Rules : undefined);
    const hero = join(world, 'druid', 'Hero');
    const pair: Pair = { ...hero, friend: join(world, 'mage', 'Friend') };
    run(world, 0.1);
    const before = goodsOf(pair).join();
    const did: string[] = [];
    const note = (fault: string) => {
      // Keeps only the first seed for each fault, with the last six steps that led there. Later
      // sightings of the same text are dropped.
      if (!found.has(fault)) found.set(fault, `seed ${seed}: ${did.slice(-6).join(' > ')}`);
    };
    try {
      for (let step = 0; step < 20; step++) {
        if (rng.chance(0.6)) {
          const name = names[Math.floor(rng.next() * names.length)];
          const { place, begin, takes = 0.1 } = states[name] as State;
          did.push(name);
          // Positions from 1e5 on belong to instances. Whoever is in one stays there, so a state
          // with a place is then begun wherever he happens to be.
          if (place && pair.unit.pos.x < 1e5) {
            const spot = typeof place === 'function' ? place() : place;
            teleport(world, pair.unit, spot);
            pair.unit.facing = spot.facing ?? pair.unit.facing;
            if (pair.friend.unit.pos.x < 1e5) teleport(world, pair.friend.unit, { x: spot.x + 1, z: spot.z });
          }
          begin(pair);
          run(world, takes);
          // Adds 1 if the state holds and 0 if not, so a state that was tried but never reached
          // still shows up with 0.
          tally.set(name, (tally.get(name) ?? 0) + Number((states[name] as State).holds(pair)));
        } else {
          const name = all[Math.floor(rng.next() * all.length)];
          did.push(`/${name}`);
          // Four in five commands are his, the rest his friend's.
          world.run(rng.chance(0.8) ? pair.pid : pair.friend.pid, name, rightArguments(name) as never);
          run(world, 0.1);
        }
        for (const what of contradictions(pair)) note(what);
        for (const what of contradictions(pair.friend)) note(`friend ${what}`);
      }
      // Taken before `comeBack`, so that what coming back does to his goods is not counted here.
      const after = goodsOf(pair).join();
      if (after !== before) note(`goods ${before} -> ${after}`);
      for (const what of comeBack(pair, 'druid')) note(what);
    } catch (error) {
      note(`THROWS ${(error as Error).stack?.split('\n').slice(0, 4).join(' | ')}`);
    }
  }
  console.log(JSON.stringify([...tally]));
  for (const [fault, how] of found) console.log(`FAULT ${fault}\n   ${how}`);
});
