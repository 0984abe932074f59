// A party ends with its world. Whoever was in one when the realm went down, or was killed, is told when he comes back.
import { announce } from '../../../src/game/sim/groups/announcing';
import { groupMessages } from '../../../src/game/sim/groups/messages';
import type { Viewer } from '../../../src/game/sim/world/viewer';
import type { WorldContext } from '../../../src/game/sim/world/worldContext';
import type { CharacterStore } from './characterStore';

export class EndedParties {
  /** Characters who haven't been back since. */
  private readonly untold: Set<number>;
  /** Characters whose parties went on, or ended, without them. */
  private readonly missed = new Set<number>();
  private noted: string;

  constructor(
    private readonly ctx: WorldContext,
    private readonly store: CharacterStore,
  ) {
    const grouped = store.grouped();
    this.untold = new Set(grouped);
    this.noted = grouped.join();
  }

  /** He is about to leave the world with his line cut, and won't hear what the others are told of it. */
  miss({ pid, record }: Viewer): void {
    if (this.ctx.party.partyByPid.has(pid)) this.missed.add(record.characterId ?? 0);
  }

  welcome({ pid, record }: Viewer): void {
    const { characterId = 0, name } = record;
    if (this.untold.delete(characterId)) announce(this.ctx, [pid], groupMessages.disbanded);
    if (this.missed.delete(characterId)) announce(this.ctx, [pid], groupMessages.hasLeft, { player: name });
  }

  /** Notes who would have to be told if the realm ended now. */
  note(): void {
    const { party, players } = this.ctx;
    const grouped = new Set(this.untold);
    for (const pid of party.partyByPid.keys()) {
      const { characterId } = players.get(pid) ?? {};
      if (characterId) grouped.add(characterId);
    }
    const ids = [...grouped].sort((a, b) => a - b);
    if (ids.join() === this.noted) return;
    this.store.noteGrouped(ids);
    this.noted = ids.join();
  }
}
