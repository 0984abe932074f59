// The gates that join the campaign's maps: one on each side, with a veil in the colours of the land behind it.
import { Box3, BoxGeometry, type BufferGeometry, Group, Mesh, Vector3 } from 'three';
import { mergeGeometries } from 'three/addons/utils/BufferGeometryUtils.js';
import { activeWorld, zoneContaining } from '../../game/content/activeWorld';
import { type Kal7ArcMap, kal7ArcMap, kal7ArcMaps } from '../../game/content/kal7/arc/arcMaps';
import { kal7PortalDestination, kal7TravelPortals } from '../../game/content/kal7/arc/portals';
import { groundHeight } from '../../game/content/terrain/height';
import type { TravelPortalEnd } from '../../game/content/zones/assembly';
import type { BiomeId, ZoneDef } from '../../game/content/zones/zoneDef';
import { isKal7MapUnlocked } from '../../game/sim/kal7/campaign/maps';
import type { GameWorld } from '../../game/sim/world/gameWorld';
import { cachedStandardMaterial, materialsOf } from '../assets/materials';
import type { FeatureBuilder } from '../dressing/biomeFeatures';
import { Occluder } from '../dressing/occluder';
import { dungeonPortalBody } from '../dressing/works/dungeonPortalBody';
import { isGlowing } from '../dressing/zoneFeature';

const MODEL = '/models/dungeon/gate_kal7.glb';
const HEIGHT = 5.6; // yards
/** Middle of the veil, and its share of a common one's width and height. */
const VEIL = [2.35, 1.22, 1.4] as const;
const PLAIN_VEIL = 0x8cb4ff;
const veils: Partial<Record<BiomeId, number>> = {
  vale: 0x7fe08a,
  marsh: 0x5cc8a8,
  gale: 0xffb05a,
  dusk: 0xc07cff,
  cave: 0x9a8cff,
  haunt: 0x8cf0c8,
  peaks: 0xa8d4ff,
  fen: 0x9ce070,
  jungle: 0x50d8a0,
  desert: 0xffd070,
  volcano: 0xff6a30,
  ember: 0xff8a3c,
  frost: 0x9ce8ff,
  night: 0x7c6cff,
};

interface Gate {
  leadsTo: string;
  /** What shines can't turn see-through: it goes meanwhile. */
  lights: Group;
  bars: Mesh;
  occluder: Occluder;
}

/** Maps that his story has opened to the player. */
let openMaps: ReadonlySet<string> = new Set();

export function noteKal7Ways(world: GameWorld): void {
  const quests = world.kal7PlayerState()?.kal7ArcQuests;
  openMaps = new Set(kal7ArcMaps.flatMap(({ mapId }) => (isKal7MapUnlocked(mapId, quests) ? mapId : [])));
}

/** Of the grille that stands in the opening while there is no way through. */
const BARS = { halfWidth: 1.75, height: 4.5, upright: 7, across: [0.7, 2, 3.3] } as const;
const barsGeometry = (): BufferGeometry => {
  const { halfWidth, height, upright, across } = BARS;
  const bar = (x: number, y: number, wide: number, high: number) =>
    new BoxGeometry(wide, high, 0.12).translate(x, y, 0);
  // Lower towards the sides, under the arch.
  const uprights = Array.from({ length: upright }, (_, index) => {
    const x = halfWidth * ((2 * index) / (upright - 1) - 1);
    const high = height - 0.32 * x ** 2;
    return bar(x, high / 2, 0.12, high);
  });
  return mergeGeometries([...uprights, ...across.map((y) => bar(0, y, 2 * halfWidth, 0.14))]);
};

interface Way {
  readonly at: TravelPortalEnd;
  readonly map: Kal7ArcMap;
}

/** The ends of the campaign's portals that lie in this zone, each with the map that it leads to. */
function waysFrom(zone: ZoneDef): Way[] {
  return kal7TravelPortals(activeWorld()).flatMap(({ id, a, b }) =>
    (
      [
        [a, 'a-to-b'],
        [b, 'b-to-a'],
      ] as const
    ).flatMap(([at, direction]) => {
      const map = kal7ArcMap(kal7PortalDestination(id, direction) ?? '');
      return map && zoneContaining(at.x, at.z)?.id === zone.id ? [{ at, map }] : [];
    }),
  );
}

/** Null for a zone without any. */
export function kal7PortalsOf(zone: ZoneDef): FeatureBuilder | null {
  const ways = waysFrom(zone);
  if (ways.length === 0) return null;
  return {
    models: [MODEL],
    build(seed) {
      const group = Object.assign(new Group(), { name: `kal7Portals:${zone.id}` });
      const gates: Gate[] = [];
      const grille = barsGeometry();
      const iron = cachedStandardMaterial({ color: 0x3a3c48, roughness: 0.7 });
      for (const { at, map } of ways) {
        const { x, z, landing } = at;
        const colour = veils[map.biome] ?? PLAIN_VEIL;
        const { body, portal } = dungeonPortalBody('', { model: MODEL, veil: VEIL, colour, height: HEIGHT });
        const lights = new Group();
        for (const part of [...body.children]) if (materialsOf(part).some(isGlowing)) lights.add(part);
        if (portal) lights.add(portal);
        const y = groundHeight(x, z, seed);
        const rot = Math.atan2(landing.x - x, landing.z - z);
        const bars = new Mesh(grille, iron);
        const whole = new Group().add(body, lights, bars);
        whole.position.set(x, y, z);
        whole.rotation.y = rot;
        group.add(whole);
        const half = new Box3().setFromObject(body).getSize(new Vector3()).x / 2;
        gates.push({
          leadsTo: map.mapId,
          lights,
          bars,
          occluder: new Occluder(body, { x, z, rot, hw: half, hd: 0.8 }, y + HEIGHT),
        });
      }
      return {
        group,
        cullGroups: [...group.children] as Group[],
        // One arrives with the gate between camera and back.
        update(_time, { eye, subject, dt, reducedMotion }) {
          for (const { leadsTo, lights, bars, occluder } of gates) {
            occluder.update(eye, subject, dt, reducedMotion);
            const isOpen = openMaps.has(leadsTo);
            lights.visible = isOpen && !occluder.hidden;
            bars.visible = !isOpen && !occluder.hidden;
          }
        },
        dispose() {
          for (const { occluder } of gates) occluder.dispose();
        },
      };
    },
  };
}
