// How a test plays the second game on a realm.
import { profileWorldContent } from '../../../../src/game/content/kal7/arc/campaignWorld';
import type { PlayerClass } from '../../../../src/game/content/shared/constants';
import { SECOND_PROFILE } from '../../../../src/game/content/shared/profileClasses';
import { GameSession } from '../../../../src/game/session/gameSession';
import { kal7Rules } from '../../../../src/game/sim/kal7/kal7Rules';
import type { TestCharacter } from '../../testRealm';
import type { Player, Table } from '../testClients';

async function join(table: Table, character: TestCharacter, cls: PlayerClass): Promise<Player> {
  const { token, characterId } = character;
  const game = { rules: kal7Rules, world: profileWorldContent() };
  const seed = `page of ${characterId}`;
  const session = new GameSession(token, characterId, cls, table.realm.url, seed, SECOND_PROFILE, game);
  const player = table.follow(character, cls, session);
  await table.settle();
  await table.realm.running.realms.settled();
  await table.step(2);
  return player;
}

/** A new character, on an account of his own unless one is given. */
export function enterSecondGame(table: Table, name: string, cls: PlayerClass, owner?: number): Promise<Player> {
  const second = table.realm.running.realms.ofProfile(SECOND_PROFILE)?.name;
  return join(table, table.realm.addCharacter(name, cls, undefined, owner, second), cls);
}

export function rejoin(table: Table, { token, characterId, accountId, cls }: Player): Promise<Player> {
  return join(table, { token, characterId, accountId }, cls);
}
