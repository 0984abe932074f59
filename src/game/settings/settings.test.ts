// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { classifyGpu, readDeviceProfile } from './device';
import { canonicalJson } from './fingerprint';
import { deriveGraphicsProfile, parseProfileOverrides, readGraphicsInputs } from './graphics';
import { browserEffectsTier, detectBrowserEngine, ReducedMotionResolver } from './motion';
import { applyGraphicsSetting, pickGraphicsPreset, presetLevels } from './presets';
import { SETTINGS_CHANGE_EVENT, SettingsStore } from './settings';
import { contrastRatio, ThemeStore, uiThemePresets } from './theme';

beforeEach(() => localStorage.clear());

describe('stored settings', () => {
  it.each(['{broken', '[1,2]', '"text"', 'null', '7'])('fall back whole for %s', (text) => {
    const defaults = new SettingsStore().all();
    localStorage.setItem('qel_settings', text);
    expect(new SettingsStore().all()).toEqual(defaults);
  });

  it('keep the good values of a foreign or newer record, and only those', () => {
    const stored = {
      musicVolume: 0.2,
      cameraFov: 400,
      uiScale: '3',
      compactChat: true,
      stickyTarget: 0,
      mouseCamera: false,
      hologram: 1,
    };
    localStorage.setItem('qel_settings', JSON.stringify(stored));
    const values = new SettingsStore().all();
    expect(values).toMatchObject({
      musicVolume: 0.2,
      cameraFov: 90,
      uiScale: 1,
      compactChat: true,
      stickyTarget: true,
      mouseCamera: true,
    });
    expect(values).not.toHaveProperty('hologram');
  });

  it('take a patch whole or not at all, and never a number that is none', () => {
    const store = new SettingsStore();
    expect(() => store.patch({ musicVolume: 0, renderScale: Infinity })).toThrow(
      'Invalid numeric setting: renderScale',
    );
    expect(() => store.patch({ musicVolume: 0, constructor: 1 } as object)).toThrow('Unknown setting: constructor');
    expect(store.set('brightness', Number.NaN)).toBe(1);
    expect(store.get('musicVolume')).toBe(0.5);
    expect(localStorage.getItem('qel_settings')).toBeNull();
  });

  it('of two tabs are kept as each has changed them', () => {
    const [one, other] = [new SettingsStore(), new SettingsStore()];
    one.set('uiScale', 1.3);
    one.set('musicVolume', 0.1);
    other.set('musicVolume', 0.2);
    one.set('compactChat', true);
    expect(new SettingsStore().all()).toMatchObject({ uiScale: 1.3, musicVolume: 0.2, compactChat: true });
    other.reset(['uiScale']);
    expect(new SettingsStore().all()).toMatchObject({ uiScale: 1, compactChat: true });
  });

  it('announce a change even when the disk is full', () => {
    const full = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    const heard = vi.fn();
    addEventListener(SETTINGS_CHANGE_EVENT, heard, { once: true });
    expect(new SettingsStore().set('sfxVolume', 0.1)).toBe(0.1);
    expect(heard).toHaveBeenCalledOnce();
    // The world reads anew what was chosen on the start page.
    const inWorld = new SettingsStore();
    expect(inWorld.get('sfxVolume')).toBe(0.1);
    full.mockRestore();
    inWorld.reset();
    expect(new SettingsStore().get('sfxVolume')).toBe(0.8);
  });
});

describe('graphics', () => {
  it.each([
    ['ANGLE (Google, Vulkan (SwiftShader Device))', 'software', 'low'],
    ['ANGLE (NVIDIA, NVIDIA GeForce RTX 3060 Direct3D11)', 'strongDesktop', 'ultra'],
    ['ANGLE (NVIDIA, NVIDIA GeForce GT 1030 Direct3D11)', 'weak', 'low'],
    ['NVIDIA GeForce MX250/PCIe/SSE2', 'weak', 'low'],
    ['Apple M2', 'appleSilicon', 'medium'],
    ['Adreno (TM) 740', 'flagshipMobile', 'high'],
    ['Adreno (TM) 618', 'midMobile', 'medium'],
    ['Intel(R) Iris(R) Xe Graphics', 'midIntegrated', 'medium'],
    ['Intel(R) UHD Graphics 620', 'weak', 'low'],
    ['ANGLE (Intel, Intel(R) UHD Graphics (0x00009B41) Direct3D11)', 'weak', 'low'],
    ['AMD Radeon(TM) RX Vega 10 Graphics', 'midIntegrated', 'medium'],
    ['Mali-G52', 'weak', 'low'],
    ['', 'unknown', 'medium'],
  ])('"%s" is %s and starts on %s', (gpuRenderer, gpuClass, preset) => {
    const device = { ...readDeviceProfile(), maxTouchPoints: 0, deviceMemory: undefined };
    expect(classifyGpu(gpuRenderer)).toBe(gpuClass);
    expect(pickGraphicsPreset({ ...device, gpuRenderer })).toBe(preset);
  });

  it('starts a laptop by its card although its screen feels fingers, and a phone on low', () => {
    const laptop = { ...readDeviceProfile(), maxTouchPoints: 10, coarsePointer: false, narrowViewport: true };
    const gpuRenderer = 'NVIDIA GeForce RTX 3060';
    expect(pickGraphicsPreset({ ...laptop, gpuRenderer })).toBe('ultra');
    expect(pickGraphicsPreset({ ...laptop, gpuRenderer, platform: 'android' })).toBe('low');
  });

  it('makes a custom mix of the preset that was on, and brings it back after a named one', () => {
    const medium = new SettingsStore().all();
    const mix = applyGraphicsSetting(medium, 'shadowQuality', 4);
    expect(mix).toMatchObject({ ...presetLevels('medium'), graphicsPreset: 5, shadowQuality: 4 });
    expect(applyGraphicsSetting(applyGraphicsSetting(mix, 'graphicsPreset', 1), 'graphicsPreset', 5)).toEqual(mix);
    expect(applyGraphicsSetting(medium, 'shadowQuality', 2)).toBe(medium);
  });

  it('derives each feature from its own level, unless the address forces a preset', () => {
    const inputs = readGraphicsInputs({
      ...presetLevels('low'),
      effectsQuality: 2,
      ambientOcclusion: 2,
      graphicsPreset: 5,
    });
    expect(deriveGraphicsProfile(inputs)).toMatchObject({ ao: true, composer: true, bloom: false });
    for (const search of ['?gfx=low', '?lowgfx', '?lowgfx&gfx=high'])
      expect(deriveGraphicsProfile({ ...inputs, search })).toMatchObject({ tier: 'low', ao: false });
    expect(parseProfileOverrides('ao:0, shadowMap : 512,bloom:yes,:1,constructor:1,msaaSamples:')).toEqual({
      ao: false,
      shadowMap: 512,
    });
  });

  it('takes a single effect out of the picture and leaves the rest of it as it was', () => {
    const high = readGraphicsInputs({ ...presetLevels('high'), graphicsPreset: 3 });
    const of = (search: string) => deriveGraphicsProfile({ ...high, search });
    const { ao, smaa, fxaa, msaaSamples, shadowMap } = of('');
    const whole = { ao, smaa, fxaa, msaaSamples, shadowMap };
    expect(whole).toEqual({ ao: true, smaa: true, fxaa: true, msaaSamples: 0, shadowMap: 2048 });
    expect(of('?gfxoff=ao')).toMatchObject({ ...whole, ao: false });
    expect(of('?gfxoff=smaa')).toMatchObject({ ...whole, smaa: false, fxaa: false });
    expect(of('?gfxset=fxaa:0')).toMatchObject({ ...whole, fxaa: false });
    expect(of('?gfxset=dynamicShadows:0')).toMatchObject({ ...whole, shadowMap: 0 });
  });

  it('fingerprints by value, not by key order', () => {
    expect(canonicalJson({ b: [-0, Number.NaN], a: undefined })).toBe('{"a":undefined,"b":[-0,NaN]}');
    expect(() => canonicalJson({ a: () => 1 })).toThrow('Unsupported graphics fingerprint value: function');
  });
});

it.each([
  ['Mozilla/5.0 AppleWebKit/537.36 Chrome/120.0 Safari/537.36 Edg/121.0', 'full'],
  ['Mozilla/5.0 (Macintosh) AppleWebKit/605.1.15 Version/15.6 Safari/605.1.15', 'reduced'],
  ['Mozilla/5.0 (X11; rv:114.0) Gecko/20100101 Firefox/114.0', 'reduced'],
  ['Mozilla/5.0 (X11; rv:115.0) Gecko/20100101 Firefox/115.0', 'full'],
])('%s gets %s page effects', (userAgent, tier) => {
  expect(
    browserEffectsTier({ ...detectBrowserEngine(userAgent), override: 0, mobile: false, renderTier: 'high' }),
  ).toBe(tier);
});

it('a page of few effects moves all the same, unless less motion was asked for', () => {
  const motion = (reducedMotion: boolean) => {
    new ReducedMotionResolver(() => ({ tier: 'minimal', reducedMotion })).applyNow();
    return document.documentElement.style.getPropertyValue('--motion');
  };
  expect([motion(false), motion(true)]).toEqual(['1', '0']);
});

it('keeps words readable in every theme, and takes only true colours', () => {
  localStorage.setItem('qel_theme', '{"preset":"constructor","custom":{"hp":"#123456","mana":"red;}"}}');
  const theme = new ThemeStore();
  expect(theme.get()).toEqual({ preset: 'classic', custom: { hp: '#123456' } });
  for (const [id, { panel }] of Object.entries(uiThemePresets)) {
    theme.setPreset(id);
    for (const name of ['--q-common', '--q-rare', '--ok', '--level-even', '--color-quest-tag-text']) {
      const [onPanel] = /#\w{6}/.exec(theme.cssVars()[name]) ?? [''];
      expect(contrastRatio(onPanel, panel), `${id} ${name}`).toBeGreaterThanOrEqual(4.5);
    }
  }
});
