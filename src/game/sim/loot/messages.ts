export const lootMessages = {
  lootedMoney: 'You loot {money}.',
  receivedMoney: 'You receive {money}.',
  noPermission: "You don't have permission to loot that.",
  nothingToHarvest: 'That corpse has nothing to harvest.',
  alreadyHarvested: 'This corpse has already been harvested.',
  nothingSelected: 'Nothing you selected can be harvested from that corpse.',
  cannotTakeYet: 'You cannot take the {item} yet.',
  offersNothing: '{item} offers nothing more.',
  haveEnough: 'You have enough of those.',
} as const;
