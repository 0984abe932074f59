import { it } from 'vitest';
import { Campaigner } from './campaigner';

it('plays', () => {
  const t0 = performance.now();
  const hero = new Campaigner(process.env.KCLASS ?? 'warrior');
  console.log('world', (performance.now() - t0).toFixed(0));
  let last = '';
  const world = hero.world;
  const tick = world.tick.bind(world);
  world.tick = (() => {
    const events = tick();
    const said = hero.whereabouts().split(' · ').slice(0, 2).join(' · ');
    if (said !== last) {
      last = said;
      console.log(hero.whereabouts());
    }
    return events;
  }) as never;
  try {
    hero.playTo(process.env.KQUEST ?? 'M01-Q06');
  } catch (error) {
    console.log(String(error));
  }
  console.log(hero.reports, ((performance.now() - t0) / 1000).toFixed(0), 's');
}, 600_000);
