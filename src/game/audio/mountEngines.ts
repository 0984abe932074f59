// A mount that is a machine starts, runs and stops, each with a clip of its own.

export interface MountEngineState {
  state: 'idle' | 'starting' | 'moving' | 'stopping';
  phaseStartedAt: number;
}

export interface MountEngineStep {
  next: MountEngineState;
  action: 'playStart' | 'playStop' | null;
}

/** Seconds by which the loop overlaps the end of the start clip. */
const LEAD = 0.05;
const AT_REST: MountEngineState = { state: 'idle', phaseStartedAt: 0 };

const ENGINE_CLIPS = new Map(
  ['terrorspark_groundshaker'].map((mount) => {
    const loopKey = `mount_run_${mount}`;
    return [mount, { startKey: `${loopKey}_start`, loopKey, stopKey: `${loopKey}_stop` }];
  }),
);

export const engineClipKeys = (mountKey: string) => ENGINE_CLIPS.get(mountKey);

/** Letting go during the start is acted on only when the start has run. */
export function stepMountEngineSound(
  current: MountEngineState | undefined,
  moving: boolean,
  now: number,
  startDuration: number,
): MountEngineStep {
  const next = current ?? AT_REST;
  const enter = (state: MountEngineState['state'], action: MountEngineStep['action']) => ({
    next: { state, phaseStartedAt: now },
    action,
  });
  const stay = { next, action: null };
  if (next.state === 'idle' || next.state === 'stopping') return moving ? enter('starting', 'playStart') : stay;
  if (next.state === 'starting' && now - next.phaseStartedAt < startDuration - LEAD) return stay;
  if (!moving) return enter('stopping', 'playStop');
  return next.state === 'starting' ? enter('moving', null) : stay;
}
