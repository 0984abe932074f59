// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class EntityShellPool {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: EntityShellPool');
  }
}
