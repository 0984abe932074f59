// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function talentText(..._: any[]): any {
  throw new Error('not built: talentText');
}
export function talentOptionDescription(..._: any[]): any {
  throw new Error('not built: talentOptionDescription');
}
