// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function runAssetGroupWarmers(..._: any[]): any {
  throw new Error('not built: runAssetGroupWarmers');
}
export function runAllAssetGroups(..._: any[]): any {
  throw new Error('not built: runAllAssetGroups');
}
