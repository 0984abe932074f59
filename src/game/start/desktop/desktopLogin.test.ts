// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { refusals } from '../../session/api/refusals';
import { api } from '../online/api';
import { resumeDiscordSignIn, startDiscordOAuth } from '../online/links/discordLink';
import { redeemDesktopCode } from './desktopLogin';

const { fail, afterSignIn } = vi.hoisted(() => ({ fail: vi.fn(), afterSignIn: vi.fn() }));
vi.mock('../online/signIn/loginPanel', () => ({ openLogin: (greet: (line: object) => void) => greet({ fail }) }));
vi.mock('../online/signedIn', () => ({ afterSignIn }));

it('takes a code only from who has asked for one, and says what is wrong with it', async () => {
  const redeem = vi.spyOn(api, 'redeemDesktopLogin').mockResolvedValue();
  const askedAgo = (minutes: number) =>
    localStorage.setItem('qel_desktop_login', String(Date.now() - minutes * 60_000));
  await redeemDesktopCode('unasked');
  expect([redeem, fail].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);

  askedAgo(11);
  await redeemDesktopCode('late');
  await redeemDesktopCode('again');
  expect(redeem).not.toHaveBeenCalled();
  expect(fail.mock.calls).toEqual([[expect.objectContaining({ message: refusals.desktopCode })]]);

  askedAgo(9);
  redeem.mockRejectedValueOnce(new Error(refusals.desktopCode));
  await redeemDesktopCode('a stranger’s');
  expect([fail.mock.calls.length, afterSignIn.mock.calls.length]).toEqual([2, 0]);
  await redeemDesktopCode('his own');
  await redeemDesktopCode('one more');
  expect([redeem.mock.calls.length, afterSignIn.mock.calls.length]).toEqual([2, 1]);
});

it('brings back to the app who signs in for it through Discord', async () => {
  const { body } = document;
  vi.spyOn(api, 'discordStart').mockResolvedValue({ url: 'https://discord.example/?state=s1' });
  const exchange = vi.spyOn(api, 'exchangeDiscordCode').mockResolvedValue({} as never);
  vi.spyOn(location, 'assign').mockReturnValue();
  const replace = vi.spyOn(location, 'replace').mockReturnValue();
  body.dataset.page = 'desktop-login';
  await startDiscordOAuth('login');
  body.dataset.page = 'home';
  await resumeDiscordSignIn('c1');
  expect([replace.mock.calls, exchange.mock.calls]).toEqual([[['/desktop-login?discord_code=c1']], []]);
  body.dataset.page = 'desktop-login';
  await resumeDiscordSignIn('c1');
  expect(exchange).toHaveBeenCalledExactlyOnceWith('c1', 's1');
});
