/** How bodies move. Lengths in yards, speeds in yards a second, times in seconds; a `…Factor` multiplies a speed. */
export const MOVEMENT = {
  runSpeed: 7,
  backpedalFactor: 0.65,
  ghostFactor: 1.25,
  mountFactor: 1.6,
  mountJumpFactor: 1.4,
  mountCastSeconds: 1.5,

  bodyRadius: 0.5,
  eyeHeight: 1.6,
  stepHeight: 0.6,
  /** Rise over run. */
  maxSlope: 1.5,
  slideSpeed: 6,

  /** Share of the speed lost in water that is just too shallow to swim in. */
  wadingLoss: 0.33,
  swimDepth: 0.8,
  /** A swimmer's feet hang this far below the surface. */
  swimDraft: 0.75,
  surfaceSwimFactor: 0.67,
  submergedSwimFactor: 0.5,
  strokeCapSeconds: 1.2,
  verticalSwimSpeed: 3,
  plungeCap: 2.5,
  plungeFactor: 0.35,
  bottomClearance: 0.35,

  climbProbe: 0.35,
  climbMin: 0.05,
  climbMax: 2.3,

  fleeFactor: 0.7,
  chargeFactor: 3,
  chargeArrival: 2.5,
  chargeSeconds: 4,
  followDistance: 3,
  followBreakDistance: 40,
  leashRange: 45,
  instanceLeashRange: 70,
} as const;
