// Seeing somebody home. He won't wait, so there is no looting and no resting until he is there or dead.
import { distXZ } from '../../src/game/content/shared/geometry';
import type { EscortDef } from '../../src/game/content/zones/escort';
import { ESCORT_REACH } from '../../src/game/sim/quests/escorts';
import type { Adventurer } from './adventurer';
import { fightOn } from './fighting';
import { keepClear } from './hunting';
import { advance, attendToSelf } from './survival';

// yards
const AT_HIS_POST = 0.5;
const AT_HIS_SIDE = 4;

/** One tick, his own needs included. */
export function seeHome(hero: Adventurer, { id, start }: EscortDef): void {
  const { me, world } = hero;
  const ward = hero.nearest((unit) => unit.escortId === id && !unit.dead);
  const isUnderWay = !!ward && distXZ(ward.pos, start) > AT_HIS_POST;
  hero.ward = isUnderWay ? ward : null;
  if (isUnderWay && !me.dead) {
    if (!fightOn(hero)) hero.approach(ward.pos, AT_HIS_SIDE);
  } else if (attendToSelf(hero) || !advance(hero, start, ESCORT_REACH - 1)) return;
  else if (!ward) keepClear(hero);
  else {
    // The key would sooner go to a corpse that he has in his sights.
    world.targetEntity(null);
    world.interact();
  }
}
