import {
  AdditiveBlending,
  BoxGeometry,
  type BufferGeometry,
  Color,
  DoubleSide,
  ExtrudeGeometry,
  Group,
  Mesh,
  PlaneGeometry,
  ShaderMaterial,
  Shape,
  Vector2,
} from 'three';
import { DUNGEON_GATE } from '../../../game/content/models/sizes';
import type { Entity } from '../../../game/sim/world/entity';
import { sharedUniforms } from '../../assets/air';
import { cachedStandardMaterial, markSharedGeometry, markSharedMaterial } from '../../assets/materials';
import { dressingModel } from '../dressingModels';
import { cachedForProfile, propAssetMeshes, sharedMaterial } from '../propAssets';
import { glowBrightness } from '../town/townMaterials';
import { meshOf } from '../zoneFeature';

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

/**
 * A dark veil with five bright arms that wind inward. Dark, so that it shows against a noon sky too. `frayed`: it ends
 * before its corners, since nothing stands round them.
 */
function swirlMaterial(colour: number, frayed: boolean): ShaderMaterial {
  return new ShaderMaterial({
    uniforms: {
      uTime: sharedUniforms.uVeilTime,
      uColour: { value: new Color(colour).multiplyScalar(glowBrightness()) },
    },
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
        ${frayed ? 'gl_FragColor.a *= 1.0 - smoothstep(0.6, 1.0, away);' : ''}
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
  });
}

/** Light from within, round the edges of a leaf that stands in its building: one sees that somebody is at home. */
function leafLight({ width, height, back, colour }: Leaf): Mesh {
  const margin = 0.3;
  const [across, up] = [width + 2 * margin, height + margin];
  const light = new Mesh(
    cachedForProfile(`leaf:shape:${colour}`, () =>
      markSharedGeometry(new PlaneGeometry(across, up).translate(0, up / 2, 0)),
    ),
    sharedMaterial(
      `leaf:${colour}`,
      () =>
        new ShaderMaterial({
          uniforms: {
            uTime: sharedUniforms.uVeilTime,
            uColour: { value: new Color(colour) },
            uSize: { value: new Vector2(width, height) },
          },
          vertexShader: /* glsl */ `
      varying vec2 vPlace;
      void main() {
        vPlace = position.xy;
        gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
      }`,
          fragmentShader: /* glsl */ `
      uniform float uTime;
      uniform vec2 uSize;
      uniform vec3 uColour;
      varying vec2 vPlace;
      void main() {
        float half1 = 0.5 * uSize.x, spring = uSize.y - half1;
        // Yards to the edge: a round arch on two straight sides.
        float edge = vPlace.y > spring ? half1 - length(vPlace - vec2(0.0, spring)) : half1 - abs(vPlace.x);
        float gap = min(min(abs(edge), abs(vPlace.x)), vPlace.y);
        float flicker = 0.85 + 0.1 * sin(2.3 * uTime) + 0.05 * sin(7.1 * uTime);
        float light = 0.9 * exp(-24.0 * gap) + 0.2 * exp(-4.0 * gap);
        gl_FragColor = vec4(uColour * light * flicker * smoothstep(-0.3, 0.0, edge), 1.0);
        #include <tonemapping_fragment>
        #include <colorspace_fragment>
      }`,
          transparent: true,
          depthWrite: false,
          blending: AdditiveBlending,
        }),
    ),
  );
  light.position.z = -back;
  return light;
}

/** Of a building's own door: its size, how far behind the entrance it hangs, and the light behind it. */
interface Leaf {
  width: number;
  height: number;
  back: number;
  colour: number;
}

interface Gate {
  model: string | null;
  /** Height of the veil's middle, and its width and height over the common one's. Null: the door is shut. */
  veil: Veil | null;
  colour: number;
  height: number;
  /** Instead of all that. */
  leaf?: Leaf;
}

const inBuilding = (leaf: Leaf): Gate => ({
  model: null,
  veil: null,
  colour: leaf.colour,
  height: leaf.height + 0.4,
  leaf,
});

const COMMON = {
  model: GATE_MODEL,
  veil: [2.15, 1, 1.35],
  colour: 0x9a5cff,
  height: DUNGEON_GATE.height,
} satisfies Gate;
/** By the dungeon that they lead to. */
const ownGates: Record<string, Gate> = {
  wildheart_basin: {
    model: '/models/dungeon/gate_basin.glb',
    veil: [4.9, 2.35, 2.75],
    colour: 0x7fd86a,
    height: 10.5,
  },
  nythraxis_boss_arena: { model: '/models/dungeon/royal_door.glb', veil: null, colour: 0, height: 7.7 },
  the_last_keep: inBuilding({ width: 3.1, height: 4.95, back: 3.3, colour: 0xff9a4a }),
  dawnhold_castle: inBuilding({ width: 2.66, height: 4.2, back: 2.55, colour: 0xffd88a }),
};
/** From inside one sees the day. */
const WAY_OUT: Gate = { ...COMMON, colour: 0x8cc8ff };

export function gateOf({ templateId, dungeonId }: Pick<Entity, 'templateId' | 'dungeonId'>): Gate {
  return templateId === 'dungeon_exit' ? WAY_OUT : (ownGates[dungeonId ?? ''] ?? COMMON);
}

type Veil = readonly [y: number, width: number, height: number];

export function portalVeil(colour: number, [y, width, height]: Veil, frayed = false): Mesh {
  const veil = new Mesh(
    quad,
    cachedForProfile(`portal:${colour}:${frayed}`, () => markSharedMaterial(swirlMaterial(colour, frayed))),
  );
  veil.position.y = y;
  veil.scale.set(width, height, 1);
  return veil;
}

/** Over the common gate, in place of a larger one. */
const STAND_IN_SCALE = 1.65;
/** The keystone, and the feet of both jambs. */
const BLOCKS = [
  [0, 4.75, 0.9, 0.75],
  [-1.7, 0.35, 1.1, 0.7],
  [1.7, 0.35, 1.1, 0.7],
];

/** For a gate whose own file is missing: the common one, or else an arch of plain stone. */
function standInGate({ height, veil }: Gate): { frame: Mesh[]; veil: Veil | null } {
  const scale = height > COMMON.height ? STAND_IN_SCALE : 1;
  const material = cachedStandardMaterial({ color: scale > 1 ? 0xb9a66d : 0x6d6a70 });
  const stones = () => [
    portalArchGeometry(),
    ...BLOCKS.map(([x, y, wide, high]) => new BoxGeometry(wide, high, 1).translate(x, y, 0)),
  ];
  const frame = dressingModel(GATE_MODEL)
    ? propAssetMeshes(GATE_MODEL).parts.map(meshOf)
    : stones().map((geometry) => meshOf({ geometry, material }));
  for (const mesh of frame) mesh.scale.setScalar(scale);
  const [y, width, tall] = COMMON.veil;
  return { frame, veil: veil && [scale * y, scale * width, scale * tall] };
}

/** A gate with the veil in its opening, which turns by itself. */
export function dungeonPortalBody(dungeonId: string, gate: Gate = ownGates[dungeonId] ?? COMMON): PortalBody {
  const { model, colour, leaf } = gate;
  if (leaf) return { body: new Group(), portal: leafLight(leaf) };
  const isThere = model && dressingModel(model);
  const { frame, veil } = isThere ? { ...gate, frame: propAssetMeshes(model).parts.map(meshOf) } : standInGate(gate);
  return { body: new Group().add(...frame), portal: veil && portalVeil(colour, veil) };
}
