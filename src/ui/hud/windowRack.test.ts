// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest';
import type { WorldEvent } from '../../game/sim/world/worldEvent';
import type { HudServices, HudWindow } from './services';
import { WindowRack } from './windowRack';

class Ledger implements HudWindow {
  isOpen = false;
  readonly heard: string[] = [];
  constructor(
    _: HudServices,
    readonly root: HTMLElement,
  ) {}
  toggle(): void {
    this.isOpen = !this.isOpen;
  }
  close(): void {}
  onEvent(event: WorldEvent): void {
    this.heard.push(event.type);
  }
}

function rackWithLedger(load = vi.fn(async () => Ledger)) {
  const host = { hud: {} as HudServices, parent: document.createElement('div'), onLoadFailure: vi.fn() };
  return { rack: new WindowRack({ ledger: { id: 'ledger', opensOn: ['loot'], load } }, host), load, ...host };
}

it.each([1, 2, 3])('is built once, and open or not as %i presses during its loading say', async (presses) => {
  const { rack, parent } = rackWithLedger();
  for (let press = 0; press < presses; press++) rack.toggle('ledger');
  expect((await rack.get('ledger')).isOpen).toBe(presses % 2 === 1);
  expect(parent.querySelectorAll('#ledger.window')).toHaveLength(1);
});

it('hands a window the event that called for it and those that followed, each once', async () => {
  const { rack, load } = rackWithLedger();
  const send = (...types: string[]) => types.map((type) => rack.handEvent({ type } as WorldEvent));
  send('damage');
  expect(load).not.toHaveBeenCalled();
  send('loot', 'death', 'loot');
  const ledger = await rack.get('ledger');
  send('loot');
  expect(ledger.heard).toEqual(['loot', 'death', 'loot', 'loot']);
});

it('reports a failed fetch once, and tries again at the next press', async () => {
  const { rack, onLoadFailure } = rackWithLedger(vi.fn(async () => Ledger).mockRejectedValueOnce(new Error('offline')));
  rack.toggle('ledger');
  await expect(rack.get('ledger')).rejects.toThrow('offline');
  rack.toggle('ledger');
  expect((await rack.get('ledger')).isOpen).toBe(true);
  expect(onLoadFailure).toHaveBeenCalledOnce();
});
