// What KAL7's skills look like: a short profile each, varied by its id so that no two of a kind are alike, and on top of
// that the signs and motions by which one knows it.
import { kal7Classes } from '../../game/content/kal7/classes';
import { kal7SkillNames, kal7UltimateNames } from '../../game/content/kal7/skills/names';
import { kal7SkillAbilityId, kal7UltimateAbilityId } from '../../game/content/kal7/skills/skillAbilities';
import { kal7SkillById } from '../../game/content/kal7/skills/skills';
import { own } from '../../game/content/shared/records';
import type { Palette } from '../vfx/visuals/palettes';
import type { Archetype, SpellVisualSpec, VisualRows, WindupStyle } from '../vfx/visuals/spellVisual';

export interface Kal7SkillVisualProfile {
  readonly archetype: Archetype;
  readonly palette: Palette;
  readonly tint: number;
  readonly accent: number;
  readonly rim: number;
}

/** Accent and rim of each class. */
const classLights: Readonly<Record<string, readonly [accent: number, rim: number]>> = {
  1: [0xffd36a, 0xff5b32],
  2: [0xffe0a0, 0xff8a3c],
  3: [0xfff2b8, 0x9ec8ff],
  4: [0xffe2a0, 0xff7a4a],
  5: [0xd0f4ff, 0x4a9cff],
};

const ROWS = `
skill_1102 strike physical d7e7ff
skill_1302 shout blood ffc34d
skill_1301 strike physical f4f8ff
skill_1101 nova blood ff5b32
skill_1103 dash blood ff8a3d
skill_1104 strike blood ff334f
skill_1501 nova physical 79dcff
skill_1201 cc physical 8ba7c7
skill_1601 strike physical ffe08a
skill_1304 dash physical d8894b
skill_1401 strike physical d69a55
skill_1502 buff physical ffd36a
ultimate_1 nova blood ff6a21
skill_2101 nova fire ff7b32
skill_2111 cc frost 9ce6ff
skill_2501 bolt arcane a66bff
skill_2301 bolt storm 69cfff
skill_2503 buff frost d9f7ff
skill_2203 nova frost 7edcff
skill_2303 bolt storm 79aaff
skill_2201 burst fire ff993b
skill_2502 bolt arcane d477ff
skill_2103 dot fire ff5530
skill_2204 buff fire ffb044
skill_2202 nova frost b8f3ff
ultimate_2 nova fire ff4f18
skill_3506 bolt storm bfefff
skill_3101 strike holy ffe26f
skill_3301 cc arcane d7b4ff
skill_3104 nova physical e8f4ff
skill_3503 heal nature 7ee68e
skill_3103 strike physical c9eeff
skill_3501 buff holy fff0a0
skill_3201 nova storm 8fd9ff
skill_3505 burst fire ff8d45
skill_3203 strike storm 9eeaff
skill_3404 buff holy edfaff
skill_3504 heal holy fff2a8
ultimate_3 nova holy d6f7ff
skill_4101 bolt physical e1ecf5
skill_4106 strike blood ff5f56
skill_4102 bolt arcane cb8cff
skill_4103 burst fire ff9a38
skill_4107 bolt holy ffe377
skill_4108 nova storm 8bcfff
skill_4111 buff arcane f0bdff
skill_4105 cc frost a7eaff
skill_4109 burst blood ff6852
skill_4104 nova nature 8ce562
skill_4110 bolt physical ffe6a0
skill_4112 buff shadow 9f87c9
ultimate_4 nova holy ffd84f
skill_5201 strike storm 86dfff
skill_5101 strike physical d8f2ff
skill_5104 strike fire ff9852
skill_5301 strike physical edf7ff
skill_5401 nova storm 72d9ff
skill_5102 strike fire ffb44d
skill_5103 strike storm a8eaff
skill_5303 strike physical c8d8e8
skill_5403 buff storm c3f4ff
skill_5205 bolt physical fff0a2
skill_5304 heal shadow d07cff
skill_5202 dash storm 73d8ff
ultimate_5 nova storm 55cfff
`;

export const kal7SkillVisuals: Readonly<Record<string, Kal7SkillVisualProfile>> = Object.fromEntries(
  ROWS.trim()
    .split('\n')
    .map((row) => {
      const [id, archetype, palette, tint] = row.split(' ');
      const [accent, rim] = classLights[id[id.indexOf('_') + 1]];
      const profile = { archetype, palette, tint: Number.parseInt(tint, 16), accent, rim } as Kal7SkillVisualProfile;
      return [`kal7_${id}`, profile];
    }),
);

/** 0 to 6. */
export function kal7VisualVariation(id: string): number {
  let hash = 0;
  for (let at = 0; at < id.length; at++) hash = (hash * 33 + id.charCodeAt(at)) % 2 ** 32;
  return hash % 7;
}

const AREAS: readonly Archetype[] = ['nova', 'burst', 'cc', 'heal', 'buff'];
const windups: Partial<Record<Archetype, WindupStyle>> = {
  bolt: 'orb',
  buff: 'runes',
  heal: 'runes',
  dash: 'weapon',
  strike: 'weapon',
  shout: 'stance',
};
const usualMotifs: Partial<Record<Archetype, SpellVisualSpec['motifs']>> = {
  heal: ['fountain'],
  buff: ['barrier'],
  cc: ['chains'],
  nova: ['crescents'],
};

/** Light is added to what lies behind it, so that a pale tint would be white on a sunlit meadow. */
function deepened(tint: number): number {
  const channels = [tint >> 16, (tint >> 8) & 255, tint & 255];
  const least = Math.min(...channels);
  const [r, g, b] = channels.map((value) => Math.round(Math.max(0, value - 0.72 * least)));
  const gain = 255 / Math.max(r, g, b, 1);
  return (Math.round(r * gain) << 16) | (Math.round(g * gain) << 8) | Math.round(b * gain);
}

export function kal7VisualSpec(id: string, profile: Kal7SkillVisualProfile): SpellVisualSpec {
  const { archetype, palette, tint, accent, rim } = profile;
  const n = kal7VisualVariation(id);
  const ultimate = id.startsWith('kal7_ultimate_');
  const area = AREAS.includes(archetype);
  const bladed = archetype === 'strike' || archetype === 'dash';
  return {
    archetype,
    palette,
    tint: deepened(tint),
    accent,
    rim,
    power: (ultimate ? 1.65 : 1.05) + 0.055 * n,
    windupStyle: windups[archetype] ?? 'compression',
    motifs: usualMotifs[archetype] ?? [],
    motifAt: archetype === 'buff' || archetype === 'heal' ? 'caster' : 'target',
    linger: 0.75 + 0.16 * n,
    ...(archetype === 'bolt' && {
      bolt: {
        style: palette === 'physical' ? ('arrow' as const) : ('comet' as const),
        speed: 18 + 2 * n,
        headScale: 0.8 + 0.05 * n,
        volley: 1 + (n % 3),
        tracer: true,
      },
    }),
    ...(bladed && {
      strike: {
        swings: 1 + (n % 3),
        arc: n % 2 === 0 ? ('thrust' as const) : ('sweep' as const),
        groundSlam: n % 3 === 0,
      },
    }),
    ...((archetype === 'nova' || archetype === 'heal') && { radius: 4.5 + 0.45 * n }),
    ...(archetype === 'buff' && { buff: { shellDur: 0.8 + 0.1 * n } }),
    impact: {
      ...(bladed && { trail: 'sweep' as const }),
      light: 0.7 + 0.08 * n,
      flipbook: palette === 'fire' || palette === 'storm',
      ring: area ? 0.9 + 0.08 * n : 0,
      vRing: archetype === 'nova' || archetype === 'burst' || archetype === 'cc' ? 0.8 : 0,
      debris: palette === 'physical' || palette === 'fire',
      smoke: palette === 'shadow' || palette === 'nature',
    },
    finisher: ultimate,
    great: ultimate,
    screenFx: ultimate,
    spin: ultimate && archetype === 'nova' && /[15]$/.test(id),
  };
}

const dragon = (tint: number, path: 'swoop' | 'lunge' | 'circle' | 'rise', scale: number) =>
  ({ model: 'hawk', at: 'target', path, scale, dur: 1.7, tint }) as const;

/** By what one knows each of them. No two of a class share a form. */
const signs: VisualRows = {
  skill_1102: { strike: { arc: 'crescent', swings: 2 }, figure: ['tracks', 'slash'], motifs: ['fissure'] },
  skill_1104: { strike: { arc: 'vertical', bleed: true }, figure: ['stamp', 'shield'], impact: { debris: true } },
  skill_1304: { strike: { arc: 'thrust' }, motifs: ['dust', 'streaks'], motifEvery: 0.09, impact: { debris: true } },
  skill_1401: {
    strike: { arc: 'vertical', groundSlam: true },
    figure: ['radiate', 'debris'],
    motifs: ['stones', 'dust'],
    radius: 4,
    decal: 'crack',
  },
  skill_1501: { motifs: ['bladestorm', 'gust'], figure: ['wheel', 'slash'], spin: true },
  skill_1302: { figure: ['giant', 'sun'], motifs: ['echoes', 'dust'], radius: 6 },
  skill_1103: {
    motifs: ['dust', 'flames'],
    motifEvery: 0.09,
    spirit: { model: 'bull', at: 'target', path: 'lunge', dur: 1 },
    decal: 'crack',
  },
  skill_1201: { figure: ['links', 'ring'], motifs: ['chains'] },
  skill_1301: { strike: { arc: 'riposte', swings: 3 }, figure: ['jaws', 'sword'] },
  skill_1601: { strike: { arc: 'crescent', groundSlam: true }, figure: ['crown', 'moon'], emblem: 'moon' },
  skill_1502: { figure: ['wall', 'shield'], barrier: true, buff: { orbit: 'plates', tex: 'shield', n: 4 } },
  skill_1101: {
    figure: ['fan', 'flame'],
    motifs: ['flames', 'eruption'],
    spin: true,
    buff: { orbit: 'heartbeat', bpm: 140 },
  },
  ultimate_1: {
    figure: ['bloom', 'flame'],
    motifs: ['eruption', 'flames', 'pillars'],
    motifEvery: 0.26,
    linger: 1.1,
    radius: 5,
    decal: 'char',
    palette: 'fire',
    spirit: dragon(0xff6a21, 'swoop', 2.6),
  },

  skill_2101: { figure: ['radiate', 'flame'], motifs: ['geyser'], decal: 'ember', radius: 4 },
  skill_2111: { figure: ['cage', 'shard'], motifs: ['icicles'], decal: 'rime' },
  skill_2501: {
    figure: ['converge', 'magicWisp'],
    motifs: ['implosion', 'tornado'],
    palette: 'shadow',
    bolt: { style: 'wisp', headScale: 1.2 },
  },
  skill_2301: {
    motifs: ['skybolt', 'forks'],
    figure: ['crown', 'bolt'],
    bolt: { style: 'comet', jagged: true, leader: true },
  },
  skill_2503: { figure: ['arch', 'magicRune'], barrier: true, buff: { shellDur: 1, orbit: 'halo', tex: 'magicRune' } },
  skill_2203: {
    figure: ['rain', 'snowflake'],
    motifs: ['iceRing', 'gust'],
    linger: 1.6,
    motifEvery: 0.5,
    decal: 'rime',
    radius: 5,
  },
  skill_2303: { figure: ['links', 'bolt'], motifs: ['forks'], bolt: { style: 'comet', jagged: true, forkEvery: 0.05 } },
  skill_2201: { figure: ['ladder', 'flame'], motifs: ['eruption', 'pillars'], decal: 'char', radius: 4 },
  skill_2502: {
    figure: ['take', 'skull'],
    motifs: ['siphon'],
    palette: 'shadow',
    bolt: { style: 'shadowFang' },
    spirit: { model: 'ghost', at: 'target', scale: 1.2 },
  },
  skill_2103: { figure: ['swarm', 'flame'], motifs: ['flames'], motifEvery: 0.4, linger: 2.4, decal: 'ember' },
  skill_2204: {
    figure: ['fan', 'feather'],
    motifs: ['flames', 'geyser'],
    spirit: { model: 'hawk', path: 'rise', scale: 1.6, dur: 1.4, tint: 0xffa030 },
    buff: { orbit: 'wings' },
  },
  skill_2202: { figure: ['wall', 'shard'], motifs: ['cocoon', 'icicles'], barrier: true, decal: 'rime', radius: 4 },
  ultimate_2: {
    figure: ['wheel', 'flame'],
    motifs: ['tornado', 'flames', 'eruption'],
    motifAt: 'target',
    motifEvery: 0.24,
    linger: 1.4,
    decal: 'char',
    radius: 5,
    spirit: dragon(0xff8a28, 'circle', 2.4),
  },

  skill_3506: {
    figure: ['tracks', 'moon'],
    motifs: ['crescents'],
    palette: 'moon',
    bolt: { style: 'shard', volley: 2 },
  },
  skill_3101: { strike: { arc: 'vertical' }, figure: ['stamp', 'sword'], motifs: ['sunbeam'] },
  skill_3301: { figure: ['crown', 'moon'], motifs: ['orbitals'], palette: 'moon' },
  skill_3104: { figure: ['rain', 'sword'], motifs: ['barrage'], decal: 'crack', radius: 5 },
  skill_3503: { figure: ['spiral', 'heart'], motifs: ['fountain'] },
  skill_3103: { strike: { arc: 'stabs', swings: 2 }, figure: ['converge', 'sword'] },
  skill_3501: {
    figure: ['wall', 'sun'],
    motifs: ['halos'],
    decal: 'rune',
    buff: { orbit: 'plates', tex: 'sun', n: 3 },
  },
  skill_3201: { figure: ['wheel', 'ring'], motifs: ['implosion', 'halos'], decal: 'rune' },
  skill_3505: { figure: ['giant', 'magicRune'], motifs: ['eruption'], decal: 'char', radius: 3 },
  skill_3203: { strike: { arc: 'uppercut', swings: 3 }, figure: ['jaws', 'feather'], motifs: ['gust'] },
  skill_3404: { figure: ['fan', 'magicRune'], motifs: ['dome'], buff: { orbit: 'runes', tex: 'magicRune' } },
  skill_3504: { figure: ['bloom', 'cross'], motifs: ['pillars', 'fountain'] },
  ultimate_3: {
    figure: ['radiate', 'sun'],
    motifs: ['sunbeam', 'pillars', 'halos'],
    motifAt: 'target',
    motifEvery: 0.32,
    linger: 1.2,
    decal: 'rune',
    radius: 5,
  },

  skill_4101: { motifs: [], bolt: { style: 'arrow', tracer: true, volley: 2, headScale: 0.9 }, windupStyle: 'weapon' },
  skill_4106: {
    figure: ['converge', 'arrow'],
    strike: { arc: 'claws', bleed: true },
    motifs: ['streaks'],
    bolt: { style: 'arrow', tracer: true },
  },
  skill_4102: {
    figure: ['fan', 'arrow'],
    motifs: ['echoes'],
    bolt: { style: 'arrow', volley: 3, tracer: true },
    windupStyle: 'weapon',
  },
  skill_4103: {
    figure: ['bloom', 'debris'],
    motifs: ['eruption'],
    decal: 'char',
    radius: 3.5,
    bolt: { style: 'rock', headScale: 0.8 },
  },
  skill_4107: {
    figure: ['giant', 'sun'],
    motifs: ['halos'],
    bolt: { style: 'arrow', tracer: true, headScale: 1.3 },
    windupStyle: 'weapon',
  },
  skill_4108: { figure: ['rain', 'arrow'], motifs: ['skybolt'], radius: 5 },
  skill_4111: { figure: ['crown', 'eye'], motifs: ['halos'], buff: { orbit: 'halo', tex: 'eye', n: 2 } },
  skill_4105: {
    figure: ['cage', 'snowflake'],
    motifs: ['iceRing', 'icicles'],
    decal: 'rime',
    bolt: { style: 'shard' },
  },
  skill_4109: {
    figure: ['radiate', 'skull'],
    motifs: ['meteor', 'eruption'],
    decal: 'crack',
    radius: 5,
    power: 1.5,
    bolt: { style: 'rock', headScale: 1.3 },
  },
  skill_4104: {
    figure: ['swarm', 'skull'],
    motifs: ['smoke', 'bubbles'],
    motifEvery: 0.5,
    linger: 2.2,
    palette: 'venom',
    bolt: { style: 'rock', headScale: 0.8 },
  },
  skill_4110: {
    figure: ['stamp', 'ring'],
    motifs: ['streaks'],
    bolt: { style: 'arrow', coils: true, headScale: 1.9, tracer: true },
    windupStyle: 'weapon',
    power: 1.5,
  },
  skill_4112: { figure: ['sink', 'feather'], motifs: ['smoke', 'wisps'], buff: { orbit: 'speedlines' } },
  ultimate_4: {
    figure: ['rain', 'arrow'],
    motifs: ['barrage', 'sunbeam'],
    motifAt: 'target',
    motifEvery: 0.2,
    linger: 1.3,
    decal: 'crack',
    radius: 6,
    windupStyle: 'weapon',
  },

  skill_5201: { strike: { arc: 'stabs', swings: 3 }, figure: ['converge', 'slash'] },
  skill_5101: { strike: { arc: 'crescent', swings: 2 }, figure: ['crown', 'moon'] },
  skill_5104: { strike: { arc: 'uppercut' }, figure: ['ladder', 'flame'], motifs: ['flames'] },
  skill_5301: { strike: { arc: 'x', swings: 2 }, figure: ['jaws', 'slash'] },
  skill_5401: { figure: ['radiate', 'slash'], motifs: ['tornado', 'gust'], spin: true },
  skill_5102: { strike: { arc: 'sweep' }, figure: ['wheel', 'flame'], motifs: ['crescents'], spin: true },
  skill_5103: {
    strike: { arc: 'uppercut', swings: 3 },
    figure: ['spiral', 'bolt'],
    motifs: ['geyser'],
    spirit: dragon(0x5cc8ff, 'rise', 1.6),
  },
  skill_5303: {
    strike: { arc: 'vertical', groundSlam: true },
    figure: ['bloom', 'debris'],
    motifs: ['stones', 'fissure'],
    decal: 'crack',
  },
  skill_5403: { figure: ['wall', 'feather'], motifs: ['cocoon'], buff: { orbit: 'speedlines', shellDur: 1.2 } },
  skill_5205: {
    figure: ['tracks', 'arrow'],
    motifs: ['streaks'],
    bolt: { style: 'arrow', headScale: 2.2, tracer: true },
    windupStyle: 'weapon',
  },
  skill_5304: { figure: ['take', 'heart'], motifs: ['siphon'] },
  skill_5202: { strike: { arc: 'thrust', swings: 2 }, motifs: ['streaks', 'forks'], motifEvery: 0.09 },
  ultimate_5: {
    figure: ['converge', 'arrow'],
    motifs: ['skybolt', 'forks', 'eruption'],
    motifAt: 'target',
    motifEvery: 0.33,
    linger: 1,
    decal: 'crack',
    radius: 5,
    spirit: dragon(0x4ab8ff, 'lunge', 2.8),
  },
};

/** How hard the first class's skills look, weighed one by one: power, light, ring, linger, and what is thrown up. */
const WEIGHTS = `
skill_1102 1.2 0.75 0 0.8
skill_1302 1.25 1.15 1.45 1.2
skill_1301 1.3 0.9 0 0.9
skill_1101 1.4 1.2 1.5 2.2 debris
skill_1103 1.35 1.1 1.25 1.4 debris smoke
skill_1104 1.32 0.95 0 1 debris
skill_1501 1.48 1.3 1.7 2
skill_1201 1.25 0.85 1.35 1.8 debris smoke
skill_1601 1.38 1 0 1.1
skill_1304 1.18 0.75 0.8 0.8 debris
skill_1401 1.45 1.2 1.65 2.4 debris smoke
skill_1502 1.15 1.1 1.2 3 debris
ultimate_1 1.85 1.9 2 3.8 debris smoke
`;

const weights: VisualRows = Object.fromEntries(
  WEIGHTS.trim()
    .split('\n')
    .map((row) => {
      const [id, ...rest] = row.split(' ');
      const [power, light, ring, linger] = rest.map(Number);
      const impact = { light, ring, debris: rest.includes('debris'), smoke: rest.includes('smoke') };
      return [id, { power, linger, impact }];
    }),
);

export const kal7SpiritModels = [...new Set(Object.values(signs).flatMap(({ spirit }) => spirit?.model ?? []))];

/** A plain blow that flies: of the classes that strike from afar. */
export const kal7BasicBolts: Readonly<Record<string, SpellVisualSpec>> = {
  2: {
    archetype: 'bolt',
    palette: 'fire',
    filler: true,
    power: 0.6,
    windupStyle: 'none',
    bolt: { style: 'comet', headScale: 0.7 },
    impact: { ring: 0, vRing: 0, liteAudio: true },
  },
  3: {
    archetype: 'bolt',
    palette: 'moon',
    filler: true,
    power: 0.6,
    windupStyle: 'none',
    bolt: { style: 'shard', head: 'moon', headScale: 0.7 },
    impact: { ring: 0, vRing: 0, liteAudio: true },
  },
  4: {
    archetype: 'bolt',
    palette: 'physical',
    filler: true,
    power: 0.6,
    windupStyle: 'none',
    bolt: { style: 'arrow', tracer: true },
    impact: { ring: 0, vRing: 0, liteAudio: true },
  },
};

function specOf(id: string): SpellVisualSpec | undefined {
  const basic = /^kal7_basic_(\d)$/.exec(id);
  if (basic) return own(kal7BasicBolts, basic[1]);
  const profile = own(kal7SkillVisuals, id);
  if (!profile) return undefined;
  const derived = kal7VisualSpec(id, profile);
  const key = id.slice('kal7_'.length);
  const [weight, sign] = [own(weights, key), own(signs, key)];
  return { ...derived, ...weight, ...sign, impact: { ...derived.impact, ...weight?.impact, ...sign?.impact } };
}

/** A blow names its skill as the rules do, an effect on a body by the skill's number. */
const idsByName: ReadonlyMap<string, string> = new Map([
  ...Object.keys(kal7SkillNames).flatMap((number): [string, string][] => {
    const id = kal7SkillAbilityId(Number(number));
    const { displayName = id } = kal7SkillById(Number(number)) ?? {};
    return [
      [displayName, id],
      [kal7SkillNames[Number(number)], id],
    ];
  }),
  ...kal7Classes.flatMap(({ classId, ultimateDisplayName }): [string, string][] => [
    [ultimateDisplayName, kal7UltimateAbilityId(classId)],
    [kal7UltimateNames[classId], kal7UltimateAbilityId(classId)],
  ]),
]);
const EFFECT_ID = /^kal7_(\d{4})(?:_|$)/;

export function kal7SpellOf(idOrName: string): SpellVisualSpec | undefined {
  const effect = EFFECT_ID.exec(idOrName);
  return specOf(effect ? kal7SkillAbilityId(Number(effect[1])) : (idsByName.get(idOrName) ?? idOrName));
}
