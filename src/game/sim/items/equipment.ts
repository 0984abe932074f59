// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function equipInventoryItem(..._: any[]): any {
  throw new Error('not built: equipInventoryItem');
}
export function unequipItem(..._: any[]): any {
  throw new Error('not built: unequipItem');
}
export function defaultEquipSlot(..._: any[]): any {
  throw new Error('not built: defaultEquipSlot');
}
export function maybeAutoEquip(..._: any[]): any {
  throw new Error('not built: maybeAutoEquip');
}
export function revalidateOffhandForSpec(..._: any[]): any {
  throw new Error('not built: revalidateOffhandForSpec');
}
