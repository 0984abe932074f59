// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class GhostPool {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: GhostPool');
  }
}
export function updateOccluderFades(..._: any[]): any {
  throw new Error('not built: updateOccluderFades');
}
