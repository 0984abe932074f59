// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class GroundDecalPool {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: GroundDecalPool');
  }
}
