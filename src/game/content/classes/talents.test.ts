import { describe, expect, it } from 'vitest';
import { abilityDefs } from '../abilities/abilityDefs';
import { PLAYER_CLASSES } from '../shared/constants';
import { normalizeTalentAllocation, validateTalentAllocation } from './allocation';
import { encodeTalentBuildString, parseTalentBuildString } from './buildString';
import { classStats } from './classDefs';
import { checkClassSpecs, checkTalentRows } from './tableChecks';
import { talentDefs } from './talentDefs';
import { computeTalentMods } from './talentMods';
import { emptyTalentMods } from './talents';

declare function btoa(text: string): string;

describe('the talent tables', () => {
  it.each(PLAYER_CLASSES)("of the %s are sound and name only the class's living abilities", (cls) => {
    const table = talentDefs[cls];
    expect([...checkTalentRows(table.rows), ...checkClassSpecs(table)]).toEqual([]);
    const json = JSON.stringify([table.specs, table.rows, [...table.bonuses]]);
    const named = [...json.matchAll(/"(?:ability|abilities|shapes|signature)":("\w+"|\["[^\]]*\])/g)].flatMap((found) =>
      JSON.parse(found[1]),
    );
    expect(named.length).toBeGreaterThan(5);
    expect(named.filter((id) => abilityDefs[id]?.class !== cls || abilityDefs[id].hiddenFromPlayer)).toEqual([]);
    const icons = table.rows.flatMap((row) => row.options.map(({ icon }) => icon));
    expect(new Set(icons).size).toBe(icons.length);
  });
});

describe('an allocation', () => {
  it.each([
    [{ spec: 'arms', rows: {} }, 4, 'specialization requires level 5'],
    [{ spec: 'constructor', rows: {} }, 20, 'unknown specialization'],
    [{ spec: 3, rows: {} }, 20, 'invalid specialization'],
    [{ spec: null, rows: [] }, 20, 'invalid talent rows'],
    [{ spec: null, rows: {}, x: '' }, 20, 'invalid talent allocation shape'],
    [{ spec: null, rows: { 8: 'war_row_second_wind' } }, 7, 'talent row requires level 8'],
    [{ spec: null, rows: { '08': 'war_row_second_wind' } }, 20, 'unknown talent row'],
    [{ spec: null, rows: { 20: 'x'.repeat(129) } }, 1, 'invalid talent option'],
    [{ spec: null, rows: { 5: 'war_row_second_wind' } }, 20, 'unknown talent option'],
    [{ spec: null, rows: {} }, Number.NaN, 'invalid player level'],
  ])('%j at level %d: %s; normalised it is valid', (allocation, level, reason) => {
    expect(validateTalentAllocation('warrior', allocation, level)).toEqual({ ok: false, reason });
    expect(
      validateTalentAllocation('warrior', normalizeTalentAllocation('warrior', allocation, level), level || 1).ok,
    ).toBe(true);
  });

  it('keeps what its level allows, and half a mastery at level 10', () => {
    const build = { spec: 'prot', rows: { 5: 'war_row_pursuit', 11: 'war_row_storm_bolt' } };
    const mods = computeTalentMods('warrior', build, 10);
    expect(mods).toMatchObject({ role: 'tank', stats: { armorPct: 0.15 }, global: { onKillSpeedPct: 0.3 } });
    expect(mods.grants).toEqual([{ ability: 'shield_slam', rank: 1 }]);
    expect(computeTalentMods('warrior', build, 4)).toEqual(emptyTalentMods());
  });
});

describe('a build string', () => {
  it('comes back as it went', () => {
    const alloc = { spec: 'frost', rows: { 20: 'mag_r20_unseen' } };
    expect(parseTalentBuildString(` ${encodeTalentBuildString('mage', alloc)}\n`)).toEqual({
      ok: true,
      cls: 'mage',
      alloc,
    });
  });

  it.each([
    ['', 'malformed build string'],
    ['not base64!', 'malformed build string'],
    [encodeTalentBuildString('mage', { spec: null, rows: {} }).padEnd(8193), 'malformed build string'],
    [btoa('{"v":2,"c":"mage","s":null,"r":{},"x":1}'), 'malformed build string'],
    [btoa('{"v":1,"c":"mage","s":null,"r":{}}'), 'incompatible build version'],
    [btoa('{"v":2,"c":"__proto__","s":null,"r":{}}'), 'unknown class build'],
    [btoa('{"v":2,"c":"mage","s":"arms","r":{}}'), 'invalid talent build'],
  ])('is refused, case %#', (text, reason) => {
    expect(parseTalentBuildString(text)).toEqual({ ok: false, reason });
  });
});

it('classStats grows in whole steps, from a start that spares beginners', () => {
  const warrior = (level: number) => classStats('warrior', level);
  expect(warrior(1)).toEqual({ str: 22, agi: 8, sta: 7, int: 3, spi: 4, health: 25 + 40, mana: 0 });
  expect([2, 3, 4, 5, 6].map((level) => warrior(level).str)).toEqual([23, 24, 25, 27, 28]);
  expect(warrior(20)).toEqual({ str: 46, agi: 22, sta: 24, int: 6, spi: 9, health: 481, mana: 0 });
});

it.each(['warrior', 'paladin', 'hunter', 'rogue'] as const)('each level makes a young %s stronger', (cls) => {
  const strength = [1, 2, 3, 4, 5].map((level) => classStats(cls, level)).map(({ str, agi }) => str + agi);
  expect(strength.slice(1).every((now, before) => now > strength[before])).toBe(true);
});
