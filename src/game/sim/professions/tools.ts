// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function checkToolCharm(..._: any[]): any {
  return null;
}
export function quoteToolRecharge(..._: any[]): any {
  return null;
}
