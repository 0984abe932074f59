// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function assembleCharacterModel(..._: any[]): any {
  throw new Error('not built: assembleCharacterModel');
}
export function assembleModularModel(..._: any[]): any {
  throw new Error('not built: assembleModularModel');
}
