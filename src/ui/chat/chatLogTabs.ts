// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ChatLogTabs {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ChatLogTabs');
  }
}
export function chatChannelForCommand(..._: any[]): any {
  throw new Error('not built: chatChannelForCommand');
}
