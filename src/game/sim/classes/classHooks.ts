// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// one record a class, so that shared rules name none
export const classHooks: any = {};
export function castRefusal(..._: any[]): any {
  throw new Error('not built: castRefusal');
}
