// Client and realm must be built from the same tables. A hash of them goes with the greeting.
import { ownAbilityIds } from '../content/abilities/abilityDefs';
import { auraTraits } from '../content/abilities/auraKind';
import { itemDefs } from '../content/items/itemDefs';
import { mobTemplates } from '../content/zones/allMobs';
import { questDefs } from '../content/zones/allQuests';
import { npcDefs } from '../content/zones/allZones';
import { commandNames, commands } from '../sim/world/commands';
import { PROTOCOL_NUMBER } from './protocol';
import { sentReadings } from './selfReadings';
import { ownerFields, publicFields } from './unitFields';

/** 53 bits, as many as a number holds exactly, in base 36. */
export function hashString53(text: string, seed = 0): string {
  let low = 0xdeadbeef ^ seed;
  let high = 0x41c6ce57 ^ seed;
  for (let index = 0; index < text.length; index++) {
    low = Math.imul(low ^ text.charCodeAt(index), 2654435761);
    high = Math.imul(high ^ text.charCodeAt(index), 1597334677);
  }
  low = Math.imul(low ^ (low >>> 16), 2246822507) ^ Math.imul(high ^ (high >>> 13), 3266489909);
  high = Math.imul(high ^ (high >>> 16), 2246822507) ^ Math.imul(low ^ (low >>> 13), 3266489909);
  return (2 ** 32 * (high & 0x1fffff) + (low >>> 0)).toString(36);
}

export const WIRE_VERSION = hashString53(
  JSON.stringify([
    PROTOCOL_NUMBER,
    commandNames.map((name) => [name, commands[name].wire, commands[name].fields.map(([field]) => field)]),
    [publicFields, ownerFields, sentReadings].map((rows) => rows.map(({ name }) => name)),
    [ownAbilityIds, ...[auraTraits, itemDefs, mobTemplates, npcDefs, questDefs].map((table) => Object.keys(table))],
  ]),
);
