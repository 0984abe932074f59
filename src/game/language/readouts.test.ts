import { describe, expect, it, onTestFinished } from 'vitest';
import { builtinWorld } from '../content/builtinWorld';
import type { Aura } from '../sim/world/aura';
import type { Entity } from '../sim/world/entity';
import { addMob, eventsOf, run } from '../sim/world/testWorld';
import { World } from '../sim/world/world';
import { loadAllTexts, setLanguage, speakAlso } from './translate';
import { localizeSystemText } from './worldText';

const HUNTER = '阿助';
/** Also an ability's name. */
const FRIEND = 'Sap';

/** A hunter at a meal, with wares at the merchant's and on the market, a wounded wolf, and a friend. */
function evening(): World {
  const world = new World({ seed: 1, playerClass: 'hunter', playerName: HUNTER, world: builtinWorld });
  world.setPlayerLevel(12);
  const { ctx, player } = world;
  const record = ctx.players.get(player.id);
  const friend = ctx.entities.get(world.addPlayer('rogue', FRIEND));
  if (!record || !friend) throw new Error('somebody is missing');
  world.partyInvite(friend.id);
  world.seat(friend.id).partyAccept();
  const wolf = addMob(world, 'forest_wolf', { x: player.pos.x, z: player.pos.z + 12 });
  wolf.threat.set(player.id, 40).set(friend.id, 30);
  const aura = { id: 'a', value: 0, duration: 900, remaining: 900, sourceId: player.id };
  wolf.auras.push({ ...aura, name: 'Rattling Shot', kind: 'slow', stacks: 2 } as Aura);
  player.auras.push({ ...aura, name: 'Sap', kind: 'buff_ap', permanent: true } as Aura);
  record.vendorBuyback.push({ itemId: 'baked_bread', count: 3 });
  player.eating = { itemId: 'baked_bread', hpPer2s: 12, manaPer2s: 0, remaining: 600 } as Entity['eating'];
  player.drinking = { itemId: 'spring_water', hpPer2s: 0, manaPer2s: 8, remaining: 600 } as Entity['drinking'];
  player.cooldowns.set('concussive_shot', 800);
  const offer = { sellerName: HUNTER, itemId: 'baked_bread', count: 2, price: 1250, expiresAt: 3900, house: false };
  ctx.market.marketListings.push({ ...offer, id: 900, sellerKey: record.name });
  record.questLog.set('q_wolves', { questId: 'q_wolves', counts: [3], state: 'active' });
  Object.assign(friend, { dead: true, hp: 0 });
  world.targetEntity(wolf.id);
  world.tick();
  return world;
}

const COMMANDS =
  'party zones nearby pois dungeons buyback listings buffs targetbuffs cooldowns threat consumable target stats played playtime range consider where graveyard gear quest talents speed p attack';

function answers(): string[] {
  const world = evening();
  return COMMANDS.split(' ').map((command) => {
    if (command === 'attack') world.startAutoAttack();
    world.chat(`/${command}`);
    return eventsOf(run(world, 1), 'log').find(({ chat }) => !chat)?.text ?? `/${command} is mute`;
  });
}

describe('what slash commands answer', () => {
  it.each([
    ['ja_JP', /[A-Za-z]{3,}/],
    ['de_DE', /\b(lvl|yd|left|each|players|now|you|buff|debuff|eating|is|are|the|of|and|\w+ Run|Wolf|\d+[hms])\b/i],
  ] as const)('has no English word in %s, but what players are called', async (language, English) => {
    for (const texts of ['messages', 'names', 'descriptions', 'stories'] as const) await speakAlso(texts);
    await loadAllTexts(language);
    setLanguage(language);
    onTestFinished(() => setLanguage('en'));
    const spoken = answers().map(localizeSystemText);
    expect(spoken.filter((line) => English.test(line.replaceAll(FRIEND, '')))).toEqual([]);
    expect(spoken.join().split(FRIEND).length).toBeGreaterThan(3);
  });
});
