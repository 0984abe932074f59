// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildGatherNodes(..._: any[]): any {
  throw new Error('not built: buildGatherNodes');
}
