// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function propAssetMeshes(..._: any[]): any {
  throw new Error('not built: propAssetMeshes');
}
export function propMaterial(..._: any[]): any {
  throw new Error('not built: propMaterial');
}
