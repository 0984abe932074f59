// @vitest-environment happy-dom
// A pad on the real page, over a mage's world.
import { expect, it, vi } from 'vitest';
import { BUTTON_COUNT } from '../../game/input/gamepad/padButtons';
import type { InputManager } from '../../game/input/inputManager';
import { translate } from '../../game/language/translate';
import { Sparring } from '../../game/sim/classes/testSparring';
import { wholeHud } from '../hud/testWholeHud';
import { buildPadLayer } from './padLayer';

vi.mock('../../icons/images', async (real) =>
  Object.fromEntries(Object.keys(await real()).map((name) => [name, () => ''])),
);
vi.mock('../../icons/warming', () => ({ warmIcon: () => null }));

it('tells of the buttons of the pad in hand, and of keys again when it is put away', async () => {
  const buttons = Array.from({ length: BUTTON_COUNT }, () => ({ pressed: false, value: 0 }));
  const pad = { id: 'DualSense', index: 0, connected: true, axes: [0, 0, 0, 0], buttons };
  Object.assign(navigator, { getGamepads: () => [pad] });
  const hud = await wholeHud(new Sparring('mage', { roll: null }).world);
  const { bindings } = hud;
  const told = () => [
    ...['interact', 'slot0', 'slot1'].map((id) => bindings.primaryLabel(id)),
    translate('itemUi.tooltip.clickBuy'),
  ];
  const keys = told();

  const input = { setGamepadMove() {}, setGamepadLookActive() {} } as unknown as InputManager;
  const layer = buildPadLayer(hud, input, {
    settings: () => hud.settings.values,
    act: () => {},
    autoTarget: () => {},
  });
  expect(told()).toEqual(['✕', '□', 'L2 + →', '✕ buys it.']);
  layer.setEnabled(false);
  expect(told()).toEqual(keys);
});
