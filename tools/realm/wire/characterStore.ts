// All that the running world asks of the database.
import type { ModularAppearance } from '../../../src/game/content/models/appearance';
import type { PlayerClass } from '../../../src/game/content/shared/constants';
import type { DueTimes } from '../../../src/game/sim/mobs/dueTimes';
import type { SavedCharacter } from '../../../src/game/sim/saving/savedCharacter';
import type { AccountAdmin, AccountCosmetics, BankBonusSource } from '../../../src/game/sim/world/playerRecord';
import type { ValeCupInfo } from '../../../src/game/sim/world/views';
import type { GoodsChanges } from '../store/goods';

/** A character whom the bearer of a token may play. */
export interface Admission {
  accountId: number;
  /** Tells one sign-in of the account from another; never the token itself. */
  tokenId: string;
  characterId: number;
  name: string;
  cls: PlayerClass;
  /** What `saveCharacter` gave last. Null: he has never entered, and begins as every new character does. */
  saved: unknown;
  /** As chosen on the start screens. It holds over the save, so that a redesign needn't touch that. */
  look: { skin?: number; appearance?: ModularAppearance | null; helmHidden?: boolean };
  barLayout: object | null;
  cosmetics: AccountCosmetics;
  bankBonus: BankBonusSource[];
}

export interface CharacterSave {
  accountId: number;
  characterId: number;
  saved: SavedCharacter;
  barLayout: object | null;
  cosmetics: AccountCosmetics;
}

/** What belongs to the account, and to each of its characters through it. */
export type Belongings = Pick<Admission, 'cosmetics' | 'bankBonus'>;

export interface CharacterStore {
  /** Or the reason why not, which the client is told: "not authenticated", "character not found" … */
  admit(token: string, characterId: number): Admission | string;
  belongingsOf(accountId: number): Belongings;
  /** As they are now, not as they were when he entered. */
  rightsOf(accountId: number): AccountAdmin | null;
  /** All of it or nothing, and lasting when it returns. Throws when it can't. */
  save(characters: readonly CharacterSave[], goods: GoodsChanges): void;
  /** Of the ball game, the best first. */
  cupWinners(): ValeCupInfo['board'];
  /** As last saved, less the time that has passed since. */
  dueTimes(): DueTimes;
  saveDueTimes(times: DueTimes): void;
  /** Characters who were in a party when the realm was last heard of, and don't know yet that it has ended. */
  grouped(): number[];
  noteGrouped(characterIds: readonly number[]): void;
}
