// Two circles that stay: the rune that a mage stands in, and the blizzard that he calls down.
import { Vector3 } from 'three';
import { SCHOOL_COLORS } from '../../../../game/content/shared/colors';
import { FULL_TURN } from '../../../../game/content/shared/numbers';
import { lives } from '../../pools/slots';
import { PALETTES } from '../../visuals/palettes';
import { BALL } from '../base/forms';
import { light } from '../base/paints';
import { Place } from '../base/place';
import { type PulsingArea, PulsingAreas } from '../base/pulsingAreas';
import type { ShowStage } from '../base/showStage';
import { hash } from '../base/timing';
import type { Show } from '../show';

const FADE_SECONDS = 0.6;
const MOTES = { count: 6, turnRate: 0.7 };
/** Yards, and yards a second. */
const SNOW = { flakes: 300, height: 7, speed: 6.5, slant: 0.22 };
const MOTE = light(SCHOOL_COLORS.arcane, 1.9);

const point = new Vector3();
const FALLING = new Vector3(SNOW.slant, -1, 0);
const place = new Place();

const fadeOf = ({ age, life }: PulsingArea): number => Math.min(1, (life - age) / FADE_SECONDS);

function pulsingShow(stage: ShowStage, abilityId: string, drawArea: (area: PulsingArea) => void): Show {
  const areas = new PulsingAreas(stage, abilityId);
  return {
    groundCues: { [abilityId]: (cue) => areas.keep(cue) !== undefined },
    onDeath: (id) => areas.endOf(id),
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
    for (let k = 0; k < MOTES.count && area.tier < 2; k++) {
      const angle = (FULL_TURN * k) / MOTES.count + MOTES.turnRate * stage.clock;
      stage.onGround(point, at.x + 0.8 * radius * Math.cos(angle), at.z + 0.8 * radius * Math.sin(angle), at.y).y +=
        0.7;
      stage.solids.put(BALL, place.at(point).scale(0.12), MOTE, 0.85 * alpha);
      stage.sprite('glowSoft', point, color, 0.9, alpha);
    }
  });
}

export function blizzard(stage: ShowStage): Show {
  return pulsingShow(stage, 'blizzard', (area) => {
    const { at, radius, tier, age } = area;
    const { clock, sprites } = stage;
    const alpha = 0.8 * (0.92 + 0.08 * Math.sin(2.4 * clock));
    stage.ground.brush('rime', 0x8fdcff, 1.5, alpha, 0.82).drape(at, radius, 0.15 * clock);
    if (tier === 2) return;
    stage.ground.brush('glow', 0xbfe6ff, 1.4, 0.25 * fadeOf(area) * Math.min(1, age)).drape(at, radius);
    const flakes = stage.fx.emitter.scaledCount(SNOW.flakes / (1 + tier));
    for (let k = 0; k < flakes; k++) {
      const hail = k % 4 === 0;
      // Each time round a flake comes down somewhere else.
      const falls = hash(k) + (clock * SNOW.speed * (hail ? 2 : 1)) / SNOW.height;
      const seed = k + 0.37 * (Math.floor(falls) % 64);
      const out = radius * Math.sqrt(hash(seed + 0.1));
      const angle = FULL_TURN * hash(seed + 0.2);
      const height = SNOW.height * (1 - (falls % 1));
      const { x, y, z } = stage.onGround(point, at.x + out * Math.cos(angle), at.z + out * Math.sin(angle), at.y);
      const seen = 0.9 * fadeOf(area) * Math.min(1, SNOW.height - height, 4 * age);
      if (hail) sprites.push(x - SNOW.slant * height, y + height, z, 0x4aa8ff, 1.2, 'shard', seen, 1.6, 0, FALLING);
      else sprites.push(x - SNOW.slant * height, y + height, z, 0xcceeff, 0.55, 'snowflake', seen, 1.5, k + clock);
    }
  });
}
