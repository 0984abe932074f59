// What creatures bring down on a whole place, and whether one gets out of it. Each blow is played by itself, against somebody
// who stands before the creature and begins to run half a second after the first sign.

import { MOVEMENT } from '../../src/game/content/shared/movement';
import { mobTemplates } from '../../src/game/content/zones/allMobs';
import type { MobMechanicBlocks, MobTemplate } from '../../src/game/content/zones/mob';
import { turnOn } from '../../src/game/sim/combat/engagement';
import { addMob, eventsOf, hold, run, teleport, testWorld } from '../../src/game/sim/world/testWorld';
import type { WorldEvent } from '../../src/game/sim/world/worldEvent';

const BLOCKS = ['stomp', 'aoePulse', 'infernoChannel', 'breathCone', 'bigCast'] as const;
type Block = (typeof BLOCKS)[number];

export interface AreaBlow {
  foe: string;
  name: string;
  /** Yards. */
  reach: number;
  /** Seconds from the first sign to the blow. */
  warning: number;
  /** Seconds to see the sign and run out. */
  needed: number;
  isEscaped: boolean;
}

const REACTION = 0.5; // seconds
const DISTANCE = 4; // yards
/** Nobody waits for it longer than this. */
const SOON = { every: 1, atMost: 30 }; // seconds
const AFTERMATH = 0.2;

/** One creature that can do nothing else, and a hero who can't die. */
function beginFight(template: MobTemplate, block: Block) {
  const world = testWorld({ level: 20 });
  const without = Object.fromEntries([...BLOCKS, 'summonAdds', 'aoeSlow', 'terrify'].map((key) => [key, undefined]));
  const only = { ...without, [block]: { ...template[block], every: SOON.every } };
  const mob = addMob(world, template.id, { x: 0, z: DISTANCE }, template.maxLevel, only);
  Object.assign(world.player, { maxHp: 1e9, hp: 1e9 });
  turnOn(mob, world.player);
  return { world, mob };
}

function warningIn(events: WorldEvent[]): number {
  const circle = eventsOf(events, 'spellfxAt').find(({ fx }) => fx === 'runeCircle');
  return circle?.duration ?? eventsOf(events, 'castStart')[0]?.time ?? 0;
}

function playBlow(template: MobTemplate, block: Block): AreaBlow {
  const { world, mob } = beginFight(template, block);
  const warning = warningIn(run(world, SOON.atMost, () => mob.windup !== undefined || mob.castingAbility !== null));
  const { facing, pos } = mob;
  teleport(world, world.player, { x: pos.x + DISTANCE * Math.sin(facing), z: pos.z + DISTANCE * Math.cos(facing) });
  run(world, REACTION);

  const row = template[block] as MobMechanicBlocks[Block];
  const isBreath = 'arcDeg' in row;
  const reach = isBreath ? row.range : row.radius;
  const way = isBreath ? DISTANCE * Math.tan((row.arcDeg * Math.PI) / 360) : reach - DISTANCE;
  hold(world, { forward: true }, isBreath ? facing + Math.PI / 2 : facing);
  const hits = eventsOf(run(world, warning - REACTION + AFTERMATH), 'damage');
  return {
    foe: template.name,
    name: row.name,
    reach,
    warning,
    needed: REACTION + way / MOVEMENT.runSpeed,
    isEscaped: !hits.some(({ ability }) => ability === row.name),
  };
}

export function playAreaBlows(): AreaBlow[] {
  return Object.values(mobTemplates).flatMap((template) =>
    BLOCKS.filter((block) => template[block]).map((block) => playBlow(template, block)),
  );
}
