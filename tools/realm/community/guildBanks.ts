// The guilds' banks while the realm runs. A change waits here for the next save, which takes the member's purse and bags
// along, and whoever looks at the bank before that sees it already.
import { leadsOrOfficiates } from '../../../src/game/content/community/guilds';
import type { InventoryEntry } from '../../../src/game/content/items/item';
import type { GuildBankAccess, GuildBankState } from '../../../src/game/sim/economy/keeper';
import type { Goods, JournalRow } from '../store/goods';
import type { Resident } from './resident';

export class GuildBanks {
  private readonly open = new Map<number, GuildBankState>();
  private readonly changed = new Set<number>();
  private journal: JournalRow[] = [];

  constructor(private readonly store: Pick<Goods, 'guildBank'>) {}

  of(guildId: number): GuildBankState {
    let state = this.open.get(guildId);
    if (!state) {
      state = this.store.guildBank(guildId);
      this.open.set(guildId, state);
    }
    return state;
  }

  accessOf({ id, guildId, rank }: Resident): GuildBankAccess | null {
    if (guildId === null) return null;
    return {
      state: this.of(guildId),
      canEdit: leadsOrOfficiates(rank),
      record: (entry) => {
        this.changed.add(guildId);
        this.journal.push({ guildId, actorId: id, entry });
      },
    };
  }

  /** For the staff: empties a slot, as long as it holds that. Answers what has gone. */
  purge(guildId: number, slot: number, itemId: string): InventoryEntry | undefined {
    const { inventory } = this.of(guildId);
    if (inventory[slot]?.itemId !== itemId) return undefined;
    const [goods] = inventory.splice(slot, 1);
    this.changed.add(guildId);
    this.journal.push({ guildId, actorId: null, entry: { op: 'admin_purge', goods } });
    return goods;
  }

  isEmpty(guildId: number): boolean {
    const { inventory, treasury } = this.of(guildId);
    return inventory.length === 0 && treasury === 0;
  }

  /** What has to be saved since the last time. */
  takeChanges(): { guildBanks: [number, GuildBankState][]; journal: JournalRow[] } {
    const guildBanks = Array.from(this.changed, (id): [number, GuildBankState] => [id, this.of(id)]);
    const { journal } = this;
    this.changed.clear();
    this.journal = [];
    return { guildBanks, journal };
  }

  /** The guild is gone. */
  forget(guildId: number): void {
    this.open.delete(guildId);
  }
}
