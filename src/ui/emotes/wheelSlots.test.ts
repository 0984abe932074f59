// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest';
import { EMOTE_IDS } from '../../game/content/shared/emotes';
import { choiceAt, loadEmoteWheelSlots, saveEmoteWheelSlots } from './wheelSlots';

beforeEach(() => localStorage.clear());

it.each([
  ['{rubbish', EMOTE_IDS.slice(0, 8)],
  ['["sneeze",4]', EMOTE_IDS.slice(0, 8)],
  ['["cry","cry","bow"]', ['cry', 'bow', 'question']],
  ['["wave","bow","cry"]', ['wave', 'bow', 'question', 'cry']],
  ['["question","cry"]', ['question', 'cry']],
])('loads the wheel from %s', (stored, slots) => {
  localStorage.setItem('qel_emote_wheel', stored);
  expect(loadEmoteWheelSlots()).toEqual(slots);
});

it('doesn’t bring back a "question" that was taken off', () => {
  saveEmoteWheelSlots(['wave', 'bow', 'cheer']);
  expect(loadEmoteWheelSlots()).toEqual(['wave', 'bow', 'cheer']);
});

it.each([
  [0, 40, 'edit'],
  [0, 50, null],
  [-20, -120, 'wave'],
  [120, 30, 'bow'],
  [0, 170, 'question'],
  [-120, 0, 'cheer'],
  [0, 180, null],
])('takes the point %i, %i for %s', (dx, dy, choice) => {
  expect(choiceAt(EMOTE_IDS.slice(0, 4), dx, dy, 300)).toBe(choice);
});
