// Forty players of every class, each in a look of his own, on one square: what a realm's town is on a full evening.
import { type ModularAppearance, randomAppearance } from '../../src/game/content/models/appearance';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { SeededRandom } from '../../src/game/content/shared/random';
import type { ScriptedPlayer } from '../player';

const ROW = 8;
const APART = { aside: 1.7, ahead: 2.6 }; // yards

/** The same in every run. */
export function randomLooks(count: number): ModularAppearance[] {
  const random = new SeededRandom(7);
  return Array.from({ length: count }, (_, place) =>
    randomAppearance({ gender: place % 2 ? 'female' : 'male' }, () => random.next()),
  );
}

/** They face the player, within fifteen yards. */
export async function gatherLookers({ page }: ScriptedPlayer, count = 40): Promise<void> {
  const crowd = randomLooks(count).map((look, place) => ({
    cls: PLAYER_CLASSES[place % PLAYER_CLASSES.length],
    look,
    aside: ((place % ROW) - (ROW - 1) / 2) * APART.aside,
    ahead: 2 + Math.floor(place / ROW) * APART.ahead,
  }));
  await page.evaluate((members) => {
    const { world } = window.__game;
    const { pos, facing } = world.player;
    const [sin, cos] = [Math.sin(facing), Math.cos(facing)];
    for (const [place, { cls, look, aside, ahead }] of members.entries()) {
      const unit = world.entities.get(world.addPlayer(cls, `Looker${place}`)) ?? world.player;
      const spot = world.ctx.groundPos(pos.x + sin * ahead + cos * aside, pos.z + cos * ahead - sin * aside);
      Object.assign(unit.pos, spot);
      Object.assign(unit.prevPos, spot);
      Object.assign(unit, { modularAppearance: look, facing: facing + Math.PI, prevFacing: facing + Math.PI });
      world.ctx.rebucket(unit);
    }
  }, crowd);
}
