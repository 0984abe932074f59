// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function specDefaultBar(..._: any[]): any {
  throw new Error('not built: specDefaultBar');
}
export function druidFormKit(..._: any[]): any {
  throw new Error('not built: druidFormKit');
}
export function countItemInBags(..._: any[]): any {
  throw new Error('not built: countItemInBags');
}
