import { Group, type Object3D, type Vector3 } from 'three';
import { type LightSite, registerLightAnchors } from '../../look/nightLights';
import type { Stage } from '../../stage';
import { buildPlumes, createFlameMaterial, flameGeometry, plumeLooks } from '../flames';
import type { DressingView } from '../ownDressing';
import { instanceMatrices, placementMatrix } from '../zoneFeature';
import type { RevealGate } from './townReveal';

/** An open fire. What burns can't turn see-through: it is gone while its house is. */
export interface Hearth {
  house: Object3D;
  roof: { readonly hidden: boolean };
  /** Its foot, in the house's frame. */
  at: Vector3;
  fire?: Object3D;
}

export interface Town extends DressingView {
  readonly lights: readonly LightSite[];
  readonly chimneys: readonly Vector3[];
  readonly hearths?: readonly Hearth[];
  setRevealGate(gate: RevealGate | null): void;
}

const hearthSparks = { ...plumeLooks.sparks, rise: 1.3 };

/** In a group of its own, since a house's own meshes fade. */
function lightHearth(hearth: Hearth): void {
  const flame = { geometry: flameGeometry(), material: createFlameMaterial() };
  const flames = instanceMatrices(flame, [placementMatrix({ ...hearth.at, rot: 0, s: 1.15 })]);
  hearth.fire = new Group().add(flames, buildPlumes([hearth.at], hearthSparks));
  hearth.house.add(hearth.fire);
}

/** What every town needs once it is built: its lights known, its fires burning, its programs compiled aside. */
export function raiseTown(stage: Stage, name: string, town: Town): Town {
  registerLightAnchors(name, town.lights);
  if (town.chimneys.length > 0) town.group.add(buildPlumes(town.chimneys, plumeLooks.smoke));
  town.hearths?.forEach(lightHearth);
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
