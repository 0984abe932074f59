import type { WorldEvent } from '../../../game/sim/world/worldEvent';
import type { HudServices } from '../../hud/services';
import { battlegroundScoreModel } from './fieldModels';
import { BattlegroundKillFeed } from './killFeed';
import { BattlegroundOfferPopup } from './offerPopup';
import { BattlegroundScoreboard } from './scoreboard';

const layer = () => document.getElementById('ui');

/** The offer, the score, and who felled whom. */
export class BattlegroundHud {
  private readonly offer: BattlegroundOfferPopup;
  private readonly board: BattlegroundScoreboard;
  private readonly feed = new BattlegroundKillFeed(layer);

  constructor(private readonly hud: HudServices) {
    this.offer = new BattlegroundOfferPopup(hud);
    this.board = new BattlegroundScoreboard(layer, hud.writer);
    // Whoever joins last is asked at once, while this is still being fetched.
    if (hud.world().bgInfo?.proposal) this.offer.show();
  }

  update(): void {
    const world = this.hud.world();
    this.offer.render();
    const view = battlegroundScoreModel(world.bgInfo, world.playerId);
    this.board.update(view);
    if (view.active) this.feed.update(world.time);
    else this.feed.clear();
  }

  onEvent(event: WorldEvent): void {
    if (event.type === 'bgProposed') this.offer.show();
    if (event.type === 'bgKill') this.feed.push(event, this.hud.world().time);
  }

  relocalize(): void {
    this.offer.relocalize();
    this.board.relocalize();
    this.feed.relocalize();
  }
}
