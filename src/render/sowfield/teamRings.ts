// Rings on the ground that tell one's own side from the other. All of them are one mesh, draped over the ground.

import {
  BufferAttribute,
  BufferGeometry,
  type CanvasTexture,
  Color,
  DoubleSide,
  DynamicDrawUsage,
  Group,
  Mesh,
  MeshBasicMaterial,
} from 'three';
import { valeCupCrestById } from '../../game/content/contests/crests';
import type { Id } from '../../game/content/shared/constants';
import { FULL_TURN } from '../../game/content/shared/numbers';
import type { VcupMatchView } from '../../game/sim/world/views';
import { canvasTexture, fillRadial, paintCanvas } from '../assets/painted';
import type { EntityView } from '../entityView';

export type ValeCupRingModel = Pick<VcupMatchView, 'team' | 'nationA' | 'nationB' | 'awayPalette' | 'teamA' | 'teamB'>;
type GroundAt = (x: number, z: number) => number;

const POOL = 10; // two sides of five
const SEGMENTS = 24;
const CORNERS = SEGMENTS + 1;
const OWN = { colour: new Color(0xffe04a), scale: 1.25 };
const MATE = new Color(0x2f9dff);
const OPPONENT = new Color(0xff4a26);
const OTHER_SCALE = 0.95;
const PLAIN_OPACITY = 1.15; // without the richer picture's bloom
const DRAPE_LIFT = 0.07; // yards
const FLASH = { seconds: 0.7, from: 1.5, growth: 7.5 };

export function makeTeamRingTexture(): CanvasTexture {
  return canvasTexture(
    paintCanvas(128, 128, (pen) => {
      fillRadial(pen, 64, 64, 64, [
        [0, 'rgba(255,255,255,0.08)'],
        [0.6, 'rgba(255,255,255,0.2)'],
        [0.8, 'rgba(255,255,255,0.9)'],
        [0.9, 'rgba(255,255,255,0.9)'],
        [1, 'rgba(255,255,255,0.0)'],
      ]);
    }),
  );
}

const rim = Array.from({ length: SEGMENTS }, (_, k) => {
  const angle = (FULL_TURN * k) / SEGMENTS;
  return { x: Math.cos(angle), z: Math.sin(angle) };
});

function ringsGeometry(count: number): BufferGeometry {
  const geometry = new BufferGeometry();
  const uv = new Float32Array(2 * count * CORNERS);
  const index: number[] = [];
  for (let ring = 0; ring < count; ring++) {
    const middle = ring * CORNERS;
    uv.set([0.5, 0.5], 2 * middle);
    for (const [k, { x, z }] of rim.entries()) {
      uv.set([0.5 + x / 2, 0.5 + z / 2], 2 * (middle + 1 + k));
      index.push(middle, middle + 1 + ((k + 1) % SEGMENTS), middle + 1 + k);
    }
  }
  const dynamic = (size: number) =>
    new BufferAttribute(new Float32Array(size * count * CORNERS), size).setUsage(DynamicDrawUsage);
  return geometry
    .setAttribute('position', dynamic(3))
    .setAttribute('color', dynamic(4))
    .setAttribute('uv', new BufferAttribute(uv, 2))
    .setIndex(index);
}

const nationColour = (nation: string, away: boolean): Color => {
  const crest = valeCupCrestById(nation);
  return new Color(crest ? (away ? crest.secondary : crest.primary) : 0xffffff);
};

interface RingSlot {
  x: number;
  z: number;
  scale: number;
}

export function buildValeCupTeamRings() {
  const group = Object.assign(new Group(), { name: 'vale-cup-team-rings', visible: false });
  const geometry = ringsGeometry(POOL + 1);
  // Light added to a bright lawn turns every colour into yellow, and the sides could not be told apart.
  const material = new MeshBasicMaterial({
    map: makeTeamRingTexture(),
    vertexColors: true,
    transparent: true,
    depthWrite: false,
    side: DoubleSide,
    forceSinglePass: true,
    fog: false,
    toneMapped: false,
    polygonOffset: true,
    polygonOffsetFactor: -4,
  });
  const mesh = Object.assign(new Mesh(geometry, material), { frustumCulled: false, renderOrder: 1 });
  group.add(mesh);
  const { position, color } = geometry.attributes as Record<string, BufferAttribute>;
  const slots: RingSlot[] = Array.from({ length: POOL + 1 }, () => ({ x: Number.NaN, z: 0, scale: 0 }));
  const flash = { elapsed: 0, duration: 0, x: 0, z: 0, ground: 0, colour: OWN.colour.clone() };
  let nationsKey = '';
  let nationColours: [Color, Color] = [MATE, OPPONENT];

  const tint = (slot: number, { r, g, b }: Color, opacity: number): void => {
    for (let corner = slot * CORNERS; corner < (slot + 1) * CORNERS; corner++) color.setXYZW(corner, r, g, b, opacity);
  };

  const drape = (slot: number, x: number, z: number, scale: number, heightAt: GroundAt): void => {
    const last = slots[slot];
    if (last.x === x && last.z === z && last.scale === scale) return;
    Object.assign(last, { x, z, scale });
    const first = slot * CORNERS;
    position.setXYZ(first, x, heightAt(x, z) + DRAPE_LIFT, z);
    for (let k = 0; k < SEGMENTS; k++) {
      const [cornerX, cornerZ] = [x + scale * rim[k].x, z + scale * rim[k].z];
      position.setXYZ(first + 1 + k, cornerX, heightAt(cornerX, cornerZ) + DRAPE_LIFT, cornerZ);
    }
    position.needsUpdate = true;
  };

  const advanceFlash = (dt: number, bright: boolean): void => {
    if (flash.duration === 0) return;
    flash.elapsed += dt;
    const share = flash.elapsed / flash.duration;
    if (share >= 1) {
      flash.duration = 0;
      tint(POOL, flash.colour, 0);
      return;
    }
    drape(POOL, flash.x, flash.z, FLASH.from + FLASH.growth * share, () => flash.ground);
    tint(POOL, flash.colour, (1 - share) * (bright ? 0.7 : 0.95));
  };

  return {
    group,
    update(
      model: ValeCupRingModel | null,
      time: number,
      dt: number,
      bright: boolean,
      groundAt: GroundAt,
      views: ReadonlyMap<Id, EntityView>,
    ): void {
      advanceFlash(dt, bright);
      group.visible = model !== null;
      if (!model) return;
      const { team, nationA, nationB, awayPalette } = model;
      const key = `${nationA}|${nationB}|${awayPalette}`;
      if (key !== nationsKey) {
        nationsKey = key;
        nationColours = [nationColour(nationA, false), nationColour(nationB, awayPalette)];
      }
      const breath = 0.5 + 0.5 * Math.sin(4.6 * time);
      let slot = 0;
      for (const side of ['A', 'B'] as const) {
        const isOwn = side === 'B' ? team === 'B' : team !== 'B';
        const pulse = 0.5 + 0.5 * Math.sin(3 * time + (isOwn ? 0 : Math.PI));
        for (const { pid, me } of side === 'A' ? model.teamA : model.teamB) {
          const view = views.get(pid);
          if (!view?.group.visible || slot >= POOL) continue;
          const { x, z } = view.group.position;
          const sideColour = team ? (isOwn ? MATE : OPPONENT) : nationColours[side === 'A' ? 0 : 1];
          const opacity = me ? 0.6 + 0.34 * breath : 0.5 + 0.22 * pulse;
          drape(slot, x, z, me ? OWN.scale : OTHER_SCALE, groundAt);
          tint(slot, me ? OWN.colour : sideColour, Math.min(1, bright ? opacity : opacity * PLAIN_OPACITY));
          slot++;
        }
      }
      for (; slot < POOL; slot++) tint(slot, MATE, 0);
      color.needsUpdate = true;
    },
    flashGoal(x: number, z: number, colour: number, groundAt: GroundAt): void {
      Object.assign(flash, { elapsed: 0, duration: FLASH.seconds, x, z, ground: groundAt(x, z) + 0.02 });
      flash.colour.setHex(colour);
    },
    dispose(): void {
      group.removeFromParent();
      geometry.dispose();
      material.map?.dispose();
      material.dispose();
    },
  };
}
export type ValeCupTeamRings = ReturnType<typeof buildValeCupTeamRings>;
