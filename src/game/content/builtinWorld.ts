// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const builtinWorld: any = {};
export const worldBounds: any = {};
export const centreZones: any = {};
export const sideZones: any = {};
export function npcIndex(..._: any[]): any {
  throw new Error('not built: npcIndex');
}
