// The Great Maze, and the court at its heart.

import {
  BoxGeometry,
  type BufferGeometry,
  CircleGeometry,
  ConeGeometry,
  CylinderGeometry,
  Group,
  type InstancedMesh,
  Mesh,
  MeshBasicMaterial,
  QuadraticBezierCurve3,
  SphereGeometry,
  TubeGeometry,
  Vector3,
} from 'three';
import {
  FOUNTAIN,
  FOUNTAIN_STATUES,
  HEDGE_MAZE,
  hedgeMazePieces,
  type MazePiece,
} from '../../../game/content/mazes/hedgeMaze';
import { angleToward, distXZ } from '../../../game/content/shared/geometry';
import { FULL_TURN } from '../../../game/content/shared/numbers';
import { terrainHeight } from '../../../game/content/terrain/lattice';
import { WATER_LEVEL } from '../../../game/content/terrain/water';
import { createWorldMaterial } from '../../assets/materials';
import { patchZoneHaze } from '../../assets/worldMaterial';
import type { FeatureBuilder } from '../biomeFeatures';
import { buildPlumes } from '../flames';
import { FarLeaves } from '../merging/farLeaves';
import { mergeAll } from '../merging/geometry';
import { instancePlants } from '../plantTemplates';
import { groupedBy, instancePlacements, meshOf, type ZoneFeature } from '../zoneFeature';

const HEDGE_WALL = '/models/nature/hedge_wall.glb';
const HEDGE_ARCH = '/models/nature/hedge_arch.glb';
const HEDGE_GREEN = 0x74ac58;
/** Yards from north to south that are drawn, or left out, together. */
const BAND = 40;
const BANDS = 4;
/** The court lies behind hedges: yards from which nobody sees into it. */
const COURT_SEEN_FROM = 160;
const SPOUTS = 8;
const SPRAY: Parameters<typeof buildPlumes>[1] = {
  count: 5,
  rise: 0.7,
  spread: 0.35,
  size: [0.16, 0.3],
  seconds: 0.9,
  opacity: 0.6,
  day: 0xf0fcff,
  night: 0x7088a8,
  additive: false,
};

const joined = (parts: BufferGeometry[]): BufferGeometry => mergeAll(parts) ?? parts[0];
const drum = (top: number, bottom: number, height: number, sides: number, y: number) =>
  new CylinderGeometry(top, bottom, height, sides).translate(0, y, 0);

/** A robed woman on a plinth, holding out a bowl toward +z. */
export function buildFountainStatueGeometry(): BufferGeometry {
  const arms = [-1, 1].map((side) =>
    drum(0.08, 0.12, 0.85, 5, 0)
      .rotateX(2.1)
      .rotateY(-0.45 * side)
      .translate(0.22 * side, 2.72, 0.36),
  );
  return joined([
    new BoxGeometry(1.5, 0.9, 1.5).translate(0, 0.45, 0),
    drum(0.28, 0.52, 2.1, 6, 1.95),
    new SphereGeometry(0.34, 6, 5).scale(1.2, 0.7, 0.9).translate(0, 3, 0),
    new SphereGeometry(0.2, 6, 5).translate(0.05, 3.32, 0.08),
    ...arms,
    drum(0.3, 0.12, 0.16, 8, 2.55).translate(0, 0, 0.8),
  ]);
}

export function buildCourtFountain(x: number, z: number, base: number): Group {
  const stone = joined([
    // The basin is a rim round its water.
    drum(3.1, 3.3, 0.8, 14, 0.4),
    ...Array.from({ length: 14 }, (_, side) =>
      new BoxGeometry(1.46, 0.2, 0.42)
        .translate(0, 0.85 + 0.004 * (side % 2), 2.93)
        .rotateY((FULL_TURN * (side + 0.5)) / 14),
    ),
    drum(0.35, 0.5, 1.7, 8, 1.7),
    drum(1.25, 0.9, 0.5, 12, 2.55),
    new ConeGeometry(0.22, 0.8, 6).translate(0, 3.2, 0),
  ]);
  const bearings = Array.from({ length: SPOUTS }, (_, spout) => (FULL_TURN * spout) / SPOUTS);
  const fall = new QuadraticBezierCurve3(
    new Vector3(0, 2.8, 1.15),
    new Vector3(0, 2.9, 1.95),
    new Vector3(0, 0.8, 2.05),
  );
  const water = joined([
    new CircleGeometry(2.85, 14).rotateX(-Math.PI / 2).translate(0, 0.82, 0),
    new CircleGeometry(1.05, 12).rotateX(-Math.PI / 2).translate(0, 2.82, 0),
    ...bearings.map((bearing) => new TubeGeometry(fall, 7, 0.05, 4).rotateY(bearing)),
  ]);
  const splashes = bearings.map((bearing) => ({ x: 2.05 * Math.sin(bearing), y: 0.85, z: 2.05 * Math.cos(bearing) }));
  const fountain = new Group().add(
    meshOf({ geometry: stone, material: createWorldMaterial({ color: 0xb8b4a6, roughness: 0.9 }) }),
    new Mesh(water, patchZoneHaze(new MeshBasicMaterial({ color: 0x69b8c4, transparent: true, opacity: 0.85 }))),
    buildPlumes([...splashes, { x: 0, y: 3.5, z: 0 }], SPRAY),
  );
  fountain.position.set(x, base, z);
  return fountain;
}

export function buildGardenFeatures(seed: number): ZoneFeature {
  const group = Object.assign(new Group(), { name: 'garden-features' });
  const statues = instancePlacements(
    buildFountainStatueGeometry(),
    createWorldMaterial({ color: 0xe4dcc8, roughness: 0.75 }),
    FOUNTAIN_STATUES.map((at) => ({
      ...at,
      y: terrainHeight(at.x, at.z, seed) - 0.1,
      s: 1.05,
      rot: angleToward(at, FOUNTAIN),
    })),
  );
  const court = new Group();
  if (statues) court.add(statues);
  const ground = terrainHeight(FOUNTAIN.x, FOUNTAIN.z, seed);
  if (ground > WATER_LEVEL) court.add(buildCourtFountain(FOUNTAIN.x, FOUNTAIN.z, ground - 0.1));

  const { walls, arches } = hedgeMazePieces();
  const bandOf = ({ z }: MazePiece) => Math.min(BANDS - 1, Math.floor((HEDGE_MAZE.maxZ - z) / BAND));
  const planted = (piece: MazePiece) => ({
    ...piece,
    y: terrainHeight(piece.x, piece.z, seed) - 0.25,
    tint: HEDGE_GREEN,
  });
  const hedges: InstancedMesh[] = [];
  for (const [url, pieces] of [
    [HEDGE_WALL, walls],
    [HEDGE_ARCH, arches],
  ] as const) {
    for (const band of groupedBy(pieces, bandOf).values()) hedges.push(...instancePlants(url, band.map(planted)));
  }
  group.add(court, ...hedges);
  const leaves = new FarLeaves(hedges);
  return {
    group,
    update(_, { eye }) {
      court.visible = distXZ(eye, FOUNTAIN) < COURT_SEEN_FROM;
      leaves.update(eye);
    },
    dispose: () => leaves.dispose(),
  };
}

export const garden: FeatureBuilder = { models: [HEDGE_WALL, HEDGE_ARCH], build: buildGardenFeatures };
