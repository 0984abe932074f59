// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyWorldMaterialPatch(..._: any[]): any {
  throw new Error('not built: applyWorldMaterialPatch');
}
export function patchZoneHaze(..._: any[]): any {
  throw new Error('not built: patchZoneHaze');
}
