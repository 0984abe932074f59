// The mounts of KAL7 for their cards in the sanctuary: the whole creature, in the model and the dye that its stage shows.
import { Matrix4 } from 'three';
import { KAL7_DYE_STRENGTH, type Kal7MountDef, kal7Mounts } from '../../../../src/game/content/kal7/collections/mounts';
import { mountDefOf } from '../../../../src/game/content/riding/mountDefs';
import type { ArtRow } from '../../pipeline/artRow';
import { type Model, modelOf, tone } from '../studio/mesh';
import { photograph } from '../studio/photo';

const SIDE = 128; // pixels
const TURNED = -0.7; // radians, to the left
const SHARE = 0.92;

const fileOf = (model: string): string => `/models/${mountDefOf(model) ? 'mounts' : 'creatures'}/${model}.glb`;

function dyed(model: Model, dye: number): Model {
  const light = tone(dye).map((part) => 1 + (part - 1) * KAL7_DYE_STRENGTH);
  return model.map((mesh) => ({
    ...mesh,
    colours: Float32Array.from(mesh.colours, (part, at) => part * light[at % 3]),
  }));
}

async function portrait(bytes: Uint8Array, { dye }: Kal7MountDef): Promise<Uint8Array> {
  const model = await modelOf({ path: '', wave: 3, make: () => bytes });
  const shown = dye === undefined ? model : dyed(model, dye);
  return photograph(shown, new Matrix4().makeRotationY(TURNED), SIDE, SHARE).encode('webp', 86);
}

export const rows: ArtRow[] = kal7Mounts.map((mount) => ({
  path: `/ui/mobs/${mount.visualKey}.webp`,
  wave: 3,
  from: [fileOf(mount.model)],
  make: (_, [body] = []) => portrait(body, mount),
}));
