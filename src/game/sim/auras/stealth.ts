// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function breakStealth(..._: any[]): any {
  throw new Error('not built: breakStealth');
}
export function breakGhostWolf(..._: any[]): any {
  throw new Error('not built: breakGhostWolf');
}
