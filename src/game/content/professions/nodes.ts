// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ResourceNode {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ResourceNode');
  }
}
export const resourceNodes: any = {};
