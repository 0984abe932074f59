// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function solveGroundMove(..._: any[]): any {
  throw new Error('not built: solveGroundMove');
}
export function settleOnSlope(..._: any[]): any {
  throw new Error('not built: settleOnSlope');
}
