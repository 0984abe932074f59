import { byId } from '../../../ui/kit/elements';
import { clamp } from '../../content/shared/formulas';

export type PlayMode = 'online' | 'offline';

/** The list in which one chooses where Play leads. Answers a reader of the choice. */
export function wireModeMenu(): () => PlayMode {
  const menu = byId('server-select');
  const trigger = menu.querySelector('.trigger') as HTMLElement;
  const list = menu.querySelector('[role=listbox]') as HTMLElement;
  const options = [byId('server-opt-online'), byId('server-opt-offline')];
  let chosen = options.findIndex((option) => option.getAttribute('aria-selected') === 'true');
  let active = chosen;

  function activate(index: number): void {
    active = clamp(index, 0, options.length - 1);
    for (const [i, option] of options.entries()) option.classList.toggle('is-active', i === active);
    options[active].focus();
  }

  function setOpen(open: boolean, refocus = true): void {
    list.hidden = !open;
    trigger.setAttribute('aria-expanded', String(open));
    if (open) activate(chosen);
    else if (refocus) trigger.focus();
  }

  function choose(index: number): void {
    if (options[index].getAttribute('aria-disabled') === 'true') return;
    chosen = index;
    for (const [i, option] of options.entries()) option.setAttribute('aria-selected', String(i === index));
    trigger.firstElementChild?.replaceWith(options[index].children[0].cloneNode(true));
    setOpen(false);
  }

  const keys: Record<string, () => void> = {
    ArrowDown: () => activate(active + 1),
    ArrowUp: () => activate(active - 1),
    Home: () => activate(0),
    End: () => activate(options.length - 1),
    Enter: () => choose(active),
    ' ': () => choose(active),
    Escape: () => setOpen(false),
  };
  list.addEventListener('keydown', (event) => {
    if (event.key === 'Tab') setOpen(false, false);
    if (!Object.hasOwn(keys, event.key)) return;
    event.preventDefault();
    keys[event.key]();
  });
  trigger.addEventListener('click', () => setOpen(Boolean(list.hidden)));
  for (const [index, option] of options.entries()) option.addEventListener('click', () => choose(index));
  document.addEventListener('pointerdown', (event) => menu.contains(event.target as Node) || setOpen(false, false));
  return () => options[chosen].dataset.mode as PlayMode;
}
