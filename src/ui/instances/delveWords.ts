// What the pieces of a delve are called, wherever the page speaks of them.

import { delveAffixes } from '../../game/content/instances/delves/affixes';
import { delveDefs } from '../../game/content/instances/delves/delveDefs';
import { own } from '../../game/content/shared/records';
import { contentText } from '../../game/language/contentText';
import { type TextKey, translate, translateOptional } from '../../game/language/translate';
import type { DelveRunView } from '../../game/sim/instances/delves/views';

export const delveName = (id: string): string => contentText({ kind: 'delve', id, field: 'name' });

export const tierLabel = (id: string): string =>
  translate(`delveUi.board.tier.${id === 'heroic' ? 'heroic' : 'normal'}` satisfies TextKey);

export const roomName = (moduleId: string | undefined): string =>
  (moduleId && translateOptional(`delveUi.moduleName.${moduleId}`)) || '';

export function affixLabel(id: string): string {
  const affix = own(delveAffixes, id);
  return (affix && translateOptional(`delveUi.${affix.blessing ? 'blessing' : 'affix'}.${id}`)) || id;
}

export const lootTierName = (tier: string | undefined): string =>
  translate(
    tier === 'premium'
      ? 'sim.lockpick.tierPremium'
      : tier === 'medium'
        ? 'sim.lockpick.tierMedium'
        : 'sim.lockpick.tierLow',
  );

/** The last room asks for the delve's own objective, all others to be cleared. */
export function objectiveText({ delveId, moduleIndex, moduleCount, objective }: DelveRunView): string {
  if (moduleIndex < moduleCount - 1) return translate('delveUi.objective.clear_room');
  if (objective.kind !== 'kill_boss') return translateOptional(`delveUi.objective.${objective.kind}`) ?? objective.kind;
  const boss = own(delveDefs, delveId)?.bosses[0] ?? 'deacon_varric';
  return translate('delveUi.objective.kill_boss', { boss: contentText({ kind: 'mob', id: boss, field: 'name' }) });
}
