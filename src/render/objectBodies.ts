// The joint between object entities (mailboxes, doors, things to pick up) and their models.

import { Box3, Group, type Object3D, Vector3 } from 'three';
import { activeWorld } from '../game/content/activeWorld';
import { questPropModel } from '../game/content/models/questObjects';
import { DUNGEON_GATE } from '../game/content/models/sizes';
import { doorFacing } from '../game/content/towns/fixtures';
import type { Entity } from '../game/sim/world/entity';
import { buildSurfaceAtlasChest } from './assets/surfaceAtlasMaterial';
import { awaitsDressingModel } from './dressing/dressingModels';
import { dungeonPortalBody, GATE_MODEL } from './dressing/dungeonPortalBody';
import { Occluder } from './dressing/occluder';
import {
  MAILBOX_MODEL,
  NOTICEBOARD_MODEL,
  type PropBody,
  prepareMailboxModel,
  prepareNoticeboardModel,
  questPropTemplate,
} from './dressing/questProps';
import { animateSoulwell, buildSoulwell } from './dressing/soulwell';
import { buildSunkenGlint, placeSunkenGlint } from './dressing/sunkenGlint';
import type { Frame } from './stage';

/** Stands on the origin and faces +z. Bodies are pooled by template id, so none may remember its entity. */
export interface ObjectBody {
  root: Object3D;
  /** Yards. */
  height: number;
  /** Called each frame while it is on the screen. */
  sync?(entity: Entity, frame: Frame): void;
}

function questBodyOf({ group, height }: PropBody): ObjectBody {
  const glint = buildSunkenGlint();
  return {
    root: new Group().add(group, glint),
    height,
    sync: ({ pos }, frame) => placeSunkenGlint(glint, pos.y, pos.y + height, frame.reducedMotion ? 0 : frame.time),
  };
}

function plainChest(): PropBody {
  const chest = buildSurfaceAtlasChest();
  chest.scale.setScalar(0.6);
  return { group: new Group().add(chest), height: 0.76 };
}

/** Furniture that turns see-through before the camera, as houses do. */
function fadingBodyOf(prop: PropBody | null): ObjectBody | null {
  if (!prop) return null;
  const size = new Box3().setFromObject(prop.group).getSize(new Vector3());
  const occluder = new Occluder(prop.group, { x: 0, z: 0, rot: 0, hw: size.x / 2, hd: size.z / 2 }, 0);
  return {
    root: prop.group,
    height: prop.height,
    sync({ pos, facing }, { eye, subject, dt, reducedMotion }) {
      const { footprint } = occluder;
      footprint.x = pos.x;
      footprint.z = pos.z;
      footprint.rot = facing;
      occluder.topY = pos.y + prop.height;
      occluder.update(eye, subject, dt, reducedMotion);
    },
  };
}

/** By template id. Null: it has no model. */
const builders: Partial<Record<string, (entity: Entity) => ObjectBody | null>> = {
  mailbox: () => fadingBodyOf(prepareMailboxModel()),
  noticeboard_eastbrook: () => fadingBodyOf(prepareNoticeboardModel()),
  soulwell({ id }) {
    const { group, height } = buildSoulwell(id);
    return {
      root: group,
      height,
      sync: (well, frame) => animateSoulwell(group, frame.reducedMotion ? 0 : frame.time, well.id),
    };
  },
  dungeon_door(door) {
    const { body } = dungeonPortalBody(door.dungeonId ?? '');
    let shown: Entity | undefined;
    return {
      root: new Group().add(body),
      height: DUNGEON_GATE.height,
      sync(entity) {
        if (entity !== shown) body.rotation.y = doorFacing(activeWorld(), entity.pos) - entity.facing;
        shown = entity;
      },
    };
  },
};

/** What the builders above are made from. */
const modelByTemplate: Record<string, string> = {
  mailbox: MAILBOX_MODEL,
  noticeboard_eastbrook: NOTICEBOARD_MODEL,
  dungeon_door: GATE_MODEL,
};

/** Null while its model loads. A thing without one is shown as a small chest, so that it can still be found. */
export function createObjectBody(entity: Entity): ObjectBody | null {
  const build = builders[entity.templateId];
  const itemId = build ? null : entity.objectItemId;
  const url = itemId ? questPropModel(itemId) : modelByTemplate[entity.templateId];
  if (url && awaitsDressingModel(url)) return null;
  return build?.(entity) ?? questBodyOf((itemId && questPropTemplate(itemId)) || plainChest());
}
