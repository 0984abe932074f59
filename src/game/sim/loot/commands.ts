import { key, listOf, number, oneOf, optional } from '../world/checks';
import { closed, command } from '../world/command';
import { harvestCorpse } from './harvest';
import { interactWithObject, pickUpGroundObject } from './objects';
import { autoLoot, lootCorpse } from './taking';

export const lootCommands = {
  interact: command([], interactWithObject),
  pickUpObject: command([['id', number]], pickUpGroundObject),
  lootCorpse: command([['id', number]], lootCorpse),
  autoLoot: command([['id', number]], autoLoot, { quiet: true }),
  harvestCorpse: command(
    [
      ['id', number],
      ['components', optional(listOf(key))],
    ],
    harvestCorpse,
  ),
  submitLootRoll: closed('lootRolls', [
    ['roll', number],
    ['choice', oneOf(['need', 'greed', 'pass'])],
  ]),
  assignMasterLoot: closed('lootRolls', [
    ['roll', number],
    ['pids', listOf(number)],
  ]),
};
