// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function equipBagInSlot(..._: any[]): any {
  throw new Error('not built: equipBagInSlot');
}
export function unequipBagSlot(..._: any[]): any {
  throw new Error('not built: unequipBagSlot');
}
