import { beforeEach, describe, expect, test, vi } from 'vitest';
import { abilityImpact } from './abilityLayers';
import { AudioEngine } from './audioEngine';
import { createAudioUnlock } from './audioUnlock';
import { stepMountEngineSound } from './mountEngines';
import { MOST_VOICES } from './oneShots';
import { SoundEffects } from './soundEffects';
import { installTestAudio } from './testAudio';

let audio: ReturnType<typeof installTestAudio>;
let engine: AudioEngine;

async function loaded(): Promise<void> {
  for (let turn = 0; turn < 20; turn++) await new Promise(setImmediate);
}
const heard = () => audio.started.map(({ buffer }) => buffer?.url?.replace(/.*\/|\..*/g, ''));
const running = () => [...(engine.graph?.loops.running.keys() ?? [])].sort();

beforeEach(async () => {
  audio = installTestAudio();
  engine = new AudioEngine();
  engine.init();
  await loaded();
});

describe('one-shots', () => {
  test('are held back by distance, cooldown and the cap on voices', () => {
    const hit = (x: number, options = {}) => engine.playAt('impact_flesh', x, 0, 0, options);
    expect([hit(47), hit(45), hit(0), hit(0, { cooldown: 0 })]).toEqual([false, true, false, true]);
    expect(engine.playAt('foot_grass', 0, 0, 0, { cooldownKey: 'impact_flesh' })).toBe(false);
    for (let i = 0; i < 40; i++) hit(0, { cooldown: 0 });
    expect(audio.started).toHaveLength(MOST_VOICES);
    audio.started[0].onended?.();
    expect(hit(0, { cooldown: 0 })).toBe(true);
  });

  test.each([
    [0.1, ['scorch']],
    [0.13, []],
  ])('that load in %f s are played once, or not at all', async (seconds, expected) => {
    expect([engine.playAt('scorch', 0, 0, 0), engine.playAt('scorch', 0, 0, 0, { cooldown: 0 })]).toEqual([
      false,
      false,
    ]);
    audio.clock.now += seconds;
    await loaded();
    expect(heard()).toEqual(expected);
  });

  test('seldom repeat a take, and never ask again for one that failed', async () => {
    audio.missing.add('/audio/sfx/combat_block_2.mp3');
    engine.preload('combat_block');
    await loaded();
    audio.fetch.mockClear();
    for (let i = 0; i < 300; i++) {
      engine.playUi('combat_block');
      audio.started[i].onended?.();
    }
    engine.playUi('no_such_clip');
    await loaded();
    const takes = heard();
    expect(new Set(takes)).toEqual(new Set(['combat_block_1', 'combat_block_3']));
    expect(takes.filter((take, i) => take === takes[i - 1]).length).toBeLessThan(105);
    expect(audio.fetch).not.toHaveBeenCalled();
  });

  test('are not made up for when a loudspeaker comes back', () => {
    const ctx = engine.graph?.ctx ?? {};
    engine.playUi('impact_flesh');
    audio.clock.now = 5;
    Object.assign(ctx, { state: 'suspended' });
    engine.playUi('impact_flesh');
    Object.assign(ctx, { state: 'running' });
    engine.playUi('impact_flesh');
    expect(audio.started).toHaveLength(2);
  });

  test('end with their release', () => {
    engine.playAt('impact_flesh', 0, 0, 0, { attack: 0.02, release: 0.65 });
    expect(audio.started[0].stop.mock.calls[0][0]).toBeCloseTo(0.7);
  });
});

describe('loops', () => {
  test('that are ended or changed while they load never start', async () => {
    engine.loop('a', 'cast_fire', 1);
    engine.unloop('a');
    engine.loop('b', 'cast_holy', 1);
    engine.loop('b', 'cast_frost', 1);
    engine.loop('b', 'cast_frost', 0.4);
    await loaded();
    engine.loop('b', 'cast_frost', 0.4);
    expect(heard()).toEqual(['cast_frost']);
    expect(audio.started[0].next?.gain.setTargetAtTime.mock.calls).toEqual([[0.2, 0, 0.25]]);
    engine.loop('b', 'cast_fire', 1);
    expect(audio.started[0].stop).toHaveBeenCalled();
  });

  test('of the land follow biome, weather and range', async () => {
    const at = { x: 40, y: 0, z: 0 };
    const points = [
      { id: 'fire', kind: 'campfire', ...at },
      { id: 'forge', kind: 'forge', ...at },
      { id: 'portal', kind: 'rift_portal', ...at },
    ] as const;
    engine.graph?.store.buffers.set('rift_portal_drone', {} as AudioBuffer);
    // It is computed only once the click that began the sound has been answered.
    await vi.waitFor(() => expect(engine.isBuffered('amb_crowd')).toBe(true));
    engine.ambience('gale', false, 'rain', false, 0, points);
    await loaded();
    expect(running()).toEqual(['amb_birds', 'amb_rain', 'amb_wind_peaks', 'fire', 'portal']);
    engine.ambience('gale', true, null, false, 0.5, []);
    await loaded();
    expect(running()).toEqual(['amb_crowd', 'amb_dungeon', 'fire']);
  });
});

test('only what no recording covers is synthesised, and not twice in a breath', () => {
  const sounds = (...[phase, palette, options]: [Parameters<AudioEngine['abilityAudio']>[0], string, object?]) => {
    audio.started.length = 0;
    engine.abilityAudio(phase, palette, 1, 0, 0, 0, options);
    return audio.started.length > 0;
  };
  expect([
    sounds('crit', 'fire'),
    sounds('windup', 'fire'),
    sounds('release', 'holy', { archetype: 'heal' }),
    sounds('release', 'fire', { abilityId: 'fireball' }),
    sounds('impact', 'nature', { abilityId: 'entangling_roots' }),
  ]).not.toContain(true);
  expect([
    sounds('windup', 'nature'),
    sounds('impact', 'frost'),
    sounds('impact', 'frost'),
    sounds('impact', 'gold'),
  ]).toEqual([true, true, false, true]);
  expect(abilityImpact('shadow', 3, false, false)).toEqual(abilityImpact('shadow', 1.5, false, false));
  expect(abilityImpact('shadow', 1, true, false).some((layer) => 'tone' in layer)).toBe(false);
});

test('a mount engine finishes its start before it stops', () => {
  let step = stepMountEngineSound(undefined, true, 0, 1);
  const story = [[step.next.state, step.action]];
  for (const [moving, now] of [
    [false, 0.5],
    [true, 1],
    [false, 2],
    [true, 3],
  ] as const) {
    step = stepMountEngineSound(step.next, moving, now, 1);
    story.push([step.next.state, step.action]);
  }
  expect(story).toEqual([
    ['starting', 'playStart'],
    ['starting', null],
    ['moving', null],
    ['stopping', 'playStop'],
    ['starting', 'playStart'],
  ]);
});

test('each switch of the interface silences only its own cues', () => {
  const playUi = vi.spyOn(engine, 'playUi');
  const cues = new SoundEffects(engine);
  const playAll = () => {
    playUi.mockClear();
    for (const cue of [cues.click, cues.coin, cues.achievement]) cue();
    cues.craftSuccess('whittling');
    return playUi.mock.calls.map(([key]) => key);
  };
  cues.interfaceEnabled = false;
  expect(playAll()).toEqual(['ui_coin', 'ui_achievement', 'ui_loot_item']);
  cues.interfaceEnabled = true;
  cues.setFeedbackEnabled(false);
  expect(playAll()).toEqual(['ui_click', 'ui_achievement']);
});

test('what a browser lets begin only with a touch waits for it, as long as it is wanted', async () => {
  const page = new EventTarget();
  const unlock = createAudioUnlock(page);
  const silent = () => {
    const sound = { state: 'suspended' as AudioContextState, paused: true, tries: 0 };
    const begin = async () => {
      sound.tries++;
      if (!isTouched) throw new DOMException('', 'NotAllowedError');
      Object.assign(sound, { state: 'running', paused: false });
    };
    return Object.assign(sound, { resume: begin, play: begin });
  };
  let isTouched = false;
  const touch = () => {
    isTouched = true;
    for (const gesture of ['keydown', 'click']) page.dispatchEvent(new Event(gesture));
    isTouched = false;
  };
  const [context, lateContext, music, voice] = Array.from({ length: 4 }, silent);
  for (let i = 0; i < 2; i++) unlock.resumeWhenAllowed(context);
  expect(context.tries).toBe(0);
  touch();
  expect(context).toMatchObject({ state: 'running', tries: 1 });

  unlock.resumeWhenAllowed(lateContext);
  unlock.play(music, () => true);
  unlock.play(voice, () => false);
  touch();
  expect([lateContext.state, music.paused, voice.paused]).toEqual(['running', false, true]);
});

test('a machine without sound stays silent', () => {
  vi.stubGlobal('AudioContext', undefined);
  const deaf = new AudioEngine();
  deaf.init();
  expect(deaf.playAt('impact_flesh', 0, 0, 0)).toBe(false);
});
