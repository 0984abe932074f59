// What is ridden. A mount's file is fetched while its rider calls it.
import { MOUNT_GALLOP_SPEED } from '../../../game/content/models/strides';
import { mountList } from '../../../game/content/riding/mountDefs';
import type { ClipSet } from '../visualDefinition';
import { asAuthored, type BodyTable } from './bodyRows';

const clips: ClipSet = { idle: 'Idle', walk: 'Walk', run: 'Run', jump: 'Jump', fall: 'Fall' };

export const mountVisualKey = (mountKey: string) => `mount_${mountKey}`;

export const mountBodies: BodyTable = Object.fromEntries(
  mountList
    .slice(0, 1)
    .map(({ key, height }) => [
      mountVisualKey(key),
      { ...asAuthored, url: `/models/mounts/${key}.glb`, height, clips, runRef: MOUNT_GALLOP_SPEED },
    ]),
);
