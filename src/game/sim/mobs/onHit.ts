// What a creature's landed swing leaves behind, one row for each block of its template.

import type { AuraKind } from '../../content/abilities/auraKind';
import { LOG_COLORS } from '../../content/shared/colors';
import type { School } from '../../content/shared/constants';
import { CLEAVE_ARC, type MobMechanicBlocks, type MobTemplate } from '../../content/zones/mob';
import { applyAura, removeAuras } from '../auras/applyAura';
import { isHarmfulAura } from '../auras/auraKinds';
import { dealDamage } from '../combat/damage';
import { applyHeal } from '../combat/healing';
import { applyKnockback } from '../movement/forced';
import type { Aura } from '../world/aura';
import type { Entity } from '../world/entity';
import { logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { burnAfterLeap } from './brood';
import { flash, mobAura, mobDot, type NamedEffect, showMechanic } from './cues';
import { playersInFront } from './mechanics';
import { mobMessages } from './messages';
import { startFrenzy } from './packs';

interface Hit {
  mob: Entity;
  target: Entity;
  dealt: number;
}
type Rule<Block> = (ctx: WorldContext, hit: Hit, block: Block) => void;
type Blocks = MobMechanicBlocks;

/** The aura's id is the prefix and the template's id, so a whole pack keeps up one copy. */
function inflict<Block extends NamedEffect>(
  prefix: string,
  kind: AuraKind,
  value?: (block: Block) => number,
): Rule<Block> {
  return (ctx, { mob, target }, block) => {
    applyAura(ctx, target, mobAura(mob, prefix + mob.templateId, kind, value?.(block) ?? 0, block));
  };
}

function fester(prefix: string, school: School): Rule<Blocks['venom']> {
  return (ctx, { mob, target }, block) => {
    applyAura(ctx, target, mobDot(mob, prefix + mob.templateId, { school, ...block }));
  };
}

/** What is over at once would pass unnoticed, so it is shown and named whenever it has done something. */
function told<Block extends { name: string }>(
  rule: (ctx: WorldContext, hit: Hit, block: Block) => boolean,
): Rule<Block> {
  return (ctx, hit, block) => {
    if (!rule(ctx, hit, block)) return;
    showMechanic(ctx, hit.mob, hit.target, block);
    if (hit.target.kind === 'player' && !hit.mob.template?.quietMechanics)
      logLine(ctx, hit.target.id, LOG_COLORS.mechanic, mobMessages.hitsWith, {
        name: hit.mob.name,
        effect: block.name,
      });
  };
}

function drain(unit: Entity, amount: number): boolean {
  const before = unit.resource;
  unit.resource = Math.max(0, before - amount);
  return unit.resource < before;
}

const ON_HIT: { [Key in keyof Blocks]?: Rule<Blocks[Key]> } = {
  venom: fester('venom_', 'nature'),
  bleed: fester('bleed_', 'physical'),
  cinder: fester('cinder_', 'fire'),
  frostbite: fester('frostbite_', 'frost'),
  smolder: fester('smolder_', 'fire'),
  soulrot: fester('soulrot_', 'shadow'),
  arcaneRot: fester('arcaneRot_', 'arcane'),
  broodWhelp: (ctx, { mob, target }, block) => burnAfterLeap(ctx, mob, target, block),
  stackPoison: (ctx, { mob, target }, block) => applyStackingPoison(ctx, mob, target, block),
  corrode: (ctx, { mob, target }, block) => applyCorrode(ctx, mob, target, block),
  plague: inflict('plague_', 'buff_sta', (block) => -block.sta),
  enervate: inflict('enervate_', 'buff_sta', (block) => -block.sta),
  enfeeble: inflict('enfeeble_', 'buff_int', (block) => -block.int),
  wither: inflict('wither_', 'buff_agi', (block) => -block.agi),
  siphonSpirit: inflict('siphon_spirit_', 'buff_spi', (block) => -block.spi),
  demoralize: (ctx, { mob, target }, block) => {
    applyAura(ctx, target, mobAura(mob, 'mob_demoralize', 'debuff_ap', block.ap, block));
  },
  ensnare: inflict('ensnare_', 'root'),
  chillOnHit: (ctx, { mob, target }, block) => {
    applyAura(ctx, target, mobAura(mob, `${mob.templateId}_chill`, 'slow', block.mult, { school: 'frost', ...block }));
  },
  slowStrike: inflict('slowstrike_', 'attackspeed', (block) => block.mult),
  tongues: inflict('tongues_', 'cast_slow', (block) => block.mult),
  stunOnHit: inflict('stun_', 'stun'),
  concuss: inflict('concuss_', 'stun'),
  dread: inflict('dread_', 'fear'),
  silence: inflict('silence_', 'silence'),
  polymorphHex: (ctx, { mob, target }, block) => {
    applyAura(ctx, target, { ...mobAura(mob, `hex_${mob.templateId}`, 'polymorph', 0, block), breaksOnDamage: true });
  },
  disarm: inflict('disarm_', 'disarm'),
  lockout: inflict('lockout_', 'lockout'),
  blind: inflict('blind_', 'blind', (block) => block.miss),
  hex: inflict('hex_', 'hex', (block) => block.reductionPct),
  mortalStrike: inflict('mortal_wound_', 'mortal_wound', (block) => block.healReduction),
  healAbsorb: inflict('heal_absorb_', 'heal_absorb', (block) => block.amount),
  vulnerability: inflict('vulnerability_', 'vulnerability', (block) => block.amp),
  expose: inflict('expose_', 'vulnerability', (block) => block.dmgIncrease),
  spellVuln: inflict('spellvuln_', 'spellvuln', (block) => block.amp),
  critVuln: inflict('critvuln_', 'crit_vuln', (block) => block.critDamage),
  staggerHit: inflict('stagger_', 'buff_dodge', (block) => -block.dodgeReduction),
  costTax: inflict('cost_tax_', 'cost_tax', (block) => block.pct),
  manaBurn: told((_ctx, { target }, { amount }) => target.resourceType === 'mana' && drain(target, amount)),
  sapVigor: told((_ctx, { target }, { amount }) => drain(target, amount)),
  purgeOnHit: told((ctx, { target }) => {
    const last = target.auras.findLast(isPurgeable);
    return removeAuras(ctx, target, (aura) => aura === last) > 0;
  }),
  knockback: told((ctx, { mob, target }, { distance }) => applyKnockback(ctx, mob, target, distance) > 0),
  lifeleech(ctx, { mob, dealt }, block) {
    applyHeal(ctx, mob, mob, Math.round(dealt * block.healFrac), block.name);
    showMechanic(ctx, mob, mob, block);
  },
  rampage(ctx, { mob }, block) {
    const id = `rampage_${mob.templateId}`;
    const stacks = Math.min(block.maxStacks, (mob.auras.find((aura) => aura.id === id)?.stacks ?? 0) + 1);
    applyAura(ctx, mob, { ...mobAura(mob, id, 'buff_ap', block.ap * stacks, block), stacks });
  },
  /** Before it, not behind: a tank who turns it away spares the others. */
  cleave(ctx, hit, block) {
    if (splash(ctx, hit, playersInFront(ctx, hit.mob, block.radius, CLEAVE_ARC), block))
      showMechanic(ctx, hit.mob, hit.target, block);
  },
  arcCleave(ctx, hit, block) {
    const { mob } = hit;
    mob.swingCleaveCount = ((mob.swingCleaveCount ?? 0) + 1) % block.every;
    if (mob.swingCleaveCount > 0) return;
    flash(ctx, mob, 'physical', 'nova', 'arcCleave');
    const caught = playersInFront(ctx, mob, block.range, block.arcDeg);
    splash(ctx, hit, caught, block);
    for (const player of caught) {
      if (block.burn)
        applyAura(ctx, player, mobDot(mob, `cinder_${mob.templateId}`, { ...block.burn, school: 'fire' }));
    }
  },
};

/** Most templates have one block or none: each finds its own once. */
const blocksByTemplate = new WeakMap<MobTemplate, (keyof Blocks)[]>();

export function mobOnHit(ctx: WorldContext, mob: Entity, target: Entity, dealt: number): void {
  const { template } = mob;
  if (!template) return;
  let keys = blocksByTemplate.get(template);
  if (!keys) {
    keys = (Object.keys(ON_HIT) as (keyof Blocks)[]).filter((key) => template[key]);
    blocksByTemplate.set(template, keys);
  }
  for (const key of keys) if (!mob.dead && !target.dead) roll(ctx, { mob, target, dealt }, template, key);
}

function roll<Key extends keyof Blocks>(ctx: WorldContext, hit: Hit, blocks: Partial<Blocks>, key: Key): void {
  const block = blocks[key];
  if (block && (!('chance' in block) || ctx.rng.chance(block.chance))) ON_HIT[key]?.(ctx, hit, block);
}

function isPurgeable(aura: Aura): boolean {
  return aura.school !== 'physical' && !aura.undispellable && !aura.permanent && !isHarmfulAura(aura);
}

/** True when it caught anybody besides its victim. */
function splash(
  ctx: WorldContext,
  hit: Hit,
  players: Entity[],
  { mult, name }: { mult: number; name: string },
): boolean {
  const others = players.filter((player) => player !== hit.target);
  for (const player of others) {
    dealDamage(ctx, hit.mob, player, Math.max(1, Math.round(hit.dealt * mult)), {
      school: 'physical',
      ability: name,
      area: true,
    });
  }
  return others.length > 0;
}

function addStack(ctx: WorldContext, target: Entity, aura: Aura, maxStacks: number): number {
  aura.stacks = Math.min(maxStacks, (aura.stacks ?? 1) + 1);
  aura.remaining = aura.duration;
  ctx.emit({ type: 'aura', targetId: target.id, name: aura.name, gained: true, stacks: aura.stacks, refresh: true });
  return aura.stacks;
}

export function applyStackingPoison(
  ctx: WorldContext,
  mob: Entity,
  target: Entity,
  block: Blocks['stackPoison'],
): void {
  const id = `stackpoison_${mob.templateId}`;
  const poison = target.auras.find((aura) => aura.id === id && aura.kind === 'dot');
  if (poison) poison.value = Math.max(1, Math.round(block.perTick * addStack(ctx, target, poison, block.maxStacks)));
  else applyAura(ctx, target, { ...mobDot(mob, id, { school: 'nature', ...block }), stacks: 1 });
}

/** All corroding creatures feed one aura. */
export function applyCorrode(ctx: WorldContext, mob: Entity, target: Entity, block: Blocks['corrode']): void {
  const rust = target.auras.find((aura) => aura.kind === 'corrode');
  if (rust) {
    rust.value = block.armor;
    addStack(ctx, target, rust, block.maxStacks);
  } else {
    const aura = mobAura(mob, `corrode_${mob.templateId}`, 'corrode', block.armor, { school: 'nature', ...block });
    applyAura(ctx, target, { ...aura, stacks: 1 });
  }
}

/** For a creature that a player or pet has just hit. */
export function bloodFrenzyOnHit(ctx: WorldContext, mob: Entity): void {
  const frenzy = mob.template?.frenzyOnHit;
  if (!frenzy || mob.dead || !ctx.rng.chance(frenzy.chance)) return;
  startFrenzy(ctx, mob, 'blood_frenzy', frenzy.name ?? mobMessages.bloodFrenzy, frenzy);
}
