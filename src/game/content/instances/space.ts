// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function isInstanceSpace(..._: any[]): any {
  throw new Error('not built: isInstanceSpace');
}
export function spaceAt(..._: any[]): any {
  throw new Error('not built: spaceAt');
}
export function delveAt(..._: any[]): any {
  throw new Error('not built: delveAt');
}
export function dungeonAtX(..._: any[]): any {
  throw new Error('not built: dungeonAtX');
}
