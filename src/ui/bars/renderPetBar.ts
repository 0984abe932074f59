// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function renderPetBar(..._: any[]): any {
  return null;
}
