import { expect, test } from 'vitest';
import { builtinWorld } from '../../../game/content/builtinWorld';
import { SOWFIELD } from '../../../game/content/contests/sowfield';
import { instanceOrigin } from '../../../game/content/instances/space';
import { DEFAULT_SEED } from '../../../game/content/shared/constants';
import { zoneRectangle } from '../../../game/content/terrain/chunk';
import { lay, pitchScene, stand } from '../../../game/sim/pvp/vcup/testPitch';
import { run, testWorld } from '../../../game/sim/world/testWorld';
import { World } from '../../../game/sim/world/world';
import { gossipHtml } from '../../quests/questDialogView';
import { pixelsApart, regionView } from '../projection';
import { MOUSE_REACH, mapTooltipAt } from './hover';
import { type MapMarker, type MapModel, overworldMapModel } from './mapModel';
import { MapMarkerLabels } from './markerWords';
import { mapObjectSemantic } from './semantics';

const view = regionView(zoneRectangle(builtinWorld.zones[0]), 560);

test('every marker of the vale names what is there', () => {
  const world = new World({ playerClass: 'mage', seed: DEFAULT_SEED, world: builtinWorld });
  const closeUp = regionView(zoneRectangle(builtinWorld.zones[0]), 560, 4, { x: 0, z: 0 });
  const models = [view, closeUp].map((each) => overworldMapModel(world, each, 'map'));
  const said = models.flatMap((model) =>
    model.markers.map((marker) => mapTooltipAt(world, model, marker, MOUSE_REACH)),
  );
  for (const html of said) expect(html).toMatch(/tt-title[^>]*>[A-Z]/);
  for (const name of ['Marshal Redbrook', 'The Hollow Crypt', '>Forge<', 'Mailbox'])
    expect(said.join()).toContain(name);
  expect(mapTooltipAt(world, models[0], { mx: 5, my: 555 }, MOUSE_REACH)).toBe('');
});

test('from afar quests that meet are one mark that tells of them all', () => {
  const world = new World({ playerClass: 'mage', seed: DEFAULT_SEED, world: builtinWorld });
  world.setPlayerLevel(5);
  const questsOn = (model: MapModel) => model.markers.filter(({ group }) => group === 'quest');
  const far = overworldMapModel(world, view, 'map');
  const [marks, single] = [far, overworldMapModel(world, view, 'minimap')].map(questsOn);
  expect(marks.length).toBeLessThan(single.length);
  for (const mark of marks)
    expect(marks.filter((other) => other !== mark && pixelsApart(other, mark) < 14)).toEqual([]);
  const told = marks.map((mark) => mapTooltipAt(world, far, mark, MOUSE_REACH)).join();
  for (const { name } of single) expect(told).toContain(name);
  expect(marks.reduce((sum, { art }) => sum + (art.count ?? 1), 0)).toBe(single.length);
});

test('a quest above his strength is marked like any other, and its giver names the level for it', () => {
  const world = new World({ playerClass: 'mage', seed: DEFAULT_SEED, world: builtinWorld });
  world.ctx.players.get(world.playerId)?.questsDone.add('q_wolves');
  const marshal = [...world.entities.values()].find(({ templateId }) => templateId === 'marshal_redbrook');
  const seenAt = (level: number) => {
    world.setPlayerLevel(level);
    const sign = overworldMapModel(world, view, 'minimap').markers.find(({ name }) => name === marshal?.name)?.art.id;
    return [
      sign,
      marshal &&
        gossipHtml(world, marshal)
          .match(/Level \d/g)
          ?.join(),
    ];
  };
  expect([3, 4].map(seenAt)).toEqual([
    ['quest-available', 'Level 4,Level 4,Level 4,Level 4'],
    ['quest-available', undefined],
  ]);
});

test('the ball stays on the minimap, though the pitch is longer', () => {
  const pitch = pitchScene([1, 0]);
  const { centre, goals } = SOWFIELD;
  stand(pitch, pitch.me, { x: goals.west.x + 2, z: centre.z });
  lay(pitch, { x: goals.east.x - 2, z: centre.z });
  run(pitch.world, 0.1);
  const around = { center: pitch.me.pos, scale: 1.5, size: 162 };
  const ball = overworldMapModel(pitch.world, around, 'minimap').markers.find(({ label }) => label === 'ball');
  expect(ball).toMatchObject({ isPinned: true });
  expect(pixelsApart(ball as MapMarker, { mx: 81, my: 81 })).toBeLessThan(81);
});

test('the summary counts what reads alike, reads one of each kind first, and owns up to the rest', () => {
  const marker = (
    label: MapMarker['label'],
    group: MapMarker['group'],
    mx: number,
    my: number,
    name?: string,
  ): MapMarker => ({ label, group, mx, my, name, pos: { x: 0, z: 0 }, art: { id: 'own-arrow' } });
  const markers = [
    marker('you', 'live', 100, 100),
    marker('readyOre', 'gather', 100, 60),
    marker('readyOre', 'gather', 104, 50),
    ...Array.from({ length: 60 }, (_, index) => marker('partyMember', 'live', 500, 100, `P${index}`)),
  ];
  const words = new MapMarkerLabels();
  const describe = (shown: MapMarker[]) => words.describe('Vale', { view, markers: shown, questAreas: [], places: [] });
  expect(describe(markers.slice(0, 3))).toBe('Markers in Vale: You: here, near. Ore (2): north, near.');
  const foes = [marker('hostileEnemy', 'live', 100, 60, 'Guard'), marker('hostileEnemy', 'live', 100, 60, 'Mage')];
  const turned = { view, turned: true, markers: [markers[0], ...foes], questAreas: [], places: [] };
  expect(words.describe('Field', turned)).toBe('Markers in Field: You: here, near. Enemy (2): south, near.');
  const crowded = describe(markers.slice(0, 23));
  expect(crowded).toContain('P0, in your party: east, very far.');
  expect(crowded).toMatch(/Ore \(2\): north, near\. And 10 more\.$/);
  expect(describe(markers)).toMatch(/And 51 more\.$/);
  expect(words.describe('Vale')).toBe('Markers in Vale: None.');
  const deathZones = [{ mx: 100, my: 60 }];
  expect(words.describe('Rift', { view, markers: markers.slice(0, 1), questAreas: [], places: [], deathZones })).toBe(
    'Markers in Rift: You: here, near. Deadly ground: north, near.',
  );
});

test('the meaning of an object follows its rank and the run it stands in', () => {
  const object = (templateId: string) => ({ kind: 'object', templateId, riftTier: 'A' }) as const;
  const run = { exitPortalOpen: true, bountiful: true };
  expect(mapObjectSemantic(object('rift_exit'))?.art.rank).toBe('A');
  expect(mapObjectSemantic(object('rift_beacon'))?.art.rank).toBeUndefined();
  expect(mapObjectSemantic(object('delve_module_exit'))?.label).toBe('delvePassageSealed');
  expect(mapObjectSemantic(object('delve_module_exit'), run)?.label).toBe('delvePassageOpen');
  expect(mapObjectSemantic(object('delve_locked_chest'), run)?.art).toMatchObject({ locked: true, bountiful: true });
  expect(mapObjectSemantic({ ...object('rift_exit'), kind: 'mob' })).toBeNull();
  const reliquary = (phase?: 'choose' | 'playback' | 'input') =>
    mapObjectSemantic(object('delve_drowned_reliquary'), { ...run, rite: phase ? { phase } : null });
  expect([reliquary(), reliquary('choose'), reliquary('playback'), reliquary('input')]).toMatchObject([
    { label: 'delveReliquaryLocked', art: { locked: true } },
    { label: 'delveReliquaryReady', art: { bountiful: true } },
    { label: 'delveReliquaryActive', art: { state: 'active' } },
    { label: 'delveReliquaryActive', art: { state: 'active' } },
  ]);
});

test('on the plan of a rift the pointer is also told where a thing lies', () => {
  const pos = instanceOrigin('rift', 0, 0);
  const marker = (templateId: string, my: number) => {
    const semantic = mapObjectSemantic({ kind: 'object', templateId, riftTier: undefined });
    return { ...semantic, pos, mx: 100, my } as MapMarker;
  };
  const you: MapMarker = { label: 'you', group: 'live', art: { id: 'own-arrow' }, pos, mx: 100, my: 300 };
  const guard: MapMarker = { label: 'hostileEnemy', group: 'live', art: { id: 'enemy-hostile' }, pos, mx: 101, my: 20 };
  const model = {
    view,
    markers: [marker('rift_descent', 260), guard, you, marker('rift_treasure', 26)],
    questAreas: [],
  };
  const said = model.markers.map((each) => mapTooltipAt(testWorld(), { ...model, places: [] }, each, MOUSE_REACH));
  expect(said.map((html) => html.replace(/<[^>]+>/g, ''))).toEqual([
    'Way down: north, near.',
    // A guard doesn't hide it.
    'Treasure: north, very far.',
    'You',
    'Treasure: north, very far.',
  ]);
});

test('a land of its own has none of the entrances that the classic one has', () => {
  const { markers } = overworldMapModel(testWorld(), view, 'map');
  expect(markers.filter(({ group }) => group === 'navigation')).toEqual([]);
});
