// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function createEntryDiagnostics(..._: any[]): any {
  throw new Error('not built: createEntryDiagnostics');
}
