// The Frostveil's fields of ice, and the lights over them.

import {
  AdditiveBlending,
  CanvasTexture,
  Color,
  DoubleSide,
  Group,
  type Material,
  Matrix4,
  Mesh,
  MeshBasicMaterial,
  MeshStandardMaterial,
  type Object3D,
  PlaneGeometry,
  Quaternion,
  RepeatWrapping,
  Vector3,
} from 'three';
import { FULL_TURN, smoothstep } from '../../../game/content/shared/numbers';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { ICE_SPIRE, type IceSpire, iceFieldPlacements } from '../../../game/content/zones/frostveil/iceFields';
import { createWorldMaterial } from '../../assets/materials';
import type { FeatureBuilder } from '../biomeFeatures';
import { dressingModel } from '../dressingModels';
import { patchSightHole } from '../merging/sightHole';
import {
  boxOfPieces,
  instanceMatrices,
  normalizeTemplatePieces,
  type TemplatePiece,
  type ZoneFeature,
} from '../zoneFeature';

const SPIRE_MODEL = '/models/nature/ice_spire.glb';
// biome-ignore format: as it is, slender, squat
const VARIANT_SHAPES = [[1, 1, 1], [0.78, 1.12, 0.86], [1.08, 0.86, 0.72]];
const UP = new Vector3(0, 1, 0);

/** Low and far, since the playing camera sees little of the sky. */
// biome-ignore format: a table
const CURTAINS = [
  { x: -40,  y: 92,  z: 1900, len: 420, h: 100, rot: 0.2,   phase: 0,   tint: 0x46f0a0 },
  { x: 60,   y: 110, z: 2150, len: 620, h: 150, rot: -0.25, phase: 1.7, tint: 0x50e8d0 },
  { x: -210, y: 84,  z: 1690, len: 400, h: 90,  rot: 1.3,   phase: 3.1, tint: 0x70f090 },
  { x: 220,  y: 88,  z: 1720, len: 420, h: 96,  rot: -1.4,  phase: 4.4, tint: 0x46f0b8 },
  { x: 20,   y: 86,  z: 1420, len: 340, h: 84,  rot: 3,     phase: 5.5, tint: 0x58e8a8 },
];
/** Behind and above each curtain hangs a fainter, violet one. */
const LAYERS = [
  { opacity: 0.8, drift: 0.008 },
  { opacity: 0.3, drift: -0.005, tint: 0xa06ae8 },
];
/** Several hang behind each other, and their light adds up. */
const BRIGHTEST = 0.6;
/**
 * How far a curtain swings to either side along its length; it rises and falls by half as much.
 */
const FOLD = 16; // yards

/**
 * Makes a world material that keeps the model's colour, map and flat shading if its own is a
 * standard one, and falls back to fixed values otherwise. Roughness and metalness are capped so
 * that ice stays glossy: 0.8 becomes 0.42, while 0.2 stays.
 */
export function iceSpireMaterial(source: Material): Material {
  const own = source instanceof MeshStandardMaterial ? source : undefined;
  const material = createWorldMaterial({
    color: own?.color.getHex() ?? 0xcfeaff,
    map: own?.map,
    vertexColors: source.vertexColors,
    side: source.side,
    flatShading: own?.flatShading,
    roughness: Math.min(own?.roughness ?? 0.32, 0.42),
    metalness: Math.min(own?.metalness ?? 0.05, 0.15),
    emissive: 0x17384d,
    emissiveIntensity: 0.22,
  });
  return patchSightHole(material);
}

/**
 * Brings the model to the height of ICE_SPIRE and gives its pieces the ice material. A model twice
 * that height is scaled by 0.5.
 */
export function prepareIceSpireTemplate(model: Object3D): TemplatePiece[] {
  const pieces = normalizeTemplatePieces(model);
  // One box round all pieces gives one scale for them, so they still fit together.
  const box = boxOfPieces(pieces);
  // This has to come before the height is used: an empty box has its ends reversed, and its height
  // would be minus infinity.
  if (box.isEmpty()) throw new Error('frost ice spire has no geometry');
  const height = box.max.y - box.min.y;
  // A flat model would make the division below blow up.
  if (height <= 0.0001) throw new Error('frost ice spire has invalid height');
  const scale = ICE_SPIRE.height / height;
  return pieces.map(({ geometry, material }) => ({
    geometry: geometry.scale(scale, scale, scale),
    material: iceSpireMaterial(material),
  }));
}

function spireMatrix({ x, y, z, scale, yaw, tilt, tiltAxisYaw, variant }: IceSpire): Matrix4 {
  // The axis lies level, so this tips the spire over without twisting it. With tiltAxisYaw 0 it is
  // the z axis, and a positive tilt leans the top towards negative x.
  const leaning = new Quaternion().setFromAxisAngle(new Vector3(Math.sin(tiltAxisYaw), 0, Math.cos(tiltAxisYaw)), tilt);
  // Variant 1 at scale 2 comes to 1.56 wide, 2.24 high and 1.72 deep.
  const size = new Vector3(...VARIANT_SHAPES[variant]).multiplyScalar(scale);
  // Sunk, or its leaning would lift one side of its foot off the snow.
  const foot = new Vector3(x, y - 0.5 * scale, z);
  // The right-hand turn works first: the spire is yawed about its upright axis and then leaned.
  // Swapped, the yaw would also swing the direction of the lean.
  return new Matrix4().compose(foot, leaning.multiply(new Quaternion().setFromAxisAngle(UP, yaw)), size);
}

export function buildModeledIceFields(seed = 0): Group {
  const group = Object.assign(new Group(), { name: 'frost-modeled-ice-fields' });
  const model = dressingModel(SPIRE_MODEL);
  const spires = iceFieldPlacements((x, z) => terrainHeight(x, z, seed));
  // Without a model or without spires the loop has nothing to do, and the group comes back empty.
  for (const piece of model && spires.length > 0 ? prepareIceSpireTemplate(model) : []) {
    const mesh = instanceMatrices(piece, spires.map(spireMatrix));
    // Colours go by index, so they must follow the same order of spires as the matrices above.
    for (const [index, { tint }] of spires.entries()) mesh.setColorAt(index, new Color(tint));
    mesh.userData.frostIceSpire = true;
    group.add(mesh);
  }
  return group;
}

/** A bright hem under rays that fade upward. */
export function makeAuroraCurtainTexture(): CanvasTexture | undefined {
  // Where there is no document, as outside a browser, the answer is undefined, and buildFrostSky
  // then hangs no curtains.
  const canvas = globalThis.document?.createElement('canvas');
  // The size is set before drawing, since setting it clears a canvas.
  const pen = canvas && Object.assign(canvas, { width: 512, height: 128 }).getContext('2d');
  if (!canvas || !pen) return undefined;
  // Paints an upright strip of white whose alpha follows the stops, from 0 at the top to 1 at the
  // bottom. Strips lie over each other, so the rays brighten the veil behind them.
  const veil = (left: number, width: number, stops: [down: number, alpha: number][]) => {
    const gradient = pen.createLinearGradient(0, 0, 0, 128);
    for (const [down, alpha] of stops) gradient.addColorStop(down, `rgba(255,255,255,${alpha})`);
    pen.fillStyle = gradient;
    pen.fillRect(left, 0, width, 128);
  };
  // biome-ignore format: stops
  veil(0, 512, [[0, 0], [0.55, 0.1], [0.82, 0.42], [0.93, 0.85], [1, 0]]);
  // The rays come from remainders and not from chance, so the picture is the same each time. Ray
  // 10 starts at 398, is 12 wide and begins to show 0.1 of the way down. That start stays below
  // 0.5, ahead of the stop at 0.88.
  for (let ray = 0; ray < 46; ray++) {
    // biome-ignore format: stops
    veil((89 * ray + ((31 * ray * ray) % 40)) % 512, 2 + ((13 * ray) % 12), [
      [((41 * ray) % 50) / 100, 0], [0.88, 0.08 + ((29 * ray) % 12) / 34], [1, 0],
    ]);
  }
  return Object.assign(new CanvasTexture(canvas), { wrapS: RepeatWrapping });
}

function hangCurtain(curtain: (typeof CURTAINS)[number], layer: number, picture: CanvasTexture) {
  const { x, y, z, len, h, rot, phase } = curtain;
  // A layer with a tint of its own overrides the curtain's; the first has none and takes it over.
  const { opacity, drift, tint = curtain.tint } = LAYERS[layer];
  // The back layer is half as high again: 150 for an h of 100. The 24 parts along the length give
  // the folds below enough points to bend.
  const sheet = new PlaneGeometry(len, h * (1 + 0.5 * layer), 24, 1);
  const { position } = sheet.attributes;
  // Its ends fade out, since light has no edge.
  const shades = sheet.attributes.normal.clone();
  for (let n = 0; n < position.count; n++) {
    const along = position.getX(n) / len;
    // Light is added to what lies behind, so a black vertex is invisible. The middle half has the
    // full 0.6, a point three quarters of the way to an end has 0.3, and the end itself none.
    const shade = BRIGHTEST - BRIGHTEST * smoothstep(0.25, 0.5, Math.abs(along));
    position.setZ(n, FOLD * Math.sin(along * FULL_TURN + phase + 0.8 * layer));
    // The upper and lower point of a column share the same along, so both shift alike: the hem
    // waves while the curtain keeps its height.
    position.setY(n, position.getY(n) + 0.5 * FOLD * Math.sin(1.7 * along * FULL_TURN + phase));
    shades.setXYZ(n, shade, shade, shade);
  }
  // A copy for each sheet, because update slides the offsets at different speeds.
  const map = picture.clone();
  // The sheets add light and write no depth, so none of them cuts a hole into one behind it. They
  // still test depth, so solid ground in front hides them.
  const material = new MeshBasicMaterial({
    map,
    color: tint,
    vertexColors: true,
    transparent: true,
    opacity,
    blending: AdditiveBlending,
    side: DoubleSide,
    forceSinglePass: true,
    depthWrite: false,
    fog: false,
  });
  const mesh = Object.assign(new Mesh(sheet.setAttribute('color', shades), material), { renderOrder: 2 });
  mesh.position.set(x, y + 0.55 * layer * h, z - 6 * layer);
  // In this order the lean of 0.18 is about the curtain's own length, whichever way rot turns it.
  // In the default order it would be about the world's x axis.
  mesh.rotation.set(0.18, rot, 0, 'YXZ');
  return { mesh, material, map, opacity, drift, phase: phase + 2.4 * layer };
}

/** The lights wait for the full dark, and are the Frostveil's own: the Nightbloom beside it has its stars. */
const frostNight = (nightAmount: number, eyeX: number): number =>
  smoothstep(0.55, 0.95, nightAmount) * (1 - smoothstep(180, 270, Math.abs(eyeX)));

export function buildFrostSky(seed = 0): ZoneFeature {
  const picture = makeAuroraCurtainTexture();
  // Five curtains with two layers each make ten sheets.
  const curtains = picture ? CURTAINS.flatMap((one) => LAYERS.map((_, layer) => hangCurtain(one, layer, picture))) : [];
  const group = Object.assign(new Group(), { name: 'frost-sky' });
  group.add(buildModeledIceFields(seed), ...curtains.map(({ mesh }) => mesh));
  return {
    group,
    glowLights: [],
    update(time, { nightAmount, eye }) {
      // Both parts must hold: halfway into each range, at a nightAmount of 0.75 and an x of 225,
      // they give 0.5 * 0.5 = 0.25.
      const night = frostNight(nightAmount, eye.x);
      for (const { mesh, material, map, opacity, drift, phase } of curtains) {
        mesh.visible = night > 0.001;
        // Each sheet swells between half and all of its opacity, out of step with others by its
        // phase.
        material.opacity = opacity * (0.75 + 0.25 * Math.sin(0.21 * time + phase)) * night;
        // The remainder keeps the offset small however long the game runs, and the repeating
        // picture hides the jump back. With drift 0.008 and phase 1.7, time 100 gives 2.5 and so
        // 0.5.
        map.offset.x = (time * drift + phase) % 1;
      }
    },
    dispose() {
      for (const { map } of curtains) map.dispose();
    },
  };
}

export const frostSky: FeatureBuilder = { models: [SPIRE_MODEL], build: buildFrostSky };
