import { expect, it } from 'vitest';
import { isOnThisMachine, ownAddresses } from './ownAddresses';
import { parseCommandLine, switchesKeptByNpm } from './settings';

it.each([
  ['serve', '', '0.0.0.0', { host: 'true' }, 'npm run serve -- --host 0.0.0.0', true],
  ['start', '', '0.0.0.0 9000', { host: 'true', port: 'true' }, 'npm start -- --host 0.0.0.0 --port 9000', true],
  ['realm', 'grant Ann admin', 'x', { data: 'true' }, 'npm run realm -- grant Ann admin --data x', true],
  ['realm', 'restore', '', { data: 'x' }, 'npm run realm -- restore --data x', true],
  ['serve', '', '', { port: '3000' }, 'npm run serve -- --port 3000', false],
  ['serve', '', '', { proxy: 'http://proxy.example.org:3128' }, undefined, undefined],
])('%s %s (%s): tells how what npm has kept, %o, reaches the realm', (script, words, strays, kept, meant, areOurs) => {
  const env = Object.fromEntries(Object.entries(kept).map(([name, value]) => [`npm_config_${name}`, value]));
  const wordsIn = (typed: string) => typed.split(' ').filter(Boolean);
  const found = switchesKeptByNpm(wordsIn(words), wordsIn(strays), { ...env, npm_lifecycle_event: script });
  expect([found?.hint.split('\n').at(-1), found?.areOurs]).toEqual([meant, areOurs]);
});

it.each(['play.example.org', 'mypc.local:8787'])('asks for the whole address when it is given only %s', (typed) => {
  expect(() => parseCommandLine(['--public-url', typed])).toThrow('--public-url takes');
});

it('gives friends the address of a real adapter', () => {
  const at = (address: string, internal = false) => [{ address, internal, family: 'IPv4' as const }] as never;
  const adapters = {
    lo: at('127.0.0.1', true),
    docker0: at('172.17.0.1'),
    'vEthernet (WSL)': at('172.28.0.1'),
    'Wi-Fi': at('192.168.1.20'),
  };
  expect(ownAddresses(adapters).map(({ address }) => address)).toEqual(['192.168.1.20', '172.17.0.1', '172.28.0.1']);
});

it('knows a proxy on this machine, in a container too, from a stranger in its network', () => {
  const at = (...cidrs: string[]) =>
    cidrs.map((cidr) => ({ address: cidr.split('/')[0], cidr, internal: cidr.startsWith('127') })) as never;
  const adapters = { lo: at('127.0.0.1/8'), docker0: at('172.17.0.1/16', 'fe80::42/64'), eth0: at('192.168.1.20/24') };
  const callers = ['127.0.0.2', '172.17.0.2', '192.168.1.20', '192.168.1.21', 'fe80::9', '2001:db8::1'];
  const here = callers.filter((caller) => isOnThisMachine(caller, adapters));
  expect(here).toEqual(['127.0.0.2', '172.17.0.2', '192.168.1.20']);
});
