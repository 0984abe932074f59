// The colours of a look, on the materials of the modular body.
import { BackSide, DoubleSide, type Material, type MeshStandardMaterial } from 'three';
import type { ModularAppearance, ModularLook } from '../../../game/content/models/appearance';
import { emberColor, rankedDye } from '../../../game/content/models/armorRanks';
import { makeupColors } from '../../../game/content/models/bodyParts';
import { type DyeRule, hslToColor } from '../../../game/content/models/outfits';
import type { Paint } from '../lookBody';
import { applyArmorDye, type NumberedDyeRule } from './armorDye';
import { applyLookPaint, EMBER_PAINT } from './lookPaint';

const CACHE_LIMIT = 256;

const skin = (app: ModularAppearance) => hslToColor(app.skinHue, app.skinSat, app.skinLight);
const hair = (app: ModularAppearance) => hslToColor(app.hairHue, app.hairSat, app.hairLight);
const roleColors: Record<string, ((app: ModularAppearance) => number) | undefined> = {
  mod_skin: skin,
  mod_skin_detail: skin,
  mod_hair: hair,
  mod_stubble: hair,
  mod_eye: (app) => hslToColor(app.eyeHue, app.eyeSat, app.eyeLight),
  mod_lash: (app) => hslToColor(app.lashHue, app.lashSat, app.lashLight),
};

// Little metalness: a preview has no sky for metal to mirror.
const jewels: Record<string, readonly [color: number, metalness: number, roughness: number]> = {
  default: [0x7fd6d0, 0.1, 0.35],
  gold: [0xf2c14e, 0.3, 0.35],
  silver: [0xdfe6ee, 0.3, 0.3],
  copper: [0xd07a48, 0.3, 0.4],
};

// These are only ever the source of a tinted copy and never drawn, so dropping one needs no disposal.
const cache = new Map<string, Material>();

function recolored(key: string, source: Material, change: (copy: MeshStandardMaterial) => void): Material {
  let material = cache.get(key);
  if (!material) {
    material = source.clone();
    change(material as MeshStandardMaterial);
  }
  cache.delete(key);
  cache.set(key, material);
  for (const oldest of cache.keys()) {
    if (cache.size <= CACHE_LIMIT) break;
    cache.delete(oldest);
  }
  return material;
}

export function partMaterial(
  source: Material,
  { app, worn }: ModularLook,
  { lips, jewel, ember, slot }: Partial<Paint> = {},
): Material {
  if (ember) {
    const color = emberColor(worn, app.outfit);
    return recolored(`ember|${color}`, source, (copy) => copy.emissive.copy(copy.color.set(color)));
  }
  if (jewel) {
    const [color, metalness, roughness] = jewels[app.earringMaterial] ?? jewels.default;
    return recolored(`jewel|${color}|${metalness}|${roughness}`, source, (copy) => {
      Object.assign(copy, { name: `mod_jewel_${color.toString(16)}`, map: null, metalness, roughness }).color.set(
        color,
      );
    });
  }
  const lipstick = lips && source.name === 'mod_skin' ? makeupColors[app.lipstick] : null;
  const color = lipstick ?? roleColors[source.name]?.(app);
  if (color !== undefined) {
    return recolored(`${source.uuid}|${color}`, source, (copy) => {
      copy.color.set(color);
      if (source.name === 'mod_hair') copy.side = DoubleSide;
    });
  }
  const rank = slot && worn.ranks?.[slot];
  const dye = rankedDye(source.name, app.outfit, rank);
  return dye
    ? recolored(`${source.uuid}|outfit:${app.outfit}|${rank}`, source, (copy) => applyArmorDye(copy, dye))
    : source;
}

/** What the joint mesh of a look wears: the colours and dyes that its parts would have by themselves. */
export function lookMaterial(common: Material, paints: readonly Paint[], look: ModularLook): Material {
  const parts = paints.map((paint) => partMaterial(paint.source, look, paint) as MeshStandardMaterial);
  return recolored(['look', ...parts.map(({ uuid }) => uuid)].join('|'), common, (copy) => {
    // Hair is seen from both sides. Drawn in two passes, a see-through body would take a call and a program more.
    Object.assign(copy, { side: DoubleSide, shadowSide: BackSide, forceSinglePass: true });
    // Pieces that are dyed alike share their rules.
    const rules: NumberedDyeRule[] = [];
    const dyes = new Map<Material, number>();
    for (const part of parts) {
      if (!part.userData.armorDye || dyes.has(part)) continue;
      const dye = rules.length + 1;
      dyes.set(part, dye);
      rules.push(...part.userData.armorDye.rules.map((rule: DyeRule) => ({ ...rule, dye })));
    }
    applyLookPaint(
      copy,
      parts.flatMap((part, i) => [
        ...part.color.toArray(),
        paints[i].ember ? EMBER_PAINT : -(dyes.get(part) ?? -part.metalness),
      ]),
    );
    applyArmorDye(copy, { rules });
  });
}
