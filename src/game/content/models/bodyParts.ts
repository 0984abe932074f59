// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
// constant tables
export function bodyParts(..._: any[]): any {
  throw new Error('not built: bodyParts');
}
