import { expect, test } from 'vitest';
import { builtinWorld } from '../../../game/content/builtinWorld';
import type { HudServices } from '../services';
import { ZoneHerald } from './zoneHerald';

test.each([
  ['eastbrook_vale', 'q_wolves', false],
  ['eastbrook_vale', 'q_bones', true],
  ['mirefen_marsh', 'q_wolves', true],
  ['mirefen_marsh', 'q_prowlers', false],
])('in %s, with %s in his log, he is sent to its people: %s', (zoneId, questId, isSent) => {
  const zone = builtinWorld.zones.find(({ id }) => id === zoneId) ?? expect.unreachable();
  const heard: string[] = [];
  const world = { player: { pos: zone.hub }, time: 1, questLog: new Map([[questId, {}]]), questsDone: new Set() };
  const hud = { world: () => world, showBanner() {}, log: (text: string) => heard.push(text) };
  const herald = new ZoneHerald(hud as unknown as HudServices);
  herald.allowGreeting();
  herald.everyTenth();
  expect(heard.includes(zone.welcome)).toBe(isSent);
});
