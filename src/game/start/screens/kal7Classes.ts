import '../../language/en/kal7/names';
import '../../language/en/kal7/classChoice';
import '../../content/kal7/skills/pageAbilities';
import { addAbilityIconRecipes } from '../../../icons/resolveIconRecipe';
import { kal7SkillIconRecipes } from '../../../icons/tables/kal7SkillIconRecipes';
import { makeElement, within } from '../../../ui/kit/elements';
import { classDefs } from '../../content/classes/classDefs';
import { kal7ClassByKey, kal7Classes, kal7ClassRangeYards } from '../../content/kal7/classes';
import { kal7SkillNames } from '../../content/kal7/skills/names';
import { kal7SkillLearnLevel } from '../../content/kal7/skills/skill';
import { kal7SkillAbilityId } from '../../content/kal7/skills/skillAbilities';
import { kal7ClassSkills } from '../../content/kal7/skills/skills';
import { kal7VisualClasses } from '../../content/kal7/visuals';
import { addKal7WeaponModels } from '../../content/kal7/weaponModels';
import { cssColor } from '../../content/shared/colors';
import { SECOND_PROFILE } from '../../content/shared/profileClasses';
import { contentTranslation } from '../../language/contentTranslation';
import { formatNumber } from '../../language/format';
import { type TextKey, translate } from '../../language/translate';
import type { ClassCatalog } from './classCatalog';
import { factList, firstAbilities } from './classDetails';

const rangeBands: Partial<Record<string, string>> = {
  'medium-range': 'medium',
  'long-range': 'long',
  'melee-extended': 'extended',
};

export interface Kal7ClassDetails {
  readonly key: string;
  readonly labelKey: TextKey;
  readonly roleKey: TextKey;
  readonly identityKey: TextKey;
  readonly damageKey: TextKey;
  readonly rangeKey: TextKey;
  readonly weaponKey: TextKey;
  readonly rangeYards: number;
  readonly startingSkills: number;
}

export function kal7ClassDetails(key: string): Kal7ClassDetails {
  const row = kal7ClassByKey(key) ?? kal7Classes[0];
  if (!row) throw new Error('KAL7 class catalog is empty');
  const word = (kind: string, value: string) => `classDetails.kal7.${kind}.${value}` as TextKey;
  return {
    key,
    labelKey: `classes.${key}` as TextKey,
    roleKey: word('roles', row.combatRole),
    identityKey: word('identity', row.key),
    damageKey: word('damage', row.damageChannel),
    rangeKey: word('range', rangeBands[row.rangeBand] ?? 'melee'),
    weaponKey: word('weapons', row.weapon),
    rangeYards: kal7ClassRangeYards(row),
    startingSkills: firstSkillsOf(row.classId).length,
  };
}

const firstSkillsOf = (classId: number) => kal7ClassSkills(classId).filter((skill) => kal7SkillLearnLevel(skill) <= 1);

export function renderKal7ClassDetails(panel: HTMLElement, key: string): void {
  const details = kal7ClassDetails(key);
  const [className, role, identity, damage, band, weapon] = [
    details.labelKey,
    details.roleKey,
    details.identityKey,
    details.damageKey,
    details.rangeKey,
    details.weaponKey,
  ].map((text) => translate(text));
  const skills = formatNumber(details.startingSkills);
  const range = translate('classDetails.kal7.rangeYards', { range: band, yards: formatNumber(details.rangeYards) });
  panel.classList.add('visible');
  panel.style.setProperty('--class-color', cssColor(classDefs.warrior.color));
  panel.setAttribute('aria-label', translate('classDetails.kal7.aria', { className, damage, range, weapon, skills }));
  panel.replaceChildren(
    makeElement('h3', { class: 'class-details-name' }, className),
    makeElement('p', { class: 'class-details-lore' }, identity),
    factList([
      [translate('classDetails.kal7.labels.role'), role],
      [translate('classDetails.labels.weapons'), weapon],
      [translate('classDetails.kal7.labels.damage'), damage],
      [translate('classDetails.kal7.labels.combatRange'), range],
      [translate('classDetails.kal7.labels.startingSkills'), skills],
    ]),
    firstAbilities(
      firstSkillsOf((kal7ClassByKey(key) ?? kal7Classes[0]).classId).map(({ skillId }) => {
        const id = kal7SkillAbilityId(skillId);
        const name = contentTranslation({ kind: 'ability', id, field: 'name' }) ?? kal7SkillNames[skillId];
        return { id, name };
      }),
    ),
  );
  within(panel, 'dd').className = 'class-details-role role-dps';
}

addKal7WeaponModels();
addAbilityIconRecipes(kal7SkillIconRecipes);

export const kal7Catalog: ClassCatalog = {
  profile: SECOND_PROFILE,
  choices: kal7Classes.map(({ classId, key }) => {
    const { visualClass, armorSet, weaponItemIds } = kal7VisualClasses[classId];
    return {
      key,
      name: `classes.${key}` as TextKey,
      visualClass,
      worn: { chest: armorSet, arms: armorSet, legs: armorSet, back: armorSet },
      mainhand: weaponItemIds[0] || undefined,
    };
  }),
  renderDetails: renderKal7ClassDetails,
};
