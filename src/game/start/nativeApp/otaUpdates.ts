// Updates of the pages inside the mobile app. One that is on its way also rescues a player whom the realm has refused for
// being too old.
import { refusals } from '../../session/api/refusals';
import { findNativeApp, type ListenerHandle } from './nativeApp';

export interface OtaState {
  phase: 'idle' | 'downloading' | 'ready' | 'applying' | 'failed';
  percent: number;
  /** There is no playing on without it. */
  fatal: boolean;
}

export type OtaAction =
  { type: 'progress'; percent: number } | { type: 'complete' | 'failed' | 'incompatible' | 'applying' };

export function reduceOtaState(state: OtaState, action: OtaAction): OtaState {
  const { phase } = state;
  switch (action.type) {
    case 'progress':
      if (phase === 'ready' || phase === 'applying') return state;
      return { ...state, phase: 'downloading', percent: action.percent };
    case 'complete':
      return phase === 'applying' ? state : { ...state, phase: 'ready', percent: 100 };
    case 'failed':
      return phase === 'applying' ? state : { ...state, phase: 'failed' };
    case 'incompatible':
      return { ...state, fatal: true };
    case 'applying':
      return { ...state, phase: 'applying', percent: 100 };
  }
}

export interface OtaHandlers {
  onProgress(percent: number): void;
  onComplete(): void;
  onFailed(): void;
}

const percentOf = (value: unknown): number =>
  Number.isFinite(value) ? Math.min(100, Math.max(0, Math.round(value as number))) : 0;

interface WatchOptions {
  native?: boolean;
  scope?: object;
}

/** Answers how to stop. */
export function watchNativeOtaEvents(
  { onProgress, onComplete, onFailed }: OtaHandlers,
  { scope = globalThis, native = findNativeApp(scope) !== undefined }: WatchOptions = {},
): () => void {
  const plugin = native ? findNativeApp(scope)?.updates : undefined;
  if (!plugin) return () => {};
  let stopped = false;
  const handles: ListenerHandle[] = [];
  const remove = async (handle: ListenerHandle): Promise<void> => {
    try {
      await handle.remove();
    } catch {}
  };
  const listen = async (event: Parameters<typeof plugin.addListener>[0], handle: (percent: number) => void) => {
    try {
      const listening = await plugin.addListener(event, ({ percent }) => {
        if (stopped) return;
        try {
          handle(percentOf(percent));
        } catch (error) {
          console.error('OTA update handler failed', error);
        }
      });
      // It may arrive when nobody wants it any more.
      if (stopped) await remove(listening);
      else handles.push(listening);
    } catch (error) {
      console.error('OTA listener registration failed', error);
    }
  };
  void listen('download', onProgress);
  void listen('downloadComplete', onComplete);
  void listen('downloadFailed', onFailed);
  return () => {
    stopped = true;
    for (const handle of handles.splice(0)) void remove(handle);
  };
}

/** What the dialog shows; null while the player is to be left in peace. */
export function otaOverlayView(state: OtaState, inWorld: boolean): OtaState | null {
  const { phase, fatal } = state;
  if (phase === 'applying') return state;
  const isUnderWay = phase === 'downloading' || phase === 'ready';
  return isUnderWay && (fatal || !inWorld) ? state : null;
}

/** Starting anew takes a player out of the world, so it waits until he has left, unless he was refused anyway. */
export function mayApplyOta({ phase, fatal }: OtaState, inWorld: boolean): boolean {
  return phase === 'ready' && (fatal || !inWorld);
}

export interface OtaRecoveryOptions {
  native?: boolean;
  watch?: (handlers: OtaHandlers) => unknown;
  apply?: () => Promise<boolean>;
  incompatibleReason?: string;
  isInWorld: () => boolean;
  overlay: { render(view: OtaState): void; hide(): void };
  onFatalRecoveryFailed: () => void;
}

export function createOtaRecovery({
  native = findNativeApp() !== undefined,
  watch = watchNativeOtaEvents,
  apply = async () => (await findNativeApp()?.updates?.apply()) === true,
  incompatibleReason = refusals.incompatible,
  isInWorld,
  overlay,
  onFatalRecoveryFailed,
}: OtaRecoveryOptions) {
  let state: OtaState = { phase: 'idle', percent: 0, fatal: false };
  if (!native) return { handleIncompatibleDisconnect: () => false, state: () => state };

  function paint(): void {
    const view = otaOverlayView(state, isInWorld());
    if (view) overlay.render(view);
    else overlay.hide();
  }

  function take(action: OtaAction): void {
    state = reduceOtaState(state, action);
    paint();
  }

  async function tryToApply(): Promise<void> {
    if (!mayApplyOta(state, isInWorld())) {
      paint();
      return;
    }
    take({ type: 'applying' });
    if (await apply().catch(() => false)) return;
    state = { ...state, phase: 'ready' };
    overlay.hide();
    if (state.fatal) onFatalRecoveryFailed();
  }

  watch({
    onProgress: (percent) => take({ type: 'progress', percent }),
    onComplete() {
      state = reduceOtaState(state, { type: 'complete' });
      void tryToApply();
    },
    onFailed() {
      const { fatal } = state;
      take({ type: 'failed' });
      if (fatal) onFatalRecoveryFailed();
    },
  });

  return {
    handleIncompatibleDisconnect(reason: string): boolean {
      const isUnderWay = state.phase === 'downloading' || state.phase === 'ready' || state.phase === 'applying';
      if (reason !== incompatibleReason || !isUnderWay) return false;
      state = reduceOtaState(state, { type: 'incompatible' });
      void tryToApply();
      return true;
    },
    state: () => state,
  };
}
