// Enamelled discs: a community tier's with its number, and the card's for a standing.
import { communityTiers, tierAt } from '../../game/content/community/tiers';
import {
  around,
  DARK,
  disc,
  element,
  LIGHT,
  line,
  outline,
  path,
  picture,
  polygon,
  radialGradient,
  repeat,
} from './svg';

/**
 * The halo is an opacity and the rays are a count. Zero leaves the part out of the drawing
 * altogether.
 */
const RARITIES = {
  common: { halo: 0, rays: 0 },
  uncommon: { halo: 0, rays: 0 },
  rare: { halo: 0.45, rays: 0 },
  epic: { halo: 0.7, rays: 8 },
  legendary: { halo: 1, rays: 16 },
};

export interface CardCrest {
  key: string;
  rarity: keyof typeof RARITIES;
  ring: string;
  glow: string;
}

/**
 * The id has to be the one that the disc's url(#…) names, or the disc finds no fill.
 */
const enamel = (id: string, { ring, glow }: { ring: string; glow: string }) =>
  radialGradient(id, [38, 32, 72], [0, ring], [1, glow]);

/**
 * An index without a tier borrows the colours of the first tier, but the number printed is still
 * the index as given.
 */
export function communityTierBadgeSvg(index: number, size = 96): string {
  const type = { 'text-anchor': 'middle', 'font-family': 'Georgia,serif', 'font-size': 26, 'font-weight': 700 };
  return picture(
    size,
    enamel('g', tierAt(communityTiers, index) ?? communityTiers[0]),
    disc(30, 'url(#g)', outline(DARK, 2)),
    disc(26, 'none', outline(LIGHT, 1.5, 0.35)),
    element('text', { x: 32, y: 40, fill: LIGHT, ...type }, String(index)),
  );
}

/**
 * The gradient ids end in the crest's key, so crests with different keys keep their own colours
 * even when their SVGs stand in one document.
 */
export function rarityCrestSvg(crest: CardCrest, size = 128): string {
  const { key, rarity, ring } = crest;
  const { halo, rays } = RARITIES[rarity];
  // With 16 rays they stand 22.5 degrees apart. The division needs a count above zero, which the
  // check at the call below ensures.
  const ray = (index: number) => `M${around(28, (360 * index) / rays)}L${around(31, (360 * index) / rays)}`;
  // Leaves come in mirrored pairs: indexes 0 and 1 lie at -62 and 62 degrees, 2 and 3 at -88 and
  // 88, and the last of the ten at -166 and 166.
  const leaf = (index: number) => {
    const degrees = (index % 2 ? 1 : -1) * (62 + 26 * (index >> 1));
    const [cx, cy] = around(18, degrees);
    return element('ellipse', {
      cx,
      cy,
      rx: 4,
      ry: 1.9,
      fill: LIGHT,
      transform: `rotate(${degrees * 1.16} ${cx} ${cy})`,
    });
  };
  // Later parts cover earlier ones: halo and rays come first, so that the enamel disc lies over
  // their inner ends, and the star comes last.
  return picture(
    size,
    enamel(`g${key}`, crest) +
      (halo > 0 ? radialGradient(`h${key}`, [50, 50, 50], [0.74, ring, 0], [0.88, ring, 0.7], [1, ring, 0]) : ''),
    halo > 0 ? disc(31.5, `url(#h${key})`, { opacity: halo }) : '',
    rays > 0 ? line(repeat(rays, ray), ring, 1.8) : '',
    disc(27, `url(#g${key})`, outline(DARK, 2)),
    disc(23.5, 'none', outline(LIGHT, 1.5, 0.35)),
    repeat(10, leaf),
    path(polygon(5, 13, 5.6), LIGHT, outline(DARK, 1, 0.5)),
  );
}
