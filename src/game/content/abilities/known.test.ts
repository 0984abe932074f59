import { describe, expect, it } from 'vitest';
import { computeTalentMods } from '../classes/talentMods';
import { emptyTalentMods } from '../classes/talents';
import type { PlayerClass } from '../shared/constants';
import { abilityDefs, abilityIdByName, abilityList, abilityTables } from './abilityDefs';
import { findEffect } from './effect';
import { buildAbilityAtRank, resolveKnownAbilities } from './known';
import { abilityScalingBonus } from './power';
import { sportAbilities } from './sport';

function known(cls: PlayerClass, level: number, id: string, spec: string | null = null, rows = {}) {
  const mods = computeTalentMods(cls, { spec, rows }, level);
  return resolveKnownAbilities(cls, level, mods).find(({ def }) => def.id === id);
}

describe('the ability tables', () => {
  it('name only abilities that exist, once each, with ranks in rising order', () => {
    expect(Object.keys(abilityDefs)).toHaveLength(abilityList.length + Object.keys(sportAbilities).length);
    for (const def of abilityList) {
      const named = [
        ...[def.actionReplacement ?? []].flat().map(({ abilityId }) => abilityId),
        ...(findEffect(def.effects, 'clearCooldowns')?.abilities ?? []),
        ...(findEffect(def.effects, 'consumeAura')?.auras ?? []),
      ];
      for (const id of named) expect(abilityDefs[id]?.class, `${def.id} names ${id}`).toBe(def.class);
      const levels = [def.learnLevel, ...(def.ranks ?? []).map(({ level }) => level)];
      expect(levels, def.id).toEqual([...new Set(levels)].sort((a, b) => a - b));
    }
  });

  it('list what a class learns by its level, as its spellbook shows it', () => {
    for (const { learnt } of Object.values(abilityTables)) {
      const levels = learnt.map((id) => abilityDefs[id].learnLevel);
      expect(levels, learnt[0]).toEqual(levels.toSorted((a, b) => a - b));
    }
  });

  it('let a rank change only fields that its effect has', () => {
    for (const { id, effects, ranks = [] } of abilityList) {
      for (const rank of ranks) expect(rank.effects.map(Object.keys), id).toEqual(effects.map(Object.keys));
    }
  });

  it('find living abilities by name, and nothing by a word of the prototype', () => {
    expect(abilityIdByName('Sacred Goad')).toBe('sacred_challenge');
    expect(abilityDefs.constructor).toBeUndefined();
  });
});

describe('known abilities', () => {
  it.each([
    ['warrior', 5, 'heroic_strike', null, true],
    ['warrior', 5, 'heroic_strike', 'arms', false],
    ['warrior', 9, 'overpower', 'fury', true],
    ['warrior', 10, 'overpower', 'fury', false],
    ['warrior', 20, 'slam', null, false],
    ['priest', 5, 'scouring_mercy', 'discipline', true],
    ['paladin', 7, 'final_edict', 'retribution', false],
    ['paladin', 8, 'final_edict', 'retribution', true],
    ['paladin', 20, 'recall_the_fallen', null, false],
    ['rogue', 20, 'venomrend', 'assassination', false],
  ] as const)('%s of level %i, %s with %s: %s', (cls, level, id, spec, expected) => {
    expect(known(cls, level, id, spec) !== undefined).toBe(expected);
  });

  it('come with their quest; granted twice they appear once, retired never', () => {
    const mods = emptyTalentMods();
    mods.grants = ['avatar', 'avatar', 'exorcism'].map((ability) => ({ ability, rank: 1 }));
    const ids = resolveKnownAbilities('paladin', 6, mods, new Set(['q_rite_of_redemption'])).map(({ def }) => def.id);
    expect(ids).toContain('recall_the_fallen');
    expect(ids.filter((id) => id === 'avatar' || id === 'exorcism')).toEqual(['avatar']);
  });

  it('keep the cast time of the rank before', () => {
    const smite = [1, 8, 14, 20].map((level) => known('priest', level, 'smite'));
    expect(smite.map((entry) => [entry?.rank, entry?.cost, entry?.castTime])).toEqual([
      [1, 20, 2],
      [2, 32, 2],
      [3, 48, 2.5],
      [4, 70, 2.5],
    ]);
  });

  it('take specialisations and talents without touching the tables', () => {
    const tables = JSON.stringify(abilityList);
    expect(known('warrior', 12, 'execute', 'fury')).toMatchObject({
      cost: 0,
      cooldown: 6,
      effects: [{}, { amount: 20 }],
    });
    expect(known('hunter', 5, 'arcane_shot', 'marksmanship')).toMatchObject({
      cost: 21,
      effects: [{ min: 27, max: 33 }],
    });
    expect(known('mage', 6, 'blink', null, { 5: 'mag_r5_twin_flicker' })).toMatchObject({
      charges: 2,
      bonusCharges: 1,
    });
    expect(known('rogue', 5, 'stealth', null, { 5: 'rog_r5_quickstep' })?.effects).toMatchObject([{ value: 1 }]);
    expect(known('paladin', 20, 'lay_on_hands', 'holy')?.effects).toEqual(abilityDefs.lay_on_hands.effects);
    expect(known('warrior', 5, 'charge', null, { 5: 'war_row_crushing_charge' })?.effects.slice(2)).toMatchObject([
      { type: 'root', rider: true },
      { type: 'slow', rider: true },
    ]);
    expect(JSON.stringify(abilityList)).toBe(tables);
  });
});

describe('the power bonus', () => {
  const powers = { spellPower: 70, attackPower: 140, rangedPower: 280 };

  it.each([
    ['pyroblast', 0, 70],
    ['fire_blast', 0, 30],
    ['frost_nova', 0, 10],
    ['arcane_missiles', 0, 20],
    ['arcane_shot', 0, 30],
    ['eviscerate', 0, 10],
    ['ferocious_bite', 0, 10],
    ['ice_barrier', 0, 35],
    ['renew', 0, 55],
    ['regrowth', 1, 0],
    ['fireball', 1, 0],
    ['earthbind', 0, 0],
    ['lay_on_hands', 0, 0],
  ])('of %s, effect %i, is %i', (id, index, bonus) => {
    const entry = buildAbilityAtRank(abilityDefs[id], 1);
    expect(abilityScalingBonus(entry, entry.effects[index], powers)).toBe(bonus);
  });

  it('grows with the talents that strengthen the ability', () => {
    const mods = emptyTalentMods();
    mods.global.spellDmgPct = 0.5;
    const entry = buildAbilityAtRank(abilityDefs.pyroblast, 5, mods);
    expect(abilityScalingBonus(entry, entry.effects[0], powers)).toBe(105);
  });
});
