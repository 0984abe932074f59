import type { DecorModel } from '../../../../src/game/content/models/decor/decorModel';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import type { SolidModel } from '../solid/solidModel';

/** The rows of one set of scenery. A model without its builder fails the build. */
export function decorRows<Key extends string>(
  set: Record<Key, DecorModel>,
  builders: Record<NoInfer<Key>, (model: SolidModel) => void>,
  leastMesh?: number,
): ArtRow[] {
  return Object.entries<DecorModel>(set).map(([key, { url, size, flat }]) =>
    modelRow(url, builders[key as Key], flat ? {} : { size, leastMesh }),
  );
}
