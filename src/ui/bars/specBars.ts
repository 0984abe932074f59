import type { PlayerClass } from '../../game/content/shared/constants';
import { MAX_LEVEL } from '../../game/content/shared/formulas';

/** How a finished character of each specialisation would lay out his bar. */
const SPEC_BARS: Partial<Record<PlayerClass, Record<string, readonly string[]>>> = {"hunter": {"beast_mastery": ["pack_command", "arcane_shot", "serpent_sting", "volley", "bestial_wrath", "stampede", "counter_shot", "trailbreak", "wildheart", "shellskin", "frostjaw_trap", "concussive_shot", "wing_clip", "aspect_of_the_hawk", "aspect_of_the_monkey", "aspect_of_the_cheetah", "revive_pet"], "marksmanship": ["measured_shot", "aimed_shot", "rapid_fire", "arcane_shot", "cold_focus", "counter_shot", "trailbreak", "wildheart", "shellskin", "serpent_sting", "volley", "frostjaw_trap", "concussive_shot", "wing_clip", "aspect_of_the_hawk", "aspect_of_the_monkey", "aspect_of_the_cheetah", "revive_pet"], "survival": ["bloodhook", "raptor_strike", "mongoose_bite", "shrapnel_charge", "bloodtrail_assault", "counter_shot", "trailbreak", "wildheart", "shellskin", "frostjaw_trap", "wing_clip", "concussive_shot", "serpent_sting", "volley", "aspect_of_the_hawk", "aspect_of_the_monkey", "aspect_of_the_cheetah", "revive_pet"]}, "shaman": {"elemental": ["lightning_bolt", "chain_lightning", "earth_shock", "flame_shock", "earthquake", "frost_shock", "elemental_mastery", "unleash_weapon", "lightning_shield", "healing_wave", "ghost_wolf", "bloodlust", "flametongue_weapon"], "enhancement": ["stormstrike", "unleash_weapon", "earth_shock", "galeheart_weapon", "rockbiter_weapon", "flame_shock", "lightning_bolt", "frost_shock", "healing_wave", "lightning_shield", "ghost_wolf", "bloodlust"], "restoration": ["healing_wave", "tidecall", "unleash_weapon", "chain_heal", "ancestor_return", "lightning_shield", "ghost_wolf", "earth_shock", "frost_shock", "flame_shock", "lightning_bolt", "lifespring_weapon", "bloodlust"]}, "priest": {"discipline": ["scouring_mercy", "smite", "power_word_shield", "flash_heal", "mind_blast", "heal", "renew", "shadow_word_pain", "veilstep", "psychic_scream", "lesser_heal", "mind_flay", "power_word_fortitude"], "holy": ["seraphic_vigil", "flash_heal", "heal", "prayer_of_healing", "holy_nova", "power_word_shield", "renew", "lesser_heal", "smite", "mind_blast", "veilstep", "psychic_scream", "shadow_word_pain", "mind_flay", "power_word_fortitude"], "shadow": ["shadow_word_pain", "mind_blast", "mind_flay", "summon_tithefiend", "shadowform", "flash_heal", "power_word_shield", "veilstep", "psychic_scream", "heal", "renew", "smite", "lesser_heal", "power_word_fortitude"]}, "druid": {"balance": ["moonkin_form", "wrath", "starfire", "moonseed", "moonfire", "barkskin", "entangling_roots", "faerie_fire", "healing_touch", "rejuvenation", "regrowth", "travel_form"], "feral": ["cat_form", "bear_form", "feral_charge", "barkskin", "primal_reflexes", "travel_form", "healing_touch", "rejuvenation", "mark_of_the_wild", "thorns", "faerie_fire"], "restoration": ["rejuvenation", "regrowth", "healing_touch", "swiftmend", "barkskin", "entangling_roots", "moonfire", "wrath", "mark_of_the_wild", "thorns", "travel_form"]}};

const DRUID_FORM_BARS: Record<string, readonly string[]> = {"bear": ["maul", "swipe", "demoralizing_roar", "growl", "bash", "bear_charge", "enrage", "feral_charge", "barkskin", "primal_reflexes", "cat_form", "travel_form"], "cat": ["rake", "rip", "claw", "ferocious_bite", "tigers_fury", "dash", "prowl", "feral_charge", "barkskin", "primal_reflexes", "bear_form", "travel_form"]};

export const SHAPESHIFT_ABILITIES: readonly string[] = ['bear_form', 'cat_form', 'travel_form'];

export function specDefaultBar(
  playerClass: PlayerClass,
  spec: string | null,
  level: number,
  known: ReadonlySet<string>,
): string[] | null {
  if (level < MAX_LEVEL || !spec) return null;
  return SPEC_BARS[playerClass]?.[spec]?.filter((id) => known.has(id)) ?? null;
}

export function druidFormKit(playerClass: PlayerClass, form: string, known: ReadonlySet<string>): string[] | null {
  return playerClass === 'druid' ? (DRUID_FORM_BARS[form]?.filter((id) => known.has(id)) ?? null) : null;
}
