import { expect, test } from 'vitest';
import { riftBosses } from '../content/instances/rifts/riftBosses';
import { castLabelFor } from './castLabel';

test('a cast bar names what a creature casts by its own name', () => {
  const { rift_boss_frost: boss } = riftBosses;
  for (const block of [boss.bigCast, boss.deathZoneCast, boss.deathZoneStrike]) {
    expect(castLabelFor(block?.castId ?? '', boss)).toBe(block?.name);
  }
  expect(castLabelFor('demon_heal')).toBe('Demon Heal');
});
