// All that lies over the picture during a match, and in the stands. Fetched with the first queue or match.

import { zoneContaining } from '../../game/content/activeWorld';
import { SOWFIELD } from '../../game/content/contests/sowfield';
import { CUP_SHOT } from '../../game/content/contests/vcup';
import type { ValeCupInfo } from '../../game/sim/world/views';
import type { HudServices } from '../hud/services';
import { byId, makeElement } from '../kit/elements';
import { valeCupBriefingModel, valeCupIndicatorModel, valeCupMatchModel, valeCupSpectatorModel } from './cupModels';
import { ShootPowerMeter } from './shootPowerMeter';
import { ValeCupBets } from './valeCupBets';
import { ValeCupBriefing } from './valeCupBriefing';
import { ValeCupIndicator } from './valeCupIndicator';
import { ValeCupMatchHud } from './valeCupMatchHud';
import './cup.css';

const homeZone = zoneContaining(SOWFIELD.centre.x, SOWFIELD.centre.z);

export class CupOverlays {
  private readonly briefing;
  private readonly bets;
  private readonly board;
  private readonly power;
  private readonly indicator;
  private readonly chip = makeElement('button', { type: 'button', id: 'vcup-indicator', class: 'minimap-badge' });

  constructor(private readonly hud: HudServices) {
    const deps = { writers: hud.writer, layer: () => document.getElementById('ui') };
    this.briefing = new ValeCupBriefing({ ...deps, onReady: () => hud.world().vcupReady() });
    this.bets = new ValeCupBets({ ...deps, onBet: (side, copper) => hud.world().vcupBet(side, copper) });
    this.board = new ValeCupMatchHud(deps);
    this.power = new ShootPowerMeter({ ...deps, rootId: 'vcup-shoot-power', band: CUP_SHOT.ideal });
    this.indicator = new ValeCupIndicator({
      writers: hud.writer,
      root: () => this.chip,
      open: () => hud.withWindow('valecup', (window) => !window.isOpen && window.open()),
    });
  }

  update(info: ValeCupInfo | null): void {
    const { x, z } = this.hud.world().player.pos;
    this.briefing.update(valeCupBriefingModel(info));
    this.bets.update(valeCupSpectatorModel(info));
    this.board.update(valeCupMatchModel(info));
    // Thumbs have no room for the trackers.
    const stack = byId(this.hud.isMobileLayout() ? 'minimap-badges' : 'right-tracker-stack');
    if (this.chip.parentElement !== stack) stack.prepend(this.chip);
    // In the stands the board shows the same.
    const showsLive = info?.spectate === null && zoneContaining(x, z) === homeZone;
    this.indicator.update(valeCupIndicatorModel(info, showsLive));
  }

  charge(frac: number | null): void {
    const { ideal, over } = CUP_SHOT;
    this.power.update({
      visible: frac !== null,
      frac: frac ?? 0,
      over: (frac ?? 0) >= over,
      ideal: frac !== null && frac >= ideal.min && frac <= ideal.max,
    });
  }

  relocalize(): void {
    for (const part of [this.briefing, this.bets, this.board, this.power, this.indicator]) part.relocalize();
  }
}
