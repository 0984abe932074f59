/*
 * Loads and builds the performance overlay on demand for one running world, and reads from storage
 * whether it is switched on.
 */
import type { PerfOverlay } from '../../../ui/perfOverlay/perfOverlay';
import { readRecord } from '../../settings/storage';
import type { RunningWorld } from '../runningWorld';

/** The player's overlay for the running world, fetched and built once. */
export function performanceOverlayOf(game: RunningWorld): () => Promise<PerfOverlay> {
  const { world, online, perf, hud } = game;
  // Holds the promise, not the overlay, so a second call during the import joins the same build
  // instead of adding another piece to the hud.
  let built: Promise<PerfOverlay> | null = null;
  const build = async (): Promise<PerfOverlay> => {
    const { PerfOverlay } = await import('../../../ui/perfOverlay/perfOverlay');
    const overlay = new PerfOverlay(hud, {
      frameMs: () => perf.lastFrameMs,
      padPresses: () => game.gamepad?.presses ?? 0,
      getRenderer: () => game.renderer.screen.stats(),
      getOnline: () => online,
      getEchoMs: () => online?.echoMs ?? 0,
      getJitterMs: () => online?.jitterMs ?? 0,
      getPredLeadMs: () => game.renderer.self.prediction?.leadMs ?? null,
      getEntityCount: () => world.entities.size,
    });
    hud.addPiece(overlay);
    return overlay;
  };
  return () => {
    built ??= build().catch((error) => {
      // Forgets the failed attempt so that a later call can try again; rethrowing still tells the
      // present caller.
      built = null;
      throw error;
    });
    return built;
  };
}

/**
 * A missing record, or any value other than true, counts as off.
 */
export const isPerformanceOverlayOn = (): boolean => readRecord('qel_perf_overlay')?.enabled === true;
