import type { Id } from '../../content/shared/constants';
import type { PlayerRecord } from './playerRecord';
import type { WorldContext } from './worldContext';

/** Names a character beyond his session, which an entity id does not. Offline there is only the one session. */
export function characterKey({ characterId, entityId }: PlayerRecord): string {
  return String(characterId ?? entityId);
}

/** Of one who is in the world. */
export function characterKeyOf({ players }: WorldContext, pid: Id): string {
  const player = players.get(pid);
  return player ? characterKey(player) : '';
}

/** Undefined while he isn't in the world. */
export function playerWithKey(ctx: WorldContext, key: string | undefined): PlayerRecord | undefined {
  for (const player of ctx.players.values()) if (characterKey(player) === key) return player;
  return undefined;
}
