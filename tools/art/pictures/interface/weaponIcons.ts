import { itemDefs } from '../../../../src/game/content/items/itemDefs';
import { itemIconUrl } from '../../../../src/icons/art';
import { resolveIconRecipe } from '../../../../src/icons/resolveIconRecipe';
import type { ArtRow } from '../../pipeline/artRow';
import { paintedIcon } from './iconCanvas';

export const rows: ArtRow[] = Object.values(itemDefs).flatMap(({ id, heroicOf }) => {
  const path = heroicOf ? null : itemIconUrl(id);
  return path
    ? [{ path, wave: 1, make: () => paintedIcon(resolveIconRecipe('item', id), id, 128).encode('webp', 90) }]
    : [];
});
