import { once } from 'node:events';
import { createServer } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { expect, it, onTestFinished } from 'vitest';
import { testRealm } from '../testRealm';
import { oneByOne, readBody } from './visitors';

const TURNED_OUT = 'turned out';

it('hears out a slow line, and turns out whoever asks for all at once or sends crumbs', async () => {
  const realm = await testRealm({ now: Date.now });
  onTestFinished(() => realm.stop());
  const { hostname, port } = new URL(realm.url);
  /** Answers the statuses that come back. */
  const send = (text: string) =>
    new Promise<string>((resolve) => {
      let heard = '';
      const socket = connect(Number(port), hostname, () => socket.write(text)).on('error', () => {});
      socket.on('data', (data) => {
        heard += data;
        if (heard.includes('\r\n\r\n')) socket.end();
      });
      socket.on('close', () => resolve(/(?<=^HTTP\/1.1 )\d+/.exec(heard)?.[0] ?? TURNED_OUT));
    });
  const head = (line: string) => `${line} HTTP/1.1\r\nHost: ${hostname}\r\n`;
  const inPieces = (bytes: number, count: number) =>
    `${head('POST /api/login')}Transfer-Encoding: chunked\r\n\r\n${`${bytes.toString(16)}\r\n${' '.repeat(bytes)}\r\n`.repeat(count)}0\r\n\r\n`;

  const asked = `${head('GET /api/status')}\r\n`;
  expect([await send(asked), await send(asked.repeat(1000))]).toEqual(['200', TURNED_OUT]);
  const bodies = [inPieces(500, 30), inPieces(1, 50), inPieces(500, 200), inPieces(1, 5000)];
  expect(await Promise.all(bodies.map(send))).toEqual(['400', '400', '413', TURNED_OUT]);
});

it('waits for no body whose sender has gone before anybody asked for it', async () => {
  const server = createServer();
  const body = new Promise((resolve) => {
    const serve = oneByOne(
      (request) => request.on('close', () => resolve(readBody(request, 100))),
      () => {},
    );
    server.on('request', serve);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  onTestFinished(() => void server.close());
  const socket = connect((server.address() as AddressInfo).port, '127.0.0.1');
  socket.write('POST / HTTP/1.1\r\nHost: here\r\nContent-Length: 50\r\n\r\nhalf of it', () => socket.destroy());
  expect(await body).toBe('brokenOff');
});
