// What a character has earned last, and how rare each deed is.
import { setImmediate } from 'node:timers/promises';
import * as v from 'valibot';
import { deedTable } from '../../../src/game/content/deeds/deedTable';
import { pagesHolding, type RelicKind, relicPagesById } from '../../../src/game/content/deeds/relics';
import { isRecord, own } from '../../../src/game/content/shared/records';
import type { Store } from '../store/store';
import { recordIn } from '../store/storedJson';
import { ownCharacter } from './characters';
import { openRoute, route } from './route';

const RECENT = 8;
const FRESH_MS = 5 * 60_000;
const SLICE = 50; // characters; the world's ticks go on between two

interface Rarity {
  at: number;
  shares: Promise<Record<string, number>>;
}
const rarities = new WeakMap<Store, Rarity>();

const earnedIn = (saved: Record<string, unknown> | null): string[] =>
  isRecord(saved?.deedsEarned) ? Object.keys(saved.deedsEarned).filter((id) => own(deedTable, id)) : [];

/** As the reliquary asks for them. */
function filledIn(saved: Record<string, unknown> | null): string[] {
  const pages = isRecord(saved?.reliquary) ? saved.reliquary.illuminatedPages : null;
  return Array.isArray(pages) ? pages.filter((id) => own(relicPagesById, id)).map((id) => `page:${id}`) : [];
}

/** Finds and marks by their kind and id. Who else owns a mount or a skin his save alone doesn't tell. */
function relicsIn(saved: Record<string, unknown> | null): string[] {
  const { deedStats, reliquary } = saved ?? {};
  const named = (kind: RelicKind, ids: unknown) =>
    Array.isArray(ids) ? ids.filter((id) => pagesHolding(kind, id).length > 0).map((id) => `${kind}:${id}`) : [];
  return [
    ...named('item', isRecord(deedStats) && deedStats.itemsDiscovered),
    ...named('mark', isRecord(reliquary) && reliquary.marks),
  ];
}

/** By deed, and by page and relic of the reliquary, the part of all characters that have it. The second game has none. */
async function countShares({ db }: Store): Promise<Record<string, number>> {
  const counts = new Map<string, number>();
  let total = 0;
  for (let last = 0; ; await setImmediate()) {
    const slice = db.all<{ id: number; saved: string | null }>(
      `SELECT id, saved FROM characters JOIN realms ON realms.name = realm AND profile = 'qel-classic'
       WHERE id > ? ORDER BY id LIMIT ?`,
      last,
      SLICE,
    );
    total += slice.length;
    for (const { saved } of slice) {
      const record = recordIn(saved);
      for (const id of [...earnedIn(record), ...filledIn(record), ...relicsIn(record)])
        counts.set(id, (counts.get(id) ?? 0) + 1);
    }
    if (slice.length < SLICE) return Object.fromEntries([...counts].map(([id, count]) => [id, count / total]));
    last = slice[slice.length - 1].id;
  }
}

export const deedRoutes = [
  route('GET characters/:id/deeds-recent', null, (call) => {
    const { id, saved } = ownCharacter(call, call.params.id);
    const live = call.realms.holding(id);
    const playing = live?.world.ctx.players.get(live.pidOf(id) ?? -1);
    const earned = playing ? [...playing.deedsEarned.keys()] : earnedIn(recordIn(saved));
    return { deeds: earned.slice(-RECENT).reverse() };
  }),

  route('GET account/deed-broadcasts', null, ({ account, store }) => {
    return { on: store.profiles.of(account.id).tellsDeeds === 1 };
  }),

  route('POST account/deed-broadcasts', { on: v.boolean() }, ({ account, store, body: { on } }) => {
    store.profiles.change(account.id, { tellsDeeds: on ? 1 : 0 });
    return { on };
  }),

  openRoute('GET deeds/rarity', null, async ({ store, now }) => {
    let rarity = rarities.get(store);
    if (!rarity || now() - rarity.at > FRESH_MS) {
      rarity = { at: now(), shares: countShares(store) };
      rarities.set(store, rarity);
      // A failure isn't kept: whoever asks next has it counted again.
      rarity.shares.catch(() => rarities.delete(store));
    }
    return { deeds: await rarity.shares };
  }),
];
