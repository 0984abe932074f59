// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function ringWallSegments(..._: any[]): any {
  throw new Error('not built: ringWallSegments');
}
export function eastbrookWallSegments(..._: any[]): any {
  throw new Error('not built: eastbrookWallSegments');
}
export function withGateArch(..._: any[]): any {
  throw new Error('not built: withGateArch');
}
