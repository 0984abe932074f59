// @vitest-environment happy-dom
import { readFileSync } from 'node:fs';
import { expect, it, vi } from 'vitest';
import { PRESET_NUMBERS } from '../settings/presets';
import { SettingsStore } from '../settings/settings';
import { readRecord, writeJson } from '../settings/storage';
import { recoverGraphics } from './firstStart';
import { wireStartChoices } from './screens/startChoices';

it('takes an entry for a crash only when its page has died', async () => {
  const held = [{ name: 'page a' }];
  vi.stubGlobal('navigator', { locks: { query: async () => ({ held }) } });
  const settings = new SettingsStore();
  settings.set('graphicsPreset', PRESET_NUMBERS.high);
  writeJson('qel_entry_guard', { preset: PRESET_NUMBERS.high, at: Date.now(), lock: 'page a' });
  expect(await recoverGraphics(settings)).toBeNull();
  expect(readRecord('qel_entry_guard')).not.toBeNull();
  held.pop();
  expect(await recoverGraphics(settings)).toBe('medium');
  expect(readRecord('qel_entry_guard')).toBeNull();
  vi.unstubAllGlobals();
});

it('lets graphics and a plain background be chosen before the world is entered', () => {
  [, document.body.innerHTML] = readFileSync('index.html', 'utf8').split(/<\/?body[^>]*>/);
  const at = (selector: string) => document.querySelector(selector) as HTMLSelectElement;
  wireStartChoices(new SettingsStore());
  at('#graphics-select').value = '1';
  at('#graphics-select').dispatchEvent(new Event('change'));
  at('#plain-backdrop').click();
  expect(at('#start-screen-backdrop').classList.contains('plain')).toBe(true);
  expect(new SettingsStore().values).toMatchObject({ graphicsPreset: PRESET_NUMBERS.low, landingHighContrast: true });
  at('#plain-backdrop').click();
  expect(at('#start-screen-backdrop').classList.contains('plain')).toBe(false);
});
