// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export const mailboxes: any = {};
export const noticeboards: any = {};
export const musterBoards: any = {};
export const graveyards: any = {};
export function assertNoticeboardDefinition(..._: any[]): any {
  throw new Error('not built: assertNoticeboardDefinition');
}
