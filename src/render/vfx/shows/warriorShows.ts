import { Vector3 } from 'three';
import { lives, Slots } from '../pools/slots';
import { Place } from './base/place';
import type { ShowStage } from './base/showStage';
import type { Show, Troupe } from './show';

const SKULL = { seconds: 1.5, lift: 1.05, rise: 0.45, size: 0.9 };
const point = new Vector3();
const place = new Place();

/** A red skull rises over one who throws caution away. */
function recklessnessSkull(stage: ShowStage): Show {
  const skulls = new Slots(8, () => ({ id: -1 }));
  return {
    cues: {
      // His roar is the record's.
      recklessness({ sourceId }) {
        skulls.take(SKULL.seconds).id = sourceId;
        return false;
      },
    },
    draw(dt) {
      for (const skull of skulls.all) {
        if (!lives(skull, dt) || !stage.host.anchorOf(skull.id, 1, point)) continue;
        place
          .at(point)
          .move(0, SKULL.lift + SKULL.rise * skull.age, 0)
          .face(stage.camera);
        stage.air
          .brush('skull', 0xff2a18, 1.7, Math.min(1, (1 - skull.age / skull.life) / 0.4))
          .card(place.scale(0.7 * SKULL.size));
      }
    },
    clear: () => skulls.clear(),
  };
}

const warriorShows: Troupe = (stage) => [recklessnessSkull(stage)];
export default warriorShows;
