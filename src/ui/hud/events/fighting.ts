import { soundEffects } from '../../../game/audio/soundEffects';
import type { Id } from '../../../game/content/shared/constants';
import { isProfessionCastKind } from '../../../game/content/shared/constants';
import { formatNumber } from '../../../game/language/format';
import { translate } from '../../../game/language/translate';
import { localizeSimLabel } from '../../../game/language/worldText';
import { DEATH_ECHO } from '../../../game/sim/classes/kits/warlockSouls';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEventOf } from '../../../game/sim/world/worldEvent';
import { unitName } from '../../frames/unitWords';
import { byId } from '../../kit/elements';
import { combatTextKind } from '../overlays/combatText';
import type { EventStage, Reactions } from './reaction';
import { playerVoiceKey } from './soundCues';

const STRONGEST_EDGE = 0.5; // opacity

const isOurs = (world: GameWorld, id: Id) =>
  id === world.playerId || world.entities.get(id)?.ownerId === world.playerId;

function nameOf(world: GameWorld, id: Id): string {
  const unit = world.entities.get(id);
  return unit ? unitName(unit) : translate('hud.combat.something');
}

/** The world names abilities in English. */
export function abilityName(english: string | null): string {
  return english ? localizeSimLabel(english) : translate('abilityUi.actionBar.attackName');
}

function logBlow(blow: WorldEventOf<'damage'>, { world, chatLog }: EventStage): void {
  const landed = blow.kind === 'hit' || blow.kind === 'block';
  const isPlayerTarget = blow.targetId === world.playerId;
  const line = translate(`hud.combat.${landed ? (blow.crit ? 'crit' : 'hit') : 'avoided'}`, {
    source: nameOf(world, blow.sourceId),
    target: nameOf(world, blow.targetId),
    ability: abilityName(blow.ability),
    amount: formatNumber(blow.amount),
    outcome: blow.kind === 'hit' ? '' : translate(`hud.fct.${blow.kind}`),
  });
  chatLog.appendCombat(
    line,
    `var(--fct-${!landed ? 'miss' : isPlayerTarget ? 'taken' : blow.ability ? 'ability' : 'auto'})`,
  );
}

function floatHeal({ float }: EventStage, targetId: Id, amount: number, crit = false): void {
  if (amount > 0) float(targetId, { kind: 'heal', text: `+${formatNumber(Math.round(amount))}`, crit });
}

export const fightingReactions = {
  damage(blow, stage) {
    const { world, float } = stage;
    const { targetId, amount, absorbed } = blow;
    const isPlayerTarget = targetId === world.playerId;
    const isPlayerSource = isOurs(world, blow.sourceId);
    if (!isPlayerTarget && !isPlayerSource) return;
    const kind = combatTextKind(blow, isPlayerSource, isPlayerTarget);
    if (kind) {
      const number = `${isPlayerTarget ? '−' : ''}${formatNumber(amount)}`;
      const text = blow.kind === 'hit' ? number : translate(`hud.fct.${blow.kind}`);
      float(targetId, {
        kind,
        text: blow.kind === 'block' ? `${number} ${text}` : text,
        crit: blow.crit && amount > 0,
        weight: amount / (world.entities.get(targetId)?.maxHp || Infinity),
      });
    }
    if (absorbed)
      float(targetId, { kind: 'absorb', text: translate('hud.fct.absorbed', { amount: formatNumber(absorbed) }) });
    logBlow(blow, stage);
    if (amount <= 0) return;
    if (isPlayerTarget) {
      const opacity = Math.min(STRONGEST_EDGE, amount / world.player.maxHp);
      byId('damage-edge').animate({ opacity: [opacity, 0] }, { duration: 600, easing: 'ease-out' });
    } else if (targetId === world.player.targetId) {
      byId('tf-health').animate({ filter: ['brightness(1.7)', 'none'] }, 160);
    }
  },
  heal({ targetId, amount }, stage) {
    if (isOurs(stage.world, targetId)) floatHeal(stage, targetId, amount);
  },
  heal2({ sourceId, targetId, amount, crit, ability, cueOnly }, stage) {
    const { world } = stage;
    if (cueOnly || amount <= 0 || !(isOurs(world, sourceId) || isOurs(world, targetId))) return;
    floatHeal(stage, targetId, amount, crit);
    const names = { source: nameOf(world, sourceId), target: nameOf(world, targetId), ability: abilityName(ability) };
    stage.chatLog.appendCombat(
      translate('hud.combat.heal', { ...names, amount: formatNumber(amount) }),
      'var(--fct-heal)',
    );
  },
  aura({ targetId, name, gained, refresh }, { world, chatLog }) {
    if (refresh || name === DEATH_ECHO.name || (targetId !== world.playerId && targetId !== world.player.targetId))
      return;
    chatLog.appendCombat(`${nameOf(world, targetId)}: ${gained ? '+' : '-'}${abilityName(name)}`, 'var(--info)');
  },
  castStart({ entityId, ability, gatherNodeType }, { world, bars }) {
    if (entityId !== world.playerId) return;
    bars.use.onOwnCastStart(ability);
    if (gatherNodeType) soundEffects.gatherCast(gatherNodeType);
    else if (ability === 'fishing') soundEffects.fishCast();
    else if (isProfessionCastKind(ability)) soundEffects.craftCast();
  },
  castStop({ entityId, success }, { world, bars, castBar }) {
    if (entityId !== world.playerId) return;
    bars.use.onOwnCastStop(success);
    if (!success) castBar.showBroken(performance.now());
  },
  death({ entityId, killerId }, { world, chatLog, bars, announce }) {
    if (!isOurs(world, entityId) && !isOurs(world, killerId)) return;
    const line = translate('hud.combat.dies', { name: nameOf(world, entityId) });
    chatLog.appendCombat(line, 'var(--chat-system)');
    announce(line);
    if (entityId !== world.playerId) return;
    soundEffects.playerDeath(playerVoiceKey(world.player, 'death'));
    soundEffects.death();
    bars.use.cancelGroundAim();
  },
  worldObjectBurning: () => soundEffects.play('flamestrike'),
} satisfies Partial<Reactions>;
