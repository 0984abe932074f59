// How much of each body is drawn and how often it moves, by how many there are and how hard the frame is pressed.

/** Yards, but for the stride. */
export interface CharacterLodPlan {
  /** Within it a body moves in every frame. */
  near: number;
  /** Beyond them a body has fewer triangles, and fewer still. */
  fine: number;
  plain: number;
  /** Beyond it a body stands still. */
  statue: number;
  shadow: number;
  /** Of the bodies that aren't near, one in so many moves in a frame. */
  stride: number;
}

/** With up to this many bodies on the screen all move every frame; beyond the second, far ones move least. */
const CROWD = { few: 24, many: 48 };
/** Seconds of pressure until characters have given all they can, and of calm until they have it back. */
const GIVE_SECONDS = 3;
const REGAIN_SECONDS = 8;
/** What the governor takes for over budget, and for calm. */
const OVER = 1;
const CALM = 0.85;
const LEAST_SHARE = { detail: 0.6, shadow: 0.4 };

export class CharacterLod {
  readonly plan: CharacterLodPlan = { near: 30, fine: 14, plain: 36, statue: 90, shadow: 40, stride: 1 };
  private strain = 0;

  /** `scale` is the profile's share of all distances. */
  update(visibleRigs: number, scale: number, pressure: number, dt: number): CharacterLodPlan {
    if (pressure >= OVER) this.strain = Math.min(1, this.strain + dt / GIVE_SECONDS);
    else if (pressure <= CALM) this.strain = Math.max(0, this.strain - dt / REGAIN_SECONDS);
    const { plan, strain } = this;
    const crowd = visibleRigs <= CROWD.few ? 0 : visibleRigs <= CROWD.many ? 1 : 2;
    const detail = scale * (1 - (1 - LEAST_SHARE.detail) * strain);
    plan.near = (crowd === 2 ? 18 : 30) * detail;
    plan.fine = 14 * detail;
    plan.plain = 36 * detail;
    plan.statue = (crowd === 2 ? 60 : 90) * detail;
    plan.shadow = 40 * (1 - (1 - LEAST_SHARE.shadow) * strain);
    plan.stride = crowd + 1;
    return plan;
  }
}
