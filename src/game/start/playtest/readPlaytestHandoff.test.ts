import { beforeEach, expect, it, vi } from 'vitest';
import { normalizeMapDocument } from '../../../editor/document/normalizeMapDocument';
import { defaultPlayerStart, mapDocumentToWorldContent } from '../../../editor/document/worldContent';
import { editorWorldTemplate } from '../../content/kal7/arc/editorWorldTemplate';
import { PLAYTEST_KEY } from './playtestRecord';
import { readPlaytestHandoff } from './readPlaytestHandoff';

const template = editorWorldTemplate();
const store = new Map<string, string>();
vi.stubGlobal('sessionStorage', {
  getItem: (key: string) => store.get(key) ?? null,
  removeItem: (key: string) => store.delete(key),
});
beforeEach(() => store.clear());

/** As the editor leaves it, of a new map. */
function handoff(change: object = {}, content: object = {}) {
  const { zones, camps, npcs, groundObjects: objects, roads } = template;
  const map = normalizeMapDocument(JSON.stringify({ content: { zones, camps, npcs, objects, roads } }));
  if (!map) throw new Error('No map');
  const world = {
    ...mapDocumentToWorldContent(map),
    kal7ArcMapProjections: template.kal7ArcMapProjections,
    ...content,
  };
  return {
    content: world,
    seed: 20061,
    playerClass: 'warrior',
    playerName: 'Ada',
    gameProfile: 'kal7-gameplay-port',
    ...change,
  };
}

function read(record: unknown) {
  store.set(PLAYTEST_KEY, typeof record === 'string' ? record : JSON.stringify(record));
  const answer = readPlaytestHandoff();
  // Whatever came of it, nothing begins a second time.
  expect(store.has(PLAYTEST_KEY)).toBe(false);
  return answer;
}

it('gives the world that the editor began with for a map without an edit', () => {
  const { content, ...hero } = read(handoff()) ?? {};
  expect(hero).toEqual({ seed: 20061, playerClass: 'warrior', playerName: 'Ada', gameProfile: 'kal7-gameplay-port' });
  expect(JSON.parse(JSON.stringify(content))).toEqual(
    JSON.parse(JSON.stringify({ ...template, placements: [], playerStart: defaultPlayerStart })),
  );
  expect(readPlaytestHandoff()).toBeNull();
});

it('lays the map’s own things behind those of the world below', () => {
  const stamp = { x: 1, z: 2, radius: 3, delta: 4, falloff: 'smooth' };
  const own = { terrainEdits: [stamp], waterLevel: 0, blockers: [{ x1: 0, z1: 0, x2: 9, z2: 0 }], npcs: undefined };
  const content = read(handoff({}, own))?.content;
  expect(content?.terrainEdits).toEqual([...template.terrainEdits, stamp]);
  expect(content?.blockers).toHaveLength(template.blockers.length + 1);
  expect([content?.waterLevel, content?.npcs]).toEqual([0, undefined]);
});

it('lets spirits wake where the author has put a graveyard', () => {
  const [zone, next] = template.zones;
  const moved = { ...zone, graveyard: { x: 80, z: -90 } };
  const { graveyards } = read(handoff({}, { zones: [moved, next] }))?.content.services ?? {};
  expect(graveyards?.slice(template.services.graveyards.length)).toMatchObject([{ x: 80, z: -90, name: zone.name }]);
});

it('makes do with what it gets, or starts nothing', () => {
  expect(read(handoff({ playerName: '   ', seed: '7', playerClass: 'constructor' }))).toMatchObject({
    playerName: 'Mapmaker',
    seed: 20061,
    playerClass: 'warrior',
  });
  expect(read(handoff({ playerName: 'x'.repeat(30) }))?.playerName).toHaveLength(24);
  const [zone] = template.zones;
  const none = ['{', 'null', '7', handoff({ gameProfile: 'qel-classic' }), handoff({ content: null })];
  for (const record of [...none, handoff({}, { zones: [] }), handoff({}, { zones: [{ ...zone, lakes: 4 }] })])
    expect(read(record)).toBeNull();
});
