// Others on a realm, who need no browser.
import { setTimeout } from 'node:timers/promises';
import { WebSocket } from 'ws';
import { PLAYER_CLASSES, type PlayerClass } from '../../src/game/content/shared/constants';
import { levelForXp, MAX_LEVEL } from '../../src/game/content/shared/formulas';
import { GameSession } from '../../src/game/session/gameSession';
import type { TestCharacter, TestRealm } from '../../tools/realm/testRealm';

const FIRSTS = ['Al', 'Bran', 'Cor', 'Dun', 'Els', 'Fen', 'Gar', 'Hal', 'Is', 'Jor', 'Kes', 'Lor'];
const LASTS = ['dric', 'wyn', 'mar', 'ith', 'ora', 'vald', 'eth', 'ka', 'rik', 'ben'];

export async function once(isSo: () => unknown): Promise<void> {
  while (!isSo()) await setTimeout(20);
}

/** A real session from this process. Close it. */
export async function comeOnline(
  realm: TestRealm,
  { token, characterId }: TestCharacter,
  cls: PlayerClass = 'warrior',
) {
  Object.assign(globalThis, { WebSocket });
  const session = new GameSession(token, characterId, cls, realm.url);
  await once(() => session.socialInfo);
  return session;
}

/** Up to 120 stored characters, the most experienced first. */
export function addCrowd(realm: TestRealm, count: number): (TestCharacter & { name: string; cls: PlayerClass })[] {
  return Array.from({ length: count }, (_, index) => {
    const name = FIRSTS[index % FIRSTS.length] + LASTS[(index + Math.floor(index / 60)) % LASTS.length];
    const cls = PLAYER_CLASSES[(index * 4) % PLAYER_CLASSES.length];
    const lifetimeXp = Math.round(3_000_000 * 0.93 ** index);
    const honours = {
      prestigeRank: Math.max(0, 3 - index),
      activeTitle: ['champion', null, 'veteran'][index % 7] ?? null,
    };
    const level = Math.min(MAX_LEVEL, levelForXp(lifetimeXp));
    return {
      ...realm.addCharacter(name, cls, { level, lifetimeXp, renown: 5 * (((index * 37) % 120) + 1), ...honours }),
      name,
      cls,
    };
  });
}
