// The joint between object entities (mailboxes, doors, things to pick up) and their models.

import { Box3, Group, type Object3D, Vector3 } from 'three';
import { activeWorld } from '../game/content/activeWorld';
import { valeCupBallId } from '../game/content/contests/ball';
import { isInstanceSpace } from '../game/content/instances/space';
import { questPropModel, usedQuestModel } from '../game/content/models/questObjects';
import { shelterRoofIn } from '../game/content/models/villageLooks';
import type { Point } from '../game/content/shared/geometry';
import { biomeAt } from '../game/content/terrain/biomes';
import { doorFacing } from '../game/content/towns/fixtures';
import { onDemand } from '../game/files/onDemand';
import { hasUsedObject } from '../game/sim/quests/objectives';
import type { Entity } from '../game/sim/world/entity';
import { materialsOf } from './assets/materials';
import { buildSurfaceAtlasChest } from './assets/surfaceAtlasMaterial';
import { awaitsDressingModel } from './dressing/dressingModels';
import { Occluder } from './dressing/occluder';
import {
  MAILBOX_MODEL,
  NOTICEBOARD_MODEL,
  type PropBody,
  prepareMailboxModel,
  prepareNoticeboardModel,
  questPropTemplate,
} from './dressing/questProps';
import { dungeonPortalBody, gateOf } from './dressing/works/dungeonPortalBody';
import { animateSoulwell, buildSoulwell } from './dressing/works/soulwell';
import { buildSunkenGlint, placeSunkenGlint } from './dressing/works/sunkenGlint';
import { isGlowing } from './dressing/zoneFeature';
import type { LightSite } from './look/nightLights';
import type { Frame } from './stage';

const GLOW_BOB = 0.05; // yards
const GLOW_PACE = 2.4; // radians a second

const MAILBOX = 'mailbox';
const NOTICEBOARD = 'noticeboard_eastbrook';
const roofAt = ({ x, z }: Point) => shelterRoofIn(biomeAt(x, z));

/** Under which spare bodies are kept: gates differ by where they lead, and what has a roof by the land. */
export const objectPoolKey = ({ templateId, dungeonId, color, pos }: Entity): string =>
  templateId === 'dungeon_door'
    ? `${templateId}:${dungeonId}`
    : templateId === MAILBOX || templateId === NOTICEBOARD
      ? `${templateId}:${roofAt(pos)}`
      : templateId.startsWith('bg_')
        ? `${templateId}:${color}`
        : templateId;

/** The rules have the ball among the creatures, but it has neither limbs nor a look of its own. */
export const isThing = ({ kind, templateId }: Entity): boolean => kind === 'object' || templateId === valeCupBallId;

/** Stands on the origin and faces +z. Bodies are pooled by kind, so none may remember its entity. */
export interface ObjectBody {
  root: Object3D;
  /** Yards. */
  height: number;
  /** What picking hits, if not the whole of it. */
  clickTarget?: Object3D;
  /** What it throws on its surroundings, in its own frame. */
  light?: LightSite;
  /** Called each frame while it is on the screen. */
  sync?(entity: Entity, frame: Frame): void;
  /** Called when it is taken away: it may have turned see-through. */
  rest?(): void;
  /** Before the camera: then it has no plate, and clicks pass through it. */
  isFaded?(): boolean;
}

function questBodyOf({ group, height, used }: PropBody): ObjectBody {
  const glint = buildSunkenGlint();
  const root = new Group().add(group, glint);
  if (used) root.add(used);
  return {
    root,
    height,
    sync(object, frame) {
      const { y } = object.pos;
      placeSunkenGlint(glint, y, y + height, frame.reducedMotion ? 0 : frame.time);
      if (!used) return;
      used.visible = object.used === true || !object.lootable || hasUsedObject(frame.quests, object);
      group.visible = !used.visible;
    },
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
    rest: () => occluder.restore(),
    isFaded: () => occluder.hidden,
  };
}

/** A light floats before it while letters wait. */
function mailboxBody({ pos }: Entity): ObjectBody | null {
  const prop = prepareMailboxModel(roofAt(pos));
  const body = fadingBodyOf(prop);
  if (!prop || !body) return null;
  const { mailGlow } = prop;
  const restsAt = mailGlow.position.y;
  return {
    ...body,
    sync(mailbox, frame) {
      body.sync?.(mailbox, frame);
      mailGlow.visible = frame.mailWaits;
      mailGlow.position.y = restsAt + (frame.reducedMotion ? 0 : GLOW_BOB * Math.sin(GLOW_PACE * frame.time));
    },
  };
}

/** One often arrives with a gate between camera and back: it fades, and its veil is gone meanwhile. */
function doorBody(door: Entity): ObjectBody {
  const gate = gateOf(door);
  const { body, portal } = dungeonPortalBody(door.dungeonId ?? '', gate);
  // What shines can't turn see-through: it goes with the veil.
  const lights = new Group();
  for (const part of body.children.filter((each) => materialsOf(each).some(isGlowing))) lights.add(part);
  if (portal) lights.add(portal);
  const size = new Box3().setFromObject(body).getSize(new Vector3());
  const occluder = new Occluder(body, { x: 0, z: 0, rot: 0, hw: size.x / 2, hd: 0.5 }, 0);
  const turned = new Group().add(body, lights);
  let shown: Entity | undefined;
  return {
    root: new Group().add(turned),
    height: gate.height,
    sync(entity, { eye, subject, dt, reducedMotion }) {
      if (entity !== shown) {
        const { pos, facing } = entity;
        // In a hall one comes from its low end.
        const rot = isInstanceSpace(pos.x) ? Math.PI : doorFacing(activeWorld(), pos);
        turned.rotation.y = rot - facing;
        Object.assign(occluder.footprint, { x: pos.x, z: pos.z, rot });
        occluder.topY = pos.y + gate.height;
        shown = entity;
      }
      occluder.update(eye, subject, dt, reducedMotion);
      lights.visible = !occluder.hidden;
    },
    rest: () => occluder.restore(),
    isFaded: () => occluder.hidden,
  };
}

/** By template id. Null: it has no model. */
const builders: Partial<Record<string, (entity: Entity) => ObjectBody | null>> = {
  [MAILBOX]: mailboxBody,
  [NOTICEBOARD]: ({ pos }) => fadingBodyOf(prepareNoticeboardModel(roofAt(pos))),
  soulwell({ id }) {
    const { group, height } = buildSoulwell(id);
    return {
      root: group,
      height,
      sync: (well, frame) => animateSoulwell(group, frame.reducedMotion ? 0 : frame.time, well.id),
    };
  },
  dungeon_door: doorBody,
  dungeon_exit: doorBody,
};

/** What the builders above are made from. */
const modelByTemplate: Record<string, string> = {
  [MAILBOX]: MAILBOX_MODEL,
  [NOTICEBOARD]: NOTICEBOARD_MODEL,
};

// Each thing in sight asks several times a second.
const instanceObjects = onDemand('the works of delves and rifts', () => import('./dressing/works/instanceObjects'));
const cupBall = onDemand('the ball', () => import('./sowfield/cupBall'));
const fieldMarkers = onDemand('the marks of the battleground', () => import('./contests/fieldMarkerBodies'));

/** Undefined for a thing of the delves and rifts that has no body of its own. */
function instanceBody(entity: Entity): ObjectBody | null | undefined {
  const works = instanceObjects();
  return works ? works.instanceObjectBody(entity) : null;
}

/** Null while its model loads. A thing without one is shown as a small chest, so that it can still be found. */
export function createObjectBody(entity: Entity): ObjectBody | null {
  if (entity.templateId === valeCupBallId) return cupBall()?.valeCupBallBody() ?? null;
  if (entity.templateId.startsWith('bg_')) return fieldMarkers()?.buildBattlegroundMarker(entity) ?? null;
  const worked = /^(delve|rift)_/.test(entity.templateId) ? instanceBody(entity) : undefined;
  if (worked !== undefined) return worked;
  const build = builders[entity.templateId];
  const itemId = build ? null : entity.objectItemId;
  const isDoor = builders[entity.templateId] === doorBody;
  const url = isDoor ? gateOf(entity).model : itemId ? questPropModel(itemId) : modelByTemplate[entity.templateId];
  const usedUrl = itemId && usedQuestModel(itemId);
  if ((url && awaitsDressingModel(url)) || (usedUrl && awaitsDressingModel(usedUrl))) return null;
  return build?.(entity) ?? questBodyOf((itemId && questPropTemplate(itemId)) || plainChest());
}
