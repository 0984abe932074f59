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

it('turns out the household of who sends what no browser does, but for those of it who play', () => {
  const server = Object.assign(new EventEmitter(), { setTimeout() {} });
  const turnOut = boundConnections(server as unknown as Server, (address) => address === '10.0.0.9');
  const call = (address: string) => {
    const caller = new Caller(address);
    server.emit('connection', caller);
    return caller;
  };
  const [player, visitor, culprit, neighbour, proxied] = [1, 1, 1, 2, 9].map((house) => call(`10.0.0.${house}`));
  server.emit('upgrade', {}, player);
  for (const each of [culprit, proxied]) turnOut(each as never);
  const all = [player, visitor, culprit, neighbour, proxied];
  expect(all.map(({ isGone }) => isGone)).toEqual([false, true, true, false, true]);

  // Who waits to be served late still does when the next household has to go.
  const late = call('10.0.0.1');
  turnOut(call('10.0.0.3') as never);
  expect(late.isGone).toBe(false);

  // Of a network with thousands of households only those are shut out, until there are ten of them.
  const network = Array.from({ length: 12 }, (_, house) => call(`2001:db8:7:${house.toString(16)}::1`));
  const left = () => network.filter(({ isGone }) => !isGone).length;
  for (const each of network.slice(0, 9)) turnOut(each as never);
  expect(left()).toBe(3);
  turnOut(network[9] as never);
  expect([left(), neighbour.isGone]).toEqual([0, false]);
});

it('serves late who comes from a household that has been turned out', async () => {
  const server = createServer((request, response) => {
    if (request.url === '/crumbs') turnOut(request.socket);
    else response.end('served');
  });
  const turnOut = boundConnections(server, () => false, undefined, undefined, 500);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close().closeAllConnections());
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  await expect(fetch(`${url}/crumbs`)).rejects.toThrow();
  const start = performance.now();
  expect(await (await fetch(url)).text()).toBe('served');
  expect(performance.now() - start).toBeGreaterThan(300);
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
