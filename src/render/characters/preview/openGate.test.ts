import { expect, test } from 'vitest';
import { PreviewOpenGate } from './openGate';

test('a slow warm-up is escaped once, and still spares the next opening its wait', () => {
  const gate = new PreviewOpenGate(1500);
  gate.arm('mage', 0);
  const token = gate.beginWarm() ?? -1;
  expect([gate.takeEscape(1499), gate.takeEscape(1600), gate.takeEscape(1700)]).toEqual([null, 1600, null]);
  expect(gate.finishWarm(token, 'mage')).toBe(true);
  expect([gate.arm('mage', 2000), gate.arm('rogue', 2000)]).toEqual([false, true]);
});

test('a warm-up that was cancelled reveals nothing', () => {
  const gate = new PreviewOpenGate();
  gate.arm('mage', 0);
  const token = gate.beginWarm() ?? -1;
  gate.cancel();
  expect([gate.finishWarm(token, 'mage'), gate.linkedSig]).toEqual([false, null]);
});
