import { makeElement } from '../../../ui/kit/elements';
import { resolveKnownAbilities } from '../../content/abilities/known';
import { classDefs } from '../../content/classes/classDefs';
import { classDressOf } from '../../content/models/classDress';
import { PLAYER_CLASSES, type PlayerClass } from '../../content/shared/constants';
import { contentTranslation } from '../../language/contentTranslation';
import { translate } from '../../language/translate';
import type { ClassCatalog } from './classCatalog';
import { factList, firstAbilities } from './classDetails';

/** The abilities shown are the first of those known by this level. */
const TASTE = { level: 4, count: 4 };

function classDetails(playerClass: PlayerClass): HTMLElement[] {
  const { resourceType, armor } = classDefs[playerClass];
  const firsts = resolveKnownAbilities(playerClass, TASTE.level)
    .filter(({ def }) => !def.passive)
    .slice(0, TASTE.count);
  return [
    makeElement('h3', {}, translate(`classes.${playerClass}`)),
    makeElement('p', {}, translate(`classDetails.lore.${playerClass}`)),
    factList([
      [translate('classDetails.labels.role'), translate(`classDetails.roles.${playerClass}`)],
      [translate('classDetails.labels.resource'), translate(`classDetails.resources.${resourceType}`)],
      [translate('classDetails.labels.armor'), translate(`classDetails.armor.${armor}`)],
    ]),
    makeElement('p', { class: 'shown-armor' }, translate('classDetails.shownArmor')),
    firstAbilities(
      firsts.map(({ def: { id, name } }) => ({
        id,
        name: contentTranslation({ kind: 'ability', id, field: 'name' }) ?? name,
      })),
    ),
  ];
}

export const classicClasses: ClassCatalog = {
  profile: 'qel-classic',
  choices: PLAYER_CLASSES.map((key) => ({
    key,
    name: `classes.${key}`,
    visualClass: key,
    worn: classDressOf(key),
  })),
  renderDetails(panel, key) {
    panel.setAttribute('aria-label', translate(`classes.${key as PlayerClass}`));
    panel.replaceChildren(...classDetails(key as PlayerClass));
  },
};
