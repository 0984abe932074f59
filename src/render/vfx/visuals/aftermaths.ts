// The moments of an ability that are not its cast, and what any creature may do. The rules name these by ids of their own.
import type { SpellVisualSpec } from './spellVisual';
import { DUSK, PEARL } from './tints';

/** Nobody gathers it in his hand, and it is no explosion. */
const QUIET = { archetype: 'nova', windupStyle: 'none', impact: { flipbook: false } } as const;
/**
 * Unlike `QUIET` it has no `impact` at all, so a row built on it says nothing of the flipbook,
 * where a `QUIET` row turns it off. `as const` holds the two words as literals instead of widening
 * them to `string`.
 */
const BLAST = { archetype: 'nova', windupStyle: 'none' } as const;

/**
 * In a row the later key wins, so the shared parts are spread first and the row's own fields
 * follow: `creature_roar` takes 'nova' from `QUIET` and then replaces it with 'shout'. The spread
 * is shallow. A `QUIET` row that adds an `impact` of its own loses `flipbook: false` unless it
 * repeats it. Keys may be any string, so the compiler won't catch a misspelt id.
 */
export const aftermathVisuals: Record<string, SpellVisualSpec> = {
  aegis_dawn_break: {
    ...QUIET,
    ...PEARL,
    palette: 'holy',
    figure: ['radiate', 'feather'],
    motifs: ['fountain', 'halos'],
  },
  verdict_blast: { ...BLAST, palette: 'gold', figure: ['rain', 'sword'], motifs: ['sunbeam'], decal: 'char' },
  perpetual_sun_burst: { ...BLAST, palette: 'gold', figure: ['radiate', 'sun'], motifs: ['pillars'], decal: 'rune' },
  march_burst: { ...BLAST, palette: 'holy', figure: ['radiate', 'shield'], motifs: ['crescents'], decal: 'crack' },
  calling_takeoff: { ...QUIET, ...PEARL, palette: 'holy', figure: ['spiral', 'feather'], motifs: ['dust'] },
  anchor_step: {
    ...QUIET,
    palette: 'shadow',
    tint: DUSK,
    figure: ['converge', 'chevron'],
    motifs: ['implosion', 'smoke'],
  },
  trap_laid: { ...QUIET, palette: 'frost', filler: true, power: 0.6, figure: ['stamp', 'snowflake'], decal: 'rime' },

  creature_frenzy: { ...QUIET, palette: 'blood', radius: 2, figure: ['ladder', 'chevron'], motifs: ['streaks'] },
  creature_enrage: { ...BLAST, palette: 'fire', radius: 3, figure: ['giant', 'skull'], motifs: ['flames'] },
  creature_summons: {
    ...QUIET,
    palette: 'shadow',
    radius: 4,
    figure: ['radiate', 'eye'],
    motifs: ['wisps'],
    decal: 'rune',
  },
  creature_roar: { ...QUIET, archetype: 'shout', palette: 'physical', radius: 6, motifs: ['dust', 'echoes'] },
  inferno_pulse: { ...BLAST, palette: 'fire', figure: ['radiate', 'flame'], motifs: ['eruption'], decal: 'char' },
  egg_hatch: { ...QUIET, palette: 'fire', figure: ['bloom', 'debris'], motifs: ['flames', 'smoke'] },
  whelp_leap: { ...QUIET, palette: 'fire', filler: true, radius: 1.5, motifs: ['dust', 'streaks'] },
};
