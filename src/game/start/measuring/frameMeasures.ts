/*
 * Passes what is seen frame by frame to the performance monitor. VisibleChange compares position
 * and camera with the previous call, and LineMeasures forwards input echoes and snapshot timing
 * from the session. Both remember values between calls, so a skipped note() widens the span that
 * the next one covers.
 */
import type { PerfMonitor } from '../../perf/perfMonitor';
import type { GameSession } from '../../session/gameSession';
import type { RunningWorld } from '../runningWorld';

/** Yards, radians: less than this nobody sees. */
const VISIBLE = { step: 0.005, turn: 0.002 };

/** Tells when an intent has shown: he has moved, or the view has turned. */
export class VisibleChange {
  private readonly last = { x: 0, y: 0, z: 0, yaw: 0, pitch: 0, dist: 0 };

  note({ renderer, perf }: RunningWorld): void {
    const { last } = this;
    const { x, y, z } = renderer.self.position;
    const { camYaw, camPitch, camDist } = renderer;
    // Only the comparison depends on this; the values below are stored on each call, so `last`
    // stays current.
    if (perf.awaitsVisibleChange) {
      // Sums the axes: 0.002 on each of three makes 0.006 and counts as a step.
      const moved = Math.abs(x - last.x) + Math.abs(y - last.y) + Math.abs(z - last.z) > VISIBLE.step;
      const turned = Math.abs(camYaw - last.yaw) + Math.abs(camPitch - last.pitch) > VISIBLE.turn;
      perf.noteVisibleChange(moved || turned || camDist !== last.dist);
    }
    last.x = x;
    last.y = y;
    last.z = z;
    last.yaw = camYaw;
    last.pitch = camPitch;
    last.dist = camDist;
  }
}

/** What a frame on a realm adds to the books. */
export class LineMeasures {
  private echoes = 0;

  constructor(
    private readonly session: GameSession,
    private readonly perf: PerfMonitor,
  ) {
    perf.network = () => {
      const { connected, snapshotIntervalMs, snapshotAgeMs } = session;
      // The share of the interval that has passed: age 20 of 50 gives 0.4, age 80 stops at 1, and
      // no interval gives 0.
      const alpha = snapshotIntervalMs > 0 ? Math.min(1, snapshotAgeMs / snapshotIntervalMs) : 0;
      return { connected, snapInterval: snapshotIntervalMs, lastSnapAge: snapshotAgeMs, alpha };
    };
  }

  note(keysSent: boolean, isMoving: boolean, shownFacing: number | null, dt: number): void {
    const { session, perf } = this;
    const { input, snapshotIntervalMs: interval, snapshotAgeMs: age } = session;
    if (keysSent) perf.inputSent();
    // Several echoes between two calls lead to one report, with the latest time.
    if (input.echoes !== this.echoes) perf.inputEchoed(input.lastEchoMs);
    this.echoes = input.echoes;
    const alpha = interval > 0 ? Math.min(1, age / interval) : 0;
    perf.netProbe.write(
      session.connected,
      isMoving,
      shownFacing,
      session.echoMs,
      session.jitterMs,
      alpha,
      dt,
      age,
      interval,
    );
  }
}
