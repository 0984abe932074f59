// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest';
import { english } from './en/english';
import { formatMoney, formatNumber } from './format';
import { languageMeant, parseLocaleString } from './languages';
import { localeLoaders } from './localeLoaders';
import { LANGUAGE_CHANGE_EVENT, switchLanguage } from './page';
import { localizeDurationText, localizeWhoStatus, lookupLocaleText } from './serverText';
import { interpolateTemplate } from './template';
import { getLanguage, setHandsInUse, setLanguage, translate, translateOptional, translatePlural } from './translate';

afterEach(() => {
  vi.restoreAllMocks();
  setLanguage('en');
  setHandsInUse('keys');
});

it('fills what it is given and leaves the rest as written', () => {
  const entry = { template: '{name} has {count} of {what}' };
  expect(interpolateTemplate(entry, { name: '$&', count: 0 })).toBe('$& has 0 of {what}');
  expect(interpolateTemplate(entry, { name: '', count: 0, what: '{name}' })).toBe(' has 0 of {name}');
  expect(translateOptional('constructor')).toBeNull();
  expect(lookupLocaleText('no.such.key')).toBe('no.such.key');
  expect([1, 2].map((count) => translatePlural('secondsRemaining', count))).toEqual([
    '1 second remaining',
    '2 seconds remaining',
  ]);
});

it('writes money and the words of a server', () => {
  expect([0, 100, 10_000, 10_005].map((copper) => formatMoney(copper))).toEqual(['0c', '1s', '1g 0s', '1g 0s 5c']);
  expect(formatMoney(205, 'long')).toBe('2 silver 5 copper');
  expect(['1 minutes', '01 minute', '1.5 hours'].map(localizeDurationText)).toEqual([
    '1 minute',
    '01 minutes',
    '1.5 hours',
  ]);
  expect(['AFK', 'Away'].map(localizeWhoStatus)).toEqual(['afk', 'Away']);
});

it.each([
  ['pt-br.UTF-8@euro', ['pt_BR', 'pt', 'pt_BR']],
  ['es-419', ['es_419', 'es']],
  ['zh_Hant_TW', ['zh_TW', 'zh', 'zh_CN']],
  ['.utf8', []],
])('reads the locale string %s', (text, codes) => expect(parseLocaleString(text)).toEqual(codes));

it('takes a language by whatever name an address gives it', () =>
  expect(['fr-CA', 'de', 'en-GB', 'PT_br', '__proto__', null].map(languageMeant)).toEqual([
    'fr_CA',
    'de_DE',
    'en',
    'pt_BR',
    undefined,
    undefined,
  ]));

it('switches the page, the address and the numbers, and shows English for what a language lacks', async () => {
  vi.spyOn(localeLoaders, 'da_DK').mockResolvedValue({ 'mode.play': 'Spil', 'hudChrome.bags.lockHint': 'Ctrl-klik' });
  history.replaceState({}, '', '/?gfx=low&lang=en#top');
  document.body.innerHTML = '<b data-i18n="mode.play"></b>';
  const heard = vi.fn();
  document.addEventListener(LANGUAGE_CHANGE_EVENT, heard, { once: true });
  expect(await switchLanguage('da_DK')).toBe(true);
  expect([document.body.textContent, document.documentElement.lang]).toEqual(['Spil', 'da-DK']);
  expect(location.search + location.hash).toBe('?gfx=low&lang=da_DK#top');
  expect([formatNumber(1234.5), translate('auth.back')]).toEqual(['1.234,5', 'Back']);
  expect(heard).toHaveBeenCalledOnce();
  const hints = (['keys', 'touch'] as const).map((hands) => {
    setHandsInUse(hands);
    return translate('hudChrome.bags.lockHint');
  });
  expect(hints).toEqual(['Ctrl-klik', '']);
});

it('changes nothing when a language cannot be fetched', async () => {
  vi.spyOn(localeLoaders, 'sv_SE').mockRejectedValue(new Error('offline'));
  const status = vi.fn();
  expect(await switchLanguage('sv_SE', status)).toBe(false);
  expect(status).toHaveBeenLastCalledWith(english['settings.languageLoadFailed']);
  expect(getLanguage()).toBe('en');
});

it('has each English key in one table, and every table in the joint', () => {
  const modules = import.meta.glob<Record<string, object>>(['./en/*.ts', '!./en/english.ts'], { eager: true });
  const keys = Object.values(modules).flatMap(Object.values).flatMap(Object.keys);
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
  expect(keys.filter((key) => !(key in english))).toEqual([]);
});
