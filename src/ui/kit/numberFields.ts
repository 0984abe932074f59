import { delegate } from './repaint';

const NUMBERS = '[inputmode="numeric"]';

/** A number that is entered is selected whole, and stays so when the mouse is let go. */
export function wireNumberFields(root: HTMLElement): void {
  let entered: HTMLElement | null = null;
  const select = (field: HTMLElement) => (field as HTMLInputElement).select();
  delegate(root, 'focusin', NUMBERS, (field) => {
    entered = field;
    select(field);
  });
  delegate(root, 'mouseup', NUMBERS, (field, event) => {
    if (entered === field) {
      event.preventDefault();
      select(field);
    }
    entered = null;
  });
}
