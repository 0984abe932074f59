// Where a missing relic is to be had, as it is told.
import type { ProgressSource, RelicSource } from '../../../game/content/deeds/relics';
import { contentText } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import { craftName } from '../../tooltips/craftWords';
import { professionName } from '../../tooltips/gatherNode';
import { mobName } from './relicWords';

export type RelicSourcePlan =
  | { kind: 'boss'; bossId: string }
  | { kind: 'bossDungeon'; bossId: string; dungeonId: string }
  | { kind: 'bossZone'; bossId: string; zoneId: string }
  | { kind: 'zone'; zoneId: string }
  | { kind: 'profession'; professionId: string }
  | { kind: 'deed'; deedId: string }
  | { kind: 'vendor'; npcId: string }
  | { kind: 'delve'; delveId: string }
  | { kind: 'rift'; rank: string }
  | { kind: 'store'; storeId: string };

export function relicSource({ sourceKind, sourceId: id }: RelicSource, clearSource?: ProgressSource): RelicSourcePlan {
  switch (sourceKind) {
    case 'boss':
      return clearSource?.kind === 'dungeon'
        ? { kind: 'bossDungeon', bossId: id, dungeonId: clearSource.dungeonId }
        : { kind: 'boss', bossId: id };
    case 'zone':
      return { kind: 'zone', zoneId: id };
    case 'profession':
      return { kind: 'profession', professionId: id };
    case 'deed':
      return { kind: 'deed', deedId: id };
    case 'vendor':
      return { kind: 'vendor', npcId: id };
    case 'delve':
      return { kind: 'delve', delveId: id };
    case 'rift':
      return { kind: 'rift', rank: id };
    case 'store':
      return { kind: 'store', storeId: id };
  }
}

/** One who lives in the open is named together with his land. */
export function relicSourcePlans(sources: readonly RelicSource[], clearSource?: ProgressSource): RelicSourcePlan[] {
  const only = (kind: RelicSource['sourceKind']) => {
    const those = sources.filter(({ sourceKind }) => sourceKind === kind);
    return those.length === 1 ? those[0] : null;
  };
  const [boss, zone] = clearSource?.kind === 'dungeon' ? [] : [only('boss'), only('zone')];
  if (!boss || !zone) return sources.map((source) => relicSource(source, clearSource));
  return sources
    .filter((source) => source !== zone)
    .map((source) =>
      source === boss ? { kind: 'bossZone', bossId: boss.sourceId, zoneId: zone.sourceId } : relicSource(source),
    );
}

export function relicSourceText(plan: RelicSourcePlan): string {
  switch (plan.kind) {
    case 'boss':
      return translate('hudChrome.reliquary.sourceBoss', { boss: mobName(plan.bossId) });
    case 'bossDungeon': {
      const dungeon = contentText({ kind: 'dungeon', id: plan.dungeonId, field: 'name' });
      return translate('hudChrome.reliquary.sourceBossDungeon', { boss: mobName(plan.bossId), dungeon });
    }
    case 'bossZone': {
      const zone = contentText({ kind: 'zone', id: plan.zoneId, field: 'name' });
      return translate('hudChrome.reliquary.sourceBossZone', { boss: mobName(plan.bossId), zone });
    }
    case 'zone':
      return translate('hudChrome.reliquary.sourceZone', {
        zone: contentText({ kind: 'zone', id: plan.zoneId, field: 'name' }),
      });
    case 'profession': {
      const profession = professionName(plan.professionId) ?? craftName(plan.professionId);
      return translate('hudChrome.reliquary.sourceProfession', { profession });
    }
    case 'deed':
      return translate('hudChrome.reliquary.sourceDeed', {
        deed: contentText({ kind: 'deed', id: plan.deedId, field: 'name' }),
      });
    case 'vendor':
      return translate('hudChrome.reliquary.sourceVendor', {
        vendor: contentText({ kind: 'npc', id: plan.npcId, field: 'name' }),
      });
    case 'delve':
      return translate('hudChrome.reliquary.sourceDelve', {
        delve: contentText({ kind: 'delve', id: plan.delveId, field: 'name' }),
      });
    case 'rift':
      return translate('hudChrome.reliquary.sourceRift', { rank: plan.rank });
    case 'store':
      return plan.storeId === 'qel_store' ? translate('hudChrome.reliquary.sourceStore') : '';
  }
}
