// Rules, icons, tooltips and effects each name a creature's doings for themselves; here they are held together.
import { expect, it } from 'vitest';
import { auraIconKey } from '../../icons/auraIconKey';
import { AURA_KIND_PREFIX } from '../../icons/derivedRecipes';
import { lookupSpellVisualSpec } from '../../render/vfx/visuals/visualDefs';
import { auraEffectText } from '../../ui/tooltips/auraEffect';
import { mirefenMobs } from '../content/zones/mirefen/mobs';
import type { MobTemplate } from '../content/zones/mob';
import { thornpeakMobs } from '../content/zones/thornpeak/mobs';
import { dealDamage } from '../sim/combat/damage';
import type { Aura } from '../sim/world/aura';
import { addMob, teleport, testWorld } from '../sim/world/testWorld';
import type { WorldEvent } from '../sim/world/worldEvent';

const FIGHT_TICKS = 20 * 60;
/** Seen as the numbers of a blow, under their name. */
const PLAIN_BLOWS = ['cleave', 'spellReflect', 'petSpell'];

const namedBlocks = (template: MobTemplate) =>
  Object.entries(template).filter(([, block]) => block?.name) as [string, { name: string; chance?: number }][];

/** A minute against two who can't die, with every chance made certain; then its death. */
function fight(template: MobTemplate) {
  const world = testWorld({ playerClass: 'mage', level: 20 });
  const { ctx, player } = world;
  const certain = namedBlocks(template).map(([key, block]) => [key, { ...block, ...(block.chance && { chance: 1 }) }]);
  const mob = addMob(world, template.id, { x: 0, z: 2 }, undefined, Object.fromEntries(certain));
  const bystander = world.seat(world.addPlayer('warrior', 'Second')).player;
  const events: WorldEvent[] = [];
  const auras = new Map<string, Aura>();
  world.castAbility('frost_armor');
  for (let tick = 0; tick < FIGHT_TICKS; tick++) {
    for (const unit of [player, bystander]) {
      unit.hp = unit.maxHp = 1e6;
      teleport(world, unit, { x: 0, z: 0 });
    }
    mob.hp = mob.maxHp * 0.9;
    if (tick % 100 === 0)
      dealDamage(ctx, player, mob, tick < FIGHT_TICKS - 100 ? 1 : 1e6, { school: 'fire', direct: true });
    events.push(...world.tick());
    for (const aura of [...player.auras, ...mob.auras]) if (aura.sourceId === mob.id) auras.set(aura.id, aura);
  }
  return { told: JSON.stringify(events.filter(({ type }) => type !== 'spellfx')), auras: [...auras.values()] };
}

it.each(Object.values({ ...mirefenMobs, ...thornpeakMobs }).filter((template) => namedBlocks(template).length > 0))(
  'all that $id does is told, seen, and explained',
  (template) => {
    const { told, auras } = fight(template);
    for (const [key, { name }] of namedBlocks(template)) {
      expect.soft(told.includes(name) || template.quietMechanics, `a line for ${name}`).toBe(true);
      if (!PLAIN_BLOWS.includes(key)) expect.soft(lookupSpellVisualSpec(name), `an effect for ${name}`).toBeDefined();
    }
    for (const aura of auras) {
      expect.soft(auraIconKey(aura.id, aura.kind), `an icon for ${aura.id}`).not.toContain(AURA_KIND_PREFIX);
      expect.soft(auraEffectText(aura), `a tooltip for ${aura.id} (${aura.kind})`).not.toBeNull();
    }
  },
);
