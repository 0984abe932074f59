// The seam between the picture and another game that is played in the same engine, as `ui/hud/profileHud.ts` is for the
// HUD. It is set before the first body is asked for, and stays: a page plays one game.
import type { ModularLook } from '../game/content/models/appearance';
import type { ZoneDef } from '../game/content/zones/zoneDef';
import type { Entity } from '../game/sim/world/entity';
import type { GameWorld } from '../game/sim/world/gameWorld';
import type { WorldEventOf } from '../game/sim/world/worldEvent';
import type { FeatureBuilder } from './dressing/biomeFeatures';
import type { AbilityVfxDirector } from './vfx/abilityVfxDirector';
import type { SpiritModel } from './vfx/spirits/spiritModels';
import type { SpellVisualSpec } from './vfx/visuals/spellVisual';

export interface ProfilePicture {
  /** Undefined for whom the classic tables know. */
  bodyOf(entity: Entity): { key: string; look: ModularLook | null } | undefined;
  /** By a spell's id, by the name that its blows bear, or by the id of what it leaves on a body. */
  spellOf(idOrName: string): SpellVisualSpec | undefined;
  /** The creatures that its spells call on. */
  readonly spiritModels: readonly SpiritModel[];
  /** Answers false for what any world casts. */
  beginCast(director: AbilityVfxDirector, event: WorldEventOf<'spellfx'>): boolean;
  /** What stands in one of its zones and takes code to build. */
  featureOf(zone: ZoneDef): FeatureBuilder | null;
  /** Looks now and then at how things stand for the player. */
  glance(world: GameWorld): void;
  /** Undefined for what any world holds. */
  labelOf(object: Entity): string | undefined;
  /** Tells veins of different metals apart. */
  nodeTintOf(nodeId: string): number;
  beginAttack(director: AbilityVfxDirector, event: WorldEventOf<'kal7AttackStart'>): void;
  /** Of a blow that is seen to land. Answers how far the struck body gives way, or undefined for one of any world's. */
  landBlow(director: AbilityVfxDirector, event: WorldEventOf<'damage'>): number | undefined;
  /** Somebody is seen to fall. */
  fell(director: AbilityVfxDirector, event: WorldEventOf<'death'>): void;
}

let current: ProfilePicture | null = null;

/** Null in the classic game. */
export const profilePicture = (): ProfilePicture | null => current;

export function setProfilePicture(picture: ProfilePicture): void {
  current = picture;
}
