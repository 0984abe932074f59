import type { PlayerClass } from '../../../game/content/shared/constants';
import { contentText } from '../../../game/language/contentText';
import { escapeHtml } from '../../../game/language/format';
import { translate, translateOptional } from '../../../game/language/translate';
import { type GuidedStep, questGuide } from '../../../game/sim/quests/questGuide';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { classStyle } from '../../community/classStyle';
import { threatColor, unitName } from '../../frames/unitWords';
import { questObjectivesForMob } from '../../map/questPlaces';
import { classDisplayName } from '../../tooltips/phrases';

const line = (className: string, text: string, color?: string) =>
  `<div class="${className}"${color ? ` style="color:${color}"` : ''}>${escapeHtml(text)}</div>`;

/** Changes whenever a hovered unit's tooltip would. */
export function hoverSignature(unit: Entity, world: GameWorld): string {
  let progress = 0;
  for (const { counts } of world.questLog.values()) for (const count of counts) progress += count + 1;
  return `${unit.id}:${unit.level}:${unit.hostile}:${unit.tappedById}:${unit.guild}:${world.player.level}:${progress}`;
}

function questStepsFor({ templateId }: Entity, world: GameWorld): readonly GuidedStep[] {
  const guide = questGuide();
  if (guide) return guide.stepsFor(world, templateId);
  return questObjectivesForMob(world.questLog, templateId).map(({ questId, objectiveIndex, current, total }) => {
    const label = contentText({ kind: 'questObjective', questId, objectiveIndex });
    return { questId, label, current, total };
  });
}

export function mobTooltipHtml(mob: Entity, world: GameWorld): string {
  if (!mob.mobFamily) return '';
  const color = threatColor(mob, world);
  const family = translateOptional(`hudChrome.mobTooltip.family.${mob.mobFamily}`) ?? '';
  const rank = mob.mobBoss ? 'boss' : mob.mobElite ? 'elite' : null;
  const quests = questStepsFor(mob, world).map(
    ({ questId, ...step }) =>
      line('tt-quest-name', contentText({ kind: 'quest', id: questId, field: 'title' })) +
      line('tt-quest-obj', translate('hud.quest.progress', step)),
  );
  return (
    line('tt-title', unitName(mob), color) +
    line('tt-sub', translate('hudChrome.mobTooltip.levelFamily', { level: mob.level, family }), color) +
    (rank ? line('tt-rank', translate(`hudChrome.mobTooltip.${rank}`)) : '') +
    quests.join('') +
    line(mob.hostile ? 'tt-red' : 'tt-green', translate(`hudChrome.mobTooltip.${mob.hostile ? 'hostile' : 'friendly'}`))
  );
}

export function playerTooltipHtml(player: Entity): string {
  const family = classDisplayName(player.templateId as PlayerClass);
  return (
    `<div class="tt-title tt-player" ${classStyle(player.templateId)}>${escapeHtml(player.name)}</div>` +
    (player.guild ? line('tt-sub', `<${player.guild}>`) : '') +
    line('tt-sub', translate('hudChrome.mobTooltip.levelFamily', { level: player.level, family }))
  );
}
