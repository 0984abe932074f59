import { makeElement } from '../../../ui/kit/elements';

/**
 * The icons' painter knows every item, and through them every zone: it comes when the panel opens, not with the
 * start page. The panel can be used without it.
 */
export function withIcons(use: (icons: typeof import('./classIcons')) => void): void {
  import('./classIcons').then(use, (error) => console.warn('The class icons could not be loaded', error));
}

export function factList(facts: readonly (readonly [term: string, text: string])[]): HTMLElement {
  return makeElement(
    'dl',
    {},
    ...facts.flatMap(([term, text]) => [makeElement('dt', {}, term), makeElement('dd', {}, text)]),
  );
}

export function firstAbilities(abilities: readonly { id: string; name: string }[]): HTMLElement {
  const icons = abilities.map(({ id, name }) => {
    const icon = makeElement('img', { class: 'icon', alt: '', title: name });
    withIcons(({ showAbilityIcon }) => showAbilityIcon(icon, id));
    return icon;
  });
  const names = abilities.map(({ name }) => name).join(', ');
  return makeElement('div', { class: 'first-abilities' }, ...icons, makeElement('span', {}, names));
}
