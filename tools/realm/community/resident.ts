// A character in the world, as the community sees him.
import { zoneAt } from '../../../src/game/content/activeWorld';
import type { GuildRank } from '../../../src/game/content/community/guilds';
import { dungeonAtX, isInstanceSpace } from '../../../src/game/content/instances/space';
import { placeOutside } from '../../../src/game/sim/instances/outside';
import type { PresenceStatus, SocialInfo, Whereabouts } from '../../../src/game/sim/social/socialInfo';
import type { Viewer } from '../../../src/game/sim/world/viewer';

/** Places are passed on no finer than this, so that somebody who shuffles about is no news. */
const MAP_GRID = 8; // yards

export type Lists = Omit<SocialInfo, 'guild'>;

export interface Resident extends Viewer {
  /** His character's. */
  readonly id: number;
  readonly accountId: number;
  /** These three follow the store, for what is asked too often to ask it. */
  guildId: number | null;
  rank: GuildRank;
  friendIds: ReadonlySet<number>;
  /** What the others have been told of him. */
  shown: Whereabouts;
  /** Of each of his lists, the names that he was last sent. */
  readonly told: Partial<Record<keyof Lists, string>>;
  /** News of others that waits for his turn, by their names. */
  readonly unsent: Map<string, Partial<Whereabouts>>;
  invitation: { guildId: number; inviterId: number; lapsesAtMs: number } | null;
}

function statusOf({ unit: { dead, inCombat, afk, pos }, record }: Viewer): PresenceStatus {
  // His body stays for a while, but nobody would answer.
  if (record.connectionLost) return 'afk';
  if (dead) return 'dead';
  if (inCombat) return 'combat';
  if (afk) return 'afk';
  return isInstanceSpace(pos.x) ? 'dungeon' : 'online';
}

export function whereaboutsOf(viewer: Viewer, lastLogin: number | null): Whereabouts {
  const { ctx, unit, record } = viewer;
  const { x, z } = placeOutside(ctx, unit);
  const rough = (yards: number) => Math.round(yards / MAP_GRID) * MAP_GRID;
  return {
    level: unit.level,
    online: true,
    status: statusOf(viewer),
    zone: dungeonAtX(unit.pos.x)?.name ?? zoneAt(x, z).name,
    x: rough(x),
    z: rough(z),
    activeTitle: record.activeTitle,
    lastLogin,
  };
}

export const OFFLINE = { online: false, status: null, zone: '', x: 0, z: 0 } as const;
