// What would hide the player gives way before him.

import type { Material } from 'three';
import type { Point } from '../../game/content/shared/geometry';
import { patchShader, spliceChunks } from '../assets/worldMaterial';
import { sightSubject } from '../dressing/merging/sightHole';
import type { Layer } from './kitPlacements';

/** 0 while nothing stands between the camera and the player, 1 when it has been cut open. */
export const sightOpen = { value: 0 };

/** The same for what hangs in one piece, such as a hull: with a hole in it, it would be restless. */
export const aloftGone = { value: 0 };

/** Where a wall is open, and the way that one looks out of it. */
export interface Breach extends Point {
  yaw: number;
}
/** Yards behind a breach that are told apart. */
export const DEEPEST = 32;

interface Way {
  open: { value: number };
  /** Yards about the lens in which nothing of it is drawn. */
  clear: number;
  /** How far all of it has gone. */
  gone?: { value: number };
}

const FURNITURE: Way = { open: sightOpen, clear: 0 };
const STAYS = { value: 0 };
const WHOLE: Way = { open: { value: -1 }, clear: 0 };
const ways: Partial<Record<Layer, Way>> = {
  // The floor hides nobody, and a wall has no back.
  shell: WHOLE,
  // Nobody runs into it, so nothing notices that he is hidden.
  overhead: { open: { value: 1 }, clear: 8 },
  aloft: { ...WHOLE, gone: aloftGone },
};

/** How far a point is in the way of the player, of whom `open` says how far he is hidden; and what to hold it against. */
export const inTheWay = /* glsl */ `
  uniform vec3 uSightSubject;
  float screenDoor() { return fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))); }
  float inTheWay(vec3 place, float open) {
    vec3 sight = uSightSubject - cameraPosition, here = place - cameraPosition;
    float reach = max(length(sight), 0.001), along = dot(here, sight) / reach;
    // What is right before the lens always gives way.
    float radius = max(open, 1.0 - smoothstep(1.8, 3.6, along)) * mix(4.2, 1.5, clamp(along / reach, 0.0, 1.0));
    return (1.0 - smoothstep(0.72 * radius, radius, distance(here, sight * along / reach)))
      * smoothstep(0.5, 1.1, reach - along) * smoothstep(-0.9, -0.5, place.y - uSightSubject.y);
  }`;

/** A cone opens before the camera, and what is seen from one side only isn't there for a camera beyond it. */
export function patchGivingWay<M extends Material>(material: M, layer: Layer): M {
  const { open, clear, gone = STAYS } = ways[layer] ?? FURNITURE;
  return patchShader(material, 'giving-way', (shader) => {
    Object.assign(shader.uniforms, {
      uSightSubject: sightSubject,
      uSightOpen: open,
      uLensClear: { value: clear },
      uGone: gone,
    });
    shader.vertexShader = spliceChunks(shader.vertexShader, 'after', {
      common: 'attribute vec4 aFront; varying float vBefore;',
      project_vertex: `vBefore = -dot((vec4(mvPosition.xyz, 0.0) * viewMatrix).xyz, aFront.xyz) - ${DEEPEST}.0 * aFront.w;`,
    });
    shader.fragmentShader = spliceChunks(shader.fragmentShader, 'after', {
      common: `uniform float uSightOpen, uLensClear, uGone; varying float vBefore; ${inTheWay}`,
      clipping_planes_fragment: /* glsl */ `
        #ifdef USE_FOG
        // Of a wall nothing is left for a lens within it, or the ends of its pieces would stand in the hall.
        float gone = max(max(uGone, -2.0 * vBefore - (uSightOpen < 0.0 ? 0.0 : 1.0)), 0.25 * (uLensClear - distance(vWorldPlace, cameraPosition)));
        if (uSightOpen >= 0.0) gone = max(gone, inTheWay(vWorldPlace, uSightOpen));
        if (gone > screenDoor()) discard;
        #endif`,
    });
  });
}
