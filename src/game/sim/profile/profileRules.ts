// The one seam between the shared rules and another game that is played by them. The shared rules ask here at the
// places where such a game has ways of its own; the classic one has none, and answers so.
import { classDefs } from '../../content/classes/classDefs';
import type { ItemDef, ItemQuality } from '../../content/items/item';
import type { ResourceNode } from '../../content/professions/nodes';
import type { Id, PlayerClass } from '../../content/shared/constants';
import { MAX_LEVEL, xpToNextLevel } from '../../content/shared/formulas';
import type { Point } from '../../content/shared/geometry';
import type { PendingLootRoll } from '../loot/rolls';
import type { Entity } from '../world/entity';
import type { PlayerRecord } from '../world/playerRecord';
import type { Viewer } from '../world/viewer';
import type { GameProfile, WorldContext } from '../world/worldContext';

export interface PotionWorth {
  readonly health: number;
  readonly mana: number;
  /** Nobody is refused who is only learning how it is done. */
  readonly evenWhenFull?: boolean;
  /** Why he may not drink it at all. */
  readonly refusal?: string;
  /** One of `unit.cooldowns`, in place of the one that all potions share. */
  readonly cooldown?: { readonly id: string; readonly seconds: number };
}

/** An answer that is true, or not null, takes the matter out of the shared rules' hands. */
export interface ProfileRules {
  readonly profile: GameProfile;
  readonly maxLevel: number;
  xpToNextLevel(level: number): number;
  className(cls: PlayerClass): string;
  /** Whether its players earn the deeds and relics of the classic books. */
  readonly hasDeeds: boolean;
  /** Whether a night at an inn makes them learn faster. */
  readonly hasRestedBonus: boolean;
  readonly hasTalents: boolean;
  /** Whether the lords of heroic dungeons leave more than the same lords at normal strength. */
  readonly hasHeroicLoot: boolean;
  /** Slot and name of what he wears, where that isn't in `equipment`; one that is empty has no name. */
  wornPieces(record: PlayerRecord): readonly (readonly [slot: string, name: string | undefined])[] | null;
  /** The mount that his key calls: null if he has chosen none, undefined where the key goes by what he rode last. */
  chosenMount(record: PlayerRecord): string | null | undefined;
  /** What he has to do and has done, in words, where that isn't in `questLog` and `questsDone`. */
  journal(record: PlayerRecord): { readonly underway: string[]; readonly completed: string[] } | null;
  /** Commands and questions of its own, by the names of their rows. */
  readonly commands: Readonly<Record<string, (ctx: WorldContext, pid: Id, ...args: never[]) => unknown>>;
  readonly queries: Readonly<Record<string, (viewer: Viewer, ...args: never[]) => unknown>>;

  /** A new character, of one of the profile's own classes. */
  welcome(ctx: WorldContext, record: PlayerRecord, unit: Entity, profileClass: string | undefined): void;
  save(record: PlayerRecord, unit: Entity, now: number): unknown;
  load(ctx: WorldContext, record: PlayerRecord, unit: Entity, stored: unknown): void;
  /** On a client: lays what a realm has sent into his record. True: his abilities may be others now. */
  takeReadings(record: PlayerRecord, sent: Readonly<Record<string, unknown>>): boolean;

  recalculate(ctx: WorldContext, unit: Entity): boolean;
  learnAbilities(ctx: WorldContext, record: PlayerRecord): boolean;
  gainExperience(ctx: WorldContext, record: PlayerRecord, earned: number, fromKill: boolean): boolean;
  /** Where the creatures of camps leave somebody room. */
  clearings(ctx: WorldContext): readonly Point[];
  /** From the death of a creature without a time of its own to its return; null: as long as in any game. */
  respawnSeconds(ctx: WorldContext, mob: Entity): number | null;
  /** What a creature's death is worth to a player. */
  killExperience(mob: Entity): number | null;
  onKill(ctx: WorldContext, mob: Entity, killer: PlayerRecord): void;
  /** Of a thing that would drop with `chance` for whom it is killed by. */
  dropChance(ctx: WorldContext, killer: PlayerRecord, chance: number): number;
  /** Gives away what nobody has won, where corpses can't be opened. */
  assignDrop(ctx: WorldContext, roll: PendingLootRoll): boolean;

  cast(ctx: WorldContext, pid: Id, abilityId: string, targetId: Id | null | undefined): boolean;
  /** `arriving`: a charge has brought him there, in the middle of whatever fight he is in. */
  startAttack(ctx: WorldContext, pid: Id, arriving: boolean): boolean;
  /** Its players strike by its own stage of the tick. */
  readonly ownAttacks: boolean;
  /** Who joins in when an idle creature turns on `foe`, in place of its pack. */
  pull(ctx: WorldContext, mob: Entity, foe: Entity): boolean;
  swing(ctx: WorldContext, mob: Entity, target: Entity): boolean;
  onStruck(ctx: WorldContext, source: Entity, target: Entity, damage: number): void;
  /** Whether a player may attack another where there is no contest. */
  mayFight(ctx: WorldContext, player: Entity, other: Entity): boolean;
  onPlayerDeath(ctx: WorldContext, victim: Entity, killer: Entity | null): void;
  /** A duel is over: what the opponent and those who fought for him have done to `unit`, beside auras, ends with it. */
  clearEffectsFrom(ctx: WorldContext, unit: Entity, opponentId: Id, foes: ReadonlySet<Id>): void;
  regenerate(ctx: WorldContext, unit: Entity): boolean;
  potion(ctx: WorldContext, unit: Entity, item: ItemDef): PotionWorth | null;
  onPotion(ctx: WorldContext, unit: Entity, item: ItemDef): void;

  /** It is there for somebody else alone. */
  isForAnother(unit: Entity, pid: Id): boolean;
  /** A person of its own story. */
  talk(ctx: WorldContext, pid: Id, npcTemplateId: string): boolean;
  interact(ctx: WorldContext, pid: Id): boolean;
  takeObject(ctx: WorldContext, pid: Id, object: Entity): boolean;
  /** The quest that a noticeboard offers. */
  boardQuest(ctx: WorldContext, pid: Id, boardId: Id): string | null;
  travel(ctx: WorldContext, player: Entity): boolean;
  finishGathering(ctx: WorldContext, unit: Entity, record: PlayerRecord): boolean;
  /** How long work at a node takes him for whom it would take `seconds`. */
  gatherSeconds(unit: Entity, node: ResourceNode, seconds: number): number;
  /** `quantity` has gone into his bags. */
  onGathered(unit: Entity, record: PlayerRecord, node: ResourceNode, rarity: ItemQuality, quantity: number): void;

  /** The last stage of a tick. */
  tick(ctx: WorldContext): void;
}

const no = (): boolean => false;
const none = (): null => null;
const nothing = (): void => {};

export const classicRules: ProfileRules = {
  profile: 'qel-classic',
  maxLevel: MAX_LEVEL,
  xpToNextLevel,
  className: (cls) => classDefs[cls].name,
  hasDeeds: true,
  hasRestedBonus: true,
  hasTalents: true,
  hasHeroicLoot: true,
  wornPieces: none,
  chosenMount: () => undefined,
  journal: none,
  commands: {},
  queries: {},
  welcome: nothing,
  save: () => undefined,
  load: nothing,
  takeReadings: no,
  recalculate: no,
  learnAbilities: no,
  gainExperience: no,
  clearings: () => [],
  respawnSeconds: none,
  killExperience: none,
  onKill: nothing,
  dropChance: (_ctx, _killer, chance) => chance,
  assignDrop: no,
  cast: no,
  startAttack: no,
  ownAttacks: false,
  pull: no,
  swing: no,
  onStruck: nothing,
  mayFight: no,
  onPlayerDeath: nothing,
  clearEffectsFrom: nothing,
  regenerate: no,
  potion: none,
  onPotion: nothing,
  isForAnother: no,
  talk: no,
  interact: no,
  takeObject: no,
  boardQuest: none,
  travel: no,
  finishGathering: no,
  gatherSeconds: (_unit, _node, seconds) => seconds,
  onGathered: nothing,
  tick: nothing,
};
