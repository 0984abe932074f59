import { icemantleDecor } from '../../../../src/game/content/models/decor/icemantle';
import type { ArtRow } from '../../pipeline/artRow';
import { modelRow } from '../solid/modelRow';
import * as halls from './halls';
import * as square from './square';
import * as hand from './winterHand';

const builders = { ...halls, ...square, ...hand };

/** One mesh each, that a town of many pieces costs few calls: ice and snow take the relief of wood well enough. */
export const rows: ArtRow[] = [
  ...Object.entries(icemantleDecor).map(([key, { url, size }]) =>
    modelRow(url, builders[key as keyof typeof icemantleDecor], { size, bodyName: 'Wood' }),
  ),
  modelRow(
    '/models/props/streetlamp_frostveil_kettle.glb',
    (model) => model.socket('LightSocket', square.kettleLamp(model)),
    { bodyName: 'post' },
  ),
].map((row) => ({ ...row, wave: 2 }));
