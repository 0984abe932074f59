// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function saveLoadout(..._: any[]): any {
  throw new Error('not built: saveLoadout');
}
export function applyLoadout(..._: any[]): any {
  throw new Error('not built: applyLoadout');
}
export function deleteLoadout(..._: any[]): any {
  throw new Error('not built: deleteLoadout');
}
