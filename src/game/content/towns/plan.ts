// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function rotateOffset(..._: any[]): any {
  throw new Error('not built: rotateOffset');
}
export function pointAtBearing(..._: any[]): any {
  throw new Error('not built: pointAtBearing');
}
export function bearingTo(..._: any[]): any {
  throw new Error('not built: bearingTo');
}
export function segmentFootprint(..._: any[]): any {
  throw new Error('not built: segmentFootprint');
}
export function gateOnCircle(..._: any[]): any {
  throw new Error('not built: gateOnCircle');
}
export function deepFreeze(..._: any[]): any {
  throw new Error('not built: deepFreeze');
}
