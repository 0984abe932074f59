// biome-ignore-all lint/suspicious/noExplicitAny: not built yet
export class ApiClient {
  [member: string]: any;
  constructor(..._: any[]) {
    throw new Error('not built: ApiClient');
  }
}
