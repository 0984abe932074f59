// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class EntityView {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: EntityView');
  }
}
export function createCandidateViews(..._: any[]): any {
  throw new Error('not built: createCandidateViews');
}
export function removeView(..._: any[]): any {
  throw new Error('not built: removeView');
}
