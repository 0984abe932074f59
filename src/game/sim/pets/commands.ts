import { bagRef } from '../items/checks';
import { flag, key, oneOf, optional, text } from '../world/checks';
import { closed } from '../world/command';

export const petCommands = {
  petAttack: closed('pets', []),
  petTaunt: closed('pets', []),
  petSpecial: closed('pets', []),
  petWaterJet: closed('pets', []),
  healPet: closed('pets', []),
  abandonPet: closed('pets', []),
  setPetMode: closed('pets', [['mode', oneOf(['passive', 'defensive', 'aggressive'])]]),
  setPetAutoTaunt: closed('pets', [['on', flag]]),
  setPetAutoSpecial: closed('pets', [['on', flag]]),
  setPetAutoWaterJet: closed('pets', [['on', flag]]),
  renamePet: closed('pets', [['name', text]]),
  feedPet: closed('pets', [
    ['item', key],
    ['ref', optional(bagRef)],
  ]),
};
