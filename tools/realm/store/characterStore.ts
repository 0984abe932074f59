// The store as the running world sees it.
import { CUP_BOARD_ROWS } from '../../../src/game/content/contests/vcup';
import { sanitizeAppearance } from '../../../src/game/content/models/appearance';
import { refusals, suspendedUntil } from '../../../src/game/session/api/refusals';
import type { CharacterStore } from '../wire/characterStore';
import type { Account } from './accounts';
import { bankBonusOf } from './bankBonus';
import type { CharacterRow, Look } from './characters';
import type { Store } from './store';
import { recordIn } from './storedJson';

export function lookOf(character: CharacterRow): Look {
  const { skin, appearance, helmHidden } = recordIn(character.look) ?? {};
  return {
    skin: typeof skin === 'number' ? skin : 0,
    appearance: appearance ? sanitizeAppearance(appearance) : null,
    helmHidden: helmHidden === true,
  };
}

/** What a socket of an account is told that may not play; null for one that may. */
export function sentenceFor({ bannedAt, suspendedUntil: until }: Account, now: number): string | null {
  if (bannedAt !== null) return refusals.banned;
  return until !== null && until > now ? suspendedUntil(new Date(until)) : null;
}

/** `standIns`: outside accounts can be linked. */
export function characterStoreOf(store: Store, realm: string, standIns: boolean, now: () => number): CharacterStore {
  const { db, accounts, tokens, characters, boards, dueTimes, goods } = store;
  const belongingsOf: CharacterStore['belongingsOf'] = (accountId) => ({
    cosmetics: accounts.cosmeticsOf(accountId),
    bankBonus: bankBonusOf(store, accountId, standIns),
  });
  return {
    belongingsOf,

    admit(token, characterId) {
      const session = tokens.find('session', token);
      if (!session?.accountId) return refusals.notAuthenticated;
      const { accountId } = session;
      const account = accounts.byId(accountId);
      const character = characters.owned(accountId, characterId);
      if (character?.realm !== realm) return refusals.characterNotFound;
      const barred = account && sentenceFor(account, now());
      if (barred) return barred;
      if (character.mustRename) return refusals.renameFirst;
      const { skin, ...face } = lookOf(character);
      return {
        accountId,
        tokenId: String(session.id),
        characterId,
        name: character.name,
        cls: character.cls,
        // A damaged save goes on as the text that it is, to be refused. As null it would be taken for a new character.
        saved: recordIn(character.saved) ?? character.saved,
        // Only in the world is a skin changed, and there it has a catalogue, which the save knows.
        look: character.saved === null ? { skin, ...face } : face,
        barLayout: recordIn(character.barLayout),
        ...belongingsOf(accountId),
      };
    },

    rightsOf: (accountId) => accounts.rightsOf(accountId),

    save(list, changes) {
      db.transaction(() => {
        for (const { accountId, characterId, saved, barLayout, cosmetics } of list) {
          characters.save(characterId, saved, barLayout);
          accounts.setCosmetics(accountId, cosmetics);
        }
        goods.save(realm, changes);
      });
    },

    cupWinners: () => boards.cupWinners(realm, CUP_BOARD_ROWS),
    dueTimes: () => dueTimes.of(realm),
    saveDueTimes: (times) => dueTimes.replace(realm, times),
    grouped: () => characters.grouped(realm),
    noteGrouped: (ids) => characters.noteGrouped(realm, ids),
  };
}
