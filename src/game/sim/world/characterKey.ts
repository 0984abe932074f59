import type { PlayerRecord } from './playerRecord';
import type { WorldContext } from './worldContext';

/** Names a character beyond his session, which an entity id does not. Offline there is only the one session. */
export function characterKey({ characterId, entityId }: PlayerRecord): string {
  return String(characterId ?? entityId);
}

/** Undefined while he isn't in the world. */
export function playerWithKey(ctx: WorldContext, key: string | undefined): PlayerRecord | undefined {
  for (const player of ctx.players.values()) if (characterKey(player) === key) return player;
  return undefined;
}
