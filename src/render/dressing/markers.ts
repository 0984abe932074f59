// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function worldAmbientPoints(..._: any[]): any {
  throw new Error('not built: worldAmbientPoints');
}
export function buildTravelPortalVfx(..._: any[]): any {
  throw new Error('not built: buildTravelPortalVfx');
}
