// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ActionBarState {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ActionBarState');
  }
}
export function writeServerActionBarLayout(..._: any[]): any {
  throw new Error('not built: writeServerActionBarLayout');
}
