// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class BannerQueue {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: BannerQueue');
  }
}
export function showBanner(..._: any[]): any {
  throw new Error('not built: showBanner');
}
export function showCelebrationBanner(..._: any[]): any {
  throw new Error('not built: showCelebrationBanner');
}
