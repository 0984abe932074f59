import { key, listOf, number, oneOf, optional } from '../world/checks';
import { command } from '../world/command';
import { harvestCorpse } from './harvest';
import { interactWithObject, pickUpGroundObject } from './objects';
import { assignMasterLootItem, chooseLootRoll, LOOT_CHOICES } from './rolls';
import { autoLoot, lootCorpse } from './taking';

const ROLL = ['roll', number] as const;

export const lootCommands = {
  interact: command([], interactWithObject, { once: true }),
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
  submitLootRoll: command([ROLL, ['choice', oneOf(LOOT_CHOICES)]], chooseLootRoll, { quiet: true }),
  assignMasterLoot: command([ROLL, ['pids', listOf(number)]], assignMasterLootItem, { quiet: true }),
};
