import { expect, it, vi } from 'vitest';
import { createEpicShell, parseLauncherExchangeCode } from './epic';
import { createSteamShell, resolveSteamAppId } from './steam';

const log = { error() {}, warn: vi.fn(), info() {}, debug() {} };

it('makes one Steam ticket at a time, and asks again after a failure', async () => {
  const cancelled: number[] = [];
  let made = 0;
  const ticket = () => {
    const id = ++made;
    return { getBytes: () => (id === 3 ? Buffer.alloc(0) : Buffer.from([id, 255])), cancel: () => cancelled.push(id) };
  };
  const init = vi.fn(() => ({ auth: { getAuthTicketForWebApi: async () => ticket() } }));
  init.mockImplementationOnce(() => {
    throw new Error('Steam is not running');
  });
  const steam = createSteamShell({ distribution: 'steam', isPackaged: true, log, loadLibrary: () => ({ init }) });
  expect(await steam.getLinkTicket()).toBeNull();
  expect(log.warn).toHaveBeenCalledWith('[steam] init failed (is Steam running?)', 'Steam is not running');
  expect([await steam.getLinkTicket(), await steam.getLinkTicket()]).toEqual(['01ff', '02ff']);
  expect(await steam.getLinkTicket()).toBeNull();
  expect(cancelled).toEqual([1, 2, 3]);
});

it('loads nothing of a store in the builds of others', async () => {
  const loadLibrary = vi.fn();
  const env = { QEL_STEAM_DEV: '1', QEL_EPIC_DEV: 'true' };
  const steam = createSteamShell({ distribution: 'website', isPackaged: true, env, log, loadLibrary });
  const epic = createEpicShell({ distribution: 'website', env, log });
  expect([steam.enabled, await steam.getLinkTicket(), epic.enabled, await epic.getLinkProof()]).toEqual([
    false,
    null,
    false,
    null,
  ]);
  expect(loadLibrary).not.toHaveBeenCalled();
});

it.each([
  [7, 7],
  ['007', 7],
  [0, 480],
  ['4a', 480],
  [3.5, 480],
])('reads the Steam id %j as %i', (steamAppId, id) => {
  expect(resolveSteamAppId({ packagedMetadata: { qelDesktop: { steamAppId } }, isPackaged: true })).toBe(id);
});

it.each([
  [['-AUTH_LOGIN=unused', '-AUTH_PASSWORD=a=b', '-AUTH_TYPE=exchangecode'], 'a=b'],
  [['--auth_type=ExchangeCode', '--auth_password=c'], 'c'],
  [['-AUTH_PASSWORD=', '-AUTH_TYPE=exchangecode'], null],
  [['-AUTH_PASSWORD=a', '-AUTH_TYPE=password'], null],
  ['none', null],
])("finds the launcher's code in %j", (argv, code) => expect(parseLauncherExchangeCode(argv)).toBe(code));

it("prefers an adapter's proof to the launcher's code", async () => {
  const cancel = vi.fn();
  const answers = [{ proof: 'made', cancel }, { proof: '' }];
  const epic = createEpicShell({
    distribution: 'epic',
    isPackaged: true,
    log,
    loadAdapter: () => ({ init: () => ({ getLinkProof: async () => answers.shift() }) }),
    readArgv: () => ['-AUTH_PASSWORD=code', '-AUTH_TYPE=exchangecode'],
  });
  expect([await epic.getLinkProof(), await epic.getLinkProof()]).toEqual(['made', 'code']);
  expect(cancel).toHaveBeenCalledOnce();
});
