// Who is looking, and at which world.
import type { AccountAdmin, PlayerRecord } from './playerRecord';
import type { Viewer } from './viewer';
import type { SeatConfig } from './worldContext';

const configs = new WeakMap<PlayerRecord, SeatConfig>();

/** The world's configuration as if it had been made for him. */
function seatConfig({ ctx, record }: Viewer): SeatConfig {
  // A world that nobody plays in the page has no primary player to speak of.
  if (!record) return ctx.cfg as SeatConfig;
  const cfg = configs.get(record) ?? { ...ctx.cfg, playerClass: record.cls, playerName: record.name };
  if (!configs.has(record)) configs.set(record, cfg);
  return cfg;
}

export const playerReadings = {
  playerId: ({ pid }: Viewer) => pid,
  player: ({ unit }: Viewer) => unit,
  entities: ({ ctx }: Viewer) => ctx.entities,
  cfg: seatConfig,
  /** The world's clock in seconds: what every `…Until` is compared with. */
  time: ({ ctx }: Viewer) => ctx.time,
  tickCount: ({ ctx }: Viewer) => ctx.tickCount,
  realm: (_: Viewer) => 'Offline',
  devCommandsAvailable: (_: Viewer) => false,
  accountAdmin: (_: Viewer): AccountAdmin | null => null,
  accountCosmetics: ({ record }: Viewer) => record.accountCosmetics,
  playtimeSeconds: ({ record }: Viewer) => record.playtimeSeconds,
};

export const playerQueries = {
  /** Offline the bars live in the browser's storage; what was saved here is handed back once. */
  takeActionBarLayoutRestore: ({ record }: Viewer): unknown => {
    const layout = record.actionBarLayout;
    record.actionBarLayout = undefined;
    return layout;
  },
};
