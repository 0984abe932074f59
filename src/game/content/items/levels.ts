// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function itemSourceLevels(..._: any[]): any {
  throw new Error('not built: itemSourceLevels');
}
export function itemSourceLevel(..._: any[]): any {
  throw new Error('not built: itemSourceLevel');
}
export function itemLevel(..._: any[]): any {
  throw new Error('not built: itemLevel');
}
export function itemRequiredLevel(..._: any[]): any {
  throw new Error('not built: itemRequiredLevel');
}
export function meetsRequiredLevel(..._: any[]): any {
  throw new Error('not built: meetsRequiredLevel');
}
export function isRaidItem(..._: any[]): any {
  throw new Error('not built: isRaidItem');
}
