import { icemantleDecor } from '../../../../src/game/content/models/decor/icemantle';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import type { Stuff } from '../solid/paints';
import type { SolidModel } from '../solid/solidModel';
import * as halls from './halls';
import * as square from './square';
import * as hand from './winterHand';

const builders = { ...halls, ...square, ...hand };
/** As stone it would be snow on a wall; here it is what one builds with. Ice takes no relief. */
const drawnAs: Partial<Record<Stuff, Stuff>> = { Stone: 'Snow', Leaves: 'Leaves' };

/** Three meshes at most beside what shines, that a town of many pieces costs few calls. */
function inFewMeshes(build: (model: SolidModel) => void): (model: SolidModel) => void {
  return (model) => {
    build(model);
    for (const [paint, faces] of [...model.parts]) {
      if (!paint.stuff) continue;
      model.parts.delete(paint);
      model.parts.set({ ...paint, stuff: drawnAs[paint.stuff] ?? 'Wood' }, faces);
    }
  };
}

export const rows: ArtRow[] = [
  ...Object.entries(icemantleDecor).map(([key, { url, size }]) =>
    modelRow(url, inFewMeshes(builders[key as keyof typeof icemantleDecor]), { size }),
  ),
  modelRow(
    '/models/props/streetlamp_frostveil_kettle.glb',
    (model) => model.socket('LightSocket', square.kettleLamp(model)),
    { bodyName: 'post' },
  ),
].map((row) => ({ ...row, wave: 2 }));
