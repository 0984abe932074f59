// biome-ignore format: a list
const NAMES = [
  'keyline', 'player', 'label', 'halo', 'sea', 'veil', 'shadow', 'unfinished', 'cooldownArcDark', 'cooldownArcLight',
  'lockDark', 'lockBronze', 'lockHighlight', 'semanticDark', 'semanticBronze', 'semanticSilver', 'semanticGold',
  'semanticCyan', 'semanticJammed', 'semanticOpened', 'neutralFallback', 'badge', 'area', 'enemy', 'portal', 'ore', 'wood',
  'herb', 'tree', 'oak', 'rock', 'field', 'paving', 'timber', 'tent', 'campfire', 'wall', 'buildingOutline',
  'buildingHouse', 'buildingInn', 'buildingChapel', 'buildingArmoury', 'castleCourt', 'castleWall', 'castleTower',
  'shallows', 'blackwater',
] as const;

export type MapPalette = Readonly<Record<(typeof NAMES)[number], string>>;

let palette: MapPalette | undefined;

/** The tokens `--map-…`. No theme changes them, so they are read only until the style sheet has arrived. */
export function mapPalette(): MapPalette {
  if (palette?.player) return palette;
  const style = getComputedStyle(document.documentElement);
  const token = (name: string) => `--map-${name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`)}`;
  palette = Object.fromEntries(NAMES.map((name) => [name, style.getPropertyValue(token(name)).trim()])) as MapPalette;
  return palette;
}
