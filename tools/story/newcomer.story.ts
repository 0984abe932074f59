/*
 * Plays a heedless beginner of each class through his first quests, and counts his falls. The
 * first test hunts wolves eight times per class, the second plays one whole evening.
 */
import { expect, it } from 'vitest';
import { PLAYER_CLASSES } from '../../src/game/content/shared/constants';
import { Newcomer } from './newcomer';

const HUNTS = 8;
/**
 * The hunts set out after 0, 7, 14 and so on up to 49 seconds.
 */
const APART = 7; // seconds

it.each(PLAYER_CLASSES)('a %s who has never played before, but eats in time, lives through his first hunt', (cls) => {
  const falls = Array.from({ length: HUNTS }, (_, hunt) => {
    const hero = new Newcomer(cls, hunt * APART);
    hero.huntWolves();
    return hero.falls;
  });
  expect(falls.flat()).toEqual([]);
});

it.each(PLAYER_CLASSES)(
  'a %s as careless as that reaches level 4 on his first evening, and falls once at most',
  (cls) => {
    const hero = new Newcomer(cls);
    hero.spendEvening();
    expect(hero.me.level).toBeGreaterThanOrEqual(4);
    expect(hero.falls.slice(1)).toEqual([]);
  },
);
