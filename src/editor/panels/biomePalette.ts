import { biomeLooks } from '../../game/content/terrain/biomeTables';
import { type BiomeId, biomeList } from '../../game/content/zones/zoneDef';
import type { TextKey } from '../../game/language/translate';
import { UNPAINTED } from '../document/mapDocument';

export const ERASE_PAINT = UNPAINTED;

export interface BiomeSwatch {
  /** An index into `biomeList`, or 255, which takes the paint away. */
  id: number;
  labelKey: TextKey;
  /** As `#` and six digits. */
  swatch: string;
}

/** Where the grass of two lands is alike, another of their colours tells them apart. */
const ownSwatches: Partial<Record<BiomeId, number>> = {
  beach: 0xe4d3a2,
  desert: 0xd9b36c,
  volcano: 0x7a3327,
  cave: 0x5b5566,
  frost: 0xdcecf6,
  night: 0x3d4a8c,
  haunt: 0x6d7f74,
  ember: 0xb5562f,
  amber: 0xd08a35,
  dusk: 0x8a6a9c,
};

const hexOf = (colour: number): string => `#${colour.toString(16).padStart(6, '0')}`;

export const editorBiomePalette: readonly BiomeSwatch[] = [
  ...biomeList.map((biome, id) => ({
    id,
    labelKey: `editor.biome.${biome}` as const,
    swatch: hexOf(ownSwatches[biome] ?? biomeLooks[biome].grass),
  })),
  { id: ERASE_PAINT, labelKey: 'editor.biome.erase', swatch: '' },
];
