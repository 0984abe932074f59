// A pet outside the world: in a saved character, or waiting before a delve.
import { abilityDefs } from '../../content/abilities/abilityDefs';
import { isPlainRecord } from '../../content/classes/allocation';
import { classDefs } from '../../content/classes/classDefs';
import {
  canPetTaunt,
  cleanPetName,
  hasPetSpecial,
  hasWaterJet,
  isTameableFamily,
  isTooStrongToTame,
  PET_MODES,
  type PetMode,
  summonOf,
  wouldNeverFollow,
} from '../../content/pets/petTraits';
import type { PlayerClass } from '../../content/shared/constants';
import { clamp } from '../../content/shared/formulas';
import { fillPlaceholders } from '../../content/shared/placeholders';
import type { MobTemplate } from '../../content/zones/mob';
import { mobTemplateOf } from '../mobs/templates';
import { dropFromThreat } from '../mobs/threat';
import type { Entity } from '../world/entity';
import { keyedMessages } from '../world/keyedMessages';
import { LOG_GREEN, logLine } from '../world/replies';
import type { WorldContext } from '../world/worldContext';
import { keepsPetsOut } from './orders';
import { stopWaterJet } from './petAttacks';
import { syncBeastCompanionStats } from './petStats';
import { livePetsOf, petOf } from './pets';
import { dropPetTarget } from './petTargets';
import {
  addOwnPet,
  createPet,
  layDownPet,
  placeBeside,
  raiseFallenPet,
  removePersistentPet,
  summonClassPet,
} from './summoning';

export interface PersistedPetRecord {
  templateId: string;
  name: string;
  mode: PetMode;
  autoTaunt: boolean;
  autoWaterJet: boolean;
  autoSkill: boolean;
  dead: boolean;
  hp: number;
}

/** The pet that a player is saved with: the one at his side, or the one that waits for him. */
export function persistedPetOf(ctx: WorldContext, owner: Entity): PersistedPetRecord | null {
  const pet = petOf(ctx, owner.id);
  if (!pet) return ctx.delvePetStash.get(owner.id) ?? null;
  return {
    templateId: pet.templateId,
    name: pet.name,
    mode: pet.petMode,
    autoTaunt: pet.petAutoTaunt,
    autoWaterJet: pet.petAutoWaterJet,
    autoSkill: pet.petAutoSkill,
    dead: pet.dead,
    hp: pet.hp,
  };
}

function couldKeep(cls: PlayerClass, template: MobTemplate): boolean {
  const effects = classDefs[cls].abilities.flatMap((id) => abilityDefs[id].effects);
  const tames = effects.some(({ type }) => type === 'tamePet');
  if (tames) return isTameableFamily(template.family) && !isTooStrongToTame(template) && !wouldNeverFollow(template);
  return effects.map(summonOf).some((summon) => summon?.lasting && summon.templateId === template.id);
}

/** `stored` may be anything. Nothing means no pet; what can't be one of his is lost, and he is told. */
export function restorePersistedPet(ctx: WorldContext, owner: Entity, stored: unknown): void {
  const record = ctx.players.get(owner.id);
  if (!record || stored === null || stored === undefined) return;
  const saved = isPlainRecord(stored) ? stored : {};
  const name = cleanPetName(saved.name);
  const template = typeof saved.templateId === 'string' ? mobTemplateOf(saved.templateId) : undefined;
  if (!template || !couldKeep(record.cls, template)) {
    const { petRestoreLost, petRestoreLostNoName } = keyedMessages.log;
    ctx.notice(owner.id, name ? fillPlaceholders(petRestoreLost, { unit: name }) : petRestoreLostNoName);
    return;
  }

  const pet = createPet(ctx, owner, template);
  pet.name = name ?? template.name;
  pet.petMode = PET_MODES.find((mode) => mode === saved.mode) ?? 'defensive';
  pet.petAutoTaunt = saved.autoTaunt === true && canPetTaunt(template.id);
  pet.petAutoWaterJet = saved.autoWaterJet === true && hasWaterJet(template.id);
  pet.petAutoSkill = saved.autoSkill !== false && hasPetSpecial(template.id);
  syncBeastCompanionStats(pet, owner);
  const health = typeof saved.hp === 'number' ? Math.round(saved.hp) : 0;
  pet.dead = saved.dead === true;
  pet.hp = pet.dead ? 0 : clamp(health || pet.maxHp, 1, pet.maxHp);
  addOwnPet(ctx, owner, pet);
  if (pet.dead) layDownPet(ctx, pet);
  summonClassPet(ctx, owner, record);
  if (keepsPetsOut(owner)) stashPet(ctx, owner);
}

function stashPet(ctx: WorldContext, owner: Entity): void {
  const pet = petOf(ctx, owner.id);
  const saved = persistedPetOf(ctx, owner);
  if (!pet || !saved) return;
  ctx.delvePetStash.set(owner.id, saved);
  removePersistentPet(ctx, pet);
}

/** In no world any more, but not lost: it waits for him until he next travels or comes back. */
export function layAsidePet(ctx: WorldContext, owner: Entity, pet: Entity): void {
  owner.summonedIds = owner.summonedIds.filter((id) => id !== pet.id);
  const saved = owner.petId === pet.id && persistedPetOf(ctx, owner);
  if (!saved) return;
  ctx.delvePetStash.set(owner.id, saved);
  owner.petId = null;
}

/** Who has lain dead before the delve all the while has recovered by now. */
export function returnStashedPet(ctx: WorldContext, owner: Entity): void {
  const saved = ctx.delvePetStash.get(owner.id);
  if (!saved) return;
  ctx.delvePetStash.delete(owner.id);
  restorePersistedPet(ctx, owner, saved);
  const pet = petOf(ctx, owner.id);
  if (pet?.dead) raiseFallenPet(ctx, owner, pet);
  else if (pet) logLine(ctx, owner.id, LOG_GREEN, keyedMessages.log.petReturns, { unit: pet.name });
}

/** For every rule that carries a player off: a graveyard, a portal, a door. His pets leave their fights and come too. */
export function bringPetsAlong(ctx: WorldContext, owner: Entity): void {
  if (keepsPetsOut(owner)) stashPet(ctx, owner);
  else returnStashedPet(ctx, owner);
  for (const pet of livePetsOf(ctx, owner)) {
    if (pet.channeling) stopWaterJet(ctx, pet, true);
    dropPetTarget(pet);
    dropFromThreat(ctx, pet.id);
    placeBeside(ctx, owner, pet);
  }
}
