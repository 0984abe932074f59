// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function hasLineOfSight(..._: any[]): any {
  throw new Error('not built: hasLineOfSight');
}
export function hasLineOfSightBetween(..._: any[]): any {
  throw new Error('not built: hasLineOfSightBetween');
}
export function pointBlocksSight(..._: any[]): any {
  throw new Error('not built: pointBlocksSight');
}
