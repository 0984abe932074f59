// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function startGather(..._: any[]): any {
  throw new Error('not built: startGather');
}
export function findToolNode(..._: any[]): any {
  throw new Error('not built: findToolNode');
}
export function completeGatherCast(..._: any[]): any {
  throw new Error('not built: completeGatherCast');
}
export function grantGatherYield(..._: any[]): any {
  throw new Error('not built: grantGatherYield');
}
