// What a sanctuary shows, worked out from the character's state alone. Mounts and spirits are kept alike.
import type { Kal7Album, Kal7AlbumAward } from '../../../game/content/kal7/collections/album';
import {
  KAL7_CONFIRMED_GRADE,
  KAL7_FUSION_COPIES,
  KAL7_HIGHEST_FUSED_GRADE,
  KAL7_MOST_FUSIONS,
  KAL7_PENDING_LIMITS,
  KAL7_SPIRIT_REPLICA,
  type Kal7GradeKey,
} from '../../../game/content/kal7/collections/grades';
import { type Kal7MountDef, kal7MountAlbum, kal7Mounts } from '../../../game/content/kal7/collections/mounts';
import {
  type Kal7SpiritDef,
  type Kal7SpiritSkill,
  kal7SpiritAlbum,
  kal7SpiritSkill,
  kal7Spirits,
} from '../../../game/content/kal7/collections/spirits';
import type { Kal7ArcRewards, Kal7SavedState } from '../../../game/content/kal7/playerState';
import type { Kal7StatBonuses } from '../../../game/content/kal7/statuses';
import { own } from '../../../game/content/shared/records';
import { isFusionLesson } from '../../../game/sim/kal7/campaign/lessons';

export type SanctuaryStatus = 'pending' | 'equipped' | 'owned' | 'discovered' | 'undiscovered';

export interface SanctuaryEntry {
  readonly id: string;
  readonly grade: number;
  readonly gradeKey: Kal7GradeKey;
  readonly status: SanctuaryStatus;
  /** Copies. */
  readonly count: number;
  /**
   * The id of the waiting find, not of the mount or spirit itself. If several finds of the same
   * entry wait, this is the first of them.
   */
  readonly pendingId?: string;
}

export interface SanctuaryTicket {
  readonly ticketId: string;
  readonly count: number;
  /** Only for a ticket whose finds may have to wait: how many more can. */
  readonly pendingCapacity?: number;
}

export interface SanctuaryCombination {
  /**
   * `grade` is that of the copies put in. `attempts` counts what the copies would pay for, while
   * `combineAllAttempts` is also cut by free waiting places and can be 0 when `canCombine` is
   * true.
   */
  readonly grade: number;
  readonly owned: number;
  readonly attempts: number;
  readonly combineAllAttempts: number;
  readonly canCombine: boolean;
  /** Its results may have to wait. */
  readonly reservesSlot: boolean;
}

export interface SanctuaryConfirmation {
  readonly pendingId: string;
  readonly id: string;
  readonly grade: number;
  readonly gradeKey: Kal7GradeKey;
  /** What a first discovery would add to the album. */
  readonly albumAward?: Kal7AlbumAward;
}

export interface SanctuaryView<Entry extends SanctuaryEntry = SanctuaryEntry> {
  /** No quest has taught the rituals yet: nothing can be summoned or fused. */
  readonly locked: boolean;
  readonly entries: readonly Entry[];
  readonly selected: Entry | undefined;
  readonly pendingCapacity: number;
  readonly tickets: readonly SanctuaryTicket[];
  readonly combinations: readonly SanctuaryCombination[];
  readonly confirmations: readonly SanctuaryConfirmation[];
  readonly album: {
    readonly discovered: number;
    readonly total: number;
    readonly current: Kal7StatBonuses;
    readonly maximum: Kal7StatBonuses;
  };
}

export type Kal7SpiritEntry = SanctuaryEntry & Pick<Kal7SpiritDef, 'stats'> & { readonly skill: Kal7SpiritSkill };
export type Kal7MountEntry = SanctuaryEntry & Pick<Kal7MountDef, 'stats'>;

/**
 * The shape that mounts and spirits are both brought into, so that one set of functions serves the
 * two. The optional fields stand for state the character may not have yet and are read as empty.
 */
interface Keeping<Def> {
  readonly table: readonly Def[];
  readonly album: Kal7Album;
  readonly owned?: Readonly<Record<string, number>>;
  readonly discovered?: readonly string[];
  readonly equipped?: string;
  /**
   * `id` names the waiting find and `entry` the row of `table` it would give, so two finds of the
   * same entry stay apart.
   */
  readonly pending: readonly { readonly id: string; readonly entry: string }[];
  /**
   * More than a label: it picks the pending limit and builds the `mount-ticket-` or
   * `spirit-ticket-` prefix and the `-summon` system name, so it has to match those keys.
   */
  readonly kind: 'mount' | 'spirit';
  /** The one that can find what has to be confirmed. */
  readonly waitingTicket: string;
  readonly rewards?: Kal7ArcRewards;
  /** Copies that a lesson has lent: it fuses these, whatever the grade. */
  readonly lentCopies?: number;
}

type Def = Pick<SanctuaryEntry, 'id' | 'grade' | 'gradeKey'>;

/**
 * The first match wins, so the order is the ranking. An equipped entry with another find of it
 * waiting is shown as `pending`, and a copy in hand hides the plain `discovered`.
 */
function statusOf(id: string, held: Keeping<Def>, isPending: boolean, count: number): SanctuaryStatus {
  if (isPending) return 'pending';
  if (held.equipped === id) return 'equipped';
  if (count > 0) return 'owned';
  return held.discovered?.includes(id) ? 'discovered' : 'undiscovered';
}

/**
 * Makes one row for each grade from 1 up to the highest that can be fused. Copies of different
 * entries count together: if a fusion took 4, then 3 of one and 6 of another in the same grade
 * make 9 owned and 2 attempts, with 1 left over.
 */
function combinationsOf(held: Keeping<Def>, pendingCapacity: number): SanctuaryCombination[] {
  return Array.from({ length: KAL7_HIGHEST_FUSED_GRADE }, (_, index) => {
    const grade = index + 1;
    const owned = held.table
      .filter((row) => row.grade === grade)
      .reduce((sum, { id }) => sum + (own(held.owned ?? {}, id) ?? 0), 0);
    const attempts = Math.floor(owned / KAL7_FUSION_COPIES);
    // The limit lies one below the confirmed grade, so copies of the grade just under it already
    // need a free waiting place, as do those above.
    const reservesSlot = grade >= KAL7_CONFIRMED_GRADE - 1;
    const possible = reservesSlot ? Math.min(attempts, pendingCapacity) : attempts;
    // Without `lentCopies`, as for mounts, this is false. When true it holds for each grade's row,
    // even one with no copies owned.
    const isLesson = (held.lentCopies ?? 0) >= KAL7_FUSION_COPIES;
    // Combining all is switched off, not cut down, once `attempts` passes the limit: with a limit
    // of 10, 10 attempts give up to 10, but 11 give 0. A lesson also sets it to 0, yet lets a
    // single fusion through without owned copies or a free place.
    return {
      grade,
      owned,
      attempts,
      reservesSlot,
      combineAllAttempts: isLesson || attempts > KAL7_MOST_FUSIONS ? 0 : possible,
      canCombine: isLesson || (attempts > 0 && (!reservesSlot || pendingCapacity > 0)),
    };
  });
}

/**
 * Builds the whole view for either kind. `entryOf` adds what only one kind has to the common
 * fields, and it runs for each row of the table, owned or not.
 */
function sanctuaryView<Row extends Def, Entry extends SanctuaryEntry>(
  held: Keeping<Row>,
  selectedId: string | undefined,
  entryOf: (row: Row, common: SanctuaryEntry) => Entry,
): SanctuaryView<Entry> {
  const { table, album, pending } = held;
  const entries = table.map((row) => {
    const { id, grade, gradeKey } = row;
    const count = own(held.owned ?? {}, id) ?? 0;
    const pendingId = pending.find(({ entry }) => entry === id)?.id;
    const status = statusOf(id, held, pendingId !== undefined, count);
    return entryOf(row, { id, grade, gradeKey, status, count, pendingId });
  });
  const byStatus = (status: SanctuaryStatus) => entries.find((entry) => entry.status === status);
  // The caller's choice comes first, but an id that isn't in the table falls through to the next
  // rule. Failing equipped, waiting and owned entries, the first row is taken, so `selected` is
  // undefined only when the table is empty.
  const selected =
    entries.find(({ id }) => id === selectedId) ??
    byStatus('equipped') ??
    byStatus('pending') ??
    entries.find(({ count }) => count > 0) ??
    entries[0];

  // Held at 0 because more finds may wait than the limit allows: a limit of 5 with 7 waiting would
  // otherwise give -2, which would reach the combine counts through `Math.min`.
  const pendingCapacity = Math.max(0, KAL7_PENDING_LIMITS[held.kind] - pending.length);
  // Drops spent tickets and those of the other kind. Spreading `false` adds no field, so
  // `pendingCapacity` is present only on the waiting ticket.
  const tickets = Object.entries(held.rewards?.tickets ?? {})
    .filter(([ticketId, count]) => count > 0 && ticketId.startsWith(`${held.kind}-ticket-`))
    .map(([ticketId, count]) => ({ ticketId, count, ...(ticketId === held.waitingTicket && { pendingCapacity }) }));

  const known = new Set(held.discovered);
  // A find whose entry isn't in the table is left out here, though it still took a place in
  // `pendingCapacity`. `known` doesn't change during the loop, so two finds of the same
  // undiscovered entry both show the album award.
  const confirmations = pending.flatMap(({ id: pendingId, entry }) => {
    const row = table.find(({ id }) => id === entry);
    if (!row) return [];
    const albumAward = known.has(entry) ? undefined : album.award(entry);
    return [{ pendingId, id: entry, grade: row.grade, gradeKey: row.gradeKey, albumAward }];
  });
  // Goes through the table instead of the saved list, so repeated or unknown ids there can't push
  // the album count above `total` or reach `bonuses`.
  const discovered = table.filter(({ id }) => known.has(id)).map(({ id }) => id);
  return {
    locked: !held.rewards?.systems?.includes(`${held.kind}-summon`),
    entries,
    selected,
    pendingCapacity,
    tickets,
    combinations: combinationsOf(held, pendingCapacity),
    confirmations,
    album: {
      discovered: discovered.length,
      total: table.length,
      current: album.bonuses(discovered),
      maximum: album.maximum,
    },
  };
}

export function kal7SpiritCodexView(state: Kal7SavedState, selectedId?: string): SanctuaryView<Kal7SpiritEntry> {
  const { kal7Spirits: spirits, kal7ArcRewards: rewards } = state;
  return sanctuaryView(
    {
      table: kal7Spirits,
      album: kal7SpiritAlbum,
      owned: spirits?.owned,
      discovered: spirits?.discovered,
      equipped: spirits?.equippedSpiritId,
      pending: (spirits?.pending ?? []).map(({ id, spiritId }) => ({ id, entry: spiritId })),
      kind: 'spirit',
      waitingTicket: 'spirit-ticket-sunset',
      rewards,
      lentCopies: isFusionLesson(state) ? rewards?.items?.[KAL7_SPIRIT_REPLICA] : 0,
    },
    selectedId,
    ({ id, stats }, common) => {
      const skill = kal7SpiritSkill(id);
      // A single spirit without a skill makes the whole view throw, since `entryOf` runs over the
      // full table and not just over what is owned.
      if (!skill) throw new Error(`Missing KAL7 special skill for spirit ${id}`);
      return { ...common, stats, skill };
    },
  );
}

/**
 * Passes no `lentCopies`, so a fusion lesson changes nothing among the mounts.
 */
export function kal7MountCodexView(state: Kal7SavedState, selectedId?: string): SanctuaryView<Kal7MountEntry> {
  const { kal7Mounts: mounts, kal7ArcRewards: rewards } = state;
  return sanctuaryView(
    {
      table: kal7Mounts,
      album: kal7MountAlbum,
      owned: mounts?.owned,
      discovered: mounts?.discovered,
      equipped: mounts?.equippedMountId,
      pending: (mounts?.pending ?? []).map(({ id, mountId }) => ({ id, entry: mountId })),
      kind: 'mount',
      waitingTicket: 'mount-ticket-twilight',
      rewards,
    },
    selectedId,
    ({ stats }, common) => ({ ...common, stats }),
  );
}
