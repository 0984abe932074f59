// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function handleDeath(..._: any[]): any {
  throw new Error('not built: handleDeath');
}
