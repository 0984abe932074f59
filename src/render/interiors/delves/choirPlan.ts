// How the Litany's rooms are closed above the water: vault by vault, with a window high in each bay of the side walls.

import type { LitanyRoomId, LitanyRoomLayout } from '../../../game/content/instances/delves/litanyRooms';
import type { Point } from '../../../game/content/shared/geometry';
import { clamp } from '../../../game/content/shared/numbers';
import { inwardOutline } from '../halls';
import { type Rise, vaultOver } from '../vaults';

export const MOONLIGHT = 0xa8d4ec;

/** Over all of a room's width, from one line to another. */
export interface Roof extends Rise {
  wallX: number;
  zMin: number;
  zMax: number;
  /** What its arches spring from. */
  pillars: readonly Point[];
  /** Yards up to its windows, and to their points. */
  sill: number;
  point: number;
  /** How much paler its stone is than the walls: no more light than this comes up there. */
  pale: number;
}

export interface ChoirWindow extends Point {
  yaw: number;
  width: number;
  sill: number;
  point: number;
}

export interface ChoirPlan {
  roofs: readonly Roof[];
  windows: readonly ChoirWindow[];
}

type Height = Pick<Roof, 'spring' | 'crown' | 'size' | 'sill' | 'point' | 'pale'>;

const USUAL: Height = { spring: 6.4, crown: 14.5, size: 1, sill: 5, point: 13, pale: 1.2 };
/** Where the walls draw together one comes from under a low nave into the choir. */
const CHOIR: Height = { spring: 9.5, crown: 21.5, size: 1.25, sill: 6, point: 19, pale: 1.9 };
const breaks: Partial<Record<LitanyRoomId, { at: number; beyond: Height }>> = {
  litany_apse: { at: 41, beyond: CHOIR },
};
/** Yards from arch to arch, about. */
const BAY = 13;
const WINDOW = 4.6;
/** From the corner where the organ ends. */
const BESIDE = 2.9;
/** By which it stands out from the middle of its wall, and which the vault's ribs take. */
const REACH = 2.2;
const RIB = 0.7;
/** Of its height, where its arch begins. */
const SHOULDER = 0.7;
const LEAST = 4;

function roofOver(wallX: number, zMin: number, zMax: number, height: Height): Roof {
  const bays = Math.max(1, Math.round((zMax - zMin) / BAY));
  const pillars = Array.from({ length: bays - 1 }, (_, k) => ({
    x: wallX,
    z: zMin + ((k + 1) * (zMax - zMin)) / bays,
  }));
  return { wallX, zMin, zMax, pillars, ...height };
}

/** In the middle of a bay, or as near to it as the wall is straight. */
function windowsOf(outline: readonly Point[], { zMin, zMax, pillars, sill, point }: Roof): ChoirWindow[] {
  const lines = [zMin, ...pillars.map(({ z }) => z), zMax];
  return lines.slice(1).flatMap((line, k) => {
    const middle = (line + lines[k]) / 2;
    return outline.flatMap((from, n) => {
      const to = outline[(n + 1) % outline.length];
      const [dx, dz] = [to.x - from.x, to.z - from.z];
      const [low, high] = [Math.min(from.z, to.z), Math.max(from.z, to.z)];
      if (Math.abs(dz) < 1.5 * Math.abs(dx) || middle < low || middle >= high || high - low < WINDOW + 1) return [];
      const z = clamp(middle, low + WINDOW / 2, high - WINDOW / 2);
      const x = from.x + (dx * (z - from.z)) / dz;
      return [{ x, z, yaw: Math.atan2(-dz, dx), width: WINDOW, sill, point }];
    });
  });
}

/** On either side of the organ, where the wall turns toward it. */
function windowsBesideOrgan(outline: readonly Point[], { zMax, sill, point }: Roof): ChoirWindow[] {
  return outline.flatMap((from, k) => {
    const to = outline[(k + 1) % outline.length];
    if ((from.z === zMax) === (to.z === zMax)) return [];
    const [near, far] = from.z === zMax ? [from, to] : [to, from];
    const length = Math.hypot(far.x - near.x, far.z - near.z);
    if (length < WINDOW) return [];
    const share = Math.max(BESIDE, WINDOW / 2) / length;
    const yaw = Math.atan2(-(to.z - from.z), to.x - from.x);
    const [x, z] = [near.x + share * (far.x - near.x), near.z + share * (far.z - near.z)];
    return [{ x, z, yaw, width: WINDOW, sill: sill + 2, point: point - 1 }];
  });
}

/** As high as the vault leaves room for it, which is little where a bay ends. */
function fitUnder(roof: Roof): (window: ChoirWindow) => ChoirWindow[] {
  const vault = vaultOver(roof, roof);
  return (window) => {
    const { x, z, yaw, width, sill } = window;
    const [sin, cos] = [Math.sin(yaw), Math.cos(yaw)];
    const over = (aside: number) => vault(x + REACH * sin + aside * cos, z + REACH * cos - aside * sin) - RIB;
    const shoulders = Math.min(over(width / 2), over(-width / 2));
    const point = Math.min(window.point, over(0), sill + (shoulders - sill) / SHOULDER);
    return point - sill < LEAST ? [] : [{ ...window, point }];
  };
}

export function choirPlanOf({ moduleId, walkable: [{ points }] }: LitanyRoomLayout): ChoirPlan {
  const outline = inwardOutline(points);
  const wallX = Math.max(...outline.map(({ x }) => Math.abs(x)));
  const [zMin, zMax] = [Math.min(...outline.map(({ z }) => z)), Math.max(...outline.map(({ z }) => z))];
  const step = breaks[moduleId];
  const roofs = step
    ? [roofOver(wallX, zMin, step.at, USUAL), roofOver(wallX, step.at, zMax, step.beyond)]
    : [roofOver(wallX, zMin, zMax, USUAL)];
  const last = roofs[roofs.length - 1];
  const windows = [
    ...roofs.flatMap((roof) => windowsOf(outline, roof).flatMap(fitUnder(roof))),
    ...windowsBesideOrgan(outline, last).flatMap(fitUnder(last)),
  ];
  return { roofs, windows };
}

export const roofAt = ({ roofs }: ChoirPlan, z: number): Roof =>
  roofs.find(({ zMax }) => z <= zMax) ?? roofs[roofs.length - 1];

/** Yards that what stands against the wall there may rise before it hides a window. */
export function headroomAt(plan: ChoirPlan, x: number, z: number): number {
  const near = plan.windows.find((window) => Math.hypot(window.x - x, window.z - z) < WINDOW / 2 + 2.2);
  return near?.sill ?? roofAt(plan, z).spring + 3;
}
