// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function steerClickMove(..._: any[]): any {
  throw new Error('not built: steerClickMove');
}
export function startAttackMoveAt(..._: any[]): any {
  throw new Error('not built: startAttackMoveAt');
}
