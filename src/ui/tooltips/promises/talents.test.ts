// Every talent option and mastery must change what its text names, by the figures that it prints, against the same
// fight without it.
import { describe, expect, it, vi } from 'vitest';
import { specBonusFor, talentDefs } from '../../../game/content/classes/talentDefs';
import type { ClassSpec, TalentOption } from '../../../game/content/classes/talents';
import { PLAYER_CLASSES, type PlayerClass } from '../../../game/content/shared/constants';
import { Sparring } from '../../../game/sim/classes/testSparring';
import { talentText } from '../talent';
import { brokenPromises, type Subject } from './testPromises';
import { play } from './testScripts';
import { MASTERY_OCCASIONS, TALENT_OCCASIONS } from './testTalentOccasions';

function optionOf(cls: PlayerClass, choice: TalentOption): Subject {
  const named = choice.shapes?.[0] ?? choice.effect.ability?.[0].ability ?? '';
  return {
    text: talentText({ kind: 'talentChoice', field: 'description', choice }),
    scripts: (TALENT_OCCASIONS[choice.id] ?? named).split(' | '),
    play(script, withIt) {
      const [steps, spec] = script.split('> ').reverse();
      return play(new Sparring(cls, { spec, talents: withIt ? [choice.id] : [] }), steps);
    },
  };
}

/**
 * Of the specialisation's other bonuses only the one that the text names is in the fight: they add to the same totals, and would
 * thin the mastery's.
 */
function masteryOf(cls: PlayerClass, spec: ClassSpec): Subject {
  return {
    text: talentText({ kind: 'talentMastery', field: 'description', spec }),
    scripts: (MASTERY_OCCASIONS[`${cls} ${spec.id}`] ?? '').split(' | '),
    play(script, withIt) {
      const { effect } = spec.mastery;
      const { greaterFoeDrPct = 0 } = specBonusFor(cls, spec.id)?.global ?? {};
      const told = withIt ? { global: { greaterFoeDrPct } } : undefined;
      const bonuses = vi.spyOn(talentDefs[cls].bonuses, 'get').mockReturnValue(told);
      if (!withIt) spec.mastery.effect = {};
      const fight = new Sparring(cls, { spec: spec.id });
      spec.mastery.effect = effect;
      bonuses.mockRestore();
      return play(fight, script);
    },
  };
}

describe.each(PLAYER_CLASSES)('the talents and masteries of a %s', (cls) => {
  it('do what their texts say', () => {
    const { specs, rows } = talentDefs[cls];
    // One that grants an ability is told by that ability's text.
    const options = rows.flatMap((row) => row.options).filter(({ effect }) => !effect.grant);
    const subjects = [
      ...specs.map((spec) => [spec.id, masteryOf(cls, spec)] as const),
      ...options.map((choice) => [choice.id, optionOf(cls, choice)] as const),
    ];
    expect(
      subjects.flatMap(([name, subject]) => brokenPromises(name, subject)),
      'These figures made no difference in a fight. If one press is not enough, see testTalentOccasions.ts',
    ).toEqual([]);
  });
});
