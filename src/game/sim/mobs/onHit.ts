// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const mobOnHit: any = {};
export function bloodFrenzyOnHit(..._: any[]): any {
  throw new Error('not built: bloodFrenzyOnHit');
}
