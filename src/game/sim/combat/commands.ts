import { command } from '../world/command';
import { releaseSpirit, resurrectAtCorpse, resurrectAtHealer } from './spirit';
import { startAutoAttack, stopAutoAttack } from './swings';

export const combatCommands = {
  startAutoAttack: command([], startAutoAttack),
  stopAutoAttack: command([], stopAutoAttack),
  releaseSpirit: command([], releaseSpirit, { once: true }),
  resurrectAtCorpse: command([], resurrectAtCorpse, { once: true }),
  resurrectAtHealer: command([], resurrectAtHealer, { once: true }),
};
