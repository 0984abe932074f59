// Scrolls that strengthen a piece or break it, and the layers that are rolled onto it.
import {
  KAL7_PENETRATION,
  KAL7_PENETRATION_DEFENSE,
  type Kal7AffixFamily,
  type Kal7AffixKey,
  type Kal7Layer,
  kal7AffixFamilyFor,
  kal7AffixPool,
  kal7Layers,
} from '../../../content/kal7/gear/affixes';
import {
  KAL7_BREAKING_LEVEL,
  KAL7_CERTAIN,
  kal7EnhanceChance,
  kal7EnhanceGuaranteeId,
} from '../../../content/kal7/gear/enhancing';
import { type Kal7EquipmentDef, kal7EquipmentById } from '../../../content/kal7/gear/equipment';
import type { Id } from '../../../content/shared/constants';
import type { PlayerRecord } from '../../world/playerRecord';
import type { WorldContext } from '../../world/worldContext';
import { completeKal7TutorialStep } from '../campaign/lessons';
import { kal7StatusValues } from '../combat/sides';
import { addToLedger, ledgerCount, materialCount, spendMaterials } from '../counts';
import { markKal7StateChanged } from '../playerFields';
import { isKal7ItemWorn, kal7ItemInstance, ownsKal7Item, refreshKal7Gear } from './equipping';

const ROLL_ATTEMPTS = 100;

export type Kal7EnhanceResult =
  | { ok: true; level: number; destroyed: boolean; protected: boolean; effectiveChanceBps: number }
  | { ok: false; code: 'unknown-item' | 'not-enhanceable' | 'max-level' | 'no-materials' };

export function enhanceKal7Item(ctx: WorldContext, pid: Id, itemId: number): Kal7EnhanceResult {
  const record = ctx.players.get(pid);
  const item = kal7EquipmentById(itemId);
  if (!record || !item || !ownsKal7Item(record, itemId)) return { ok: false, code: 'unknown-item' };
  if (!item.enhanceable) return { ok: false, code: 'not-enhanceable' };
  const instance = kal7ItemInstance(record, itemId);
  if (instance.enhancement >= item.maxEnhancementLevel) return { ok: false, code: 'max-level' };
  if (materialCount(record, 'solarScroll') < 1) return { ok: false, code: 'no-materials' };

  spendMaterials(record, { solarScroll: 1 });
  markKal7StateChanged(record);
  const target = instance.enhancement + 1;
  const guarantee = kal7EnhanceGuaranteeId(target);
  const guaranteed = ledgerCount(record, 'guarantees', guarantee) > 0;
  if (guaranteed) addToLedger(record, 'guarantees', guarantee, -1);
  const unit = ctx.entities.get(pid);
  const chance = guaranteed ? KAL7_CERTAIN : kal7EnhanceChance(item, target, unit ? kal7StatusValues(unit) : {});
  const succeeds = guaranteed || Math.floor(ctx.rng.next() * KAL7_CERTAIN) < chance;
  const result = {
    ok: true,
    level: instance.enhancement,
    destroyed: false,
    protected: false,
    effectiveChanceBps: chance,
  } as const;

  if (succeeds) {
    instance.enhancement = target;
    if (isKal7ItemWorn(record, itemId)) refreshKal7Gear(ctx, record);
    completeKal7TutorialStep(record, 'enhance-item', target);
    return { ...result, level: target };
  }
  if (target < KAL7_BREAKING_LEVEL) return result;
  if (materialCount(record, 'solarWard') > 0) {
    spendMaterials(record, { solarWard: 1 });
    return { ...result, protected: true };
  }
  instance.destroyed = true;
  takeOff(record, itemId);
  refreshKal7Gear(ctx, record);
  return { ...result, destroyed: true };
}

export function takeOff(record: PlayerRecord, itemId: number): void {
  const worn = Object.entries(record.kal7Equipment ?? {}).filter(([, id]) => id !== itemId);
  record.kal7Equipment = Object.fromEntries(worn);
}

export interface Kal7RolledAffix {
  key: Kal7AffixKey;
  statusId: number;
  value: number;
}

export type Kal7RollResult =
  | { ok: true; rollId: string; affixes: Kal7RolledAffix[] }
  | { ok: false; code: 'unknown-item' | 'not-enchantable' | 'preview-pending' | 'no-materials' };

export function rollKal7ItemLayer(ctx: WorldContext, pid: Id, itemId: number, layer: Kal7Layer): Kal7RollResult {
  const who = ctx.resolve(pid);
  const item = kal7EquipmentById(itemId);
  if (!who || !item || !ownsKal7Item(who.meta, itemId)) return { ok: false, code: 'unknown-item' };
  const { meta: record, e: unit } = who;
  const rule = kal7Layers[layer];
  if (!item[rule.flag]) return { ok: false, code: 'not-enchantable' };
  if (!record.kal7EquipmentInstances?.[itemId]) markKal7StateChanged(record);
  const instance = kal7ItemInstance(record, itemId);
  if (instance.pendingRoll) return { ok: false, code: 'preview-pending' };
  if (materialCount(record, rule.material) < 1) return { ok: false, code: 'no-materials' };

  spendMaterials(record, { [rule.material]: 1 });
  markKal7StateChanged(record);
  const affixes = rollKal7Affixes(ctx, item.classId, item, unit.level, rule.affixes, rule.factor);
  const rollId = `roll-${ctx.tickCount}-${itemId}-${layer}`;
  instance.pendingRoll = {
    rollId,
    layer,
    affixes: affixes.map(({ statusId, value }) => [isPenetration(statusId) ? 0 : statusId, value]),
  };
  return { ok: true, rollId, affixes };
}

const isPenetration = (statusId: number): boolean =>
  statusId === KAL7_PENETRATION || statusId === KAL7_PENETRATION_DEFENSE;

export function kal7UniformIndex(ctx: WorldContext, count: number): number {
  return Math.min(count - 1, Math.floor(ctx.rng.next() * count));
}

export function rollKal7Affixes(
  ctx: WorldContext,
  classId: number,
  item: Kal7EquipmentDef,
  level: number,
  count: number,
  factor: number,
): Kal7RolledAffix[] {
  const pool = kal7AffixPool(classId, item.equipSlot);
  const used = new Set<Kal7AffixKey>();
  const rolled: Kal7RolledAffix[] = [];
  for (let attempt = 0; rolled.length < count && attempt < ROLL_ATTEMPTS; attempt++) {
    const key = pool[kal7UniformIndex(ctx, pool.length)];
    if (used.has(key)) continue;
    used.add(key);
    const family = kal7AffixFamilyFor(key, item.equipSlot);
    const value = rollKal7AffixValue(ctx, family, item, level, factor);
    rolled.push({ key: family.key, statusId: family.statusId, value });
  }
  if (rolled.length < count) throw new Error('affix pool could not produce unique results');
  return rolled;
}

export function rollKal7AffixValue(
  ctx: WorldContext,
  family: Kal7AffixFamily,
  item: Kal7EquipmentDef,
  level: number,
  factor: number,
): number {
  const drawn = family.min + kal7UniformIndex(ctx, family.max - family.min + 1);
  const grown = family.unit === 'flat' ? 1 + Math.floor(Math.max(1, level) / 10) + item.tier + item.grade : 1;
  return Math.max(1, Math.round(drawn * Math.max(1, grown) * factor));
}

export type Kal7ResolveResult = { ok: true; accepted: boolean } | { ok: false; code: 'unknown-item' | 'preview-stale' };

export function resolveKal7ItemLayer(
  ctx: WorldContext,
  pid: Id,
  itemId: number,
  layer: Kal7Layer,
  rollId: string,
  accept: boolean,
): Kal7ResolveResult {
  const record = ctx.players.get(pid);
  if (!record) return { ok: false, code: 'unknown-item' };
  const instance = record.kal7EquipmentInstances?.[itemId];
  const pending = instance?.pendingRoll;
  if (!instance || pending?.rollId !== rollId || pending.layer !== layer) return { ok: false, code: 'preview-stale' };
  delete instance.pendingRoll;
  if (accept) {
    instance.affixes = { ...instance.affixes, [layer]: pending.affixes.map(([id, value]) => [id, value]) };
    if (isKal7ItemWorn(record, itemId)) refreshKal7Gear(ctx, record);
  }
  markKal7StateChanged(record);
  completeKal7TutorialStep(record, layer === 'enchantment' ? 'resolve-enchantment' : 'resolve-blessing');
  return { ok: true, accepted: accept };
}
