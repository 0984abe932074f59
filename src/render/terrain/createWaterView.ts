// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createWaterView(..._: any[]): any {
  throw new Error('not built: createWaterView');
}
