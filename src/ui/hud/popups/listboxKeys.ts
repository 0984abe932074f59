import { clamp } from '../../../game/content/shared/numbers';

export type ListboxAction = { kind: 'none' | 'select' | 'close' | 'tab' } | { kind: 'open' | 'move'; index: number };

/** What a key means to a list; `focused` is -1 while no option has the focus. */
export function listboxKeyAction(key: string, open: boolean, focused: number, count: number): ListboxAction {
  if (count === 0) return { kind: 'none' };
  const last = count - 1;
  const to = (index: number): ListboxAction => ({
    kind: open ? 'move' : 'open',
    index: clamp(index, 0, last),
  });
  if (key === 'Home') return to(0);
  if (key === 'End') return to(last);
  if (!open) return ['Enter', ' ', 'ArrowDown', 'ArrowUp'].includes(key) ? to(focused) : { kind: 'none' };
  if (key === 'ArrowDown') return to(focused + 1);
  if (key === 'ArrowUp') return to(focused < 0 ? last : focused - 1);
  if (key === 'Enter' || key === ' ') return { kind: 'select' };
  if (key === 'Escape') return { kind: 'close' };
  return { kind: key === 'Tab' ? 'tab' : 'none' };
}
