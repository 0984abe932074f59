// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function calmWander(..._: any[]): any {
  throw new Error('not built: calmWander');
}
