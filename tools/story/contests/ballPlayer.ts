// Plays the ball game as a good player would, and knows only what he sees: chase, drive, wait for the power, shoot.
import { SOWFIELD } from '../../../src/game/content/contests/sowfield';
import { angleToward, distXZ, type Point } from '../../../src/game/content/shared/geometry';
import { emptyMoveInput } from '../../../src/game/content/shared/moveInput';
import type { GameWorld } from '../../../src/game/sim/world/gameWorld';

const SHOT_RANGE = 34;
const GOOD_CHARGE = 0.7;
const NEAR_GOAL = 16; // yards
const IN_REACH = 3.5;
const AT_HIS_FEET = 1.6;
/** How long the key is held for that much power. */
const CHARGE_TICKS = 14;
const PACE = 7; // yards a second

export class BallPlayer {
  /**
   * Ticks in a row on which a shot was possible; one tick without the chance sets it back to 0.
   */
  private charged = 0;
  private lastBall: Point | null = null;

  constructor(private readonly world: GameWorld) {}

  /** Once a tick. */
  play(): void {
    const { world } = this;
    const match = world.cupInfo?.match;
    if (match?.phase === 'briefing' && !match.iAmReady) world.vcupReady();
    const ball = match?.ballId != null && world.entities.get(match.ballId)?.pos;
    if (!match || !ball || (match.phase !== 'active' && match.phase !== 'golden')) return;
    const me = world.player;
    const { goals, centre } = SOWFIELD;
    const goal = { x: match.origin.x + (match.team === 'A' ? goals.east : goals.west).x, z: match.origin.z + centre.z };
    const gap = distXZ(me.pos, ball);
    const last = this.lastBall ?? ball;
    // The ticks he needs to reach the ball, at twenty a second and at most 0.6 seconds' worth.
    // From 3.5 yards it is 0.5 s, or 10 ticks; a ball that rolled 0.2 yards in the last tick is
    // then met 2 yards further on.
    const lead = Math.min(0.6, gap / PACE) * 20;
    const meeting = { x: ball.x + (ball.x - last.x) * lead, z: ball.z + (ball.z - last.z) * lead };
    // Stored after the lead is worked out and before the shot can return early, so the next tick
    // compares two neighbouring ticks.
    this.lastBall = { x: ball.x, z: ball.z };

    const mayShoot = gap < IN_REACH && distXZ(ball, goal) < NEAR_GOAL && !me.cooldowns.has('sport_shoot');
    this.charged = mayShoot ? this.charged + 1 : 0;
    // Returns after the shot, since the chase below would overwrite the facing that shoot has just
    // set.
    if (this.charged >= CHARGE_TICKS) {
      this.charged = 0;
      this.shoot(match.team === 'A' ? 1 : -1, this.cornerFreeOf(goal));
      return;
    }
    if (gap > IN_REACH && !me.cooldowns.has('sport_second_wind')) world.castAbility('sport_second_wind');
    const to = gap < AT_HIS_FEET ? goal : meeting;
    world.setMoveInput({ ...emptyMoveInput(), forward: distXZ(me.pos, to) > 0.3 }, angleToward(me.pos, to));
  }

  private cornerFreeOf(goal: Point): 1 | -1 {
    const match = this.world.cupInfo?.match;
    const foes = match?.team === 'A' ? match.teamB : match?.teamA;
    const keeper = foes?.find(({ role }) => role === 'keeper');
    const keeperZ = keeper && this.world.entities.get(keeper.pid)?.pos.z;
    // A keeper standing at a greater z than the middle of the goal leaves the lower side free,
    // hence -1. Without a visible keeper the two sides count as equal and he takes 1.
    return (keeperZ ?? goal.z) > goal.z ? -1 : 1;
  }

  private shoot(forward: 1 | -1, corner: 1 | -1): void {
    const { world } = this;
    const { x, z } = world.player.pos;
    // An angle of 0 looks along z. For forward 1 and corner 1 this gives about 0.47, so the aim
    // lies 0.7 * 34 = 23.8 yards off: some 10.8 along x and 21.2 along z. Forward -1 mirrors x,
    // corner -1 mirrors z.
    const facing = forward * (Math.PI / 2 - corner * 1.1);
    world.setMoveInput({ ...emptyMoveInput(), forward: true }, facing);
    const far = GOOD_CHARGE * SHOT_RANGE;
    world.castAbilityAt('sport_shoot', { x: x + Math.sin(facing) * far, z: z + Math.cos(facing) * far });
  }
}
