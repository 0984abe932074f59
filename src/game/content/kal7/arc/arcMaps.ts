// The twenty maps of the campaign, from the ford to the eclipse.
import type { BiomeId } from '../../zones/zoneDef';

export interface Kal7ArcMap {
  readonly mapId: string;
  readonly name: string;
  readonly sequence: number;
  readonly biome: BiomeId;
  readonly isCity: boolean;
  readonly levelMin: number;
  readonly levelMax: number;
  /** The maps to which it opens a portal. */
  readonly portalTo: readonly string[];
}

/** slug | name | biome */
const ROWS = `
vila-do-vau|Vila do Vau|vale
trilha-dos-juncos|Trilha dos Juncos|marsh
bosque-do-vale|Bosque do Vale|vale
ruinas-da-encosta|Ruínas da Encosta|gale
clareira-da-fenda|Clareira da Fenda|dusk
criptas-de-pedra-vela|Criptas de Pedra-Vela|cave
galerias-do-ossario|Galerias do Ossário|haunt
fortaleza-de-brumapedra|Fortaleza de Brumapedra|peaks
pantano-das-lanternas|Pântano das Lanternas|fen
charcos-do-rei-bog|Charcos do Rei Bog|marsh
mangue-das-sanguessugas|Mangue das Sanguessugas|jungle
porto-dos-juncos|Porto dos Juncos|fen
dunas-de-vidro|Dunas de Vidro|desert
necropole-de-akhet|Necrópole de Akhet|desert
caldeira-de-cinerita|Caldeira de Cinerita|volcano
forja-do-sol-partido|Forja do Sol Partido|ember
tundra-dos-uivos|Tundra dos Uivos|frost
passo-do-jarl|Passo do Jarl|frost
veu-da-noite|Véu da Noite|night
bastilha-do-eclipse|Bastilha do Eclipse|night
`;

const LEVELS_PER_MAP = 10;
const MAPS_PER_CITY = 4;

const ids = ROWS.trim()
  .split('\n')
  .map((row, index) => `m${String(index + 1).padStart(2, '0')}-${row.split('|')[0]}`);

export const kal7ArcMaps: readonly Kal7ArcMap[] = ROWS.trim()
  .split('\n')
  .map((row, index) => {
    const [, name, biome] = row.split('|');
    const sequence = index + 1;
    return Object.freeze({
      mapId: ids[index],
      name,
      sequence,
      biome: biome as BiomeId,
      isCity: sequence % MAPS_PER_CITY === 0,
      levelMin: LEVELS_PER_MAP * index + 1,
      levelMax: LEVELS_PER_MAP * sequence,
      portalTo: ids.slice(sequence, sequence + 1),
    });
  });

export function kal7ArcMap(mapId: string): Kal7ArcMap | undefined {
  return kal7ArcMaps.find((map) => map.mapId === mapId);
}

/** The map of a code such as `m07` or a quest such as `M07-Q02`. */
export function kal7ArcMapOfCode(code: string): Kal7ArcMap | undefined {
  const sequence = /^m(\d{2})(?!\d)/i.exec(code)?.[1];
  return sequence === undefined ? undefined : kal7ArcMaps[Number(sequence) - 1];
}
