// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class FloatingCombatText {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: FloatingCombatText');
  }
}
export function combatTextKind(..._: any[]): any {
  throw new Error('not built: combatTextKind');
}
