// Who won't hear from whom. The lists are a realm's, which lays them into the records; in a world of its own they are empty.
import type { Id } from '../../content/shared/constants';
import type { WorldContext } from '../world/worldContext';

/** Character ids. */
export interface Shunned {
  ignored: ReadonlySet<number>;
  blocked: ReadonlySet<number>;
}

function isListed(ctx: WorldContext, list: keyof Shunned, pid: Id, otherPid: Id): boolean {
  const characterId = ctx.players.get(otherPid)?.characterId;
  return characterId !== undefined && ctx.players.get(pid)?.shunned?.[list].has(characterId) === true;
}

/** For a request that outlasts its sender's session, and so knows him by his `characterKey`. */
export function hasBlockedKey({ shunned }: { shunned?: Shunned }, senderKey: string): boolean {
  return shunned?.blocked.has(Number(senderKey)) === true;
}

/** Every whisper, invitation and request asks this. The sender isn't told: for him it looks as if it had gone out. */
export function hasBlocked(ctx: WorldContext, pid: Id, senderPid: Id): boolean {
  return isListed(ctx, 'blocked', pid, senderPid);
}

/** What is said in a channel. */
export function isDeafTo(ctx: WorldContext, pid: Id, speakerPid: Id): boolean {
  return isListed(ctx, 'ignored', pid, speakerPid) || hasBlocked(ctx, pid, speakerPid);
}
