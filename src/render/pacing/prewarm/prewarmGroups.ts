// What no land has for its own, and may come round any corner: players of every class, their glowing weapons, and
// things that are conjured up. They are made ready once the world is shown, one in each idle moment.
import { Group, type Object3D, type Scene } from 'three';
import { PLAYER_CLASSES } from '../../../game/content/shared/constants';
import type { Entity } from '../../../game/sim/world/entity';
import type { GameWorld } from '../../../game/sim/world/gameWorld';
import { type CharacterVisual, createEntityVisual } from '../../characters/characterVisual';
import { entityAssetCheck } from '../../characters/definitions';
import { inCategory } from '../../measuring/renderCategory';
import { createObjectBody, type ObjectBody } from '../../objectBodies';
import { GPU_PRIORITY } from '../gpuPriority';
import type { Programs } from '../programs';
import { prewarmEntity, prewarmPlayer } from './prewarmEntity';
import { patientIdleWait } from './zonePrewarm';

export interface PrewarmGroupHost {
  readonly sim: GameWorld;
  readonly scene: Pick<Scene, 'add'>;
  readonly programs: Pick<Programs, 'prepare'>;
  readonly isShutDown: boolean;
  /** They take bodies that nobody wears. */
  poolVisual(visual: CharacterVisual): void;
  poolObject(entity: Entity, body: ObjectBody): void;
}

const CONJURED = ['soulwell', 'rift_portal'];
const FAINT_GLOW = 0.02;
/** Between them they have every kind of layer that a skin can have. */
const GLOWING_SKINS = ['hoarfrost_vigil', 'cosmarch_spire_of_the_endless_void'];
const DEEP_BELOW = -1000; // yards
/** A thing without its model has no body yet; so often it is asked for again. */
const MOST_TRIES = 20;

/** Out of sight, and taken out of the scene however it ends. */
async function link({ scene, programs, isShutDown }: PrewarmGroupHost, body: Object3D): Promise<void> {
  if (isShutDown) return;
  const group = inCategory('prewarm', Object.assign(new Group().add(body), { visible: false }));
  scene.add(group);
  try {
    await programs.prepare(body, GPU_PRIORITY.BACKGROUND, 'group-prewarm');
  } finally {
    group.remove(body);
    group.removeFromParent();
  }
}

/** Skins differ in their pictures only, so that one of each class stands for all. */
async function warmPlayers(host: PrewarmGroupHost): Promise<void> {
  const { pos } = host.sim.player;
  const forms = [['warlock', 'form_metamorph'] as const, ...PLAYER_CLASSES.map((cls) => [cls] as const)];
  for (const [cls, form] of forms) {
    const player = prewarmPlayer(cls, pos);
    await entityAssetCheck(player, form)?.catch(() => {});
    await patientIdleWait();
    const visual = host.isShutDown ? null : createEntityVisual(player, form);
    if (!visual) continue;
    if (!form) visual.setAuraGlow(0xffffff, FAINT_GLOW);
    await link(host, visual.root).finally(() => host.poolVisual(visual));
  }
}

async function warmObjects(host: PrewarmGroupHost): Promise<void> {
  for (const [place, templateId] of CONJURED.entries()) {
    const entity = prewarmEntity('object', templateId, host.sim.player.pos, { id: -20_000 - place });
    let body: ObjectBody | null = null;
    for (let tries = 0; tries < MOST_TRIES && !body && !host.isShutDown; tries++) {
      await patientIdleWait();
      body = createObjectBody(entity);
    }
    if (!body) continue;
    const spare = body;
    // One light more, and every program in sight would be linked anew.
    const lights = spare.root.getObjectsByProperty('isPointLight', true).filter(({ visible }) => visible);
    for (const light of lights) light.visible = false;
    await link(host, spare.root).finally(() => {
      for (const light of lights) light.visible = true;
      host.poolObject(entity, spare);
    });
  }
}

/** A weapon that glows waits for its programs in its owner's hand, unseen. */
async function warmWeapons(host: PrewarmGroupHost): Promise<void> {
  const { player, socialInfo } = host.sim;
  // Offline nobody else has one.
  if (!socialInfo && !player.weaponSkinId) return;
  const { buildWeaponVfxPrewarmHost } = await import('../../characters/weaponSkins/weaponSkinVfx');
  for (const skinId of GLOWING_SKINS) {
    await patientIdleWait();
    if (host.isShutDown) return;
    const { group, dispose } = buildWeaponVfxPrewarmHost(skinId);
    group.position.y = DEEP_BELOW;
    await link(host, group).finally(dispose);
  }
}

export const prewarmGroups = { players: warmPlayers, objects: warmObjects, weapons: warmWeapons };
