// Two circles that stay: the rune that a mage stands in, and the blizzard that he calls down.
import { Vector3 } from 'three';
import { SCHOOL_COLORS } from '../../../../game/content/shared/colors';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import { drawCloud, drawGusts } from '../../ground/winds';
import { daylight } from '../../ground/zoneStage';
import { lives } from '../../pools/slots';
import { PALETTES } from '../../visuals/palettes';
import { BALL } from '../base/forms';
import { light } from '../base/paints';
import { Place } from '../base/place';
import { type PulsingArea, PulsingAreas } from '../base/pulsingAreas';
import type { ShowStage } from '../base/showStage';
import type { Show } from '../show';
import { Snowfall } from './snowfall';

const FADE_SECONDS = 0.6;
const MOTES = { count: 6, turnRate: 0.7 };
const MOTE = light(SCHOOL_COLORS.arcane, 1.9);

const SNOW_CLOUD = 0xb4c8dc;
const DRIFT = 0xcfe4ff;

const point = new Vector3();
const place = new Place();

/**
 * Stays at 1 until the last 0.6 seconds and then falls evenly to 0: an area of life 10 at age 9.7
 * gets 0.3 / 0.6 = 0.5.
 */
const fadeOf = ({ age, life }: PulsingArea): number => Math.min(1, (life - age) / FADE_SECONDS);

/**
 * Holds what both circles share: cues keep an area going, a death or the area's end closes it by
 * its source, and draw hands each living slot to drawArea. A cue for which keep gives undefined is
 * answered with false.
 */
function pulsingShow(stage: ShowStage, abilityId: string, drawArea: (area: PulsingArea) => void): Show {
  const areas = new PulsingAreas(stage, abilityId);
  return {
    groundCues: { [abilityId]: (cue) => areas.keep(cue) !== undefined },
    onDeath: (id) => areas.endOf(id),
    onAreaEnd({ ability, sourceId = -1 }) {
      if (ability === abilityId) areas.endOf(sourceId);
    },
    draw(dt) {
      for (const area of areas.slots.all) if (lives(area, dt)) drawArea(area);
    },
    clear: () => areas.slots.clear(),
  };
}

export function runeOfPower(stage: ShowStage): Show {
  const { color } = PALETTES.arcane;
  return pulsingShow(stage, 'rune_of_power', (area) => {
    const { at, radius } = area;
    const alpha = fadeOf(area) * (0.85 + 0.15 * Math.sin(2.4 * stage.clock));
    stage.ground.brush('runeCircle', color, 1.6, 0.85 * alpha, 0, 0.06 / radius).drape(at, radius);
    // The tier stands in the loop's condition, so at tier 2 no mote is drawn and only the circle
    // is left.
    for (let k = 0; k < MOTES.count && area.tier < 2; k++) {
      const angle = (FULL_TURN * k) / MOTES.count + MOTES.turnRate * stage.clock;
      // The lift goes onto the vector that onGround returns, while the next lines read point. This
      // works because both are the same vector.
      stage.onGround(point, at.x + 0.8 * radius * Math.cos(angle), at.z + 0.8 * radius * Math.sin(angle), at.y).y +=
        0.7;
      stage.solids.put(BALL, place.at(point).scale(0.12), MOTE, 0.85 * alpha);
      stage.sprite('glowSoft', point, color, 0.9, alpha);
    }
  });
}

export function blizzard(stage: ShowStage): Show {
  /** One for each of the few slots. */
  const snows = new Map<PulsingArea, Snowfall>();
  return pulsingShow(stage, 'blizzard', (area) => {
    const { at, radius, tier, age } = area;
    const { clock } = stage;
    const alpha = 0.8 * (0.92 + 0.08 * Math.sin(2.4 * clock));
    stage.ground.brush('rime', 0x8fdcff, 1.5, alpha, 0.82).drape(at, radius, 0.15 * clock);
    if (tier === 2) return;
    // Opens over the first half second and closes with fadeOf. At age 0.25 it is 0.5, if the end
    // is not near.
    const shown = fadeOf(area) * Math.min(1, 2 * age);
    const { fx } = stage;
    const cloth = fx.cloths.lay(at.x, at.z, radius);
    cloth.draw(fx.ground.brush('mist', DRIFT, 0.4 + 0.9 * daylight(), 0.75 * shown, 0.05 * clock));
    // Clouds are for tier 0 alone; tier 1 still gets mist, gusts and snow.
    if (tier === 0) drawCloud(fx, cloth, SNOW_CLOUD, 1.3 * daylight(), 0.8 * shown, Math.min(1, 0.4 + 2 * age));
    drawGusts(fx, cloth, DRIFT, shown);
    // Made when a slot is first drawn below tier 2, then kept under the slot object, so a later
    // blizzard in that slot takes over the same Snowfall.
    const snow = snows.get(area) ?? new Snowfall(stage);
    snows.set(area, snow);
    snow.draw(area, 0.9 * fadeOf(area) * Math.min(1, 4 * age));
  });
}
