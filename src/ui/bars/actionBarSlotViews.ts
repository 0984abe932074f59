import type { KnownAbility } from '../../game/content/abilities/ability';
import type { AuraKind } from '../../game/content/abilities/auraKind';
import { SENTENCE } from '../../game/content/abilities/power';
import { POTION_TIMERS } from '../../game/content/items/consumables';
import type { ItemDef, ItemKind } from '../../game/content/items/item';
import { itemDefs } from '../../game/content/items/itemDefs';
import { countInStacks } from '../../game/content/items/stacks';
import { MELEE_RANGE } from '../../game/content/shared/constants';
import { distXZ } from '../../game/content/shared/geometry';
import { contentText } from '../../game/language/contentText';
import { formatNumber } from '../../game/language/format';
import { type TextKey, translate } from '../../game/language/translate';
import { isStunned } from '../../game/sim/auras/control';
import { costRefusal } from '../../game/sim/casting/cost';
import { gearRefusal, isTooHealthy, stateRefusal } from '../../game/sim/casting/refusals';
import { isToggle } from '../../game/sim/casting/startCast';
import { kitOf } from '../../game/sim/classes/classHooks';
import { spendsAscension } from '../../game/sim/classes/kits/paladinAscension';
import { isFoe } from '../../game/sim/pvp/opponents';
import type { Aura } from '../../game/sim/world/aura';
import type { Entity } from '../../game/sim/world/entity';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import type { BarAction } from '../hud/services';
import { Countdown, numberText, shortDuration } from '../kit/frameText';

const NEXT_USE_KINDS: readonly AuraKind[] = [
  'next_cast_free',
  'next_execute_free',
  'next_cast_instant',
  'next_cast_cheap',
];
/** A free cast that fits more spells than this lights none of them: half the bar would glow. */
const MOST_LIT = 2;
const PEACEFUL_KINDS: readonly ItemKind[] = ['food', 'drink', 'mount'];

const ascensionCostText = numberText((charges) => formatNumber(charges));

function nextUseProcApplies(aura: Aura, { def, cost, castTime }: KnownAbility): boolean {
  if (!NEXT_USE_KINDS.includes(aura.kind) || aura.empowerAbilities?.includes(def.id) === false) return false;
  return aura.kind === 'next_cast_instant' ? castTime > 0 && def.school !== 'physical' && !def.channel : cost > 0;
}

/** What one button shows. Written over in place: the slow facts ten times a second, the clocks every frame. */
export class SlotView {
  kind: 'empty' | 'attack' | BarAction['type'] = 'empty';
  iconKey = '';
  ability: KnownAbility | null = null;
  /** Share of the cooldown, or of the global one, that is still to run. */
  cooldownShare = 0;
  cdText = '';
  onCooldown = false;
  rechargeShare = 0;
  count = '';
  isCharges = false;
  usable = true;
  /** Unusable for want of mana, rage or energy, and for no other reason. */
  starved = false;
  outOfRange = false;
  queued = false;
  /** A toggle that is on. */
  active = false;
  procGlow = false;
  empowered = false;
  ascensionSpender = false;
  ascensionCostLabel = '';
  fateConsumeReady = false;
  fateSentenceReady = false;
  ariaLabel = '';
  /** Says what the button's glow shows. */
  ariaDescription = '';
  keybindLabel = '';
  /** The unit's countdown that an item waits for. */
  itemTimer: 'potionCdRemaining' | 'firebottleCdRemaining' | null = null;
  /** The potion's own cooldown, in a game where each kind has one. */
  potionTimer = '';
  readonly cooldown = new Countdown();
  readonly countText = numberText((count) => formatNumber(count));
  readonly secondsText = numberText((seconds) => (seconds > 60 ? shortDuration(seconds) : formatNumber(seconds)));
}

function auraStacks(unit: Entity, kind: AuraKind): number {
  for (const aura of unit.auras) if (aura.kind === kind) return aura.stacks ?? 1;
  return 0;
}

/** The gates that open by themselves in a fight: when they do, the button lights up. */
function chanceIsOpen(ability: KnownAbility, world: GameWorld, target: Entity | undefined): boolean | null {
  const { player } = world;
  const { def } = ability;
  if (def.requiresDodgeProc) return player.overpowerUntil > world.time;
  if (def.requiresAuraKind) return auraStacks(player, def.requiresAuraKind) >= (def.requiresAuraStacks ?? 1);
  if ((def.executeThreshold ?? def.requiresTargetHpBelow) === undefined) return null;
  return target !== undefined && !target.dead && !isTooHealthy(player, ability, target);
}

function stateAllows(ability: KnownAbility, player: Entity): boolean {
  const { def, ignoreStealthRequirement } = ability;
  if (def.requiresStealth && !ignoreStealthRequirement && !player.stealthed && auraStacks(player, 'gloam') < 3)
    return false;
  if (def.spendsCombo && player.comboPoints === 0) return false;
  return !stateRefusal(player, ability) && !gearRefusal(player, ability) && !kitOf(player).shortage?.(player, ability);
}

function isOutOfRange({ def }: KnownAbility, world: GameWorld, target: Entity | undefined): boolean {
  const { player } = world;
  if (!def.requiresTarget || !target || target === player) return false;
  // A heal aimed at an enemy goes to the caster.
  if (def.targetType === 'friendly' && isFoe(world, target)) return false;
  const distance = distXZ(player.pos, target.pos);
  return distance > (def.range || MELEE_RANGE) || distance < (def.minRange ?? 0);
}

function describeAbility(view: SlotView, ability: KnownAbility, world: GameWorld): void {
  const { player } = world;
  const { id } = ability.def;
  const target = player.targetId === null ? undefined : world.entities.get(player.targetId);
  // `ability` is what the auras have made of it, free and instant already.
  const learnt = world.known.find(({ def }) => def.id === id) ?? ability;
  let freed = false;
  for (const aura of player.auras) {
    view.active ||= aura.id === id && isToggle(player, aura);
    if (!nextUseProcApplies(aura, learnt)) continue;
    view.empowered = true;
    freed ||= aura.kind === 'next_cast_free' && (aura.empowerAbilities?.length ?? Infinity) <= MOST_LIT;
  }
  const chance = chanceIsOpen(ability, world, target);
  const allowed = stateAllows(ability, player) && chance !== false;
  view.starved = allowed && !view.active && costRefusal(player, ability) !== null;
  view.usable = view.active || (allowed && !view.starved);
  const lit = chance === true || freed || kitOf(player).primes?.(player, id) === true;
  view.procGlow = view.usable && !view.onCooldown && lit;
  view.outOfRange = isOutOfRange(ability, world, target);
  view.queued = player.queuedOnSwing === id || player.queuedCastAbility === id;

  const charges = player.abilityCharges?.get(ability.cooldownId ?? id);
  const most = charges?.maxCharges ?? ability.charges ?? 1;
  view.isCharges = most > 1;
  if (!view.isCharges) return;
  view.count = view.countText(charges?.charges ?? most);
  if (charges && charges.charges < most) view.rechargeShare = 1 - charges.recharge / charges.rechargeLength;
}

function stateKeyOf(view: SlotView): TextKey | null {
  if (view.ascensionSpender) return 'hudChrome.paladin.ascensionSpenderAria';
  if (view.fateConsumeReady) return 'hudChrome.warlock.fateThreadsConsumeReady';
  if (view.fateSentenceReady) return 'hudChrome.warlock.fateThreadsSentenceReady';
  return view.procGlow ? 'guide.glossary.procTerm' : null;
}

function describeClassStates(view: SlotView, { player, talentSpec }: GameWorld): void {
  const id = view.ability?.def.id ?? '';
  const threaded = view.usable && auraStacks(player, 'affliction_fate_threads') >= SENTENCE.threads;
  view.ascensionSpender = spendsAscension(player, id, talentSpec);
  view.ascensionCostLabel = view.ascensionSpender ? ascensionCostText(-1) : '';
  view.fateConsumeReady = threaded && id === 'drain_life';
  view.fateSentenceReady = threaded && id === 'sentence';
  const key = stateKeyOf(view);
  view.ariaDescription = key ? translate(key) : '';
}

/** Fills in all that changes no faster than the world ticks. */
export function describeSlot(
  view: SlotView,
  slot: number,
  action: BarAction | 'attack' | null,
  world: GameWorld,
): void {
  const ability = action !== 'attack' && action?.type === 'ability' ? world.resolvedAbility(action.id) : null;
  const kind = action === 'attack' ? action : (action?.type ?? 'empty');
  const id = ability?.def.id ?? (action === 'attack' ? attackIconOf(world.player) : (action?.id ?? ''));
  if (id !== view.iconKey || kind !== view.kind || view.ariaLabel === '') {
    view.kind = kind;
    view.iconKey = id;
    view.cooldown.reset();
    view.itemTimer = kind === 'item' ? itemTimerOf(itemDefs[id]) : null;
    view.potionTimer =
      view.itemTimer === 'potionCdRemaining' ? POTION_TIMERS[itemDefs[id].potionMana ? 'mana' : 'health'] : '';
    view.ariaLabel = slotLabel(kind, id, slot);
  }
  view.ability = ability ?? null;
  view.count = '';
  view.rechargeShare = 0;
  view.isCharges = view.starved = view.outOfRange = view.queued = view.procGlow = view.empowered = false;
  view.active = kind === 'attack' && world.player.autoAttack;
  view.usable = kind !== 'ability';
  if (ability) describeAbility(view, ability, world);
  if (kind === 'item') {
    const count = countInStacks(world.inventory, id);
    view.count = view.countText(count);
    view.active = itemDefs[id].mount === world.player.mountKey;
    view.usable = view.active || (count > 0 && hasTimeFor(itemDefs[id], world.player));
  }
  if (world.player.dead) view.usable = view.procGlow = false;
  describeClassStates(view, world);
}

function hasTimeFor({ kind }: ItemDef, player: Entity): boolean {
  return !isStunned(player) && !(player.inCombat && PEACEFUL_KINDS.includes(kind));
}

const attackIconOf = ({ templateId }: Entity) => (templateId === 'hunter' ? 'auto_shot' : 'attack');

function itemTimerOf({ kind, use }: ItemDef): SlotView['itemTimer'] {
  if (kind === 'potion') return 'potionCdRemaining';
  return use?.type === 'throw' ? 'firebottleCdRemaining' : null;
}

function slotLabel(kind: SlotView['kind'], id: string, slot: number): string {
  if (kind === 'empty') return translate('abilityUi.actionBar.emptySlotAria', { slot: slot + 1 });
  const name =
    kind === 'attack' ? translate('abilityUi.actionBar.attackName') : contentText({ kind, id, field: 'name' });
  return translate('abilityUi.actionBar.slotAria', { slot: slot + 1, name });
}

export function clockSlot(view: SlotView, player: Entity, globalCooldown: Countdown, now: number): void {
  const { ability, cooldown } = view;
  const ownTimer = ability ? (ability.cooldownId ?? ability.def.id) : view.potionTimer;
  const waiting = player.cooldowns.get(ownTimer) ?? 0;
  const shared = view.itemTimer ? player[view.itemTimer] : 0;
  cooldown.update(Math.max(waiting, shared), ability?.cooldown ?? 0, now);
  view.onCooldown = cooldown.remaining > 0;
  view.cdText = view.onCooldown ? view.secondsText(Math.ceil(cooldown.remaining)) : '';
  // Its own cooldown keeps the button to the end: the sweep never jumps back for the global one.
  if (view.onCooldown) view.cooldownShare = cooldown.share;
  else view.cooldownShare = ability && !ability.def.offGcd ? globalCooldown.share : 0;
}
