import { classDefs } from '../../../content/classes/classDefs';
import type { Id, PlayerClass } from '../../../content/shared/constants';
import type { Pos } from '../../../content/shared/geometry';
import type { MobTemplate } from '../../../content/zones/mob';
import { Entity } from '../entity';

const ELITE_HEALTH_FACTOR = 2.3;
const ELITE_DAMAGE_FACTOR = 1.5;

/** The unit's countdown for each repeating mechanic of a template. */
export const MECHANIC_TIMERS = {
  stomp: 'stompTimer',
  aoePulse: 'pulseTimer',
  terrify: 'terrifyTimer',
  aoeSlow: 'aoeSlowTimer',
  battleYells: 'loudYellTimer',
  mendAlly: 'mendTimer',
  wardAllies: 'wardTimer',
  channelHeal: 'channelTimer',
  stoneskin: 'stoneskinTimer',
  bigCast: 'bigCastTimer',
  breathCone: 'breathTimer',
  deathZoneCast: 'deathZoneCastTimer',
  deathZoneStrike: 'deathZoneStrikeTimer',
  infernoChannel: 'infernoTimer',
  rally: 'rallyTimer',
  warcry: 'warcryTimer',
} as const;

export function createEntity(id: Id, at: Pos): Entity {
  return new Entity(id, at);
}

/** There to be used. What is picked grows back after its `respawnTimer`. */
export function createObject(id: Id, at: Pos, templateId: string, name: string): Entity {
  const object = createEntity(id, at);
  object.kind = 'object';
  object.templateId = templateId;
  object.name = name;
  object.lootable = true;
  return object;
}

/** Health stays 1 of 1 until the stats are first recalculated. */
export function createPlayerEntity(id: Id, cls: PlayerClass, at: Pos, name: string): Entity {
  const player = createEntity(id, at);
  player.kind = 'player';
  player.templateId = cls;
  player.name = name;
  player.resourceType = classDefs[cls].resourceType;
  player.color = classDefs[cls].color;
  if (cls === 'paladin') {
    player.paladinDevotion = {
      value: 0,
      ascensionCharges: 0,
      ascensionRemaining: 0,
      outOfCombatTime: 0,
      decayProgress: 0,
      blockIcdRemaining: 0,
    };
  }
  return player;
}

export function mobHealth(template: MobTemplate, level: number): number {
  const steps = level - (template.statAnchorLevel ?? 1);
  return Math.round((template.hpBase + template.hpPerLevel * steps) * (template.elite ? ELITE_HEALTH_FACTOR : 1));
}

export function createMob(id: Id, template: MobTemplate, level: number, at: Pos): Entity {
  const mob = createEntity(id, at);
  const steps = level - (template.statAnchorLevel ?? 1);
  const blow = (template.dmgBase + template.dmgPerLevel * steps) * (template.elite ? ELITE_DAMAGE_FACTOR : 1);
  mob.template = template;
  mob.templateId = template.id;
  mob.name = template.name;
  mob.level = level;
  mob.mobFamily = template.family;
  mob.mobElite = template.elite === true;
  mob.mobBoss = template.boss === true;
  mob.hostile = !template.friendlyPracticeTarget;
  mob.friendlyPracticeTarget = template.friendlyPracticeTarget;
  mob.offStreamRng = template.offStreamIdle;
  mob.maxHp = mobHealth(template, level);
  mob.hp = mob.maxHp;
  mob.weapon = { min: Math.round(0.8 * blow), max: Math.round(1.25 * blow), speed: template.attackSpeed };
  mob.stats.armor = Math.round(template.armorPerLevel * (level - 1));
  mob.moveSpeed = template.moveSpeed;
  mob.scale = template.scale;
  mob.color = template.color;
  armMechanicTimers(mob, template);
  return mob;
}

/** The first use of every mechanic comes one full interval into a fight. */
export function armMechanicTimers(mob: Entity, template: MobTemplate): void {
  for (const block of Object.keys(MECHANIC_TIMERS) as (keyof typeof MECHANIC_TIMERS)[]) {
    mob[MECHANIC_TIMERS[block]] = template[block]?.every ?? 0;
    if (template[block]) mob.hasTimedMechanics = true;
  }
}
