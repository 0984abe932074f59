// The page's standard layout of a pad: seventeen buttons and four axes, whoever made it.

export const BUTTON = {
  A: 0,
  B: 1,
  X: 2,
  Y: 3,
  LB: 4,
  RB: 5,
  LT: 6,
  RT: 7,
  BACK: 8,
  START: 9,
  L3: 10,
  R3: 11,
  UP: 12,
  DOWN: 13,
  LEFT: 14,
  RIGHT: 15,
  HOME: 16,
} as const;
export type PadButton = (typeof BUTTON)[keyof typeof BUTTON];
export const BUTTON_COUNT = 17;
export const AXIS = { LEFT_X: 0, LEFT_Y: 1, RIGHT_X: 2, RIGHT_Y: 3 } as const;

export type PadDirection = 'up' | 'down' | 'left' | 'right';
export const DPAD = new Map<number, PadDirection>([
  [BUTTON.UP, 'up'],
  [BUTTON.DOWN, 'down'],
  [BUTTON.LEFT, 'left'],
  [BUTTON.RIGHT, 'right'],
]);

/** A trigger has a long way to go; from here on it is pulled. */
const TRIGGER_THRESHOLD = 0.4;

export function readPressed({ buttons }: Pick<Gamepad, 'buttons'>, out: boolean[]): void {
  for (let index = 0; index < BUTTON_COUNT; index++) {
    const button = buttons[index];
    const isTrigger = index === BUTTON.LT || index === BUTTON.RT;
    out[index] = button !== undefined && (isTrigger ? button.value > TRIGGER_THRESHOLD : button.pressed);
  }
}

/** A stick's push beyond its dead zone, which is round, so that a push along one axis stays on it. */
export function readStick(
  axes: readonly number[],
  axisX: number,
  deadzone: number,
  out: { x: number; y: number },
): void {
  const x = Number.isFinite(axes[axisX]) ? axes[axisX] : 0;
  const y = Number.isFinite(axes[axisX + 1]) ? axes[axisX + 1] : 0;
  const push = Math.hypot(x, y);
  const share = push > deadzone ? Math.min(1, (push - deadzone) / (1 - deadzone)) / push : 0;
  out.x = x * share;
  out.y = y * share;
}
