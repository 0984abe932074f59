// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const itemSetDefs: any = {};
export function setBonusTotals(..._: any[]): any {
  throw new Error('not built: setBonusTotals');
}
export function warfareSetBonuses(..._: any[]): any {
  throw new Error('not built: warfareSetBonuses');
}
