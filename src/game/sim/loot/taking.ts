// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function lootRights(..._: any[]): any {
  throw new Error('not built: lootRights');
}
export function lootCorpse(..._: any[]): any {
  throw new Error('not built: lootCorpse');
}
export function harvestCorpse(..._: any[]): any {
  throw new Error('not built: harvestCorpse');
}
