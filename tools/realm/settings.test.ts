import { expect, it } from 'vitest';
import { ownAddresses } from './ownAddresses';
import { parseCommandLine } from './settings';

it.each([
  ['serve 0.0.0.0', { npm_config_host: 'true' }, 'npm run serve -- --host 0.0.0.0'],
  ['serve', { npm_config_host: '0.0.0.0', npm_config_dev_commands: 'true' }, '-- --host 0.0.0.0 --dev-commands'],
  ['serve --host 0.0.0.0', { npm_config_proxy: 'http://proxy.example.org:3128' }, undefined],
])('%s, of which npm has kept %o, is answered by the command that was meant', (typed, kept, meant) => {
  const parse = () => parseCommandLine(typed.split(' '), { ...kept, npm_lifecycle_event: 'serve' });
  if (meant) expect(parse).toThrow(meant);
  else expect(parse().given).toEqual({ host: '0.0.0.0' });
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
