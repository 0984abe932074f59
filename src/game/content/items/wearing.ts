// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const classGroups: any = {};
export function canClassUseItem(..._: any[]): any {
  throw new Error('not built: canClassUseItem');
}
export function canEquipInSlot(..._: any[]): any {
  throw new Error('not built: canEquipInSlot');
}
export function canDualWield(..._: any[]): any {
  throw new Error('not built: canDualWield');
}
export function canPairTwoHanders(..._: any[]): any {
  throw new Error('not built: canPairTwoHanders');
}
export function weaponHandKind(..._: any[]): any {
  throw new Error('not built: weaponHandKind');
}
export function handSlotToClear(..._: any[]): any {
  throw new Error('not built: handSlotToClear');
}
export function findUniqueEquipConflict(..._: any[]): any {
  throw new Error('not built: findUniqueEquipConflict');
}
