import { builtinWorld } from '../content/builtinWorld';
import { classDefs } from '../content/classes/classDefs';
import { dungeonDefs } from '../content/instances/dungeonDefs';
import type { EntityTextRef } from '../content/textKeys';
import { contentText } from './contentText';
import { serverTexts } from './en/server';
import { formatNumber } from './format';
import type { Language } from './languages';
import { interpolateTemplate, type Values } from './template';
import { getLanguage, templateIn } from './translate';

/** For keys that come from outside the build: falls back to English, then to the key. */
export function lookupLocaleText(key: string, values?: Values, language: Language = getLanguage()): string {
  return interpolateTemplate({ template: templateIn(language, key) ?? key }, values);
}

/** The server's words are the English texts of a group of keys; unknown words come back as they are. */
function localizeWord(group: string, word: string, unknown = word): string {
  const known = Object.entries(serverTexts).find(([key, text]) => key.startsWith(group) && text === word);
  return known ? lookupLocaleText(known[0]) : unknown;
}

export const localizeWhoStatus = (status: string): string => localizeWord('who.status', status.toLowerCase(), status);

export function localizeDurationText(text: string): string {
  const [, count, unit] = /^(\d+) (second|minute|hour|day)s?$/.exec(text.trim()) ?? [];
  return unit ? lookupLocaleText(`time.${unit}${count === '1' ? '' : 's'}`, { count }) : text;
}

const CLOCK_UNITS = { h: 'hour', m: 'minute', s: 'second' } as const;
const CLOCK = /^\d+[hms]( \d+[ms])?$/;

/** "1h 5m". Undefined for any other text. */
export function localizeClock(text: string): string | undefined {
  if (!CLOCK.test(text)) return undefined;
  const partOf = (part: string) => {
    const unit = CLOCK_UNITS[part.slice(-1) as keyof typeof CLOCK_UNITS];
    return formatNumber(Number.parseInt(part, 10), { style: 'unit', unit, unitDisplay: 'long' });
  };
  return text.split(' ').map(partOf).join(' ');
}

export function localizeClassId(id: string): string {
  return Object.hasOwn(classDefs, id) ? contentText({ kind: 'class', id, field: 'name' }) : id;
}

/** Later entries win, so a zone wins over a dungeon of its name. */
const placesByName = new Map<string, EntityTextRef>();
for (const { id, name } of Object.values(dungeonDefs)) placesByName.set(name, { kind: 'dungeon', id, field: 'name' });
for (const { id, name } of builtinWorld.zones) placesByName.set(name, { kind: 'zone', id, field: 'name' });
placesByName.set('The Sowfield', { kind: 'zonePoi', zoneId: 'eastbrook_vale', poiIndex: 10, field: 'label' });

export function localizeServerZoneName(name: string): string {
  const place = placesByName.get(name);
  return place ? contentText(place) : localizeWord('who.zone', name);
}
