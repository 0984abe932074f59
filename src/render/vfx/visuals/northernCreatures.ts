// What the creatures north of the vale do, by its name.
import type { SpellVisualSpec } from './spellVisual';

type Touches = Partial<SpellVisualSpec>;
type Palette = SpellVisualSpec['palette'];

const kind =
  (archetype: SpellVisualSpec['archetype']) =>
  (palette: Palette, motifs: SpellVisualSpec['motifs'], more?: Touches): SpellVisualSpec => ({
    archetype,
    palette,
    motifs,
    ...more,
  });
export const [curse, blast, boon, mending] = [kind('cc'), kind('nova'), kind('buff'), kind('heal')];
export const quake = (motifs: SpellVisualSpec['motifs']) =>
  blast('earth', motifs, { decal: 'crack', screenFx: true, impact: { flipbook: false, debris: true } });

export const northernCreatureVisuals: Record<string, SpellVisualSpec> = {
  // Mirefen Marsh
  'Miring Pounce': curse('earth', ['claws', 'bubbles'], { emblem: 'hourglass' }),
  'Acid Spit': curse('venom', ['bubbles'], { emblem: 'shield' }),
  'Tide Cadence': boon('water', ['fountain'], { buff: { orbit: 'speedlines' } }),
  'Ravenous Frenzy': blast('water', ['crescents', 'geyser']),
  'Sapping Bite': curse('water', ['claws', 'implosion']),
  'Exposed Wound': curse('blood', ['claws'], { emblem: 'eye' }),
  'Brood Venom': curse('venom', ['bubbles'], { emblem: 'drop' }),
  'Withering Rot': curse('nature', ['smoke'], { tint: 0x8a8a30, emblem: 'leaf' }),
  Spellgnaw: curse('arcane', ['implosion']),
  'Caustic Spores': blast('venom', ['smoke', 'bubbles'], { decal: 'char' }),
  'Drowning Grasp': mending('water', ['wisps'], { tint: 0x3f8f78 }),
  'Bog Rot': curse('venom', ['smoke'], { emblem: 'skull' }),
  'Curse of Frailty': curse('shadow', ['wisps'], { emblem: 'shield' }),
  'Weakening Hex': curse('shadow', ['smoke'], { emblem: 'sword' }),
  'Silencing Shriek': curse('shadow', ['gust'], { emblem: 'magicRune' }),
  'Grave Blight': curse('shadow', ['wisps'], { emblem: 'heart' }),
  'Grave Mending': mending('shadow', ['helix']),
  'Draining Litany': curse('arcane', ['wisps'], { emblem: 'drop' }),
  'Dirge of Nhalia': blast('shadow', ['dome', 'wisps'], { decal: 'rune' }),
  'Spirit Siphon': curse('moon', ['wisps'], { emblem: 'moon' }),
  'Keening Wail': blast('moon', ['gust', 'wisps'], { mote: 'skull' }),
  'Dirge of Tongues': curse('shadow', ['halos'], { emblem: 'hourglass' }),
  'Drowning Hymn': blast('water', ['geyser', 'wisps'], { tint: 0x2f6f80, decal: 'rune' }),
  'Profane Rune': curse('arcane', ['smoke'], { emblem: 'magicRune', decal: 'rune' }),

  // Thornpeak Heights
  'Rending Claws': curse('blood', ['claws']),
  'Savage Pounce': quake(['claws', 'dust']),
  'Off-Balance': curse('earth', ['dust'], { emblem: 'chevron' }),
  'Powder Keg': blast('fire', ['flames', 'smoke'], { decal: 'char', screenFx: true }),
  'Rallying Banner': boon('gold', ['streaks'], { emblem: 'sword' }),
  'Smoldering Fuse': curse('fire', ['smoke']),
  Cinderburn: curse('fire', ['flames']),
  'Concussive Blow': curse('earth', ['dust'], { emblem: 'star' }),
  'Wallbreaker Smash': curse('earth', ['stones'], { emblem: 'hammer', decal: 'crack' }),
  'Disarming Smash': curse('physical', ['streaks'], { emblem: 'sword' }),
  'Ground Slam': quake(['stoneRing', 'dust']),
  'Mounting Rage': boon('blood', ['flames'], { buff: { orbit: 'heartbeat', bpm: 120 } }),
  'Skull Smash': quake(['stones', 'dust']),
  'Numbing Chill': curse('frost', ['gust'], { decal: 'rime' }),
  'Static Charge': curse('storm', ['forks'], { emblem: 'bolt' }),
  Winterbite: curse('frost', ['icicles']),
  Thunderclap: blast('storm', ['forks', 'dust'], { screenFx: true }),
  'Seismic Stomp': quake(['stoneRing', 'rockfall']),
  'Howling Gale': blast('storm', ['gust'], { filler: true }),
  'Tectonic Heave': curse('earth', ['stones', 'dust']),
  Mountainhide: boon('earth', ['stones'], { buff: { orbit: 'plates' } }),
  Stormcall: blast('storm', ['skybolt', 'forks'], { decal: 'char', screenFx: true, finisher: true }),
  'Maddening Whisper': curse('shadow', ['wisps'], { emblem: 'eye' }),
  'The Waking Voice': curse('shadow', ['halos'], { emblem: 'eye' }),
  'Wyrmward Sigil': curse('fire', ['chains'], { emblem: 'magicRune', decal: 'rune' }),
  'Mana Sear': curse('arcane', ['flames'], { mote: 'flame' }),
  'Ember Breath': blast('fire', ['flames'], { decal: 'ember' }),
  'Searing Maw': curse('fire', ['claws'], { emblem: 'heart' }),
  'Soul Siphon': curse('shadow', ['wisps'], { emblem: 'skull' }),
  'Withered Benediction': curse('shadow', ['pillars']),
  'Profane Mending': mending('shadow', ['halos']),
  'Shadow Nova': blast('shadow', ['dome']),
  'Forgotten Wound': curse('blood', ['crescents'], { emblem: 'heart' }),
  'Sealbreak Shockwave': blast('shadow', ['stoneRing', 'chains'], { decal: 'rune', screenFx: true }),
  'Marrow Rot': blast('venom', ['smoke'], { mote: 'skull' }),
  'Crushing Sweep': curse('physical', ['crescents', 'dust']),
  'Bone Carapace': boon('physical', ['barrier'], { tint: 0xe8e0c8, buff: { orbit: 'plates' } }),
  'Cracked Guard': curse('physical', ['streaks'], { emblem: 'shield' }),

  // the Veiled Hollow
  Duskchill: curse('moon', ['wisps'], { tint: 0x9a7ad0, emblem: 'moon' }),
  'Bark Ward': boon('nature', ['barrier'], { tint: 0x8a6a3c, buff: { orbit: 'plates' } }),
  'Stone Bulwark': boon('earth', ['barrier'], { tint: 0xa8a0b8, buff: { orbit: 'plates' } }),
  'Ancient Carapace': boon('water', ['barrier'], { buff: { orbit: 'plates' } }),
  'Coldwater Rot': curse('water', ['bubbles'], { emblem: 'skull' }),
  'Trampling Charge': quake(['crescents']),
  'Sundering Toll': blast('arcane', ['dome', 'halos'], { decal: 'rune', screenFx: true }),

  // the Drakelands
  'Hatchling Burn': curse('fire', ['claws', 'flames']),
  'Seared Scales': curse('fire', ['flames', 'smoke']),
  'Brood Cleave': blast('fire', ['crescents']),
  'Maw Cleave': blast('fire', ['crescents', 'claws']),
  'Fire Breath': blast('fire', ['flames', 'gust'], { decal: 'char' }),
  'Tail Hammer': curse('earth', ['crescents']),
  "Broodlord's Ward": boon('fire', ['barrier'], { buff: { orbit: 'plates' } }),
  "Matriarch's Ward": boon('fire', ['barrier'], { tint: 0xffc040, buff: { orbit: 'plates' } }),
};
