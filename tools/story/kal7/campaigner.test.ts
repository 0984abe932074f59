import { expect, it } from 'vitest';
import { profileWorldContent } from '../../../src/game/content/kal7/arc/campaignWorld';
import { kal7Classes } from '../../../src/game/content/kal7/classes';
import { Campaigner } from './campaigner';

const MAPS = 4;
/** He plays for a game hour, and a crowded machine may take long over it. */
const PATIENCE_MS = 600_000;

it.each(kal7Classes)(
  'a $key plays the first maps, and the player does only what is left to him',
  ({ key }) => {
    const maps = key === 'warrior' ? MAPS : 2;
    const hero = new Campaigner(key, profileWorldContent(MAPS));
    hero.playTo(`M0${maps}-Q06`, maps);
    expect(hero.reports).toHaveLength(maps);
    for (const [index, { level, lastFight }] of hero.reports.entries()) {
      expect(level).toBeGreaterThan(10 * (index + 1));
      expect(level).toBeLessThanOrEqual(10 * (index + 1) + 10);
      expect(lastFight).toBeGreaterThan(25);
      expect(lastFight).toBeLessThan(60);
    }
    // Whole packs come at him. On a single map he may happen to slay one of three before the others have reached him.
    expect(Math.max(...hero.reports.map(({ crowd }) => crowd))).toBeGreaterThanOrEqual(3);
    expect(hero.deaths).toBeLessThanOrEqual(2 * maps);
  },
  PATIENCE_MS,
);
