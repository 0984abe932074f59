import { afterEach, expect, test, vi } from 'vitest';
import { zoneAt } from '../content/activeWorld';
import { MusicPlayer } from './music';
import { type MusicView, musicContextFor } from './musicContext';
import { installTestAudio } from './testAudio';

afterEach(() => vi.useRealTimers());

const zone = zoneAt(0, 0);
const wolf = { kind: 'mob', dead: false, aggroTargetId: 1, templateId: 'forest_wolf' } as const;
const stadium = { sowfield: { minX: 90, maxX: 110, minZ: -10, maxZ: 10 } };

test.each<[string, Partial<MusicView>, object]>([
  ['inside the town', { playerPos: { x: zone.hub.radius + 9.9, z: 0 } }, { zone: 'town_eastbrook' }],
  ['just outside', { playerPos: { x: zone.hub.radius + 10, z: 0 } }, { zone: 'vale', musicCombat: false }],
  ['hunted', { entities: [wolf] }, { musicCombat: true }],
  [
    "beside another's fight",
    {
      entities: [
        { ...wolf, aggroTargetId: 2 },
        { ...wolf, dead: true },
      ],
    },
    { musicCombat: false },
  ],
  ['just after a blow', { lastCombatEventAt: 95 }, { musicCombat: true }],
  [
    'after a restart of the realm, whose time began anew',
    { lastCombatEventAt: 1e6, lastBossCombatEventAt: 1e6 },
    { musicCombat: false, bossEngaged: false },
  ],
  [
    'in the crypt',
    { playerPos: { x: 107_250, z: 0 }, inDungeon: true },
    { zone: 'dungeon_hollow_crypt', instanceId: 'hollow_crypt' },
  ],
  [
    'in a rift',
    { riftFloor: { themeName: 'Stormspire', instanceId: 7, floorIndex: 2 } },
    { zone: 'gale', instanceId: 'rift:7:2' },
  ],
  ['at an empty stadium', stadium, { zone: 'vale_cup', sowfieldTrack: 'waiting' }],
  ['at a match', { ...stadium, cupInfo: { spectate: { phase: 'golden' } } }, { sowfieldTrack: 'match' }],
])('the music %s', (_, view, expected) => {
  const calm = {
    entities: [],
    playerId: 1,
    playerPos: { x: 100, z: 0 },
    now: 100,
    lastCombatEventAt: 0,
    lastBossCombatEventAt: 0,
    zone,
    inDungeon: false,
  };
  expect(musicContextFor({ ...calm, ...view })).toMatchObject(expected);
});

test('the battle pieces are fetched before any fight, but after what is heard now', () => {
  vi.useFakeTimers();
  const { elements } = installTestAudio();
  const music = new MusicPlayer();
  music.init();
  music.update('vale', false);
  const [vale] = elements;
  vale.readyState = 3;
  const later = elements.length;
  vi.advanceTimersByTime(5000);
  expect(elements).toHaveLength(later);
  vale.readyState = vale.HAVE_ENOUGH_DATA;
  vi.advanceTimersByTime(1000);
  expect(elements.length).toBeGreaterThan(later);
});

test('a stream plays through its fade, then rests, and comes back when it is wanted', () => {
  vi.useFakeTimers();
  const { clock, elements } = installTestAudio();
  const music = new MusicPlayer();
  const playingAfter = (seconds: number) => {
    clock.now += seconds;
    vi.advanceTimersByTime(1000);
    return elements
      .filter(({ paused }) => !paused)
      .map(({ src }) => src.replace(/.*\/|[_.].*/g, ''))
      .sort();
  };
  music.init();
  music.update('vale', false);
  music.update('vale', true);
  expect(playingAfter(7)).toEqual(['combat', 'vale']);
  expect(playingAfter(2)).toEqual(['combat']);
  music.update('vale_cup', false);
  music.setSowfieldTrack('waiting');
  expect(playingAfter(9)).toEqual(['sowfield-match', 'sowfield-waiting']);
  music.setSowfieldTrack(null);
  music.update('vale', false);
  music.pauseForMenu();
  expect(playingAfter(9)).toEqual([]);
  music.resumeFromMenu();
  expect(playingAfter(0)).toEqual(['vale']);
  // The line was lost while it was fetched.
  const vale = elements.find(({ paused }) => !paused) ?? expect.unreachable();
  vale.error = {};
  expect([playingAfter(1), vale.error]).toEqual([['vale'], null]);
});
