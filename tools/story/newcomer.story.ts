import { expect, it } from 'vitest';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { Newcomer } from './newcomer';

const HUNTS = 8;
const APART = 7; // seconds

it.each(PLAYER_CLASSES)('a %s who has never played before, but eats in time, lives through his first hunt', (cls) => {
  const falls = Array.from({ length: HUNTS }, (_, hunt) => {
    const hero = new Newcomer(cls, hunt * APART);
    hero.huntWolves();
    return hero.falls;
  });
  expect(falls.flat()).toEqual([]);
});
