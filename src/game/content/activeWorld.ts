// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function activeWorld(..._: any[]): any {
  throw new Error('not built: activeWorld');
}
export function installWorld(..._: any[]): any {
  throw new Error('not built: installWorld');
}
export function zoneAt(..._: any[]): any {
  throw new Error('not built: zoneAt');
}
export function zoneContaining(..._: any[]): any {
  throw new Error('not built: zoneContaining');
}
export function zoneXBounds(..._: any[]): any {
  throw new Error('not built: zoneXBounds');
}
export function travelPortalsOf(..._: any[]): any {
  throw new Error('not built: travelPortalsOf');
}
export const worldPassages: any = {};
