// What those who live in dungeons do, by its name.
import { blast, boon, curse, mending, quake } from './northernCreatures';
import type { SpellVisualSpec } from './spellVisual';

const sweep = (palette: SpellVisualSpec['palette'], motifs: SpellVisualSpec['motifs']) =>
  curse(palette, motifs, { impact: { flipbook: false, debris: true } });

export const dungeonCreatureVisuals: Record<string, SpellVisualSpec> = {
  Onrush: curse('physical', ['dust', 'streaks'], { emblem: 'star' }),

  // Hollow Crypt, Sunken Bastion
  'Shadow Pulse': blast('shadow', ['dome', 'pillars'], { mote: 'skull', decal: 'rune', screenFx: true }),
  'Maiming Strike': curse('blood', ['crescents'], { emblem: 'heart' }),
  'Reaping Arc': sweep('physical', ['crescents', 'streaks']),
  'Mist Surge': blast('water', ['gust', 'wisps'], { tint: 0x8fdcc8, screenFx: true }),

  // Drowned Temple
  'Lunar Tide': blast('moon', ['fountain', 'halos'], { tint: 0x9fc4ff, screenFx: true }),

  // Gravewyrm Sanctum
  'Shuddering Stomp': quake(['stoneRing', 'stones']),

  // the Nythraxis raid
  'Royal Cleave': sweep('physical', ['crescents', 'dust']),
  "Malric's Mending": mending('shadow', ['helix', 'halos']),

  // Wildheart Basin
  'Razorvine Spear': {
    archetype: 'bolt',
    palette: 'nature',
    bolt: { style: 'arrow', tracer: true },
    motifs: ['thorns'],
    filler: true,
  },
  'Sunvenom Hex': { archetype: 'bolt', palette: 'venom', accent: 0xffd040, motifs: ['bubbles'], filler: true },
  'Bloodmane Rend': curse('blood', ['claws'], { emblem: 'drop' }),
  'Tusk Sweep': sweep('earth', ['crescents', 'dust']),
  'Ancestral Sap': mending('nature', ['helix']),
  'Call of the Hunt': boon('blood', ['gust'], { buff: { orbit: 'speedlines' } }),
  'Thickhide Ward': boon('earth', ['barrier'], { buff: { orbit: 'plates' } }),
  'Beast Pit Quake': quake(['rockfall', 'dust']),
  'Wildheart Pulse': blast('nature', ['vines', 'gust'], { accent: 0xffb030, decal: 'rune', screenFx: true }),
  'Jaguar Roar': curse('nature', ['gust', 'claws']),
};
