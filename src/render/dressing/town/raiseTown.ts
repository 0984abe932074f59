import type { Object3D, Vector3 } from 'three';
import { type LightSite, registerLightAnchors } from '../../look/nightLights';
import type { Stage } from '../../stage';
import { buildPlumes, createFlameMaterial, flameGeometry, plumeLooks } from '../flames';
import type { DressingView } from '../ownDressing';
import { instanceMatrices, placementMatrix } from '../zoneFeature';
import type { RevealGate } from './townReveal';

export interface Town extends DressingView {
  readonly lights: readonly LightSite[];
  readonly chimneys: readonly Vector3[];
  /** Where open fires burn. */
  readonly hearths?: readonly Vector3[];
  setRevealGate(gate: RevealGate | null): void;
}

function buildHearthFires(hearths: readonly Vector3[]): Object3D {
  const places = hearths.map(({ x, y, z }) => placementMatrix({ x, y, z, rot: 0, s: 1.15 }));
  const flames = instanceMatrices({ geometry: flameGeometry(), material: createFlameMaterial() }, places);
  return flames.add(buildPlumes(hearths, { ...plumeLooks.sparks, rise: 1.3 }));
}

/** What every town needs once it is built: its lights known, its fires burning, its programs compiled aside. */
export function raiseTown(stage: Stage, name: string, town: Town): Town {
  registerLightAnchors(name, town.lights);
  if (town.chimneys.length > 0) town.group.add(buildPlumes(town.chimneys, plumeLooks.smoke));
  if (town.hearths?.length) town.group.add(buildHearthFires(town.hearths));
  town.group.traverse((object) => {
    object.updateMatrix();
    object.matrixAutoUpdate = false;
  });
  if (!stage.webgl.extensions.has('KHR_parallel_shader_compile')) return town;
  const ready = new WeakSet<Object3D>();
  const asked = new WeakSet<Object3D>();
  town.setRevealGate({
    // Asked from the first frame on: only then are the lights there that the programs depend on.
    rootReady(root) {
      const open = () => ready.add(root); // a failed compile must not hide the town for good
      if (!asked.has(root)) stage.compileGate(root).then(open, open);
      asked.add(root);
      return ready.has(root);
    },
  });
  return town;
}
