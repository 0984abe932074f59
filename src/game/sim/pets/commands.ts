import { PET_MODES } from '../../content/pets/petTraits';
import { bagRef } from '../items/checks';
import { flag, key, oneOf, optional, text } from '../world/checks';
import { command } from '../world/command';
import { abandonPet, channelDemonHeal, feedPet, renamePet } from './care';
import {
  petAttackCommand,
  petSpecialCommand,
  petTauntCommand,
  petWaterJetCommand,
  setPetAutoSpecial,
  setPetAutoTaunt,
  setPetAutoWaterJet,
  setPetStance,
} from './orders';

/** These keys are hammered in a fight: a pet that can't just now says nothing of it. */
const order = { quiet: true } as const;

export const petCommands = {
  petAttack: command([], petAttackCommand, order),
  petTaunt: command([], petTauntCommand, order),
  petSpecial: command([], petSpecialCommand, order),
  petWaterJet: command([], petWaterJetCommand, order),
  healPet: command([], channelDemonHeal),
  abandonPet: command([], abandonPet),
  setPetMode: command([['mode', oneOf(PET_MODES)]], setPetStance),
  setPetAutoTaunt: command([['on', flag]], setPetAutoTaunt),
  setPetAutoSpecial: command([['on', flag]], setPetAutoSpecial),
  setPetAutoWaterJet: command([['on', flag]], setPetAutoWaterJet),
  renamePet: command([['name', text]], renamePet),
  feedPet: command(
    [
      ['item', key],
      ['ref', optional(bagRef)],
    ],
    (ctx, pid, item, ref) => feedPet(ctx, pid, item, ref?.slotIndex),
  ),
};
