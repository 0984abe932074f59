import { describe, expect, it } from 'vitest';
import { abilityDefs, abilityList } from '../../game/content/abilities/abilityDefs';
import { buildAbilityAtRank, resolveKnownAbilities } from '../../game/content/abilities/known';
import { talentDefs } from '../../game/content/classes/talentDefs';
import { computeTalentMods } from '../../game/content/classes/talentMods';
import type { TalentAllocation } from '../../game/content/classes/talents';
import type { PlayerClass } from '../../game/content/shared/constants';
import type { Aura } from '../../game/sim/world/aura';
import type { Entity } from '../../game/sim/world/entity';
import { abilityRequirementLines, abilityTooltip, auraTooltipBodyHtml, previewResolvedAbility } from './ability';
import { abilityCastSummary, abilityDescriptionText } from './abilityNumbers';
import type { Reader } from './reader';
import { talentText } from './talent';
import { talentEffectText } from './talentEffect';

const UNFILLED = /[{}$]|undefined|NaN|null/;
const tables = Object.values(talentDefs);
const optionsOf = (cls: PlayerClass) =>
  talentDefs[cls].rows.flatMap(({ level, options }) => options.map((option) => ({ level, option })));

function reader(cls: PlayerClass, level: number, build: Partial<TalentAllocation> = {}): Reader {
  const talentMods = computeTalentMods(cls, { spec: null, rows: {}, ...build }, level);
  const player = { id: 1, level, spellPower: 35, attackPower: 56, rangedPower: 56, spellHaste: 0, auras: [] as Aura[] };
  return { player: player as Entity, talentMods, known: resolveKnownAbilities(cls, level, talentMods) };
}

function tooltip(id: string, of: Reader): string {
  const ability = previewResolvedAbility(id, of);
  return ability ? abilityTooltip(ability, of) : '';
}

describe('an ability tooltip', () => {
  it('has a text with every placeholder filled, at every rank and for every specialisation', () => {
    for (const def of abilityList) {
      expect(def.description, def.id).not.toBe('');
      for (const level of [def.learnLevel, ...(def.ranks ?? []).map((rank) => rank.level)]) {
        for (const spec of [null, ...talentDefs[def.class].specs.map(({ id }) => id)]) {
          expect(tooltip(def.id, reader(def.class, level, { spec })), def.id).not.toMatch(UNFILLED);
        }
      }
    }
  });

  it.each([
    ['frostbolt', 8, 'deals 31 to 35 (+20) Frost damage and slows the target by 40% for 6 sec'],
    ['pyroblast', 5, '179 to 236 (+35) Fire damage, and 48 more'],
    ['eviscerate', 1, '4 damage plus 7 for each combo point (+4)'],
    ['backstab', 4, '150% weapon damage plus 11'],
    ['solar_invocation', 9, 'for 180 to 220 (+15), or burns an enemy for 120 to 150 (+15)'],
    ['kick', 16, 'for 5 sec'],
    ['maul', 4, '15 Rage'],
  ])('of %s at level %i says "%s"', (id, level, words) => {
    expect(tooltip(id, reader(abilityDefs[id].class, level))).toContain(words);
  });

  it('follows talents and haste', () => {
    const wrath = tooltip('avenging_wrath', reader('paladin', 20, { rows: { 17: 'pal_r17_radiant_wrath' } }));
    expect(wrath).toContain('35% more for 10 sec');
    const hasted = reader('mage', 6);
    hasted.player.spellHaste = 0.25;
    expect(tooltip('fireball', hasted)).toContain('1.6 sec cast');
  });

  it('lists what the ability needs', () => {
    const { garrote, execute } = abilityDefs;
    expect(abilityRequirementLines(execute, null)).toEqual(['Target must be below 20% health', 'Enemy target']);
    expect(abilityRequirementLines(garrote, 'subtlety')[0]).toContain('Gloam');
    expect(abilityRequirementLines(abilityDefs.spellsteal, null)).toEqual(['Enemy target']);
    expect(tooltip('garrote', reader('rogue', 5, { rows: { 5: 'rog_r5_blindside_opening' } }))).not.toContain(
      'Requires stealth',
    );
    expect(abilityCastSummary(buildAbilityAtRank(abilityDefs.mind_blast, 5))).toBe(
      '35 Mana · 1.5 sec cast · 30 yd range · 8 sec cooldown',
    );
  });
});

describe('an aura tooltip', () => {
  const body = (aura: Partial<Aura>) => auraTooltipBodyHtml(aura as Aura, reader('warrior', 1));

  it("gives the aura's own strength, not that of the reader's rank", () => {
    expect(body({ id: 'thorns', name: 'Briarskin', kind: 'thorns', value: 14 })).toContain('the ally for 14');
    expect(body({ id: 'shellskin', name: 'Shellskin', kind: 'shield_wall', value: 0.4 })).toContain('Take 40% less');
    const packRage = { id: 'bestial_wrath', name: 'Pack Rage', kind: 'buff_dmg_done' } as const;
    for (const value of [0.1, 0.2])
      expect(body({ ...packRage, value })).toContain('20% more damage for 12 sec, you 10%');
  });

  it("says what a creature's curse does", () => {
    expect(body({ id: 'plague_rat', name: 'Plague', kind: 'buff_sta', value: -3 })).toBe(
      '<div class="tt-effect">−3 Stamina</div>',
    );
    expect(body({ id: 'venom', name: 'Venom', kind: 'dot', value: 4, tickInterval: 2 })).toContain(
      '4 damage every 2 sec',
    );
  });
});

it.each([
  [{ id: 'hunter_guise_harrier', name: 'Guise Mastery: Harrier', kind: 'tally' }, 'A fresh Guise is strong'],
  [{ id: 'shaman_thunder_charges', name: 'Thunder', kind: 'tally' }, 'Arc Bolt and Skybranch store'],
  [{ id: 'duskfire_claim_mark', name: 'Duskfire Claim', kind: 'mark' }, 'Ruin'],
  [{ id: 'enrage', name: 'Enraged', kind: 'enrage' }, 'attack 25% faster'],
  [{ id: 'overpower', name: 'Redhand', kind: 'overpower_charge' }, 'Your next Maiming Strike'],
  [
    { id: 'shaman_stormcast', name: 'Stormcast', kind: 'next_cast_instant', empowerAbilities: [] },
    'the next bolt or mend',
  ],
] as const)('a state is explained by the talent or ability that it is named after: %j', (aura, words) => {
  expect(
    auraTooltipBodyHtml({ value: 0, sourceId: 1, ...aura } as Aura, reader('warrior', 20, { spec: 'arms' })),
  ).toContain(words);
});

describe('talents', () => {
  it('have texts with every placeholder filled, written and generated', () => {
    for (const table of tables) {
      const texts = [
        ...table.specs.map((spec) => talentText({ kind: 'talentMastery', field: 'description', spec })),
        ...optionsOf(table.class).flatMap(({ option: choice }) => [
          talentText({ kind: 'talentChoice', field: 'description', choice }),
          talentEffectText(choice.effect) ?? '',
        ]),
      ];
      expect(texts.filter((text) => UNFILLED.test(text))).toEqual([]);
    }
  });

  it('describe a granted ability by its own numbers', () => {
    const [, choice] = talentDefs.warrior.rows[2].options;
    const granted = abilityDescriptionText(buildAbilityAtRank(abilityDefs.storm_bolt, 11));
    expect(talentText({ kind: 'talentChoice', field: 'description', choice })).toBe(
      `${granted} 10 Rage · Instant · 20 yd range · 30 sec cooldown`,
    );
  });

  it('each change the tooltip of an ability, but for those that answer to kills, wounds or all casts alike', () => {
    const unseen = tables.flatMap(({ class: cls, specs }) => {
      const spellbook = (rows: TalentAllocation['rows']) =>
        specs
          .map(({ id }) => reader(cls, 20, { spec: id, rows }))
          .flatMap((of) => of.known.map((ability) => abilityTooltip(ability, of)))
          .join();
      const plain = spellbook({});
      return optionsOf(cls)
        .filter(({ level, option }) => spellbook({ [level]: option.id }) === plain)
        .map(({ option }) => option.name);
    });
    expect(unseen).toEqual([
      'Pursuit',
      'Second Wind',
      'Anger Management',
      'Battle Rhythm',
      'Bloodbath',
      "Killer's Pace",
      'Borrowed Breath',
      'Kill Chain',
      'Resolve Unbroken',
      'Ancestral Bulwark',
      'Flow State',
      'Ashen Focus',
      'Unbroken Ritual',
    ]);
  });
});
