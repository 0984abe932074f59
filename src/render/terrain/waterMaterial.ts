// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createWaterMaterial(..._: any[]): any {
  throw new Error('not built: createWaterMaterial');
}
/**
 * Throws whatever the arguments are, so a caller gets no value back.
 */
export function ensureWaterNormals(..._: any[]): any {
  throw new Error('not built: ensureWaterNormals');
}
