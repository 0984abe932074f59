// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function itemStatBudget(..._: any[]): any {
  throw new Error('not built: itemStatBudget');
}
export function makeHeroicVariant(..._: any[]): any {
  throw new Error('not built: makeHeroicVariant');
}
export function buildHeroicLootItems(..._: any[]): any {
  throw new Error('not built: buildHeroicLootItems');
}
export function qualityLevelOffset(..._: any[]): any {
  throw new Error('not built: qualityLevelOffset');
}
export const primaryStatKeys: any = {};
