import { makeElement } from '../../../ui/kit/elements';
import { SECOND_PROFILE } from '../../content/shared/profileClasses';
import { translate } from '../../language/translate';
import type { GameProfile } from '../../sim/world/worldContext';
import { markSelected } from '../lookEditor/rows';

const GAMES = [
  ['qel-classic', 'auth.game.classic'],
  [SECOND_PROFILE, 'auth.game.kal7'],
] as const satisfies readonly (readonly [GameProfile, string])[];

/** The two buttons above the classes that choose which game is played. */
export function buildGameChoice(onChoose: (profile: GameProfile) => void): HTMLElement {
  const buttons = GAMES.map(([profile, name]) => {
    const attributes = { type: 'button', class: 'btn', 'data-profile': profile, 'data-i18n': name };
    const button = makeElement('button', attributes, translate(name));
    button.addEventListener('click', () => onChoose(profile));
    return button;
  });
  const note = 'auth.game.kal7Note';
  return makeElement(
    'div',
    { class: 'game-choice', role: 'group', 'data-i18n-aria': 'auth.game', 'aria-label': translate('auth.game') },
    ...buttons,
    makeElement('p', { 'data-i18n': note }, translate(note)),
  );
}

export function markGame(row: Element, chosen: GameProfile): void {
  for (const button of row.querySelectorAll('button')) markSelected(button, button.dataset.profile === chosen);
}
