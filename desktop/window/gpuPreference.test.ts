import { expect, it, vi } from 'vitest';
import { startDetached } from '../nodeProcess';
import type { Environment, ToolRun } from '../platform';
import { ModelPlatform } from '../standIn/modelPlatform';
import {
  buildLinuxPrimeEnv,
  forceHighPerformanceGpu,
  isLinuxHybridGpu,
  mergeHighPerformancePreference,
  relaunchForLinuxPrime,
} from './gpuPreference';
import { summarizeGpuDevices } from './gpuStatusEvents';

const all = buildLinuxPrimeEnv({}, () => true);
const X11 = '--ozone-platform=x11';

it.each<[string, Environment, string[], object | null]>([
  ['a first start', { DRI_PRIME: '0' }, ['--x'], { args: ['--x', X11], env: { ...all, DRI_PRIME: '0' } }],
  ['a player who has set all himself', all, [], null],
  ['an outer file', { APPIMAGE: '/a/o.AppImage' }, [], { program: '/a/o.AppImage' }],
  ['no outer file', { APPIMAGE: 'o.AppImage' }, [], { program: '/opt/o' }],
  ['the new process', { QEL_PRIME_RELAUNCHED: '1' }, ['--ozone-platform=wayland'], null],
  [
    'an update that lost the arguments',
    { QEL_PRIME_RELAUNCHED: '1' },
    ['--ozone-platform-hint=auto'],
    { args: ['--ozone-platform-hint=auto', X11] },
  ],
])('starts the game on the strong card of a Linux machine for %s', (_, env, args, expected) => {
  const start = vi.fn();
  const common = { platform: 'linux', executable: '/opt/o', log: { info() {}, warn() {} }, fileExists: () => true };
  expect(relaunchForLinuxPrime({ ...common, env, args, start, isHybrid: () => true })).toBe(expected !== null);
  const [program, newArgs, newEnv] = start.mock.calls[0] ?? [];
  if (expected) expect({ program, args: newArgs, env: newEnv }).toMatchObject(expected);
});

it('goes on by itself when no other process comes of it', () => {
  const warn = vi.fn();
  const request = { platform: 'linux', executable: '/no/such/program', env: {}, args: [], start: startDetached };
  expect(relaunchForLinuxPrime({ ...request, isHybrid: () => true, log: { info() {}, warn } })).toBe(false);
  expect(warn).toHaveBeenCalledWith('[gpu] could not relaunch for Linux PRIME render offload', expect.any(Error));
  expect(isLinuxHybridGpu(() => ['card0', 'card0-HDMI-A-1', 'renderD128'])).toBe(false);
  expect(isLinuxHybridGpu(() => ['card0', 'card1'])).toBe(true);
});

it.each([
  ['', 'GpuPreference=2;'],
  ['SwapEffectUpgradeEnable=1;', 'SwapEffectUpgradeEnable=1;GpuPreference=2;'],
  ['GpuPreference=1073741824;SpecificAdapter=5;', 'GpuPreference=2;SpecificAdapter=5;'],
  ['gpupreference=0; A=1 ;GpuPreference=1', 'GpuPreference=2;A=1;'],
])('merges %j', (stored, expected) => expect(mergeHighPerformancePreference(stored)).toBe(expected));

const value = (type: string, data: string): ToolRun => ({
  status: 0,
  output: `\r\nHKEY\r\n    C:\\o.exe    ${type}    ${data}\r\n`,
});

it.each<[string, ToolRun, string | null]>([
  ['is missing', { status: 1, output: '' }, 'GpuPreference=2;'],
  ['holds something else', value('REG_SZ', 'AutoHDR=1;'), 'AutoHDR=1;GpuPreference=2;'],
  ['is right already', value('REG_SZ', 'gpupreference=2;'), null],
  ['is no text', value('REG_MULTI_SZ', 'a'), null],
  ["can't be read in time", { status: null, output: '', error: new Error('ETIMEDOUT') }, null],
  ["can't be read", { status: 5, output: '' }, null],
])('writes the preference that Windows keeps when it %s', (_, query, written) => {
  const platform = new ModelPlatform({ system: 'win32', packaged: true });
  platform.toolAnswers = [query];
  forceHighPerformanceGpu(platform, { info() {}, warn() {} });
  expect(platform.toolRuns.at(1)?.at(-2) ?? null).toBe(written);
  expect(platform.switches).toHaveLength(2);
});

it('calls a strong card idle only when a weak one is surely at work', () => {
  const [nvidia, amd, intel] = [0x10de, 0x1002, 0x8086];
  const idle = (active: number, other: number) =>
    summarizeGpuDevices([
      { vendorId: active, active: true },
      { vendorId: other, active: false },
    ]).discreteInactive;
  expect([idle(intel, nvidia), idle(amd, nvidia), idle(nvidia, intel)]).toEqual([true, false, false]);
});
