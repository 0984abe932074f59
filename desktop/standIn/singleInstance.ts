// One instance a data folder. A later one hands over its command line and ends.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';

function isAlive(pid: number): boolean {
  try {
    process.kill(pid, 0);
    return true;
  } catch {
    return false;
  }
}

/** Windows has them only in a place of their own. */
const socketIn = (folder: string): string =>
  process.platform === 'win32' ? join('\\\\?\\pipe', folder, 'instance') : join(folder, 'instance.sock');

function claim(file: string): boolean {
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
    return true;
  } catch {
    return false;
  }
}

/** Answers whether this is the first; then `onOther` hears of the others. */
export function takeLock(folder: string, onOther: (commandLine: string[]) => void): boolean {
  mkdirSync(folder, { recursive: true });
  const lock = join(folder, 'instance.lock');
  const socket = socketIn(folder);
  if (!claim(lock)) {
    if (isAlive(Number(readFileSync(lock, 'utf8')))) return false;
    // Its owner was killed.
    rmSync(lock, { force: true });
    if (!claim(lock)) return false;
  }
  rmSync(socket, { force: true });
  createServer((other) => {
    let text = '';
    other.setEncoding('utf8').on('data', (chunk) => {
      text += chunk;
    });
    other.on('end', () => onOther(JSON.parse(text)));
  })
    .listen(socket)
    .unref();
  process.on('exit', () => rmSync(lock, { force: true }));
  return true;
}

export async function handOver(folder: string, commandLine: string[]): Promise<void> {
  // The first may have taken the lock and not yet begun to listen.
  for (let tries = 0; tries < 50; tries++) {
    const handed = await new Promise<boolean>((done) => {
      const socket = connect(socketIn(folder), () => socket.end(JSON.stringify(commandLine)));
      socket.on('error', () => done(false));
      socket.on('close', (failed) => done(!failed));
    });
    if (handed) return;
    await pause(100);
  }
}
