// The mounts of KAL7 as their sanctuary shows them: each in a model that is there already, most in a dye of their own.
import { KAL7_DYE_STRENGTH, kal7Mounts } from '../../game/content/kal7/collections/mounts';
import type { BodyTable } from '../characters/bodies/bodyRows';
import { visualDefinitions } from '../characters/definitionTable';
import { kal7CreatureBodies } from './creatures';

export function kal7MountBodies(): BodyTable {
  const bodies = [...Object.values(visualDefinitions), ...Object.values(kal7CreatureBodies)];
  return Object.fromEntries(
    kal7Mounts.flatMap(({ visualKey, model, dye }) => {
      const body = bodies.find(({ url }) => url.endsWith(`/${model}.glb`));
      return body ? [[visualKey, { ...body, tint: dye, tintStrength: KAL7_DYE_STRENGTH }]] : [];
    }),
  );
}
