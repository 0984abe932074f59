// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function itemTooltip(..._: any[]): any {
  throw new Error('not built: itemTooltip');
}
export function itemCompareDeltas(..._: any[]): any {
  throw new Error('not built: itemCompareDeltas');
}
