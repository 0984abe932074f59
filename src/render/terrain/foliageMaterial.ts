// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function convertFoliageMaterial(..._: any[]): any {
  // Every call ends here, whatever it is given, so no material ever comes back.
  throw new Error('not built: convertFoliageMaterial');
}
export function patchWindSway(..._: any[]): any {
  throw new Error('not built: patchWindSway');
}
