// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class AutoLootRunner {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: AutoLootRunner');
  }
}
export function corpseAvailability(..._: any[]): any {
  throw new Error('not built: corpseAvailability');
}
