// The second game's classes, by the classic bodies that they wear. The start screens and a realm need no more of them.
import type { PlayerClass } from './constants';

export const SECOND_PROFILE = 'kal7-gameplay-port';

const bodies = {
  warrior: 'warrior',
  elementalist: 'mage',
  taoist: 'priest',
  arbalist: 'hunter',
  lancer: 'paladin',
} as const satisfies Record<string, PlayerClass>;

export type Kal7ClassKey = keyof typeof bodies;

/** In the order in which they are offered. */
export const kal7ClassKeys = Object.keys(bodies) as Kal7ClassKey[];

/** The class whose body, mana and gear slots a character has; undefined where the profile has no such class. */
export function resolveProfileClass(key: string, profile: string): PlayerClass | undefined {
  if (profile === SECOND_PROFILE)
    return kal7ClassKeys.includes(key as Kal7ClassKey) ? bodies[key as Kal7ClassKey] : undefined;
  return key as PlayerClass;
}

/** The other way round. */
export function profileClassOf(cls: PlayerClass, profile: string): string {
  return (profile === SECOND_PROFILE && kal7ClassKeys.find((key) => bodies[key] === cls)) || cls;
}

export function secondClassName(cls: PlayerClass): string {
  const key = profileClassOf(cls, SECOND_PROFILE);
  return key.charAt(0).toUpperCase() + key.slice(1);
}

/** Under which name the page keeps what is a character's own, so that two games' don't overwrite each other. */
export function storedClassOf(cfg: { playerClass: PlayerClass; gameProfile?: string }): string {
  const { playerClass, gameProfile } = cfg;
  return gameProfile === SECOND_PROFILE ? `kal7-${profileClassOf(playerClass, gameProfile)}` : playerClass;
}
