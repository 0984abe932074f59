import {
  type BufferGeometry,
  Color,
  DoubleSide,
  ExtrudeGeometry,
  Group,
  Mesh,
  PlaneGeometry,
  ShaderMaterial,
  Shape,
} from 'three';
import { dungeonDefs } from '../../game/content/instances/dungeonDefs';
import { DUNGEON_GATE } from '../../game/content/models/sizes';
import type { Entity } from '../../game/sim/world/entity';
import { sharedUniforms } from '../assets/air';
import { cachedStandardMaterial, markSharedGeometry, markSharedMaterial } from '../assets/materials';
import { dressingModel } from './dressingModels';
import { cachedForProfile, propAssetMeshes } from './propAssets';
import { glowBrightness } from './townMaterials';
import { meshOf } from './zoneFeature';

export interface PortalBody {
  body: Group;
  portal: Mesh | null;
}

export const GATE_MODEL = '/models/dungeon/gate_dungeon.glb';
const quad = markSharedGeometry(new PlaneGeometry(3.1, 3.1));

/** The plain arch that stands in when the gate's model is missing. */
export function portalArchGeometry(): BufferGeometry {
  const outline = new Shape()
    .moveTo(-2.1, 0)
    .lineTo(-2.1, 3.1)
    .quadraticCurveTo(-2.1, 4.85, 0, 5.05)
    .quadraticCurveTo(2.1, 4.85, 2.1, 3.1)
    .lineTo(2.1, 0);
  outline
    .lineTo(1.3, 0)
    .lineTo(1.3, 2.9)
    .quadraticCurveTo(1.3, 4.05, 0, 4.22)
    .quadraticCurveTo(-1.3, 4.05, -1.3, 2.9)
    .lineTo(-1.3, 0);
  const { depth } = DUNGEON_GATE;
  return new ExtrudeGeometry(outline, { depth, bevelThickness: 0.07, bevelSize: 0.07, bevelSegments: 1 }).translate(
    0,
    0,
    -depth / 2,
  );
}

/** A dark veil with five bright arms that wind inward. Dark, so that it shows against a noon sky too. */
function swirlMaterial(colour: number): ShaderMaterial {
  return new ShaderMaterial({
    uniforms: { uTime: sharedUniforms.uTime, uColour: { value: new Color(colour).multiplyScalar(glowBrightness()) } },
    vertexShader: /* glsl */ `
      varying vec2 vPlace;
      void main() {
        vPlace = 2.0 * uv - 1.0;
        gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
      }`,
    fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec3 uColour;
      varying vec2 vPlace;
      void main() {
        float away = length(vPlace), angle = atan(vPlace.y, vPlace.x + 1e-6);
        float arms = 0.5 + 0.5 * sin(5.0 * angle + 12.0 * away + 1.6 * uTime + sin(3.0 * angle - uTime));
        float light = arms * arms * 0.5 * (1.0 - smoothstep(0.1, 1.15, away)) + 0.7 * exp(-14.0 * away * away);
        gl_FragColor = vec4(uColour * (0.025 + light), 0.94 - 0.4 * smoothstep(0.7, 1.3, away));
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
  });
}

interface Gate {
  model: string;
  /** Height of the veil's middle, and its width and height over the common one's. Null: the door is shut. */
  veil: readonly [y: number, width: number, height: number] | null;
  colour: number;
  height: number;
}

const COMMON: Gate = { model: GATE_MODEL, veil: [2.15, 1, 1.35], colour: 0x9a5cff, height: DUNGEON_GATE.height };
/** By the dungeon that they lead to. */
const ownGates: Record<string, Gate> = {
  wildheart_basin: {
    model: '/models/dungeon/gate_basin.glb',
    veil: [4.9, 2.35, 2.75],
    colour: 0x7fd86a,
    height: 10.5,
  },
  nythraxis_boss_arena: { model: '/models/dungeon/royal_door.glb', veil: null, colour: 0, height: 7.7 },
};
/** From inside one sees the day. */
const WAY_OUT: Gate = { ...COMMON, colour: 0x8cc8ff };

export function gateOf({ templateId, dungeonId }: Pick<Entity, 'templateId' | 'dungeonId'>): Gate {
  return templateId === 'dungeon_exit' ? WAY_OUT : (ownGates[dungeonId ?? ''] ?? COMMON);
}

/** A gate with the veil in its opening. The veil turns by itself. */
export function dungeonPortalBody(dungeonId: string, gate: Gate = ownGates[dungeonId] ?? COMMON): PortalBody {
  const { model, veil, colour } = gate;
  const frame = dressingModel(model)
    ? propAssetMeshes(model).parts
    : [{ geometry: portalArchGeometry(), material: cachedStandardMaterial({ color: 0x6d6a70 }) }];
  const body = new Group().add(...frame.map(meshOf));
  if (!veil) return { body, portal: null };
  const portal = new Mesh(
    quad,
    cachedForProfile(`portal:${colour}`, () => markSharedMaterial(swirlMaterial(colour))),
  );
  portal.position.y = veil[0];
  portal.scale.set(veil[1], veil[2], 1);
  portal.userData.staticDoor = dungeonDefs[dungeonId]?.staticDoor === true;
  return { body, portal };
}
