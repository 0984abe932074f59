// Which body an entity shows, and the files that must be there before it can be built.
import { type ModularLook, sanitizeAppearance } from '../../game/content/models/appearance';
import { mobFamilyVisualKeys, mobTemplateVisualKeys, modularVisualKey } from '../../game/content/models/visualKeys';
import { npcLook, wornArmorOf } from '../../game/content/models/worn';
import { PLAYER_CLASSES } from '../../game/content/shared/constants';
import { own } from '../../game/content/shared/records';
import { npcDefs } from '../../game/content/zones/allZones';
import { openParcel } from '../../game/files/parcels';
import { type Entity, isMechSkinnedPlayer } from '../../game/sim/world/entity';
import { profilePicture } from '../profilePicture';
import { variantKey } from './bodies/bodyRows';
import { propSetOfTitle, travellers } from './bodies/folk';
import { hasVisualDefinition, visualDefinitions } from './definitionTable';
import { fetchModel, fetchModels, fetchSkin, hasModel, storedSkin } from './modelStore';
import type { VisualDefinition } from './visualDefinition';
import { heldModelUrls } from './weapons';

const RETRY_DELAY = 400; // ms, times the number of failures so far

const formKeyByAura: Readonly<Record<string, string>> = {
  polymorph: 'form_sheep',
  form_bear: 'form_bear',
  form_cat: 'form_cat',
  form_travel: 'form_travel',
  form_metamorph: 'form_metamorph',
  form_lich: 'form_metamorph',
};
/** By the aura's id: to the rules it is a blessing, and no shape. */
const formKeyByAuraId: Readonly<Record<string, string>> = { ghost_wolf: 'form_ghost_wolf' };

export function visualDefinitionOf(key: string): VisualDefinition {
  if (!hasVisualDefinition(key)) throw new Error(`unknown visual key: ${key}`);
  return visualDefinitions[key];
}

function playerVisualKey(entity: Entity): string {
  if (isMechSkinnedPlayer(entity)) return 'player_mech';
  const key = `player_${entity.templateId}`;
  return hasVisualDefinition(key) ? key : 'player_warrior';
}

function mobVisualKey({ templateId, mobFamily }: Entity): string {
  return own(mobTemplateVisualKeys, templateId) ?? own(mobFamilyVisualKeys, mobFamily ?? '') ?? 'mob_bandit';
}

function npcVisualKey({ templateId }: Entity): string {
  for (const [beginning, key] of travellers) if (templateId.startsWith(beginning)) return key;
  if (hasVisualDefinition(`npc_${templateId}`)) return `npc_${templateId}`;
  if (/guard|warden|captain/.test(templateId)) return 'npc_knight';
  return templateId ? `npc_modular_${propSetOfTitle(own(npcDefs, templateId)?.title ?? '')}` : 'npc_villager';
}

export function entityVisualKey(entity: Entity): string {
  if (entity.kind === 'player') return playerVisualKey(entity);
  return entity.kind === 'mob' ? mobVisualKey(entity) : npcVisualKey(entity);
}

/** The beast an aura has turned the entity into. A hex hides a form. */
export function entityFormKey(entity: Entity): string | null {
  let key: string | null = null;
  for (const { id, kind } of entity.auras) {
    if (kind === 'polymorph') return formKeyByAura.polymorph;
    key ??= formKeyByAura[kind] ?? own(formKeyByAuraId, id) ?? null;
  }
  return key;
}

/** Null for whoever has a body made in one piece. */
export function entityLook(entity: Entity): ModularLook | null {
  if (entity.kind !== 'player')
    return visualDefinitions[entityVisualKey(entity)]?.modular ? npcLook(entity.templateId) : null;
  if (!entity.modularAppearance || isMechSkinnedPlayer(entity)) return null;
  return {
    app: sanitizeAppearance(entity.modularAppearance),
    worn: wornArmorOf(entity.templateId, entity.equippedItems, entity.helmHidden),
  };
}

/** The key and look that are drawn: a form first, then a template's variant or the player's own look, then the plain body. */
export function entityBody(entity: Entity, formKey = entityFormKey(entity)): { key: string; look: ModularLook | null } {
  if (formKey) return { key: formKey, look: null };
  const ofProfile = profilePicture()?.bodyOf(entity);
  if (ofProfile) return ofProfile;
  const variant = variantKey(entity.templateId);
  if (entity.kind === 'mob' && hasVisualDefinition(variant)) return { key: variant, look: null };
  const key = entityVisualKey(entity);
  const look = entityLook(entity);
  return { key: look && entity.kind === 'player' ? modularVisualKey(key.slice('player_'.length)) : key, look };
}

export const skinVariantCount = (key: string) => own(visualDefinitions, key)?.skins ?? 1;

/** Null for the skin that the model's file brings along. */
export function skinUrl(key: string, skin: number): string | null {
  return Number.isInteger(skin) && skin > 0 && skin < skinVariantCount(key)
    ? `/textures/characters/${key}/skin_${skin}.webp`
    : null;
}

/** Null when its paint is there; until then a body wears that of its model. */
export function skinAssetCheck(key: string, skin: number): Promise<void> | null {
  const url = skinUrl(key, skin);
  return url && !storedSkin(url) ? fetchSkin(url) : null;
}

export function filesOf(key: string, mainhand: string | null = null, offhand: string | null = null): string[] {
  const def = own(visualDefinitions, key);
  return def ? [def.url, ...(def.animUrls ?? []), ...heldModelUrls(def, mainhand, offhand)] : [];
}

/** Null when the key's files are all there; else their loading. */
export function visualAssetCheck(key: string, mainhand?: string | null, offhand?: string | null): Promise<void> | null {
  return fetchModels(filesOf(key, mainhand, offhand));
}

export const entityFiles = (entity: Entity, formKey?: string): string[] =>
  filesOf(entityBody(entity, formKey).key, entity.mainhandItemId, entity.offhandItemId);

export const entityAssetCheck = (entity: Entity, formKey?: string): Promise<void> | null =>
  fetchModels(entityFiles(entity, formKey));

/** The modular body and its clips: what the look editor shows for every class. */
export async function preloadPreviewAssets(attempts = 3): Promise<void> {
  openParcel('body');
  const urls = filesOf(modularVisualKey(PLAYER_CLASSES[0]));
  for (let attempt = 1; attempt <= attempts; attempt++) {
    const missing = urls.filter((url) => !hasModel(url));
    if (!missing.length) return;
    if (attempt > 1) await new Promise((resume) => setTimeout(resume, RETRY_DELAY * (attempt - 1)));
    const results = await Promise.allSettled(missing.map(fetchModel));
    const reasons = results.flatMap((result) => (result.status === 'rejected' ? [String(result.reason)] : []));
    if (reasons.length && attempt === attempts) {
      throw new Error(`character preview assets failed to load (${reasons.length}): ${reasons.join('; ')}`);
    }
  }
}

/** The walking suit in all its paints, before anybody wears it. */
export async function preloadMechAssets(): Promise<void> {
  const paints = Array.from({ length: skinVariantCount('player_mech') }, (_, skin) =>
    skinAssetCheck('player_mech', skin),
  );
  await Promise.all([visualAssetCheck('player_mech'), ...paints]);
}
