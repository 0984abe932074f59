// The gates that join the campaign's maps: one on each side, with a veil in the colours of the land behind it.
import { Box3, Group, Vector3 } from 'three';
import { kal7ArcMaps } from '../../game/content/kal7/arc/arcMaps';
import { kal7MapPlacements } from '../../game/content/kal7/arc/placement';
import type { Point } from '../../game/content/shared/geometry';
import { groundHeight } from '../../game/content/terrain/height';
import type { BiomeId, ZoneDef } from '../../game/content/zones/zoneDef';
import { materialsOf } from '../assets/materials';
import type { FeatureBuilder } from '../dressing/biomeFeatures';
import { dungeonPortalBody } from '../dressing/dungeonPortalBody';
import { Occluder } from '../dressing/occluder';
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
  /** What shines can't turn see-through: it goes meanwhile. */
  lights: Group;
  occluder: Occluder;
}

/** Null for a zone that is no map of the campaign. */
export function kal7PortalsOf(zone: ZoneDef): FeatureBuilder | null {
  const index = kal7ArcMaps.findIndex(({ mapId }) => zone.id === `kal7_${mapId}`);
  const placement = kal7MapPlacements[index];
  if (!placement) return null;
  return {
    models: [MODEL],
    build(seed) {
      const group = Object.assign(new Group(), { name: `kal7Portals:${zone.id}` });
      const gates: Gate[] = [];
      const stand = ({ x, z }: Point, leadsTo: BiomeId | undefined): void => {
        if (!leadsTo) return;
        const colour = veils[leadsTo] ?? PLAIN_VEIL;
        const { body, portal } = dungeonPortalBody('', { model: MODEL, veil: VEIL, colour, height: HEIGHT });
        const lights = new Group().add(...body.children.filter((part) => materialsOf(part).some(isGlowing)));
        if (portal) lights.add(portal);
        const y = groundHeight(x, z, seed);
        const rot = Math.atan2(placement.hub.x - x, placement.hub.z - z);
        const whole = new Group().add(body, lights);
        whole.position.set(x, y, z);
        whole.rotation.y = rot;
        group.add(whole);
        const half = new Box3().setFromObject(body).getSize(new Vector3()).x / 2;
        gates.push({ lights, occluder: new Occluder(body, { x, z, rot, hw: half, hd: 0.8 }, y + HEIGHT) });
      };
      stand(placement.portalIn, kal7ArcMaps[index - 1]?.biome);
      stand(placement.portalOut, kal7ArcMaps[index + 1]?.biome);
      return {
        group,
        cullGroups: [...group.children] as Group[],
        // One arrives with the gate between camera and back.
        update(_time, { eye, subject, dt, reducedMotion }) {
          for (const { lights, occluder } of gates) {
            occluder.update(eye, subject, dt, reducedMotion);
            lights.visible = !occluder.hidden;
          }
        },
      };
    },
  };
}
