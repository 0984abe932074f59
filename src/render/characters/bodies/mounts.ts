// What is ridden. A mount's file is fetched while its rider calls it.
import { HOVER_CYCLE_CLEARANCE, MOUNT_GALLOP_SPEED } from '../../../game/content/models/strides';
import { type MountDef, mountList } from '../../../game/content/riding/mountDefs';
import type { ClipSet, VisualDefinition } from '../visualDefinition';
import { asAuthored, type BodyTable } from './bodyRows';

const clips: ClipSet = { idle: 'Idle', walk: 'Walk', run: 'Run', jump: 'Jump', fall: 'Fall' };

export const mountVisualKey = (mountKey: string) => `mount_${mountKey}`;

/** The mount's height is from the ground; a body's own is from its lowest point. */
function mountBody({ key, height }: MountDef): VisualDefinition {
  const hover = key === 'aether_hover_cycle' ? HOVER_CYCLE_CLEARANCE : 0;
  return {
    ...asAuthored,
    url: `/models/mounts/${key}.glb`,
    height: height - hover,
    hover,
    clips,
    runRef: MOUNT_GALLOP_SPEED,
  };
}

export const mountBodies: BodyTable = Object.fromEntries(
  mountList.map((def) => [mountVisualKey(def.key), mountBody(def)]),
);
