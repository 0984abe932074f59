// The line that the player's friends see in Discord.
import '../../language/en/desktop';
import { zoneAt } from '../../content/activeWorld';
import { INSTANCE_SPACE_FROM } from '../../content/instances/space';
import { contentText } from '../../language/contentText';
import { translate } from '../../language/translate';
import type { DiscordActivity } from '../../session/desktopBridge';
import { SETTINGS_CHANGE_EVENT } from '../../settings/settings';
import type { GameWorld } from '../../sim/world/gameWorld';

const MIN_SET_INTERVAL_MS = 15_000;
const FEED_PERIOD_MS = 1000;

export interface PresenceInput {
  /** The player's own choice. */
  enabled: boolean;
  inWorld: boolean;
  zoneId?: string | null;
  zoneName?: string | null;
  sessionStartSec: number;
}
export type PresenceDecision = null | { kind: 'clear' } | { kind: 'set'; activity: DiscordActivity };

export function createPresenceUpdater({ intervalMs = MIN_SET_INTERVAL_MS } = {}) {
  let shownZone: string | null = null;
  let setAt = Number.NEGATIVE_INFINITY;
  /** Something may still be shown from before. */
  let owesClear = true;
  const clear = (): PresenceDecision => {
    shownZone = null;
    return { kind: 'clear' };
  };
  return {
    update(now: number, { enabled, inWorld, zoneId, zoneName, sessionStartSec }: PresenceInput): PresenceDecision {
      if (!enabled) {
        if (!owesClear) return null;
        owesClear = false;
        return clear();
      }
      owesClear = true;
      if (!inWorld) return shownZone === null ? null : clear();
      if (!zoneId || !zoneName || zoneId === shownZone || now - setAt < intervalMs) return null;
      setAt = now;
      shownZone = zoneId;
      const details = translate('desktop.presence.exploring', { zone: zoneName });
      return { kind: 'set', activity: { details, timestamps: { start: sessionStartSec } } };
    },
  };
}

interface PresenceFeed {
  sink: (activity: DiscordActivity | null) => void;
  isEnabled: () => boolean;
  sessionStartSec: number;
}

let feed: PresenceFeed | null = null;
let updater = createPresenceUpdater();
let fedAt = Number.NEGATIVE_INFINITY;
let zone: { id: string; name: string } | null = null;

export function startPresenceFeed(given: PresenceFeed): void {
  feed = given;
  updater = createPresenceUpdater();
  let wasEnabled = given.isEnabled();
  // Switched off and on again between two looks, the shell has taken the line back all the same.
  addEventListener(SETTINGS_CHANGE_EVENT, () => {
    if (given.isEnabled() === wasEnabled) return;
    wasEnabled = !wasEnabled;
    updater = createPresenceUpdater();
  });
}

/** As often as the game likes; it does something once a second. */
export function updateRichPresence({ playerId, player }: GameWorld, now = Date.now()): void {
  if (!feed || now - fedAt < FEED_PERIOD_MS) return;
  fedAt = now;
  const inWorld = playerId > 0;
  if (!inWorld) zone = null;
  else if (player.pos.x <= INSTANCE_SPACE_FROM) {
    // Whoever is in a dungeon still counts as in the land that he came from.
    const { id } = zoneAt(player.pos.x, player.pos.z);
    if (id !== zone?.id) zone = { id, name: contentText({ kind: 'zone', id, field: 'name' }) };
  }
  const { sink, isEnabled, sessionStartSec } = feed;
  const seen = { enabled: isEnabled(), inWorld, zoneId: zone?.id, zoneName: zone?.name, sessionStartSec };
  const decision = updater.update(now, seen);
  if (decision) sink(decision.kind === 'set' ? decision.activity : null);
}
