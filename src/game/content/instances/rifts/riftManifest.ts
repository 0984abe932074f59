// What a rift is called and who lives in it, where that departs from what its seed says. One may come from outside, so
// nothing of it is believed before it has been checked.

import { isRecord } from '../../shared/records';
import { riftMonsterOf } from './riftCatalogue';
import { RIFT_THEME_IDS, type RiftThemeId } from './riftFloor';

const PACINGS = ['breather', 'pressure', 'climax'] as const;
const SPECIAL_EVENTS = ['ambush', 'sealed_way', 'molten_floor', 'boulder_run'] as const;
const ASSET_KINDS = ['boss_model', 'monster_model', 'environment', 'music'] as const;
export type RiftSpecialEvent = (typeof SPECIAL_EVENTS)[number];

export interface RiftManifestFloor {
  floorIndex: number;
  themeId: RiftThemeId;
  pacing: (typeof PACINGS)[number];
  specialEvent: RiftSpecialEvent;
  monsterIds: string[];
  environmentalDetails: string[];
}

export interface RiftManifest {
  schemaVersion: 1;
  title: string;
  synopsis: string;
  lore: string[];
  floors: RiftManifestFloor[];
  boss: { templateId: string; name: string; concept: string };
  rewards: { lootMultiplier: number; craftingMaterialBias: number };
  assetRequests: { requestId: string; kind: (typeof ASSET_KINDS)[number]; prompt: string; required: boolean }[];
}

export type ManifestVerdict =
  { ok: true; value: RiftManifest; errors: [] } | { ok: false; value: null; errors: string[] };

const MOST_FLOORS = 8;
const MOST_MONSTERS = 8;
const MOST_REQUESTS = 8;
/** Characters. */
const LONGEST = { title: 80, synopsis: 400, lore: 240, detail: 180, bossName: 80, concept: 500, prompt: 500, id: 80 };
const MOST_LINES = 6;

type Fields = Record<string, unknown>;
const isText = (value: unknown, longest: number): value is string =>
  typeof value === 'string' && value.trim() !== '' && value.length <= longest;
const isLines = (value: unknown, longest: number, most = MOST_LINES): value is string[] =>
  Array.isArray(value) && value.length > 0 && value.length <= most && value.every((line) => isText(line, longest));
const isOneOf = <Value>(values: readonly Value[], value: unknown): value is Value => values.includes(value as Value);
const isWithin = (value: unknown, low: number, high: number): value is number =>
  typeof value === 'number' && value >= low && value <= high;

function fits(monsterId: string, themeId: unknown): boolean {
  const monster = riftMonsterOf(monsterId);
  return !!monster && monster.role !== 'boss' && isOneOf(monster.themes, themeId);
}

function checkFloor(floor: unknown, index: number, errors: string[]): RiftManifestFloor | null {
  if (!isRecord(floor) || floor.floorIndex !== index) {
    errors.push(`floor ${index} has invalid index`);
    return null;
  }
  const { themeId, pacing, specialEvent, monsterIds, environmentalDetails } = floor;
  const before = errors.length;
  const hasTheme = isOneOf(RIFT_THEME_IDS, themeId);
  const hasPacing = isOneOf(PACINGS, pacing);
  const hasEvent = isOneOf(SPECIAL_EVENTS, specialEvent);
  const hasMonsters = isLines(monsterIds, LONGEST.id, MOST_MONSTERS);
  const hasDetails = isLines(environmentalDetails, LONGEST.detail);
  if (!hasTheme) errors.push(`floor ${index} has invalid theme`);
  if (!hasPacing) errors.push(`floor ${index} has invalid pacing`);
  if (!hasEvent) errors.push(`floor ${index} has invalid special event`);
  if (!hasMonsters) errors.push(`floor ${index} has no monsters`);
  else if (!monsterIds.every((id) => fits(id, themeId))) {
    errors.push(`floor ${index} contains an incompatible monster`);
  }
  if (!hasDetails) errors.push(`floor ${index} has invalid environment details`);
  if (errors.length > before || !hasTheme || !hasPacing || !hasEvent || !hasMonsters || !hasDetails) return null;
  return {
    floorIndex: index,
    themeId,
    pacing,
    specialEvent,
    monsterIds: [...monsterIds],
    environmentalDetails: [...environmentalDetails],
  };
}

function checkRequests(list: unknown, errors: string[]): RiftManifest['assetRequests'] {
  const requests = Array.isArray(list) ? list : [];
  if (requests.length > MOST_REQUESTS) errors.push('too many asset requests');
  return requests.slice(0, MOST_REQUESTS).flatMap((request: unknown) => {
    const { requestId, kind, prompt, required }: Fields = isRecord(request) ? request : {};
    const isFine = isText(requestId, 64) && isOneOf(ASSET_KINDS, kind) && isText(prompt, LONGEST.prompt);
    if (isFine && typeof required === 'boolean') return { requestId, kind, prompt, required };
    errors.push('invalid asset request');
    return [];
  });
}

export function validateRiftManifest(manifest: unknown, floorCount?: number): ManifestVerdict {
  if (!isRecord(manifest)) return { ok: false, value: null, errors: ['manifest must be an object'] };
  const errors: string[] = [];
  const demand = (isMet: boolean, otherwise: string) => {
    if (!isMet) errors.push(otherwise);
  };
  const { schemaVersion, title, synopsis, lore } = manifest;
  demand(schemaVersion === 1, 'schemaVersion must be 1');
  demand(isText(title, LONGEST.title), 'invalid title');
  demand(isText(synopsis, LONGEST.synopsis), 'invalid synopsis');
  demand(isLines(lore, LONGEST.lore), 'invalid lore');

  const listed: unknown[] = Array.isArray(manifest.floors) ? manifest.floors : [];
  demand(floorCount === undefined || listed.length === floorCount, `expected ${floorCount} floors`);
  demand(listed.length >= 1 && listed.length <= MOST_FLOORS, 'invalid floor count');
  const floors = listed.slice(0, MOST_FLOORS).flatMap((floor, index) => checkFloor(floor, index, errors) ?? []);

  const boss: Fields = isRecord(manifest.boss) ? manifest.boss : {};
  const lord = isText(boss.templateId, LONGEST.id) ? riftMonsterOf(boss.templateId) : undefined;
  demand(lord?.role === 'boss', 'invalid boss template');
  demand(!!lord && isOneOf(lord.themes, floors[floors.length - 1]?.themeId), 'boss is incompatible with final theme');
  demand(isText(boss.name, LONGEST.bossName), 'invalid boss name');
  demand(isText(boss.concept, LONGEST.concept), 'invalid boss concept');

  const rewards: Fields = isRecord(manifest.rewards) ? manifest.rewards : {};
  demand(isWithin(rewards.lootMultiplier, 0.5, 2), 'invalid loot multiplier');
  demand(isWithin(rewards.craftingMaterialBias, 0, 1), 'invalid crafting material bias');
  const assetRequests = checkRequests(manifest.assetRequests, errors);
  if (errors.length > 0) return { ok: false, value: null, errors };
  const value = {
    schemaVersion: 1,
    title,
    synopsis,
    lore: [...(lore as string[])],
    floors,
    boss: { templateId: boss.templateId, name: boss.name, concept: boss.concept },
    rewards: { lootMultiplier: rewards.lootMultiplier, craftingMaterialBias: rewards.craftingMaterialBias },
    assetRequests,
  } as RiftManifest;
  return { ok: true, value, errors: [] };
}
