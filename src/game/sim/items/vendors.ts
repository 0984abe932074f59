// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function buyFromVendor(..._: any[]): any {
  throw new Error('not built: buyFromVendor');
}
export function sellToVendor(..._: any[]): any {
  throw new Error('not built: sellToVendor');
}
export function sellAllJunk(..._: any[]): any {
  throw new Error('not built: sellAllJunk');
}
export function buyBackItem(..._: any[]): any {
  throw new Error('not built: buyBackItem');
}
export function buyHeroicItem(..._: any[]): any {
  throw new Error('not built: buyHeroicItem');
}
export const heroicMarkWares: any = {};
