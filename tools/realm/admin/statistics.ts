// What the console reads about the realm itself. All of it is measured.
import type { OnlinePlayer, RealmHealth } from '../../../src/admin/records';
import { installWorld } from '../../../src/game/content/activeWorld';
import { profileClassOf } from '../../../src/game/content/shared/profileClasses';
import { refusals } from '../../../src/game/session/api/refusals';
import { placeOutside } from '../../../src/game/sim/instances/outside';
import { copiesOf, dayOf } from '../copies/copies';
import { Download } from '../download';
import type { Services } from '../routes/services';
import { isoTime } from '../store/adminHistory';
import { RESERVE_BYTES } from '../store/room';
import { recordIn } from '../store/storedJson';
import { AdminRefusal, adminRoute, idIn, pageOf } from './adminRoute';
import { locationOf } from './places';
import { USAGE_WINDOWS } from './usage';

const UNSTUCK_DAYS = { fewest: 1, usual: 30, most: 90 };
const UNSTUCK_ROWS = 50;
const HOTSPOTS = 10;

const HOUR_MS = 3_600_000;
/** A stop that every player notices. A single tick that comes a little late is made up for by the next. */
const NOTICED_MS = 250;

function healthOf({ settings, store, tickMeter, now }: Services): RealmHealth {
  const freeBytes = store.room.freeBytes();
  const day = copiesOf(settings.data).at(-1) ?? null;
  const worstMs = tickMeter.worst();
  // Today's may still be to come, and a realm that has just been opened has had no time to make one.
  const isCopied = day !== null && day >= dayOf(now() - 24 * HOUR_MS);
  return {
    disk: { isWell: freeBytes > RESERVE_BYTES, freeBytes: Number.isFinite(freeBytes) ? freeBytes : null },
    copy: { isWell: isCopied || process.uptime() * 1000 < HOUR_MS, day },
    tick: { isWell: worstMs < NOTICED_MS, worstMs },
  };
}

export const statisticsRoutes = [
  adminRoute('GET overview', 'overview.view', null, (call) => {
    const { store, realms, openPages } = call;
    return {
      health: healthOf(call),
      playersOnline: realms.onlineCount,
      accounts: store.db.count('SELECT count(*) AS count FROM accounts'),
      characters: store.db.count('SELECT count(*) AS count FROM characters'),
      openReports: store.playerReports.openCount(),
      uptimeSeconds: Math.floor(process.uptime()),
      memoryBytes: process.memoryUsage().rss,
      visitors: Array.from(openPages.visitorsByPage(), ([page, count]) => ({ page, count })),
      population: store.observations.populationByHour().map(({ at, players }) => ({ at: isoTime(at), players })),
      registrations: store.observations.registrationsByDay().map(({ at, accounts }) => ({ at: isoTime(at), accounts })),
    };
  }),

  adminRoute('GET online', 'online-players.view', null, ({ realms, now }): { players: OnlinePlayer[] } => ({
    players: realms.people.map(({ pid, accountId, viewer, enteredAtMs, savedAtMs }) => {
      // Each world has zones of its own.
      installWorld(viewer.ctx.worldContent);
      const { unit, record } = viewer;
      const { x, z } = unit.pos;
      const location = locationOf(unit.pos, placeOutside(viewer.ctx, unit));
      return {
        pid,
        accountId,
        name: record.name,
        class: profileClassOf(record.cls, viewer.ctx.gameProfile),
        level: unit.level,
        zone: location.zoneId,
        location,
        x,
        z,
        hp: Math.ceil(unit.hp),
        maxHp: unit.maxHp,
        sessionSeconds: Math.floor((now() - enteredAtMs) / 1000),
        lastSaveSecondsAgo: Math.floor((now() - savedAtMs) / 1000),
      };
    }),
  })),

  adminRoute('GET tick-perf', 'tick-perf.view', null, ({ tickMeter }) => tickMeter.report()),

  adminRoute('GET provider-usage', 'usage.view', null, ({ usage, holdings }) => ({
    usage: {
      windows: USAGE_WINDOWS.map(({ key, labelKey }) => ({ key, labelKey })),
      metrics: usage.metrics(),
      caches: [{ labelKey: 'usage.cacheHoldings', ...holdings.cache }],
    },
  })),

  adminRoute('GET bug-reports', 'bug-reports.view', null, ({ store, query }) => {
    const { page, limit, offset } = pageOf(query);
    const { rows, total } = store.bugReports.page(limit, offset);
    const told = rows.map(({ createdAt, meta, hasScreenshot, ...row }) => ({
      ...row,
      createdAt: isoTime(createdAt),
      meta: recordIn(meta),
      hasScreenshot: hasScreenshot === 1,
    }));
    return { rows: told, total, page, limit };
  }),

  adminRoute('GET bug-reports/:id/screenshot', 'bug-reports.view', null, ({ store, params }) => {
    const picture = store.bugReports.screenshotOf(idIn(params));
    if (!picture) throw new AdminRefusal(404, refusals.notFound);
    // Whatever a player has sent, it is never more than a picture.
    const headers = {
      'Content-Type': picture.type,
      'X-Content-Type-Options': 'nosniff',
      'Content-Security-Policy': 'sandbox',
    };
    return new Download(store.files.pathOf(picture.file), headers);
  }),

  adminRoute('GET unstuck-reports', 'unstuck-reports.view', null, ({ store, query }) => {
    const asked = Math.floor(Number(query.days)) || UNSTUCK_DAYS.usual;
    const days = Math.min(UNSTUCK_DAYS.most, Math.max(UNSTUCK_DAYS.fewest, asked));
    const limit = Math.min(UNSTUCK_ROWS, Math.max(1, Math.floor(Number(query.limit)) || UNSTUCK_ROWS));
    const beforeId = Number(query.beforeId) || Number.MAX_SAFE_INTEGER;
    const reports = store.observations.unstuckReports(days, limit, beforeId);
    return {
      days,
      reports: reports.map((report) => ({ ...report, createdAt: isoTime(report.createdAt) })),
      hotspots: store.observations
        .unstuckHotspots(days, HOTSPOTS)
        .map((spot) => ({ ...spot, lastAt: isoTime(spot.lastAt) })),
    };
  }),
];
