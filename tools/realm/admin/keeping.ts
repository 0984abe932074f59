// All that watches over a running realm for its staff, joined, with what it does by itself every second.
import type { WorldEvent } from '../../../src/game/sim/world/worldEvent';
import type { Services } from '../routes/services';
import type { Store } from '../store/store';
import type { LiveRealm, LiveRealmOptions } from '../wire/liveRealm';
import { Brands } from './brands';
import { Detective } from './detective';
import { areaOf } from './places';
import { TickMeter } from './tickMeter';
import { Usage } from './usage';
import { Warden } from './warden';

const HOT_CELL = 10; // yards
const ENDED = ['completed', 'cancelled', 'failed'];
const MINUTE = 60; // beats
const DAY = 24 * 60 * MINUTE;

export interface Keeping extends Pick<Services, 'warden' | 'brands' | 'detective' | 'tickMeter' | 'usage'> {
  /** What a live realm must be told of. */
  hooksOf(live: () => LiveRealm): Pick<LiveRealmOptions, 'admitSpeech' | 'admitName' | 'onCommand' | 'onWatch'>;
  hear(live: LiveRealm, events: readonly WorldEvent[]): void;
  /** Every second, within a tick. */
  beat(): void;
}

export function openKeeping(store: Store, realms: () => readonly LiveRealm[], now: () => number): Keeping {
  const warden = new Warden({ store, now });
  const brands = new Brands(store, realms);
  const detective = new Detective(store.detectionVersions, now);
  const tickMeter = new TickMeter();
  const usage = new Usage(now);
  usage.expect('mail');
  let beats = 0;

  function noteUnstuck(live: LiveRealm, event: WorldEvent & { type: 'unstuck' }): void {
    const record = live.world.ctx.players.get(event.pid ?? 0);
    const pos = event.origin ?? live.world.ctx.entities.get(event.pid ?? 0)?.pos;
    const accountId = live.accountOf(event.pid ?? 0);
    if (!record || !pos || accountId === undefined) return;
    const { area, local } = areaOf(pos);
    const y = 'y' in pos ? Number(pos.y) : 0;
    const cell = [area.id, ...[local.x, local.z].map((at) => Math.floor(at / HOT_CELL))].join();
    store.observations.noteUnstuck({
      accountId,
      name: record.name,
      outcome: event.phase,
      reason: event.reason ?? '',
      area,
      cell,
      place: { localX: local.x, localY: y, localZ: local.z, x: pos.x, y, z: pos.z },
    });
  }

  return {
    warden,
    brands,
    detective,
    tickMeter,
    usage,
    hooksOf: (live) => ({
      admitSpeech: (...said) => warden.admitSpeech(live(), ...said),
      admitName: (name) => warden.allowsName(name),
      onCommand: (presence, ok) => detective.hear(presence, ok),
      onWatch: (watcher, { accountId, viewer }) =>
        store.adminHistory.add({
          adminId: watcher.accountId,
          action: 'spectate',
          accountId,
          subject: viewer.record.name,
        }),
    }),
    hear(live, events) {
      for (const event of events) if (event.type === 'unstuck' && ENDED.includes(event.phase)) noteUnstuck(live, event);
    },
    beat() {
      brands.beat();
      store.files.clearLoose();
      if (beats % MINUTE === 0) {
        detective.beat();
        store.observations.countPlayers(realms().reduce((sum, live) => sum + live.onlineCount, 0));
      }
      if (beats % DAY === 0) {
        store.observations.forgetOld();
        store.perfReports.forgetOld();
      }
      beats++;
    },
  };
}
