// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buildCampBraziers(..._: any[]): any {
  throw new Error('not built: buildCampBraziers');
}
