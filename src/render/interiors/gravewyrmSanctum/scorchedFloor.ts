// The wyrm's last breath went down the hall: soot lies in streaks that run out from its mouth, and ash beside them.

import { Color, type Material, type Mesh } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { createWorldMaterial } from '../../assets/materials';
import { applySurfaceDetail } from '../../assets/surfaceDetail';
import { sharedMaterial } from '../../dressing/propAssets';
import { placeFloor } from '../halls';
import { KitPlacements } from '../kitPlacements';
import { paintFloor } from '../paintedFloor';
import type { Works } from '../works';

const SCORCHED = /* glsl */ `
  vec3 floorColour(vec3 place, vec3 stone) {
    vec2 way = place.xz - (place.z < 67.0 ? vec2(0.0, 72.0) : vec2(0.0, 146.0));
    float far = length(way), turn = atan(way.x, -way.y), aside = abs(place.x);
    // In its throat one pattern runs out and the other begins.
    float streaked = smoothstep(0.5, 6.0, abs(place.z - 67.0));
    float grain = 0.5 * grainAt(1.7 * place.xz) + 0.5 * grainAt(5.1 * place.xz);
    float streak = mix(0.5, 0.6 * grainAt(vec2(17.0 * turn + 60.0, 0.07 * far)) + 0.4 * grainAt(vec2(46.0 * turn + 160.0, 0.16 * far)), streaked)
      + 0.34 - 0.04 * min(13.0, aside);
    stone *= mix(1.6, 1.12, smoothstep(0.3, 0.75, streak))
      * mix(1.0, 0.86, smoothstep(0.47, 0.57, streak + 0.16 * (grain - 0.5)));
    // Its breath has kept the middle clear.
    float drift = mix(0.75, grainAt(vec2(13.0 * turn + 30.0, 0.035 * far)) + 0.5 * grainAt(vec2(37.0 * turn + 90.0, 0.06 * far)), streaked)
      + 0.25 * grainAt(0.9 * place.xz) + 0.042 * aside - 0.075 * max(0.0, 7.0 - aside);
    float ash = 0.5 * smoothstep(1.04, 1.3, drift + 0.05 * (grain - 0.5)) + 0.2 * smoothstep(0.85, 1.4, drift);
    return mix(stone, vec3(0.29, 0.268, 0.24) * (0.8 + 0.4 * grain), ash);
  }`;

const scorchedStone = (name: string): Material => {
  const material = Object.assign(createWorldMaterial({ vertexColors: true, roughness: 0.9 }), { name });
  applySurfaceDetail(material, 'stone', { strength: 0.5, objectSpace: true });
  return paintFloor(material, 'scorched', { shader: SCORCHED });
};

/** From where beside the middle the flags of the temple still lie, and how far they stand out of the ash. */
const FLAGS = { from: 17, height: 0.03, tint: new Color(0xe8e4ea) };

export function scorchedFloor(works: Works, layout: HallLayout): Mesh[] {
  const cast = new KitPlacements(new Color(), [1, 2], () => 1);
  cast.add('wyrm_floor_front', 0, 0, 0, 0, 1, { shell: true });
  cast.add('wyrm_floor_back', 0, 0, 110, 0, 1, { shell: true });
  cast.lift = FLAGS.height;
  placeFloor({ ...works, cast, floorTint: FLAGS.tint }, layout, FLAGS.from);
  const material = sharedMaterial('interior:floor:scorched', scorchedStone);
  return [...cast.meshes()].map((mesh) => Object.assign(mesh, { material }));
}
