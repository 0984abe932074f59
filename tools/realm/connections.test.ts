import { EventEmitter, once } from 'node:events';
import { createServer, type Server } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { expect, it, onTestFinished } from 'vitest';
import { boundConnections } from './connections';

class Caller extends EventEmitter {
  isGone = false;

  constructor(readonly remoteAddress: string) {
    super();
  }

  pause(): void {}

  destroy(): void {
    this.isGone = true;
    this.emit('close');
  }
}

it('lets a household have so many connections, and none take the last from others', () => {
  const server = Object.assign(new EventEmitter(), { setTimeout() {} });
  boundConnections(server as unknown as Server, (address) => address === '10.0.0.9', { household: 3, all: 4 });
  const call = (address: string) => {
    const caller = new Caller(address);
    server.emit('connection', caller);
    return caller;
  };
  const greedy = Array.from({ length: 4 }, () => call('10.0.0.1'));
  const gone = () => greedy.map(({ isGone }) => isGone);
  expect(gone()).toEqual([false, false, false, true]);
  const proxied = Array.from({ length: 9 }, () => call('::ffff:10.0.0.9'));
  const others = ['10.0.0.2', '10.0.0.3'].map(call);
  expect([...proxied, ...others].filter(({ isGone }) => isGone)).toEqual([]);
  expect(gone()).toEqual([false, false, true, true]);
  greedy[0].destroy();
  expect(call('10.0.0.1').isGone).toBe(false);
});

it('cuts off who asks for much and reads none of it, and not who only waits', async () => {
  const cut: string[] = [];
  const server = createServer((request, response) => {
    response.on('close', () => cut.push(request.url ?? ''));
    if (request.url === '/much') response.end(Buffer.alloc(64e6));
  });
  boundConnections(server, () => true, undefined, 200);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close().closeAllConnections());
  const { port } = server.address() as AddressInfo;
  for (const path of ['/patience', '/much']) {
    const socket = connect(port, '127.0.0.1').on('error', () => {});
    onTestFinished(() => void socket.destroy());
    socket.pause().write(`GET ${path} HTTP/1.1\r\nHost: here\r\n\r\n`);
  }
  await expect.poll(() => cut).toEqual(['/much']);
});
