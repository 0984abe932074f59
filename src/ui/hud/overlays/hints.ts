import type { KnownAbility } from '../../../game/content/abilities/ability';
import { zoneAt } from '../../../game/content/activeWorld';
import { questLetters } from '../../../game/content/economy/gameLetters';
import { type ItemDef, isWearable } from '../../../game/content/items/item';
import { itemDefs } from '../../../game/content/items/itemDefs';
import { isClearUpgrade } from '../../../game/content/items/wearing';
import { MELEE_RANGE } from '../../../game/content/shared/constants';
import { distXZ, wrapAngle } from '../../../game/content/shared/geometry';
import { own } from '../../../game/content/shared/records';
import { contentText } from '../../../game/language/contentText';
import { translate } from '../../../game/language/translate';
import { readJson, writeJson } from '../../../game/settings/storage';
import { hasAuraKind } from '../../../game/sim/auras/find';
import { facesTarget } from '../../../game/sim/casting/targeting';
import { MAX_DEVOTION } from '../../../game/sim/classes/kits/paladinAscension';
import { isUpon } from '../../../game/sim/combat/relations';
import { hasSpoils } from '../../../game/sim/loot/harvest';
import { isCorpse } from '../../../game/sim/loot/taking';
import { hasLineOfSightBetween } from '../../../game/sim/movement/sight';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import { slotIconCss } from '../../bars/actionBarPainter';
import { RING_BUTTONS } from '../../bars/ringSlots';
import { stanceOn, stancesAmong } from '../../bars/stanceRing';
import { append, byId } from '../../kit/elements';
import { npcName } from '../../quests/questWords';
import { itemDisplayName, wearerOf } from '../../tooltips/itemParts';
import { senderOf } from '../events/counters';
import type { BarAction, HudOverlay, HudServices } from '../services';
import { idleBlessing, strikeAmong } from './hintAbilities';

/** Until then one is told how things are done. */
const LAST_TAUGHT_LEVEL = 5;
const LONGEST_MS = 20_000;
/** Who has had so long for it isn't told again. */
const ENOUGH_MS = 10_000;
const SHORTEST_MS = 2500;
const PAUSE_MS = 1500;
const READING_MS = 5000;
const FIRST_AFTER_SECONDS = 3;
const HURT_SHARE = 0.7;
const DRY_SHARE = 1 / 3;
const RANGE_MARGIN = 1; // yards; a foe strolls on while one reads
const SURE_SHOT_RANGE = 30; // yards
const AT_A_LOSS_SECONDS = 2;

/** What the hints look at: the world, and a few things that the player has been seen doing. */
interface Scene {
  world: GameWorld;
  hud: HudServices;
  walked: number;
  turned: number;
  events: Set<WorldEvent['type']>;
  /** The last thing to wear that has come into his hands. */
  gear: string;
  /** Who wrote to him after a quest; what the post writes to everybody can wait. */
  thankedBy: string;
  hasBoughtFood: boolean;
  /** More than one has hunted him at a time. */
  wasCrowded: boolean;
  /** In this fight: his weapon has rested since. */
  wasHexed: boolean;
  /** World time since which he has been bitten and has fought nobody. */
  caughtOutSince: number | null;
  /** Abilities that have come to him by levelling. */
  gained: Set<string>;
  /** Abilities that he has used, or has been told of. */
  tried: Set<string>;
}

interface Hint {
  /** Now is the moment when it would help. */
  due(scene: Scene): boolean;
  /** The player has done it, told or not. */
  learnt(scene: Scene): boolean;
  /** Followed too late it would be refused, so it goes with its moment, however briefly it stood. */
  fleeting?: boolean;
  /** The ability that its text names as `{ability}`, with its key as `{abilityKey}`; else the first on the bar. */
  ability?(scene: Scene): string | undefined;
  /** Each ability that it may name has its turn. */
  perAbility?: boolean;
  /** Who needs it hears it each time. */
  vital?: boolean;
}

function isNear({ world }: Scene, yards: number, test: (unit: Entity) => boolean): boolean {
  const { x, z } = world.player.pos;
  for (const unit of world.entities.values()) {
    if (Math.abs(unit.pos.x - x) < yards && Math.abs(unit.pos.z - z) < yards && test(unit)) return true;
  }
  return false;
}

const isFoe = (unit: Entity | undefined): unit is Entity => unit?.kind === 'mob' && unit.hostile && !unit.dead;
const hasFoeTargeted = ({ world }: Scene) => isFoe(world.entities.get(world.player.targetId ?? -1));
const atPeace = ({ world }: Scene) => !world.player.inCombat;

/** Most put on what is better as they get it. */
const wearsIt = ({ world, gear }: Scene): boolean => Object.values(world.equipment).includes(gear);
const shouldWearIt = ({ world, gear }: Scene): boolean =>
  isClearUpgrade(wearerOf(world), itemDefs[gear]) && world.inventory.some(({ itemId }) => itemId === gear);

const isFood = (item: ItemDef | undefined) => item?.kind === 'food';
const hasFood = ({ world }: Scene) => world.inventory.some(({ itemId }) => isFood(itemDefs[itemId]));

/** The first of this land who sells food. */
function bakerOf({ player, cfg }: GameWorld): string | undefined {
  const land = zoneAt(player.pos.x, player.pos.z);
  const people = Object.values(cfg.world.npcs);
  return people.find(
    ({ pos, vendorItems }) => vendorItems?.some((id) => isFood(itemDefs[id])) && zoneAt(pos.x, pos.z) === land,
  )?.id;
}

/** More than a newcomer can take on. In the other game whole packs are one's prey. */
export const isCrowd = ({ kal7 }: Entity, foes: number): boolean => !kal7 && foes > 1;

function isCrowded({ player, entities, playerId }: GameWorld): boolean {
  if (!player.inCombat) return false;
  let hunters = 0;
  for (const unit of entities.values()) if (isFoe(unit) && unit.aggroTargetId === playerId) hunters++;
  return isCrowd(player, hunters);
}

const isHexed = ({ player }: GameWorld) => hasAuraKind(player, 'polymorph');

/** Too little mana for a fight, and water in the bags. */
function isDry({ player, inventory }: GameWorld): boolean {
  if (player.resourceType !== 'mana' || player.resource > DRY_SHARE * player.maxResource) return false;
  return inventory.some(({ itemId }) => itemDefs[itemId]?.kind === 'drink');
}

function firstAbility({ world, hud }: Scene): KnownAbility | null {
  const [action] = hud.actionBars.actions;
  return action?.type === 'ability' ? world.resolvedAbility(action.id) : null;
}

/** The hints of a first fight: each way of opening one has its own, to get it going and for the first ability. */
function opening(scene: Scene): 'rage' | 'shot' | 'spell' | 'heal' | 'strike' {
  const { resourceType, templateId } = scene.world.player;
  const def = firstAbility(scene)?.def;
  if (resourceType === 'rage') return 'rage';
  if (templateId === 'hunter') return 'shot';
  if (def?.targetType === 'friendly') return 'heal';
  return def?.range ? 'spell' : 'strike';
}
type Opening = ReturnType<typeof opening>;

/** The target is a foe, near enough, ahead and in plain sight. */
function canReach({ world }: Scene, yards: number): boolean {
  const { player, entities, cfg } = world;
  const foe = entities.get(player.targetId ?? -1);
  if (!isFoe(foe) || distXZ(player.pos, foe.pos) > yards - RANGE_MARGIN || !facesTarget(player, foe)) return false;
  return yards <= MELEE_RANGE || hasLineOfSightBetween(cfg.seed, player.pos, foe.pos);
}

/** From how far away he opens a fight. */
function reachOf(scene: Scene): number {
  const kind = opening(scene);
  if (kind === 'shot') return SURE_SHOT_RANGE;
  return (kind === 'spell' && firstAbility(scene)?.def.range) || MELEE_RANGE;
}

/** He opens from afar, and can't from where he stands. */
const mustCloseIn = (scene: Scene) => reachOf(scene) > MELEE_RANGE && !canReach(scene, reachOf(scene));

/** A beast is upon him, and his target is another, out of his reach, or dead, or none. */
function isCaughtOut(scene: Scene): boolean {
  const { player, entities } = scene.world;
  const target = entities.get(player.targetId ?? -1);
  if (!player.inCombat || (target && isUpon(target, player)) || canReach(scene, reachOf(scene))) return false;
  return isNear(scene, MELEE_RANGE, (unit) => isUpon(unit, player));
}

/** Only then is he told to press it: a hint must not earn a refusal. */
function wouldWork(scene: Scene): boolean {
  const { player } = scene.world;
  const ability = firstAbility(scene);
  if (!ability || player.resource < ability.cost) return false;
  if (ability.def.targetType === 'friendly') return player.hp < HURT_SHARE * player.maxHp;
  return canReach(scene, ability.def.range || MELEE_RANGE);
}

const attackHint = (...openings: Opening[]): Hint => ({
  fleeting: true,
  due: (scene) => hasFoeTargeted(scene) && openings.includes(opening(scene)) && !mustCloseIn(scene),
  learnt: (scene) => scene.world.player.autoAttack && openings.includes(opening(scene)),
});

const abilityHint = (...openings: Opening[]): Hint => ({
  fleeting: true,
  due: (scene) => openings.includes(opening(scene)) && wouldWork(scene),
  learnt: (scene) => {
    const { castingAbility, gcdRemaining, kal7, queuedOnSwing } = scene.world.player;
    const ability = firstAbility(scene)?.def.id ?? '';
    // Another ability has taught him nothing about this one. In the other game most are used for him.
    const isAtIt = kal7 ? gcdRemaining > 0 : castingAbility === ability || queuedOnSwing === ability;
    return (isAtIt || scene.tried.has(ability)) && openings.includes(opening(scene));
  },
});

const ASCEND = 'divine_ascension';
const ESCAPE = 'trailbreak';
const KNIFE = 'raptor_strike';
const BOW_NEEDS = 8; // yards

function isBowshotAway({ world: { player, entities } }: Scene): boolean {
  const foe = entities.get(player.targetId ?? -1);
  return isFoe(foe) && distXZ(player.pos, foe.pos) >= BOW_NEEDS;
}

const isMarksman = (scene: Scene) => opening(scene) === 'shot';

/** Who has run up to it is at blows, and has learnt nothing about his bow. */
function weaponHint(weapon: 'bow' | 'blade', ...openings: Opening[]): Hint {
  const { due, learnt, fleeting } = attackHint(...openings);
  const isInHand = (scene: Scene) => (isMarksman(scene) && isBowshotAway(scene)) === (weapon === 'bow');
  return {
    fleeting,
    due: (scene) => due(scene) && isInHand(scene),
    learnt: (scene) => learnt(scene) && isInHand(scene),
  };
}

const untriedStrike = ({ world, gained, tried }: Scene) => strikeAmong(gained, tried, world);

/** Slot 1 is the first after Attack's own. */
function slotOf({ hud }: Scene, ability: string): number {
  return hud.actionBars.actions.findIndex((action) => action?.type === 'ability' && action.id === ability) + 1;
}

/** On a phone an ability may lie behind a button that shows another. */
function buttonBefore(scene: Scene, ability: string): BarAction | null {
  const { actionBars, bindings } = scene.hud;
  if (!bindings.areOutOfReach || bindings.labelInHand) return null;
  const index = slotOf(scene, ability) - 1;
  if (index >= RING_BUTTONS) return actionBars.actions[index % RING_BUTTONS];
  const stances = stancesAmong(scene.world.known);
  const isBehindStance = index < 0 && stances.some(({ def }) => def.id === ability);
  return isBehindStance ? { type: 'ability', id: stanceOn(stances, scene.world.player) ?? stances[0].def.id } : null;
}

/** The most pressing first. */
const HINTS = {
  move: { due: () => true, learnt: ({ walked }) => walked > 5 },
  attacker: {
    fleeting: true,
    vital: true,
    due: ({ world, caughtOutSince: since }) => since !== null && world.time - since >= AT_A_LOSS_SECONDS,
    learnt: () => false,
  },
  escape: {
    fleeting: true,
    ability: () => ESCAPE,
    due: (scene) => {
      const { player } = scene.world;
      const isReady = !player.cooldowns.get(ESCAPE) && slotOf(scene, ESCAPE) > 0;
      return player.inCombat && isReady && hasFoeTargeted(scene) && !isBowshotAway(scene);
    },
    learnt: ({ world }) => world.player.cooldowns.has(ESCAPE),
  },
  ascend: {
    fleeting: true,
    ability: () => ASCEND,
    due: (scene) => {
      const { inCombat, paladinDevotion: devotion } = scene.world.player;
      const isReady = devotion?.value === MAX_DEVOTION && slotOf(scene, ASCEND) > 0;
      return inCombat && isReady && hasFoeTargeted(scene);
    },
    learnt: ({ world }) => (world.player.paladinDevotion?.ascensionCharges ?? 0) > 0,
  },
  strikeOn: {
    fleeting: true,
    due: (scene) => {
      const { world, wasHexed } = scene;
      return wasHexed && !isHexed(world) && !world.player.autoAttack && hasFoeTargeted(scene);
    },
    learnt: ({ world, wasHexed }) => wasHexed && !isHexed(world) && world.player.autoAttack,
  },
  closeIn: {
    due: (scene) => hasFoeTargeted(scene) && atPeace(scene) && mustCloseIn(scene),
    learnt: (scene) => !atPeace(scene),
  },
  attack: weaponHint('blade', 'strike', 'heal', 'shot'),
  attackRage: attackHint('rage'),
  shoot: weaponHint('bow', 'shot'),
  blade: {
    fleeting: true,
    ability: () => KNIFE,
    due: (scene) => {
      const isAtBlows = !atPeace(scene) && canReach(scene, MELEE_RANGE);
      return isMarksman(scene) && scene.world.player.autoAttack && isAtBlows && slotOf(scene, KNIFE) > 0;
    },
    learnt: ({ tried }) => tried.has(KNIFE),
  },
  untried: {
    fleeting: true,
    perAbility: true,
    ability: (scene) => untriedStrike(scene)?.def.id,
    due: (scene) => {
      const strike = untriedStrike(scene)?.def;
      return strike !== undefined && slotOf(scene, strike.id) > 0 && canReach(scene, strike.range || MELEE_RANGE);
    },
    learnt: () => false,
  },
  spendRage: abilityHint('rage'),
  strike: abilityHint('strike'),
  cast: abilityHint('spell'),
  heal: abilityHint('heal'),
  loot: {
    due: (scene) => atPeace(scene) && isNear(scene, 15, (unit) => isCorpse(unit) && hasSpoils(scene.world, unit)),
    learnt: ({ hud, events }) => hud.windows.loot.isOpen || (events.has('death') && events.has('loot')),
  },
  target: {
    due: (scene) => isNear(scene, isMarksman(scene) ? SURE_SHOT_RANGE : 24, isFoe),
    learnt: hasFoeTargeted,
  },
  rest: {
    due: (scene) => atPeace(scene) && scene.world.player.hp < scene.world.player.maxHp / 2 && hasFood(scene),
    learnt: ({ world }) => world.player.eating !== null,
  },
  food: {
    due: (scene) => {
      const { player } = scene.world;
      const isHungry = atPeace(scene) && player.hp < HURT_SHARE * player.maxHp && !hasFood(scene);
      return isHungry && bakerOf(scene.world) !== undefined;
    },
    learnt: ({ hasBoughtFood }) => hasBoughtFood,
  },
  drink: {
    due: (scene) => atPeace(scene) && isDry(scene.world),
    learnt: ({ world }) => world.player.drinking !== null,
  },
  // Read after the fight. If it was the last, the death panel says the same.
  crowd: { due: (scene) => atPeace(scene) && scene.wasCrowded, learnt: () => false },
  // Before his first fight there is enough to learn.
  bless: {
    perAbility: true,
    ability: ({ world, tried }) => idleBlessing(world, tried)?.def.id,
    due: ({ world, tried, events }) =>
      !world.player.inCombat && events.has('xp') && idleBlessing(world, tried) !== undefined,
    learnt: () => false,
  },
  mail: {
    due: (scene) => atPeace(scene) && scene.thankedBy !== '',
    learnt: ({ hud }) => hud.loadedWindow('mailbox')?.isOpen === true,
  },
  equip: {
    due: (scene) => atPeace(scene) && shouldWearIt(scene),
    learnt: (scene) => scene.hud.windows.bags.isOpen && wearsIt(scene),
  },
  worn: {
    due: (scene) => atPeace(scene) && wearsIt(scene),
    learnt: (scene) => wearsIt(scene) && scene.hud.loadedWindow('char')?.isOpen === true,
  },
  camera: { due: atPeace, learnt: ({ turned }) => turned > 1.5 },
  talk: {
    due: (scene) =>
      atPeace(scene) && scene.world.questLog.size === 0 && isNear(scene, 30, (unit) => unit.questIds.length > 0),
    learnt: ({ hud }) => hud.windows.questDialog.isOpen,
  },
  map: { due: (scene) => atPeace(scene) && scene.world.questLog.size > 0, learnt: ({ hud }) => hud.windows.map.isOpen },
  handIn: {
    due: (scene) => atPeace(scene) && [...scene.world.questLog.values()].some(({ state }) => state === 'ready'),
    learnt: ({ events }) => events.has('questDone'),
  },
} satisfies Record<string, Hint>;
type HintId = keyof typeof HINTS;

/** One sentence at a time for a newcomer, each once, at the moment it helps. */
export class Hints implements HudOverlay {
  private readonly root = append(byId('hud-overlay'), 'div', 'on-world');
  private readonly unseen: Set<HintId>;
  private readonly scene: Scene;
  private shown: HintId | null = null;
  private changedAt = 0;
  /** Itself, or the ability whose turn it is. */
  private subject = '';
  /** Milliseconds that each has had for being read, so that who passes over it isn't told after every fight. */
  private readonly readBefore: Record<string, number> = {};
  private last: { x: number; z: number; yaw: number } | null = null;

  constructor(private readonly hud: HudServices) {
    this.root.id = 'hint';
    this.root.setAttribute('role', 'status');
    const seen = readJson('qel_hints');
    this.unseen = new Set((Object.keys(HINTS) as HintId[]).filter((id) => !(Array.isArray(seen) && seen.includes(id))));
    this.scene = {
      world: hud.world(),
      hud,
      walked: 0,
      turned: 0,
      events: new Set(),
      gear: '',
      thankedBy: '',
      hasBoughtFood: false,
      wasCrowded: false,
      wasHexed: false,
      caughtOutSince: null,
      gained: new Set(),
      tried: new Set(),
    };
  }

  onEvent(event: WorldEvent): void {
    this.scene.events.add(event.type);
    if (event.type === 'loot' && isWearable(itemDefs[event.itemId ?? ''])) this.scene.gear = event.itemId ?? '';
    if (event.type === 'vendor' && event.action === 'buy')
      this.scene.hasBoughtFood ||= isFood(itemDefs[event.itemId ?? '']);
    if (event.type === 'aura' && event.targetId === this.scene.world.playerId)
      this.scene.wasHexed ||= isHexed(this.scene.world);
    if (event.type === 'learnAbility' && event.rank === 1) this.scene.gained.add(event.abilityId);
    if (event.type === 'spellfx' && event.ability && event.sourceId === this.scene.world.playerId)
      this.scene.tried.add(event.skill ?? event.ability);
    if (event.type === 'mailArrived' && own(questLetters, event.letterId ?? '')) this.scene.thankedBy = senderOf(event);
  }

  everyQuarter(now: number): void {
    const { scene, shown } = this;
    const { player, time } = scene.world;
    const helps = player.level <= LAST_TAUGHT_LEVEL && !player.dead && time >= FIRST_AFTER_SECONDS;
    if (!shown && (!helps || this.unseen.size === 0)) return;
    this.watch();
    for (const id of this.unseen) if (HINTS[id].learnt(scene)) this.markSeen(id);

    const age = now - this.changedAt;
    if (shown) {
      const hint: Hint = HINTS[shown];
      if ((this.readBefore[this.subject] ?? 0) + age > LONGEST_MS) this.markRead(shown);
      const stale = (hint.fleeting && !hint.due(scene)) || this.subjectOf(shown) !== this.subject;
      if (stale || (age > SHORTEST_MS && (!helps || this.mostPressing() !== shown))) this.show(null, now);
    } else if (age > PAUSE_MS) {
      const next = this.mostPressing();
      if (next) this.show(next, now);
    }
  }

  relocalize(): void {
    if (this.shown) this.write(this.shown);
  }

  private mostPressing(): HintId | undefined {
    return [...this.unseen].find((id) => HINTS[id].due(this.scene));
  }

  private watch(): void {
    const { x, z } = this.scene.world.player.pos;
    const yaw = this.hud.picture.cameraYaw();
    const last = this.last ?? { x, z, yaw };
    this.scene.walked += Math.hypot(x - last.x, z - last.z);
    this.scene.turned += Math.abs(wrapAngle(yaw - last.yaw));
    this.last = { x, z, yaw };
    this.scene.wasCrowded ||= isCrowded(this.scene.world);
    this.scene.wasHexed &&= this.scene.world.player.inCombat;
    this.scene.caughtOutSince = isCaughtOut(this.scene) ? (this.scene.caughtOutSince ?? this.scene.world.time) : null;
  }

  private subjectOf(id: HintId): string {
    const hint: Hint = HINTS[id];
    return (hint.perAbility && hint.ability?.(this.scene)) || id;
  }

  private markRead(id: HintId): void {
    const { vital }: Hint = HINTS[id];
    if (vital) return;
    if (this.subject === id) this.markSeen(id);
    else this.scene.tried.add(this.subject);
  }

  private markSeen(id: HintId): void {
    this.unseen.delete(id);
    writeJson(
      'qel_hints',
      (Object.keys(HINTS) as HintId[]).filter((hint) => !this.unseen.has(hint)),
    );
  }

  private show(id: HintId | null, now: number): void {
    if (this.shown) {
      const age = now - this.changedAt;
      const { fleeting }: Hint = HINTS[this.shown];
      // What goes with its moment may have been there for a blink.
      const read = (this.readBefore[this.subject] ?? 0) + (fleeting ? age : Math.max(READING_MS, age));
      this.readBefore[this.subject] = read;
      if (read >= ENOUGH_MS) this.markRead(this.shown);
    }
    this.shown = id;
    this.changedAt = now;
    this.root.classList.toggle('shown', id !== null);
    if (id) this.write(id);
  }

  /** The text names its keys as `{action}`; they are drawn as key caps, with the keys bound now. */
  private write(id: HintId): void {
    this.subject = this.subjectOf(id);
    this.root.replaceChildren();
    const hint: Hint = HINTS[id];
    const abilityId = hint.ability?.(this.scene) ?? firstAbility(this.scene)?.def.id ?? '';
    const button = buttonBefore(this.scene, abilityId);
    // The chat says the same of the letter.
    const text = translate(id === 'mail' ? 'hudChrome.mailbox.arrived' : `hudChrome.hints.${button ? 'slide' : id}`);
    const pieces = text.split(/\{(\w+)\}/);
    const draw = (action: BarAction) => {
      append(this.root, 'i', '').style.backgroundImage = slotIconCss(action.type, action.id);
    };
    for (const [index, piece] of pieces.entries()) {
      if (index % 2 === 0) this.root.append(piece);
      else if (piece === 'name') this.root.append(this.scene.thankedBy);
      else if (piece === 'trader') this.root.append(npcName(this.scene.world, bakerOf(this.scene.world) ?? ''));
      else if (piece === 'item') this.root.append(itemDisplayName(this.scene.gear));
      else if (piece === 'ability') {
        // The button that he looks for.
        draw({ type: 'ability', id: abilityId });
        this.root.append(contentText({ kind: 'ability', id: abilityId, field: 'name' }));
      } else if (piece === 'button' && button) draw(button);
      else {
        const action = piece === 'abilityKey' ? `slot${slotOf(this.scene, abilityId)}` : piece;
        append(this.root, 'kbd', '', this.hud.bindings.primaryLabel(action));
      }
    }
  }
}
