// The Sowfield as it is seen, and the copy of its pitch on which one practises.

import {
  BufferGeometry,
  type Camera,
  DoubleSide,
  Float32BufferAttribute,
  Group,
  Mesh,
  type MeshStandardMaterial,
  type Object3D,
  PlaneGeometry,
  Sphere,
  Vector3,
} from 'three';
import { hasCustomTopology } from '../../game/content/activeWorld';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { INSTANCE_SPACE_FROM } from '../../game/content/instances/space';
import type { Point } from '../../game/content/shared/geometry';
import type { ValeCupInfo } from '../../game/sim/world/views';
import { createWorldMaterial } from '../assets/materials';
import { cloneWithEdits } from '../assets/worldMaterial';
import { mergeAll } from '../dressing/merging/geometry';
import { patchSightHole } from '../dressing/merging/sightHole';
import { propGlowMaterial, townPropMaterial } from '../dressing/propAssets';
import { createValeCupFlagMaterial, nationFlag, paintValeCupNetTexture, paintValeCupSignTexture } from './cupCloth';
import { CupCrowd } from './cupCrowd';
import { type PieceAt, registerValeCupKitPiece, Slice } from './kitPieces';
import { addBunting, Painted, pitchMarks } from './pitchMarks';
import { shadowCasterInView, type ViewProbe } from './shadowCasters';

export const SOWFIELD_KIT = '/models/sowfield/kit.glb';

const CULL_RADIUS = 330; // yards
const HOME_NATION = 'vale';
const MARKS_LIFT = 0.035; // yards
const NET_CELL = 0.85; // yards a repeat
const KEEPERS_VIEW = 6; // yards
const BAY = 4; // yards
const POLE_HEIGHT = 5.1; // yards
const FLAG = { width: 2.85, height: 1.9, scale: 1.7, foot: 4.9 };
const { height: GROUND, pitch, centre, mouth, goals, entrance, stands, steps, plinth, crossbar, goalDepth } = SOWFIELD;

interface SliceGroup {
  readonly group: Group;
  readonly localBounds: Sphere;
  readonly casters: Object3D[];
  casts: boolean;
}

interface Flag {
  readonly material: MeshStandardMaterial;
}

/** What the stadium asks of the match that is on. */
export type CupScene = Pick<ValeCupInfo, 'live'> & { match: { origin: Point } | null };

const toSouth = Math.PI;
const boardsOf = (slice: Slice, colours: readonly string[], runs: readonly (readonly number[])[]) => {
  for (const [x1, z1, x2, z2] of runs) slice.row(colours, [x1, z1], [x2, z2], BAY);
  return slice;
};

/** The boards round the pitch. Their painted sides look inward. */
function pitchSlices(): Slice[] {
  const { minX, maxX, minZ, maxZ } = pitch;
  const [left, right] = [entrance.x - entrance.halfW, entrance.x + entrance.halfW];
  const long = ['board_blue', 'board_cream'];
  const ends = ['board_green', 'board_cream', 'board_green'];
  return [
    boardsOf(new Slice(), long, [[minX, minZ, maxX, minZ]]),
    boardsOf(new Slice(), long, [
      [left, maxZ, minX, maxZ],
      [maxX, maxZ, right, maxZ],
    ]),
    boardsOf(new Slice(), ends, [
      [minX, mouth.minZ, minX, minZ],
      [minX, maxZ, minX, mouth.maxZ],
    ]),
    boardsOf(new Slice(), ends, [
      [maxX, minZ, maxX, mouth.minZ],
      [maxX, mouth.maxZ, maxX, maxZ],
    ]),
  ];
}

const goalSlice = (): Slice =>
  new Slice()
    .put('goal', { x: goals.west.x, z: centre.z, rot: Math.PI / 2 })
    .put('goal', { x: goals.east.x, z: centre.z, rot: -Math.PI / 2 });

/** The poles behind the banks, between which bunting hangs. */
const polesBehind = stands.map(({ minX, maxX, frontZ, outward }) => {
  const z = frontZ + outward * (steps.depth * steps.count + 0.7);
  const count = Math.round((maxX - minX) / 10);
  const turned = outward > 0 ? toSouth : 0;
  return Array.from({ length: count + 1 }, (_, k) => ({ x: minX + ((maxX - minX) * k) / count, z, rot: turned }));
});
const cornerPoles: PieceAt[] = [
  { x: pitch.minX - 4.5, z: pitch.maxZ + 1.2, rot: (3 * Math.PI) / 4 },
  { x: pitch.maxX + 4.5, z: pitch.maxZ + 1.2, rot: (-3 * Math.PI) / 4 },
  { x: pitch.minX - 4.5, z: pitch.minZ - 1.2, rot: Math.PI / 4 },
  { x: pitch.maxX + 4.5, z: pitch.minZ - 1.2, rot: -Math.PI / 4 },
];
const gateSide: PieceAt[] = [
  { x: 4.5, z: -84.2, rot: toSouth },
  { x: 14, z: -84.2, rot: toSouth },
  { x: 24, z: -86, rot: toSouth },
];
const flagpoles = [
  { x: pitch.minX - 6.5, z: centre.z - 9 },
  { x: pitch.maxX + 6.5, z: centre.z - 9 },
];

function standSlices(): Slice[] {
  return stands.map(({ minX, maxX, frontZ, outward }, bank) => {
    const slice = new Slice();
    // A row's pieces look to its left.
    slice.row(
      ['stand_bay'],
      outward > 0 ? [maxX, frontZ] : [minX, frontZ],
      outward > 0 ? [minX, frontZ] : [maxX, frontZ],
      BAY,
    );
    for (const x of [minX, maxX]) slice.put('stand_end', { x, z: frontZ, rot: outward > 0 ? toSouth : 0 });
    for (const pole of polesBehind[bank]) slice.put('lamp_pole', pole);
    return slice;
  });
}

function yardSlice(): Slice {
  const slice = new Slice()
    .put('gate', { x: entrance.x, z: entrance.z + 0.35 })
    .put('cup', { ...plinth, rot: toSouth })
    .put('bench', { x: 8, z: -90.6, rot: toSouth })
    .put('bench', { x: 16, z: -90.6, rot: toSouth });
  for (const place of [...cornerPoles, ...gateSide]) slice.put('lamp_pole', place);
  for (const place of flagpoles) slice.put('flagpole', place);
  for (const [name, x, z, rot] of [
    ['bales', 20.5, -89.4, 0.3],
    ['bales', 28.6, -94.5, 1.4],
    ['bales', -50.6, -95, 1.7],
    ['bales', -50.4, -129, 1.5],
    ['bales', 28.8, -128.5, 1.45],
    ['bales', -46.6, -87, 0.2],
    ['bales', 21.2, -137.4, 0.1],
    ['barrels', 12, -86, 0.4],
    ['barrels', -10.7, -88.6, 1.2],
    ['barrels', -42.6, -136.5, 2],
    ['barrels', 28.4, -101.5, 0.7],
    ['barrels', -50.2, -122.5, 2.4],
  ] as const)
    slice.put(name, { x, z, rot });
  return slice;
}

function bunting(): BufferGeometry {
  const painted = new Painted();
  let hung = 0;
  const hang = (poles: readonly Point[]) => {
    for (let k = 1; k < poles.length; k++) {
      const [from, to] = [poles[k - 1], poles[k]];
      hung = addBunting(painted, from.x, POLE_HEIGHT, from.z, to.x, POLE_HEIGHT, to.z, hung);
    }
  };
  for (const poles of polesBehind) hang(poles);
  const [south] = polesBehind;
  hang([cornerPoles[0], south[0]]);
  hang([{ x: entrance.x + entrance.halfW + 0.9, z: entrance.z + 0.35 }, ...gateSide, cornerPoles[1]]);
  hang([south[south.length - 1], { x: entrance.x - entrance.halfW - 0.9, z: entrance.z + 0.35 }]);
  hang([cornerPoles[2], polesBehind[1][0]]);
  hang([polesBehind[1][polesBehind[1].length - 1], cornerPoles[3]]);
  return painted.geometry();
}

/** Hung behind both mouths, from the bar down to the ground. */
function nets(): BufferGeometry {
  const [places, uvs]: number[][] = [[], []];
  const low = 1.7;
  const add = (
    corners: readonly (readonly [number, number, number])[],
    texels: readonly (readonly [number, number])[],
  ) => {
    for (const k of [0, 1, 2, 0, 2, 3]) {
      places.push(...corners[k]);
      uvs.push(texels[k][0] / NET_CELL, texels[k][1] / NET_CELL);
    }
  };
  const wide = mouth.maxZ - mouth.minZ;
  const slope = Math.hypot(goalDepth, crossbar - low);
  for (const { x, outward } of [goals.west, goals.east]) {
    const back = x + outward * goalDepth;
    add(
      [
        [x, crossbar, mouth.minZ],
        [x, crossbar, mouth.maxZ],
        [back, low, mouth.maxZ],
        [back, low, mouth.minZ],
      ],
      [
        [0, 0],
        [wide, 0],
        [wide, slope],
        [0, slope],
      ],
    );
    add(
      [
        [back, low, mouth.minZ],
        [back, low, mouth.maxZ],
        [back, 0.02, mouth.maxZ],
        [back, 0.02, mouth.minZ],
      ],
      [
        [0, 0],
        [wide, 0],
        [wide, low],
        [0, low],
      ],
    );
    for (const z of [mouth.minZ, mouth.maxZ])
      add(
        [
          [x, crossbar, z],
          [back, low, z],
          [back, 0.02, z],
          [x, 0.02, z],
        ],
        [
          [0, 0],
          [goalDepth, crossbar - low],
          [goalDepth, crossbar],
          [0, crossbar],
        ],
      );
  }
  const geometry = new BufferGeometry()
    .setAttribute('position', new Float32BufferAttribute(places, 3))
    .setAttribute('uv', new Float32BufferAttribute(uvs, 2));
  geometry.computeVertexNormals();
  return geometry;
}

const signAt = (side: number) => {
  const sign = new PlaneGeometry(3.55, 1.1);
  return (side < 0 ? sign.rotateY(Math.PI) : sign).translate(entrance.x, 4.87, entrance.z + 0.35 + 0.02 * side);
};

export class ValeCupStadium {
  readonly root = Object.assign(new Group(), { name: 'sowfield' });
  /** At night each lights what is round it. */
  readonly lamps: Vector3[] = [];
  readonly crowd: CupCrowd;
  private readonly stadium = new Group();
  private readonly practice = Object.assign(new Group(), { visible: false });
  private readonly slices: SliceGroup[] = [];
  private readonly flags: Flag[] = [];
  private nationsKey = '';
  private readonly probe: ViewProbe = { position: new Vector3(), forward: new Vector3(), near: 0 };
  private readonly sphere = new Sphere();

  /** `kit` holds the pieces by their names. */
  constructor(kit: Object3D) {
    for (const piece of kit.children) registerValeCupKitPiece(piece.name, piece);
    const { stadium, practice } = this;
    stadium.position.y = GROUND;
    const marks = this.marks(pitchMarks());
    const net = this.net();
    // The bar would cross a keeper's view at the height of whoever shoots at him.
    const openGoals = patchSightHole(cloneWithEdits(townPropMaterial()), KEEPERS_VIEW);
    const pitchParts = [...pitchSlices().map((slice) => this.solidOf(slice)), this.solidOf(goalSlice(), openGoals)];
    for (const part of pitchParts) this.addSlice(part);
    const others = [...standSlices(), yardSlice()];
    for (const slice of others) this.addSlice(this.solidOf(slice));
    const glow = mergeAll(others.flatMap((slice) => slice.glow()));
    if (glow) stadium.add(new Mesh(glow, propGlowMaterial()));
    this.lamps.push(...others.flatMap(({ lamps }) => lamps.map((lamp) => lamp.setY(lamp.y + GROUND))));
    this.crowd = new CupCrowd();
    stadium.add(marks, net, this.pennants(), this.sign(), this.crowd.group);
    for (const [k, { x, z }] of flagpoles.entries()) this.raiseFlag(x, z, 2.1 * k);

    const gap = boardsOf(
      new Slice(),
      ['board_cream', 'board_blue'],
      [[entrance.x + entrance.halfW, entrance.z, entrance.x - entrance.halfW, entrance.z]],
    );
    practice.add(...pitchParts.map((part) => part.clone()), this.solidOf(gap), marks.clone(), net.clone());
    this.root.add(stadium, practice);
    this.root.updateMatrixWorld(true);
  }

  /** What lies round a practice pitch. */
  addMeadow(meadow: Group): void {
    this.practice.add(meadow);
  }

  update(viewerX: number, viewerZ: number, _time: number, cup: CupScene | null): void {
    const { stadium, practice } = this;
    const isFar = viewerX > INSTANCE_SPACE_FROM;
    const origin = cup?.match?.origin;
    practice.visible = isFar && origin !== undefined && (origin.x !== 0 || origin.z !== 0);
    if (practice.visible && origin && (practice.position.x !== origin.x || practice.position.z !== origin.z)) {
      practice.position.set(origin.x, 0, origin.z);
      practice.updateMatrixWorld(true);
    }
    const isNear = !isFar && (viewerX - centre.x) ** 2 + (viewerZ - centre.z) ** 2 < CULL_RADIUS ** 2;
    // The editor may exchange the land under a ground that stands already.
    stadium.visible = isNear && !hasCustomTopology();
    if (!stadium.visible) return;
    const live = cup?.live;
    const key = live ? `${live.nationA}|${live.nationB}` : 'idle';
    if (key === this.nationsKey) return;
    this.nationsKey = key;
    const [nationA, nationB] = live ? [live.nationA, live.nationB] : [HOME_NATION, HOME_NATION];
    this.flags[0].material.map = nationFlag(nationA);
    this.flags[1].material.map = nationFlag(nationB, live !== null && live !== undefined && nationA === nationB);
  }

  /** Only what can throw its shadow into the picture is drawn for it. */
  updateShadowVisibility(camera: Camera, lightDirection: Vector3, enabled: boolean): void {
    if (!enabled || !this.stadium.visible) return;
    const { probe, sphere } = this;
    camera.getWorldPosition(probe.position);
    camera.getWorldDirection(probe.forward);
    for (const slice of this.slices) {
      sphere.copy(slice.localBounds).applyMatrix4(slice.group.matrixWorld);
      const casts = shadowCasterInView(sphere, probe, lightDirection);
      if (casts === slice.casts) continue;
      slice.casts = casts;
      for (const caster of slice.casters) caster.castShadow = casts;
    }
  }

  private solidOf(slice: Slice, material = townPropMaterial()): Mesh {
    const mesh = new Mesh(slice.solid() ?? new BufferGeometry(), material);
    mesh.castShadow = mesh.receiveShadow = true;
    return mesh;
  }

  private addSlice(mesh: Mesh): void {
    const group = new Group().add(mesh);
    mesh.geometry.computeBoundingSphere();
    const localBounds = mesh.geometry.boundingSphere?.clone() ?? new Sphere();
    this.slices.push({ group, localBounds, casters: [mesh], casts: true });
    this.stadium.add(group);
  }

  private marks(geometry: BufferGeometry): Mesh {
    const material = createWorldMaterial({ vertexColors: true, roughness: 1 });
    Object.assign(material, { transparent: true, depthWrite: false, polygonOffset: true, polygonOffsetFactor: -2 });
    const mesh = new Mesh(geometry.translate(0, MARKS_LIFT, 0), material);
    mesh.receiveShadow = true;
    return mesh;
  }

  private net(): Mesh {
    const material = createWorldMaterial({ map: paintValeCupNetTexture(), side: DoubleSide });
    Object.assign(material, { transparent: true, depthWrite: false, forceSinglePass: true });
    // A keeper's camera is behind it.
    return new Mesh(nets(), patchSightHole(material, KEEPERS_VIEW));
  }

  private pennants(): Mesh {
    return new Mesh(bunting(), createWorldMaterial({ vertexColors: true, side: DoubleSide }));
  }

  private sign(): Mesh {
    const sides = mergeAll([signAt(1), signAt(-1)]) ?? new BufferGeometry();
    return new Mesh(sides, createWorldMaterial({ map: paintValeCupSignTexture() }));
  }

  private raiseFlag(x: number, z: number, phase: number): void {
    const material = createValeCupFlagMaterial(nationFlag(HOME_NATION), phase) as MeshStandardMaterial;
    const cloth = new PlaneGeometry(FLAG.width, FLAG.height, 18, 6).translate(FLAG.width / 2, 0, 0);
    const flag = new Mesh(cloth, material);
    flag.position.set(x + 0.12, FLAG.foot + (FLAG.height * FLAG.scale) / 2 + 0.2, z);
    flag.scale.setScalar(FLAG.scale);
    this.flags.push({ material });
    this.stadium.add(flag);
  }
}
