// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { SettingsStore } from '../../../game/settings/settings';
import { InterfacePage } from './interfacePage';
import type { PageHost } from './page';

it('gives the interface back the size that suits the screen, as at the first start', () => {
  Object.assign(window, { innerHeight: 1440 });
  const settings = new SettingsStore();
  settings.set('uiScale', 0.7);
  const host = { hud: { settings }, hooks: { desktop: null }, values: () => settings.values };
  new InterfacePage(host as unknown as PageHost).resetToDefaults();
  expect(settings.get('uiScale')).toBe(1.35);
});
