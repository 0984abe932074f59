// The place that a warlock can return to: a sigil, a rune over it, a column of light, shards and wisps.
import { Vector3 } from 'three';
import { clamp01, FULL_TURN, mod } from '../../../../game/content/shared/numbers';
import { Slots } from '../../pools/slots';
import { COLUMN, GEM } from '../base/forms';
import { haze, matter } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import { ease } from '../base/timing';
import type { Show } from '../show';

// Seconds.
const PLACING = 0.7;
const RECALLING = 0.5;
const RADIUS = 1.9; // yards
const SHARDS = 5;
const WISPS = 8;
const VEIL = haze(0x8a2cff, 1.8);
const OBSIDIAN = matter(0x3a1466, 0x7420e8, 0.6, 1);

const STILL = {
  opacity: 1,
  scale: 1,
  groundRotation: 0,
  runeRotation: 0,
  columnScale: 1,
  columnOpacity: 0.16,
  shardLift: 0.55,
  wispRise: 0.5,
  wispSpin: 0,
  pulse: 0,
};
const pose = { ...STILL };
const point = new Vector3();
const [root, part] = places(2);

function stand(time: number): void {
  const wave = Math.sin(2.35 * time);
  pose.opacity = 0.9 + 0.08 * wave;
  pose.scale = 1 + 0.025 * wave;
  pose.groundRotation = 0.12 * time;
  pose.runeRotation = -0.2 * time;
  pose.columnScale = 0.92 + 0.08 * wave;
  pose.columnOpacity = 0.15 + 0.035 * wave;
  pose.shardLift = 0.55 + 0.08 * wave;
  pose.wispRise = mod(0.18 * time, 1);
  pose.wispSpin = 0.34 * time;
  pose.pulse = wave;
}

/** It overshoots a little, and unwinds into its standing spin. */
function place(share: number, time: number): void {
  const grown = 1 - (1 - share) ** 4;
  pose.pulse = Math.sin(Math.PI * share);
  pose.opacity = clamp01(share / 0.28);
  pose.scale = 0.18 + 0.82 * grown + 0.1 * pose.pulse;
  pose.groundRotation = 0.12 * time - 0.7 * (1 - share);
  pose.runeRotation = -0.2 * time + 1.4 * (1 - share);
  pose.columnScale = 0.22 + 1.25 * Math.sin(0.82 * Math.PI * share);
  pose.columnOpacity = 0.34 * pose.pulse + 0.14 * share;
  pose.shardLift = 0.72 * grown;
  pose.wispRise = share;
  pose.wispSpin = 0.48 * time;
}

/** The circle shrinks and whirls while the column flares and the shards fly off. */
function recall(share: number, time: number): void {
  const whirl = Math.PI * share * share;
  pose.opacity = 1 - ease(share);
  pose.scale = 1 - 0.88 * share * share;
  pose.groundRotation = 0.12 * time + 1.5 * whirl;
  pose.runeRotation = -0.2 * time - 3 * whirl;
  pose.columnScale = 1 + 2.1 * share;
  pose.columnOpacity = 0.46 * (1 - share);
  pose.shardLift = 0.55 + 1.75 * share;
  pose.wispRise = share;
  pose.wispSpin = 0.8 * time + 2 * whirl;
  pose.pulse = 1 - share;
}

export function umbralAnchor(stage: ShowStage): Show {
  const { solids, air, ground } = stage;
  const anchors = new Slots(12, () => ({ at: new Vector3(), ownerId: -1, held: false }));

  function drawAnchor(at: Vector3): void {
    const { opacity, scale, columnScale, shardLift } = stage.still ? Object.assign(pose, STILL) : pose;
    ground
      .brush('anchor', 0xffffff, 1.6, opacity, pose.pulse, stage.clock % 600)
      .underfoot(at, RADIUS * scale, pose.groundRotation);
    root.at(at).scale(scale);
    air.brush('echoRunes', 0xc9a0ff, 1.7, 0.9 * opacity).card(
      part
        .within(root)
        .move(0, 0.45, 0)
        .turnY(pose.runeRotation)
        .turnX(Math.PI / 2)
        .scale(0.95),
    );
    solids.put(COLUMN, part.within(root).scale(0.7, 3.2 * columnScale, 0.7), VEIL, 1.6 * pose.columnOpacity);
    for (let k = 0; k < SHARDS; k++) {
      part.within(root).orbit((FULL_TURN * k) / SHARDS + pose.runeRotation, 1.15, 0.25 + shardLift + 0.15 * (k % 2));
      solids.put(GEM, part.turnZ(0.2).scale(0.11, 0.3, 0.11).scale(opacity), OBSIDIAN);
    }
    for (let k = 0; k < WISPS; k++) {
      const rise = (pose.wispRise + k / WISPS) % 1;
      part.within(root).orbit(2.4 * k + pose.wispSpin, 0.75 - 0.4 * rise, 2.4 * rise);
      stage.sprite(
        'magicWisp',
        part.point(point),
        k % 2 ? 0x59ff9a : 0xb066ff,
        0.35,
        opacity * Math.sin(Math.PI * rise),
        k,
      );
    }
  }

  return {
    auras: {
      warlock_anchor({ id }, { value: x, value2: y = 0, value3: z = 0, duration, remaining }) {
        let anchor: (typeof anchors.all)[number] | undefined;
        for (const it of anchors.all) if (it.active && it.life === Infinity && it.ownerId === id) anchor = it;
        // Held ones would push each other out in every frame, so only the player's own may.
        const own = stage.concernsPlayer(id);
        if (!anchor && !own && anchors.peek().active) return true;
        // One who comes late finds it standing.
        anchor ??= anchors.take(Infinity, remaining - duration, own);
        anchor.at.set(x, y, z);
        anchor.ownerId = id;
        anchor.held = true;
        return true;
      },
    },
    draw(dt) {
      for (const anchor of anchors.all) {
        if (!anchor.active) continue;
        anchor.age += dt;
        if (!anchor.held && anchor.life === Infinity) anchor.life = anchor.age + (stage.still ? 0 : RECALLING);
        anchor.held = false;
        anchor.active = anchor.age < anchor.life;
        if (!anchor.active) continue;
        if (anchor.life < Infinity) recall(1 - (anchor.life - anchor.age) / RECALLING, stage.clock);
        else if (anchor.age < PLACING) place(anchor.age / PLACING, stage.clock);
        else stand(stage.clock);
        drawAnchor(anchor.at);
      }
    },
    clear: () => anchors.clear(),
  };
}
