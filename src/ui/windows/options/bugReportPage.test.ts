// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { refusals } from '../../../game/session/api/refusals';
import { testWorld } from '../../../game/sim/world/testWorld';
import { within } from '../../kit/elements';
import { BugReportPage } from './bugReportPage';
import type { PageHost } from './page';

const SHOT = 'data:image/jpeg;base64,AA==';

function openPage(answer: () => Promise<{ screenshotStored: boolean }>) {
  const world = testWorld();
  const host = { hud: { world: () => world, log: vi.fn() }, showMenu: vi.fn() };
  const capture = vi.fn(async () => SHOT);
  const service = { capture, submit: vi.fn(answer), collectMeta: () => ({}) };
  const page = new BugReportPage(host as unknown as PageHost, service);
  const draw = () => {
    const { body, foot = [] } = page.draw();
    document.body.replaceChildren(...body, ...foot);
  };
  draw();
  const send = (description: string) => {
    within<HTMLTextAreaElement>(document.body, '#bug-desc').value = description;
    within(document.body, '.btn-primary').click();
  };
  return { ...host, draw, capture, submit: service.submit, send, error: within(document.body, '#bug-error') };
}

it('waits for the screenshot, sends once, and says so when the realm has not kept the picture', async () => {
  const { send, submit, hud, showMenu, error } = openPage(async () => ({ screenshotStored: false }));
  send('  ');
  expect(error.textContent).toContain('describe');
  send(' The well turns. ');
  send(' The well turns. ');
  await vi.waitFor(() => expect(showMenu).toHaveBeenCalled());
  expect(submit).toHaveBeenCalledExactlyOnceWith({ description: 'The well turns.', screenshot: SHOT, meta: {} });
  expect(hud.log).toHaveBeenCalledWith(expect.stringContaining('screenshot could not be kept'));
});

it('keeps what was written, and sends it, when the page is worded anew', async () => {
  const { send, draw, capture, submit } = openPage(async () => ({ screenshotStored: true }));
  send('The well turns.');
  draw();
  expect(within<HTMLTextAreaElement>(document.body, '#bug-desc').value).toBe('The well turns.');
  await vi.waitFor(() => expect(submit).toHaveBeenCalledOnce());
  expect(capture).toHaveBeenCalledOnce();
});

it('leaves the picture out when told to, and lets a refused report be sent again', async () => {
  const { send, submit, error } = openPage(() => Promise.reject(new Error(refusals.tooManyAttempts)));
  (await vi.waitFor(() => within(document.body, '.set-toggle'))).click();
  send('The well turns.');
  await vi.waitFor(() => expect(error.textContent).toContain('several reports'));
  send('The well turns.');
  await vi.waitFor(() => expect(submit).toHaveBeenCalledTimes(2));
  expect(submit).toHaveBeenLastCalledWith(expect.objectContaining({ screenshot: null }));
});
