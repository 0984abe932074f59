// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export function vendorWindowModel(..._: any[]): any {
  throw new Error('not built: vendorWindowModel');
}
