// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { WorldRenderer } from '../../render/worldRenderer';
import { SettingsStore } from '../settings/settings';
import { applySettingsToRenderer } from './applySettings';

it('leaves the resolution to the governor until the player chooses another', () => {
  const screen = { renderScale: 1 };
  const setRenderScale = vi.fn((scale: number) => Object.assign(screen, { renderScale: scale }));
  const ignore = () => {};
  const others = { setBrightness: ignore, setCameraFov: ignore, setWeatherEnabled: ignore, setWaterRipples: ignore };
  const renderer = { screen, setRenderScale, ...others } as unknown as WorldRenderer;
  const { values } = new SettingsStore();
  for (const change of [{}, { musicVolume: 0.2 }, { renderScale: 0.7 }, { renderScale: 0.7, musicVolume: 0.9 }])
    applySettingsToRenderer(renderer, { ...values, ...change });
  expect(setRenderScale.mock.calls).toEqual([[0.7]]);
});
