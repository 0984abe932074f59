// Slash commands that tell about the target, the fight and the body's state.

import { abilityDefs } from '../../content/abilities/abilityDefs';
import { classDefs } from '../../content/classes/classDefs';
import { POTION_TIMERS } from '../../content/items/consumables';
import { itemNameOf } from '../../content/items/itemDefs';
import { isProfessionCastKind, isShapeshiftForm, MELEE_RANGE } from '../../content/shared/constants';
import { distXZ } from '../../content/shared/geometry';
import { fillPlaceholders as fill } from '../../content/shared/placeholders';
import { own } from '../../content/shared/records';
import { CASTING_MANA_SHARE, MANA_REST_SECONDS } from '../../content/shared/regeneration';
import { groundHeight } from '../../content/terrain/height';
import { isHarmfulAura } from '../auras/auraKinds';
import { isRooted } from '../auras/control';
import { cooldownKey } from '../casting/cooldowns';
import { resolvedAbility } from '../casting/known';
import { COMBAT_LINGER_SECONDS } from '../combat/engagement';
import { isHiddenFrom } from '../combat/relations';
import { swingIntervalMult } from '../combat/swings';
import { SAFE_FALL } from '../movement/jumping';
import { moveSpeedMultiplier } from '../movement/playerMotion';
import { growlStatusText, petStatusText } from '../pets/care';
import type { Entity, Meal } from '../world/entity';
import { listing } from './characterReadouts';
import type { Asker, Readouts } from './chat';
import { readoutEntries as entryText, readoutMessages as text } from './readoutMessages';

/** From this many levels above the player on, the fight is that. */
const VERDICTS = [
  [5, text.overwhelming],
  [3, text.daunting],
  [1, text.tough],
  [0, text.even],
  [-2, text.manageable],
] as const;
const THREAT_ROWS = 10;

function aboutTarget(tell: (target: Entity, asker: Asker) => string, nobody: string = text.noTarget) {
  return (asker: Asker): string => {
    const { ctx, unit } = asker;
    const target = ctx.entities.get(unit.targetId ?? 0);
    return target && target.hp > 0 && !isHiddenFrom(ctx, unit, target) ? tell(target, asker) : nobody;
  };
}

export const fightReadouts: Readouts = {
  target: aboutTarget(({ name: unit, level, kind, mobFamily, hp, maxHp }) =>
    fill(text.target, { unit, level, kind: mobFamily ?? kind, hp, maxHp }),
  ),
  targetbuffs: aboutTarget(effectsOn),
  buffs: ({ unit }) => effectsOn(unit),
  threat: aboutTarget(threatOn),
  range: aboutTarget(({ name, pos }, asker) => {
    const distance = distXZ(pos, asker.unit.pos);
    return fill(distance <= MELEE_RANGE ? text.inMeleeRange : text.outOfMeleeRange, {
      unit: name,
      distance: distance.toFixed(1),
    });
  }),
  consider: aboutTarget(({ name, level }, asker) => {
    const ownLevel = asker.unit.level;
    const verdict = VERDICTS.find(([gap]) => level - ownLevel >= gap)?.[1] ?? text.easy;
    return fill(text.consider, { unit: name, level, verdict, ownLevel });
  }, text.considerNobody),
  attack: (asker) => (asker.unit.autoAttack ? aboutTarget(nextSwingAt, text.attackNobody)(asker) : text.attackOff),
  casting({ unit: { castingAbility: id, castRemaining, castTotal, channeling } }) {
    if (!id) return text.notCasting;
    const sentence = isProfessionCastKind(id) ? text[id] : channeling ? text.channeling : text.casting;
    return fill(sentence, { name: abilityName(id), left: castRemaining.toFixed(1), total: castTotal.toFixed(1) });
  },
  cooldowns({ unit, record }) {
    const nameOf = (id: string) =>
      own(abilityDefs, id)?.name ?? record.known.find((ability) => cooldownKey(ability) === id)?.def.name;
    const running = [...unit.cooldowns].filter(([id]) => nameOf(id)).sort(([, a], [, b]) => a - b);
    return listing(
      running.map(([id, left]) => fill(entryText.cooldown, { ability: nameOf(id), seconds: Math.ceil(left) })),
      text.cooldowns,
      text.cooldownsEmpty,
    );
  },
  combat({ ctx, pid, unit }) {
    if (!unit.inCombat) return text.notInCombat;
    const seconds = Math.ceil(COMBAT_LINGER_SECONDS - unit.combatTimer);
    return ctx.engagedPids.has(pid) ? text.stillHunted : fill(text.inCombat, { seconds });
  },
  combo: ({ unit }) => fill(text.combo, { points: unit.comboPoints }),
  overpower: ({ ctx, unit }) => countdown(unit.overpowerUntil - ctx.time, text.overpowerOpen, text.overpowerClosed),
  potion({ ctx, unit }) {
    const healingIn = unit.cooldowns.get(POTION_TIMERS.health) ?? 0;
    return countdown(Math.max(unit.potionCooldownUntil - ctx.time, healingIn), text.potion, text.potionReady);
  },
  pet: ({ ctx, unit }) => petStatusText(ctx, unit),
  pettaunt: ({ ctx, unit }) => growlStatusText(ctx, unit),
  speed: ({ unit }) =>
    isRooted(unit) ? text.rooted : fill(text.speed, { percent: Math.round(100 * moveSpeedMultiplier(unit)) }),
  consumable({ unit: { eating, drinking } }) {
    if (!eating && !drinking) return text.notConsuming;
    const meal = eating ?? drinking;
    return fill(eating && drinking ? text.eatingAndDrinking : eating ? text.eating : text.drinking, {
      item: meal && itemNameOf(meal.itemId),
      entries: meal && mealGains(meal),
      drink: drinking && itemNameOf(drinking.itemId),
      drinkEntries: drinking && mealGains(drinking),
    });
  },
  form({ unit }) {
    const form = unit.auras.find(({ kind }) => isShapeshiftForm(kind) || kind.endsWith('_stance'));
    return form ? fill(text.form, { name: form.name }) : text.noForm;
  },
  manaregen({ unit }) {
    if (unit.resourceType !== 'mana') return text.noMana;
    return fill(countdown(MANA_REST_SECONDS - unit.fiveSecondRule, text.manaSlow, text.manaFull), {
      percent: Math.round(100 * CASTING_MANA_SHARE),
    });
  },
  savedmana({ unit, record }) {
    if (classDefs[record.cls].resourceType !== 'mana') return text.neverParksMana;
    if (unit.resourceType === 'mana') return text.manaNotParked;
    return unit.savedMana > 0 ? fill(text.manaParked, { mana: Math.round(unit.savedMana) }) : text.noManaParked;
  },
  falling({ ctx, unit: { pos, onGround, vy, fallStartY } }) {
    if (onGround) return text.onGround;
    const ground = groundHeight(pos.x, pos.z, ctx.cfg.seed);
    const falling = fallStartY - ground > SAFE_FALL ? text.fallingHard : text.fallingSafely;
    return fill(vy > 0 ? text.rising : falling, { height: Math.max(0, Math.round(pos.y - ground)) });
  },
  queued({ ctx, pid, unit }) {
    const queued = unit.queuedOnSwing ? resolvedAbility(ctx, pid, unit.queuedOnSwing) : null;
    if (!queued) return text.nothingQueued;
    const values = {
      name: queued.def.name,
      cost: queued.cost,
      resource: unit.resourceType,
      held: Math.floor(unit.resource),
    };
    return fill(unit.resource >= queued.cost ? text.queued : text.queuedTooDear, values);
  },
};

function abilityName(id: string): string {
  return own(abilityDefs, id)?.name ?? id;
}

function countdown(seconds: number, running: string, over: string): string {
  return seconds > 0 ? fill(running, { seconds: Math.ceil(seconds) }) : over;
}

function effectsOn({ name, auras }: Entity): string {
  const entries = auras.map((aura) => {
    const [lasting, timed] = isHarmfulAura(aura)
      ? [entryText.debuff, entryText.timedDebuff]
      : [entryText.buff, entryText.timedBuff];
    return fill(aura.permanent ? lasting : timed, {
      effect: (aura.stacks ?? 1) > 1 ? `${aura.name} x${aura.stacks}` : aura.name,
      seconds: Math.ceil(aura.remaining),
    });
  });
  return listing(entries, text.effects, text.effectsEmpty, { unit: name });
}

function threatOn({ kind, name, threat }: Entity, { ctx, pid }: Asker): string {
  if (kind !== 'mob') return fill(text.threatNotTracked, { unit: name });
  const rows = [...threat].sort(([, a], [, b]) => b - a).slice(0, THREAT_ROWS);
  const entries = rows.map(([id, amount], place) => {
    const [most, other] =
      id === pid ? [entryText.ownMostThreat, entryText.ownThreat] : [entryText.mostThreat, entryText.threat];
    return fill(place === 0 ? most : other, {
      unit: ctx.entities.get(id)?.name ?? id,
      percent: Math.round((100 * amount) / (rows[0][1] || 1)),
    });
  });
  return listing(entries, text.threat, text.threatEmpty, { unit: name });
}

function nextSwingAt({ name }: Entity, { unit }: Asker): string {
  const when =
    unit.swingTimer > 0 ? fill(entryText.swingIn, { seconds: unit.swingTimer.toFixed(1) }) : entryText.swingNow;
  return fill(text.attack, { unit: name, when, interval: (unit.weapon.speed * swingIntervalMult(unit)).toFixed(1) });
}

function mealGains({ hpPer2s: hp, manaPer2s: mana, remaining }: Meal): string {
  const left = fill(entryText.mealLeft, { seconds: Math.ceil(remaining) });
  const gains = [hp > 0 && fill(entryText.mealHealth, { hp }), mana > 0 && fill(entryText.mealMana, { mana }), left];
  return gains.filter(Boolean).join(', ');
}
