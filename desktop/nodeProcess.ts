// Other programs, started with Node's own means.
import { spawn, spawnSync } from 'node:child_process';
import type { Environment, ToolRun } from './platform';

export function startDetached(program: string, args: string[], env: Environment): void {
  const child = spawn(program, args, { detached: true, stdio: 'inherit', env });
  // A failure is told by an event later on, when its caller may have ended already. But such a child has no number.
  child.on('error', () => {});
  if (child.pid === undefined) throw new Error(`${program} could not be started`);
  child.unref();
}

export function runTool(program: string, args: string[], timeLimitMs: number): ToolRun {
  const { status, stdout, error, signal } = spawnSync(program, args, {
    encoding: 'utf8',
    timeout: timeLimitMs,
    windowsHide: true,
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const reason = error ?? (signal ? new Error(`${program} was ended by ${signal}`) : undefined);
  return { status, output: stdout ?? '', error: reason };
}
