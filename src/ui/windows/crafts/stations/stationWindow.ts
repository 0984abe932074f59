import '../../../../game/language/en/craftWindows';
import type { Id } from '../../../../game/content/shared/constants';
import { distXZ } from '../../../../game/content/shared/geometry';
import { textHtml } from '../../../../game/language/format';
import type { Entity } from '../../../../game/sim/world/entity';
import { moneyHtml } from '../../../hud/moneyHtml';
import { CraftsWindow } from '../craftsWindow';

const WALKED_AWAY = 10; // yards

export function feeHtml(copper: number, affordable: boolean): string {
  const price = copper > 0 ? moneyHtml(copper) : textHtml('hudChrome.training.free');
  return `<span class="${affordable ? 'vi-price-chip' : 'vi-price unaffordable'}">${price}</span>`;
}

/** A service of a station's master, open for as long as the player stands with him. */
export abstract class StationWindow extends CraftsWindow {
  private npcId: Id | null = null;

  protected abstract paintFor(master: Entity): void;

  open(npcId: Id): void {
    this.npcId = npcId;
    this.present();
  }

  override refreshIfChanged(): void {
    const { player } = this.hud.world();
    const master = this.master();
    if (player.dead || (master && distXZ(master.pos, player.pos) > WALKED_AWAY)) this.close();
    else super.refreshIfChanged();
  }

  protected paint(): void {
    const master = this.master();
    if (master) this.paintFor(master);
  }

  protected purseHtml(): string {
    return `<div class="crafts-purse">${moneyHtml(this.hud.world().copper)}</div>`;
  }

  private master(): Entity | undefined {
    return this.hud.world().entities.get(this.npcId ?? -1);
  }
}
