import { abilityDefs } from '../../../game/content/abilities/abilityDefs';
import type { Aura } from '../../../game/sim/world/aura';
import { PooledAuraIcons } from '../../frames/auraIcons';
import type { HudOverlay, HudServices } from '../../hud/services';
import { byId, makeElement } from '../../kit/elements';

/** Beside his other effects: the skills that strengthen him just now. */
export class RunningSkills implements HudOverlay {
  private readonly root = makeElement('div', { id: 'kal7-running-skills' });
  private readonly icons;
  private readonly known = new Map<string, Aura>();
  private readonly shown: Aura[] = [];

  constructor(private readonly hud: HudServices) {
    byId('aura-bars').prepend(this.root);
    this.icons = new PooledAuraIcons(hud, this.root, 'buffs');
  }

  everyTenth(): void {
    this.shown.length = 0;
    for (const [id, remaining] of this.hud.world().kal7RunningSkills()) {
      const aura = this.asAura(id);
      aura.remaining = remaining;
      this.shown.push(aura);
    }
    this.icons.paint(this.shown);
  }

  private asAura(id: string): Aura {
    const known = this.known.get(id);
    if (known) return known;
    const { name, school } = abilityDefs[id];
    const sourceId = this.hud.world().playerId;
    // It can't be taken off, as an aura can.
    const aura: Aura = {
      id,
      name,
      kind: 'tally',
      remaining: 0,
      duration: 0,
      value: 0,
      sourceId,
      school,
      undispellable: true,
    };
    this.known.set(id, aura);
    return aura;
  }
}
