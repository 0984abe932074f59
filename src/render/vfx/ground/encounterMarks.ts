// What a great fight asks of its players, drawn where it asks it. Only one mark is red, and says "leave"; the others say
// "come".

import { Vector3 } from 'three';
import { GRAVEBREAKER, SOUL_REND } from '../../../game/sim/instances/raid/tuning';
import type { Aura } from '../../../game/sim/world/aura';
import type { Entity } from '../../../game/sim/world/entity';
import type { AbilityFxLayer } from '../abilityFxLayer';
import { TAPERS, vectors } from '../draw/shapeBatch';
import { warnBefore } from './comingBlows';

type Mark = (fx: AbilityFxLayer, bearer: Entity, aura: Aura) => void;

const GOLD = 0xffd36a;
const SOUL = 0xb56bff;
/** Yards. It stands over everybody's head, and a thread leads to it at the height of their knees. */
const BEACON = { radius: 1.6, height: 26, thread: 0.6, knee: 0.6 };
const POINTS = 8;
const GRAVEBREAKER_ARC = { range: GRAVEBREAKER.radius, arcDeg: (2 * GRAVEBREAKER.halfAngle * 180) / Math.PI };

const foot = new Vector3();
const top = new Vector3();
const king = new Vector3();
const thread = vectors(POINTS);

const progressOf = ({ remaining, duration }: Aura): number => (duration > 0 ? 1 - remaining / duration : 0);

/** Who fights the king has it some forty yards behind him, and is shown the way. */
const beacon: Mark = ({ host, strips }, { id }, { sourceId }) => {
  if (!host.anchorOf(id, 0, foot)) return;
  top.copy(foot).y += BEACON.height;
  strips.brush('pillar', GOLD, 2.2, 1, 1).post(foot, top, BEACON.radius, BEACON.radius);
  if (!host.anchorOf(sourceId, 0, king)) return;
  for (let k = 0; k < POINTS; k++) thread[k].lerpVectors(foot, king, k / (POINTS - 1)).y += BEACON.knee;
  strips.brush('ribbon', GOLD, 2, 0.9, 0.6, 0.5).strip(thread, POINTS, BEACON.thread, TAPERS.even);
};

/** By aura. */
const MARKS = new Map<string, Mark>([
  // Several often overlap, and whoever stands in them must still be seen.
  [
    'nythraxis_soul_rend',
    ({ cloths, ground }, { pos }, aura) =>
      cloths
        .lay(pos.x, pos.z, SOUL_REND.shareRadius)
        .draw(ground.brush('danger', SOUL, 1.2, 0.4, progressOf(aura), 0.03)),
  ],
  [
    'nythraxis_wardstone_lit',
    ({ cloths, ground }, { pos }) => cloths.lay(pos.x, pos.z, 3).draw(ground.brush('danger', GOLD, 1.8, 1, 0, 0.03)),
  ],
  ['nythraxis_wardstone_calls', beacon],
  ['nythraxis_gravebreaker', (fx, king, aura) => warnBefore(fx, king, GRAVEBREAKER_ARC, progressOf(aura))],
]);

export function drawEncounterMarks(fx: AbilityFxLayer, bearer: Entity): void {
  for (const aura of bearer.auras) MARKS.get(aura.id)?.(fx, bearer, aura);
}
