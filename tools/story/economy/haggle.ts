import { expect } from 'vitest';
import { revertGuildBankJournal } from '../../../src/game/sim/economy/guildBank';
import { Bazaar } from './bazaar';

/** After each step all that there was is still there; and undoing a guild's whole journal gives its empty bank. */
export function haggle(seed: number, steps: number): Bazaar {
  const bazaar = new Bazaar(seed);
  for (let step = 0; step < steps; step++) {
    const fault = bazaar.step();
    if (fault) expect.unreachable(`seed ${seed}, step ${step}: ${fault}`);
  }
  for (const { state, journal } of bazaar.guilds) {
    revertGuildBankJournal(state, journal);
    expect(state).toEqual({ inventory: [], purchasedSlots: 0, treasury: 0 });
  }
  return bazaar;
}
