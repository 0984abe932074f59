// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function applyTalentBuild(..._: any[]): any {
  throw new Error('not built: applyTalentBuild');
}
export function recomputeTalentMods(..._: any[]): any {
  throw new Error('not built: recomputeTalentMods');
}
export function prestigePlayer(..._: any[]): any {
  throw new Error('not built: prestigePlayer');
}
