// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { SettingsStore } from '../../../game/settings/settings';
import { GraphicsPage } from './graphicsPage';
import type { PageHost } from './page';

it('is drawn anew when the browser has left the full screen', () => {
  const settings = new SettingsStore();
  const host = { hud: { isMobileLayout: () => false }, hooks: { desktop: null }, values: () => settings.values };
  const page = new GraphicsPage(host as unknown as PageHost);
  settings.set('fullscreen', 1);
  page.draw();
  expect(page.isStale).toBe(false);
  settings.set('fullscreen', 0);
  expect(page.isStale).toBe(true);
});
