// The Ashen Coliseum: sand, seats full of people, and a giant's sword in chains over the fighters.

import { Color, type Material, Mesh, PlaneGeometry } from 'three';
import type { HallLayout } from '../../../game/content/instances/rooms';
import { lerp } from '../../../game/content/shared/numbers';
import { createWorldMaterial } from '../../assets/materials';
import { sharedMaterial } from '../../dressing/propAssets';
import { drawAt } from '../dressings';
import { type Finish, UNDIMMED } from '../kitPlacements';
import { paintFloor } from '../paintedFloor';
import { Stonework, type Triple } from '../stonework';
import type { Works } from '../works';
import { makeChain, makeSword, STRAPS, SWORD } from './hungSword';
import { sandShader } from './sandFloor';
import { seatSpectators } from './spectators';
import { type Bank, banksOf, GALLERY, makeStands, outFrom } from './stands';
import { swordShadow } from './swordShadow';

// Yards.
const HUNG = 6.2;
const PILLAR_TOP = 8;
/** What the sun does to a shadow from that height. */
const CAST = [-3.3, 3.3] as const;
const WALL_TOP = 3.3;
const BEYOND = 26;

const pole = new Color(0x3c2c24);
const crimson = new Color(0xa8262a);
const ochre = new Color(0xe2b25c);

const isStair = (station: number): boolean => station % 3 === 2;

const floorMaterial = ({ x, z }: HallLayout['dais']): Material =>
  sharedMaterial('interior:floor:coliseum', (name) =>
    paintFloor(Object.assign(createWorldMaterial({ roughness: 0.97 }), { name }), 'coliseum', {
      shader: sandShader(x, z),
    }),
  );

export function furnishColiseum(works: Works, layout: HallLayout): void {
  const { cast, group, lowGfx } = works;
  const { wallX, zMin, zMax, dais, pillars } = layout;
  // It goes on beyond the walls, for a camera that has gone through them.
  const sheet = new PlaneGeometry(2 * (wallX + BEYOND), zMax - zMin + 2 * BEYOND, 12, 12)
    .rotateX(-Math.PI / 2)
    .translate(0, 0.01, (zMin + zMax) / 2);
  group.add(Object.assign(new Mesh(sheet, floorMaterial(dais)), { receiveShadow: true }));

  const banks = banksOf(layout);
  for (const bank of banks) {
    const finish: Finish = { shell: true, floor: 0, runOut: UNDIMMED, seenFrom: bank.from };
    cast.lay(makeStands(bank, isStair).mould(), finish);
    cast.lay(makeSails(bank), finish);
    cast.lay(makeStandards(bank), finish);
  }
  group.add(seatSpectators(banks, isStair, lowGfx ? 0.42 : 0.8));

  const aloft: Finish = { overhead: 'whole', floor: 0, runOut: UNDIMMED };
  cast.lay(makeSword(HUNG, dais.z), aloft);
  for (const { x, z } of pillars)
    cast.lay(makeChain({ x, y: PILLAR_TOP, z }, STRAPS[x < 0 ? 0 : 1], { y: HUNG, z: dais.z }), aloft);
  group.add(swordShadow(dais.x + CAST[0], dais.z + CAST[1]));
  works.aloft = {
    footprint: { x: 0, z: dais.z, rot: 0, hw: SWORD.to, hd: 1, hangsFrom: HUNG - 1.2 },
    topY: HUNG + 1.6,
  };
}

/** Cloth on ropes from every second bay of the gallery, against the sun. */
function makeSails({ stations }: Bank) {
  const work = new Stonework('plain');
  for (let k = 1; k < stations.length; k++) {
    if (k % 2) continue;
    const [a, b] = [stations[k - 1], stations[k]];
    const at = (u: number, v: number): Triple => {
      const out = lerp(GALLERY.out + 0.4, 1.5, v);
      const [from, to] = [outFrom(a, out, 0), outFrom(b, out, 0)];
      const wide = lerp(u, 0.5, 0.25 * v);
      const top = GALLERY.foot + GALLERY.high + 1.2;
      return [
        lerp(from[0], to[0], wide),
        top - 3.2 * v - 1.5 * Math.sin(Math.PI * v) - 0.5 * Math.sin(Math.PI * u),
        lerp(from[2], to[2], wide),
      ];
    };
    for (let i = 0; i < 4; i++)
      for (let j = 0; j < 4; j++) {
        const [u0, u1, v0, v1] = [i / 4, (i + 1) / 4, j / 4, (j + 1) / 4];
        const colour = i % 2 ? ochre : crimson;
        const corners = [at(u0, v1), at(u1, v1), at(u1, v0), at(u0, v0)];
        const tone = 0.85 + 0.2 * drawAt(k, a.x);
        work.face(corners, colour, 0.8 * tone);
        work.face([...corners].reverse(), colour, tone);
      }
  }
  return work.mould();
}

/** On the wall, where one sees them from everywhere: forked, and one in three in gold. */
function makeStandards({ stations }: Bank) {
  const work = new Stonework('plain');
  for (const [k, station] of stations.entries()) {
    if (stations.length < 8 || k % 2 !== 1) continue;
    const [x, , z] = outFrom(station, 0.3, 0);
    const [alongX, alongZ] = [-Math.cos(station.turn), Math.sin(station.turn)];
    const at = (aside: number, up: number, out = 0): Triple => {
      const [ox, , oz] = outFrom({ x, z, turn: station.turn }, out, 0);
      return [ox + alongX * aside, WALL_TOP + up, oz + alongZ * aside];
    };
    const sheet = (corners: Triple[], colour: Color, tone = 1) => {
      work.face(corners, colour, tone);
      work.face([...corners].reverse(), colour, 0.85 * tone);
    };
    sheet([at(-0.07, 0), at(0.07, 0), at(0.07, 5.1), at(-0.07, 5.1)], pole);
    sheet([at(-1, 4.72, -0.05), at(1, 4.72, -0.05), at(1, 4.86, -0.05), at(-1, 4.86, -0.05)], pole);
    const [field, trim] = k % 3 ? [crimson, ochre] : [ochre, crimson];
    const sway = 0.14 * Math.sin(2.1 * k + x);
    sheet([at(-0.9, 1.9, sway), at(0, 2.5, sway), at(0, 4.72, -0.1), at(-0.9, 4.72, -0.1)], field, 0.95);
    sheet([at(0, 2.5, sway), at(0.9, 1.9, sway), at(0.9, 4.72, -0.1), at(0, 4.72, -0.1)], field, 1.1);
    sheet([at(-0.9, 3.9, -0.14), at(0.9, 3.9, -0.14), at(0.9, 4.3, -0.14), at(-0.9, 4.3, -0.14)], trim);
  }
  return work.mould();
}
