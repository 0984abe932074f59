// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class CharacterSheetWindow {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: CharacterSheetWindow');
  }
}
