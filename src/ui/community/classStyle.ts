import { classDefs } from '../../game/content/classes/classDefs';
import { cssColor } from '../../game/content/shared/colors';
import { own } from '../../game/content/shared/records';

/** An attribute that sets `--class-color`; nothing for a class that we don't know. */
export function classStyle(cls: string): string {
  const color = own(classDefs, cls)?.color;
  return color === undefined ? '' : `style="--class-color:${cssColor(color)}"`;
}
