// The winged eye that keeps an affliction warlock company, and the gaze with which it wounds.
import { BufferGeometry, ConeGeometry, SphereGeometry, TorusGeometry, Vector3 } from 'three';
import { angleToward, wrapAngle } from '../../../../game/content/shared/geometry';
import { followShare } from '../../../../game/content/shared/numbers';
import { vectors } from '../../draw/shapeBatch';
import { lives, Slots } from '../../pools/slots';
import { faceted, joined, opaqueForm, shaded } from '../base/forms';
import { matter } from '../base/paints';
import { places } from '../base/place';
import type { ShowStage } from '../base/showStage';
import type { Show } from '../show';

/** Yards from his feet: beside his left shoulder, and a little behind. */
const PERCH = { x: 0.85, y: 1.85, z: -0.25 };
const SIZE = 0.8;
const ENGAGED_SIZE = 1.15 * SIZE;
const TURN_RATE = 7;
const GAZE_SECONDS = 0.28;
const HIDE = 0x5a2488;

/** A cap of a ball, which looks along z. */
const cap = (radius: number, opening: number) =>
  new SphereGeometry(radius, 16, 8, 0, 2 * Math.PI, 0, opening).rotateX(Math.PI / 2);

export const EYEBALL = opaqueForm(1, () =>
  joined(
    shaded(new SphereGeometry(0.19, 16, 10), 0xf4e8ff),
    shaded(cap(0.194, 0.62), 0x30ff70),
    shaded(cap(0.2, 0.45).scale(0.35, 1, 1), 0x0f0518),
    shaded(cap(0.215, 2.05).rotateY(Math.PI), HIDE),
    shaded(new TorusGeometry(0.185, 0.03, 6, 16).scale(1, 0.86, 1).translate(0, 0, 0.1), 0x9a3ce0),
    ...[-1, 1].map((side) =>
      shaded(new ConeGeometry(0.04, 0.17, 5).rotateZ(-0.45 * side).translate(0.11 * side, 0.24, 0), 0xe8dcb8),
    ),
    shaded(new ConeGeometry(0.07, 0.4, 6).rotateX(-2.3).translate(0, -0.22, -0.24), HIDE),
  ),
);
/** The right one: skin between three fingers that spread from the wrist. */
const BAT_WING = opaqueForm(2, () => {
  const at = (x: number, y: number, z = 0) => new Vector3(x, y, z);
  const wrist = at(0.2, 0.2, 0.04);
  const hem = [
    at(0, 0.03),
    at(0.02, -0.1),
    at(0.13, -0.04, -0.04),
    at(0.24, -0.16),
    at(0.31, 0, -0.04),
    at(0.45, -0.06),
    at(0.43, 0.11, -0.04),
    at(0.58, 0.2),
  ];
  const panels = hem
    .slice(1)
    .map((corner, k) =>
      shaded(faceted(new BufferGeometry().setFromPoints([wrist, hem[k], corner])), k % 2 ? 0x8a34d0 : HIDE),
    );
  return joined(...panels);
});
const FLESH = matter(0xffffff, 0xffffff, 0.3, 0.3);

const [point, target] = vectors(2);
const [body, part] = places(2);

export class AfflictionFamiliar implements Show {
  /** Whether it is there in this frame, and where. */
  private perched = false;
  private readonly at = new Vector3();
  private yaw = 0;
  private readonly gazes = new Slots(8, () => ({ sourceId: -1, targetId: -1 }));

  readonly cues: Show['cues'] = {
    evilEyeGaze: ({ sourceId, targetId, duration = GAZE_SECONDS }) => {
      if (this.stage.admit(sourceId, 'maledict_gaze', targetId) < 2)
        Object.assign(this.gazes.take(duration), { sourceId, targetId });
      return true;
    },
  };

  constructor(private readonly stage: ShowStage) {}

  draw(dt: number): void {
    const { player, talentSpec } = this.stage.sim;
    this.perched = talentSpec === 'affliction' && !player.dead && this.stage.host.anchorOf(player.id, 0, point);
    if (this.perched) this.drawFamiliar(dt);
    for (const gaze of this.gazes.all)
      if (lives(gaze, dt)) this.drawGaze(gaze.sourceId, gaze.targetId, gaze.age / gaze.life);
  }

  clear(): void {
    this.gazes.clear();
  }

  private drawFamiliar(dt: number): void {
    const { solids, host, clock, sim } = this.stage;
    const { id, inCombat, castingAbility, castTargetId, targetId } = sim.player;
    const facing = host.facingOf(id);
    const engaged = inCombat || castingAbility !== null;
    body
      .at(point)
      .turnY(facing)
      .point(this.at, PERCH.x + 0.06 * Math.sin(0.9 * clock), PERCH.y + 0.09 * Math.sin(2.1 * clock), PERCH.z);
    const watches = engaged && host.anchorOf(castTargetId ?? targetId ?? -1, 0.5, target);
    const yaw = watches ? angleToward(this.at, target) : facing + 2.2 * Math.sin(0.45 * clock) ** 3;
    this.yaw += wrapAngle(yaw - this.yaw) * followShare(TURN_RATE, dt);
    body
      .at(this.at)
      .turnY(this.yaw)
      .turnX(0.1)
      .turnZ(0.1 * Math.sin(1.3 * clock))
      .scale(engaged ? ENGAGED_SIZE : SIZE);
    solids.put(EYEBALL, body, FLESH);
    const beat = Math.sin((engaged ? 15 : 10) * clock);
    for (let side = -1; side <= 1; side += 2)
      solids.put(
        BAT_WING,
        part
          .within(body)
          .scale(side, 1, 1)
          .move(0.17, 0.02, -0.07)
          .turnY(0.3 + 0.4 * beat)
          .turnZ(0.15 + 0.35 * beat),
        FLESH,
      );
  }

  /** Another warlock's eye is seen only while it gazes. */
  private drawGaze(sourceId: number, targetId: number, share: number): void {
    const { stage } = this;
    const { air, host, camera } = stage;
    if (!host.anchorOf(sourceId, 0, point) || !host.anchorOf(targetId, 0.6, target)) return;
    const alpha = Math.min(1, 2.5 * (1 - share));
    if (this.perched && sourceId === stage.sim.playerId) point.copy(this.at);
    else {
      body.at(point).turnY(host.facingOf(sourceId)).point(point, PERCH.x, PERCH.y, PERCH.z);
      air.brush('evilEye', 0xffffff, 1.6, alpha).card(part.at(point).face(camera).scale(0.35), 0.2);
    }
    air.brush('thread', 0x9c3cff, 1.7, 0.6 * alpha).line(point, target, 0.22 * (1 - 0.5 * share));
    air.brush('thread', 0x4eff81, 1.7, alpha, 0.6).line(point, target, 0.07);
    stage.sprite('sparkBurst', target, 0x4eff81, 0.7 + 0.6 * share, alpha);
  }
}
