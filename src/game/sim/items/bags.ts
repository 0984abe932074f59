// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function addItem(..._: any[]): any {
  throw new Error('not built: addItem');
}
export function addItemInstance(..._: any[]): any {
  throw new Error('not built: addItemInstance');
}
export function canAddItem(..._: any[]): any {
  throw new Error('not built: canAddItem');
}
export function countItem(..._: any[]): any {
  throw new Error('not built: countItem');
}
export function countFungibleItem(..._: any[]): any {
  throw new Error('not built: countFungibleItem');
}
export function countEnchantableItem(..._: any[]): any {
  throw new Error('not built: countEnchantableItem');
}
export function removeItem(..._: any[]): any {
  throw new Error('not built: removeItem');
}
export function removeFungibleItem(..._: any[]): any {
  throw new Error('not built: removeFungibleItem');
}
export function removeEnchantableItem(..._: any[]): any {
  throw new Error('not built: removeEnchantableItem');
}
export function keepLastTest(..._: any[]): any {
  throw new Error('not built: keepLastTest');
}
export function sortInventory(..._: any[]): any {
  throw new Error('not built: sortInventory');
}
export function discardItem(..._: any[]): any {
  throw new Error('not built: discardItem');
}
