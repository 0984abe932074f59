// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function groundPaletteAt(..._: any[]): any {
  throw new Error('not built: groundPaletteAt');
}
export function groundColourAt(..._: any[]): any {
  throw new Error('not built: groundColourAt');
}
export function marshFactorAt(..._: any[]): any {
  throw new Error('not built: marshFactorAt');
}
