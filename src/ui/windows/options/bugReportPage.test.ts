// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import { testWorld } from '../../../game/sim/world/testWorld';
import { within } from '../../kit/elements';
import { BugReportPage } from './bugReportPage';
import type { PageHost } from './page';

const SHOT = 'data:image/jpeg;base64,AA==';

function openPage(answer: () => Promise<{ screenshotStored: boolean }>) {
  const world = testWorld();
  const host = { hud: { world: () => world, log: vi.fn() }, showMenu: vi.fn() };
  const service = { capture: async () => SHOT, submit: vi.fn(answer), collectMeta: () => ({}) };
  const { body, foot = [] } = new BugReportPage(host as unknown as PageHost, service).draw();
  document.body.replaceChildren(...body, ...foot);
  const send = (description: string) => {
    within<HTMLTextAreaElement>(document.body, '#bug-desc').value = description;
    within(document.body, '.btn-primary').click();
  };
  return { ...host, submit: service.submit, send, error: within(document.body, '#bug-error') };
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

it('leaves the picture out when told to, and lets a refused report be sent again', async () => {
  const { send, submit, error } = openPage(() => Promise.reject(new Error('rate limited')));
  (await vi.waitFor(() => within(document.body, '.set-toggle'))).click();
  send('The well turns.');
  await vi.waitFor(() => expect(error.textContent).toContain('several reports'));
  send('The well turns.');
  await vi.waitFor(() => expect(submit).toHaveBeenCalledTimes(2));
  expect(submit).toHaveBeenLastCalledWith(expect.objectContaining({ screenshot: null }));
});
