import { clamp } from '../shared/numbers';
import {
  type ArmorRank,
  type ArmorSetId,
  BARE_SLOTS,
  BODY_SLOTS,
  type BodySlider,
  type BodySlot,
  beardAliases,
  beardList,
  bodyKits,
  bodySliderList,
  browsList,
  crestList,
  defaultLashes,
  earringMaterialList,
  earringsList,
  earsList,
  eyeShapeList,
  type FaceSlider,
  faceSliderList,
  type Gender,
  HAIR_UNDER_HELM,
  type HelmCoverage,
  hairAliases,
  hairList,
  hairListByGender,
  makeupList,
  mouthList,
  outfitList,
  partNode,
  type WornArmor,
} from './bodyParts';

/** What a player chose for a character. Colours are HSL: degrees and fractions; sliders run from -1 to 1. */
export interface ModularAppearance {
  gender: Gender;
  hair: string;
  beard: string;
  brows: string;
  earrings: string;
  earringMaterial: string;
  skinHue: number;
  skinSat: number;
  skinLight: number;
  hairHue: number;
  hairSat: number;
  hairLight: number;
  eyeShape: string;
  ears: string;
  lipstick: string;
  blush: string;
  eyeshadow: string;
  lashes: boolean;
  lashHue: number;
  lashSat: number;
  lashLight: number;
  eyeHue: number;
  eyeSat: number;
  eyeLight: number;
  face: Record<FaceSlider, number>;
  body: Record<BodySlider, number>;
  mouth: string;
  outfit: string;
}

export interface ModularLook {
  app: ModularAppearance;
  worn: WornArmor;
}

type Loose = Record<string, unknown>;
const asRecord = (value: unknown): Loose => (value && typeof value === 'object' ? (value as Loose) : {});
const within = (value: unknown, low: number, high: number, fallback: number) =>
  typeof value === 'number' && Number.isFinite(value) ? clamp(value, low, high) : fallback;

/** The first entry of every option list is its default. */
function oneOf(value: unknown, list: readonly string[], aliases: Readonly<Record<string, string>> = {}): string {
  if (typeof value !== 'string') return list[0];
  const id = Object.hasOwn(aliases, value) ? aliases[value] : value;
  return list.includes(id) ? id : list[0];
}

function sliders<Id extends string>(ids: readonly Id[], value: unknown): Record<Id, number> {
  const given = asRecord(value);
  return Object.fromEntries(ids.map((id) => [id, within(given[id], -1, 1, 0)])) as Record<Id, number>;
}

/** The only way an appearance enters the game: takes anything, never fails. */
export function sanitizeAppearance(input?: unknown): ModularAppearance {
  const raw = asRecord(input);
  const gender = raw.gender === 'female' ? 'female' : 'male';
  return {
    gender,
    hair: oneOf(raw.hair, hairList, hairAliases),
    beard: oneOf(raw.beard, beardList, beardAliases),
    brows: oneOf(raw.brows, browsList),
    earrings: oneOf(raw.earrings, earringsList),
    earringMaterial: oneOf(raw.earringMaterial, earringMaterialList),
    skinHue: within(raw.skinHue, 0, 360, 26),
    skinSat: within(raw.skinSat, 0, 1, 0.42),
    skinLight: within(raw.skinLight, 0.12, 0.95, 0.62),
    hairHue: within(raw.hairHue, 0, 360, 28),
    hairSat: within(raw.hairSat, 0, 1, 0.45),
    hairLight: within(raw.hairLight, 0.02, 0.95, 0.26),
    eyeShape: oneOf(raw.eyeShape, eyeShapeList),
    ears: oneOf(raw.ears, earsList),
    lipstick: oneOf(raw.lipstick, makeupList),
    blush: oneOf(raw.blush, makeupList),
    eyeshadow: oneOf(raw.eyeshadow, makeupList),
    lashes: typeof raw.lashes === 'boolean' ? raw.lashes : defaultLashes[gender],
    lashHue: within(raw.lashHue, 0, 360, 28),
    lashSat: within(raw.lashSat, 0, 1, 0.3),
    lashLight: within(raw.lashLight, 0.02, 0.95, 0.12),
    eyeHue: within(raw.eyeHue, 0, 360, 205),
    eyeSat: within(raw.eyeSat, 0, 1, 0.45),
    eyeLight: within(raw.eyeLight, 0.03, 0.9, 0.36),
    face: sliders(faceSliderList, raw.face),
    body: sliders(bodySliderList, raw.body),
    mouth: oneOf(raw.mouth, mouthList),
    outfit: oneOf(raw.outfit, outfitList),
  };
}

export const defaultAppearance: Readonly<ModularAppearance> = sanitizeAppearance();

/** The order of the draws is fixed, so that a seeded source repeats a look. */
export function randomAppearance(
  base: Partial<ModularAppearance> & { gender: Gender },
  random: () => number = Math.random,
): ModularAppearance {
  const range = (low: number, high: number) => low + random() * (high - low);
  const pick = (list: readonly string[]) => list[Math.min(list.length - 1, Math.floor(random() * list.length))];
  const gender = base.gender === 'female' ? 'female' : 'male';

  const hair = { hairHue: range(0, 360), hairSat: range(0.05, 0.85), hairLight: range(0.05, 0.8) };
  const shaven = random() < 0.34 || gender === 'female';
  const beard = pick(beardList);
  const lashesLikeHair = random() < 0.7;
  return sanitizeAppearance({
    ...base,
    ...hair,
    beard: shaven ? 'none' : beard,
    hair: pick(hairListByGender[gender]),
    brows: pick(browsList),
    eyeShape: pick(eyeShapeList),
    ears: pick(earsList),
    earrings: pick(earringsList),
    earringMaterial: random() < 0.55 ? 'default' : pick(earringMaterialList),
    mouth: pick(mouthList),
    skinHue: range(18, 38),
    skinSat: range(0.22, 0.62),
    skinLight: range(0.22, 0.86),
    eyeHue: range(0, 360),
    eyeSat: range(0.15, 0.9),
    eyeLight: range(0.1, 0.55),
    lashHue: lashesLikeHair ? hair.hairHue : range(0, 360),
    lashSat: lashesLikeHair ? hair.hairSat : range(0.1, 0.85),
    lashLight: lashesLikeHair ? hair.hairLight : range(0.05, 0.7),
    face: Object.fromEntries(faceSliderList.map((id) => [id, range(-0.7, 0.7)])),
    body: Object.fromEntries(bodySliderList.map((id) => [id, range(-0.35, 0.35)])),
    lashes: defaultLashes[gender],
    lipstick: 'none',
    blush: 'none',
    eyeshadow: 'none',
  });
}

const HOODS: ReadonlySet<string> = new Set<ArmorSetId>(['rogue', 'warlock', 'hunter']);

function helmCoverage(worn: WornArmor): HelmCoverage {
  return worn.head ? bodyKits[worn.head].helm : 'open';
}

function shownHair(hair: string, helm: HelmCoverage): string | null {
  if (hair === 'bald' || helm === 'full') return null;
  return helm === 'half' ? HAIR_UNDER_HELM : hair;
}

function crestNodes(gender: Gender, set: string, slot: BodySlot, rank?: ArmorRank): string[] {
  return crestList
    .filter(([crested, from]) => crested === slot && (rank === from || rank === 'epic'))
    .map(([, from]) => partNode.crest(gender, set, slot, from));
}

/** The nodes of the modular model that a look shows; all others are pruned. */
export function lookNodeList(app: ModularAppearance, worn: WornArmor = {}): string[] {
  const { gender } = app;
  const helm = helmCoverage(worn);
  const nodes = [partNode.eye(gender, app.eyeShape), partNode.white(gender, app.eyeShape)];
  if (app.lashes !== false) nodes.push(partNode.lash(gender, app.eyeShape));
  nodes.push(partNode.mouth(gender, app.mouth ?? 'neutral'));
  // Long ones lie folded under a hood, or their tips would stick out through the cloth.
  if (helm !== 'full') nodes.push(partNode.ear(gender, HOODS.has(worn.head ?? '') ? 'round' : app.ears));
  for (const slot of BODY_SLOTS) {
    const set = worn[slot];
    if (slot === 'head') nodes.push(partNode.head(gender));
    if (set) nodes.push(partNode.armor(gender, set, slot), ...crestNodes(gender, set, slot, worn.ranks?.[slot]));
  }
  for (const slot of BARE_SLOTS) if (!worn[slot]) nodes.push(partNode.bare(gender, slot));
  nodes.push(partNode.brow(gender, app.brows));
  const hair = shownHair(app.hair, helm);
  if (hair) nodes.push(partNode.hair(gender, hair));
  if (helm === 'full') return nodes;
  if (app.beard !== 'none') nodes.push(partNode.beard(gender, app.beard));
  if (app.earrings !== 'none') nodes.push(partNode.earring(app.earrings));
  return nodes;
}

export function lookNodeKey(app: ModularAppearance, worn: WornArmor = {}): string {
  return lookNodeList(app, worn).join(',');
}

const colorKey = (hue = 0, saturation = 0, lightness = 0) =>
  `${hue.toFixed(1)}|${saturation.toFixed(3)}|${lightness.toFixed(3)}`;

/** Differs whenever the model must be built anew; the sliders move a live model and stay out of it. */
export function appearanceLookKey(app: ModularAppearance, worn: WornArmor = {}): string {
  return [
    lookNodeKey(app, worn),
    BODY_SLOTS.map((slot) => (worn[slot] ? `${worn[slot]} ${worn.ranks?.[slot] ?? ''}` : '')).join(','),
    colorKey(app.skinHue, app.skinSat, app.skinLight),
    colorKey(app.hairHue, app.hairSat, app.hairLight),
    app.earringMaterial ?? 'default',
    colorKey(app.eyeHue, app.eyeSat, app.eyeLight),
    colorKey(app.lashHue, app.lashSat, app.lashLight),
    `${app.lipstick},${app.blush},${app.eyeshadow}`,
    app.outfit ?? 'classic',
  ].join('|');
}

export function fullLookKey(app: ModularAppearance, worn: WornArmor = {}): string {
  const face = faceSliderList.map((id) => (app.face?.[id] ?? 0).toFixed(2));
  const body = bodySliderList.map((id) => (app.body?.[id] ?? 0).toFixed(2));
  return `${appearanceLookKey(app, worn)}|${face.join(',')}|${body.join(',')}`;
}

export function morphInfluences(app: ModularAppearance): Map<string, number> {
  const weights = new Map<string, number>();
  const slide = (name: string, value = 0) => {
    if (value) weights.set(`${name}_${value > 0 ? 'up' : 'dn'}`, Math.min(1, Math.abs(value)));
  };
  for (const id of faceSliderList) slide(id, app.face?.[id]);
  for (const id of bodySliderList) slide(`body_${id}`, app.body?.[id]);
  if (app.ears !== 'round') weights.set(`ear_${app.ears}`, 1);
  if (app.gender === 'female') weights.set('jewel_f', 1);
  return weights;
}
