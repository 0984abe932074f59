/** An element of the page template. A missing one is a fault of the build, so it throws rather than switch a feature off. */
export function byId<Found extends HTMLElement = HTMLElement>(id: string): Found {
  const element = document.getElementById(id);
  if (!element) throw new Error(`The page has no #${id}`);
  return element as Found;
}

/** Makes an element; children given as strings become text, never markup. */
export function makeElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Record<string, string> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value);
  element.append(...children);
  return element;
}

export function within<T extends HTMLElement = HTMLElement>(root: HTMLElement, selector: string): T {
  const element = root.querySelector<T>(selector);
  if (!element) throw new Error(`#${root.id} has no ${selector}`);
  return element;
}

export function append<Tag extends keyof HTMLElementTagNameMap>(
  parent: Element,
  tag: Tag,
  className: string,
  text = '',
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  if (className) element.className = className;
  element.textContent = text;
  return parent.appendChild(element);
}

/** A key that presses a focused control must not also reach the game, where it would jump or open the chat. */
export function onActivateKey(element: HTMLElement, activate: () => void): void {
  element.addEventListener('keydown', (event) => {
    if (event.target !== element || (event.key !== 'Enter' && event.key !== ' ')) return;
    event.preventDefault();
    event.stopPropagation();
    activate();
  });
}

/**
 * Where an element is drawn. A browser without `currentCSSZoom` counts in the pixels of the element's own `zoom`, which the
 * start screens have.
 */
export function boxOnScreen(element: Element): DOMRect {
  const { x, y, width, height } = element.getBoundingClientRect();
  let zoom = 1;
  let at: Element | null = Reflect.has(element, 'currentCSSZoom') ? null : element;
  for (; at; at = at.parentElement) zoom *= Number(getComputedStyle(at).zoom) || 1;
  return new DOMRect(x * zoom, y * zoom, width * zoom, height * zoom);
}
