import { WorldRenderer } from '../../render/worldRenderer';
import { byId } from '../../ui/kit/elements';
import { audioEngine } from '../audio/audioEngine';
import type { SettingsRecord } from '../settings/settings';
import { TAB_HALF_ANGLE, TAB_RANGE } from '../sim/world/choices/tabReach';
import type { GameWorld } from '../sim/world/gameWorld';
import { applySettingsToRenderer } from './applySettings';

/** A renderer for the active graphics profile. The canvas gives each one the same context. */
export function buildRenderer(world: GameWorld, settings: SettingsRecord): WorldRenderer {
  const options = { eagerFarVista: true, showAllQuestObjects: false };
  const renderer = new WorldRenderer(world, byId<HTMLCanvasElement>('game-canvas'), byId('nameplates'), options);
  applySettingsToRenderer(renderer, settings);
  renderer.setAudioSink(audioEngine);
  if (new URLSearchParams(location.search).has('targetcone'))
    renderer.enableTargetConeDebug(() => TAB_HALF_ANGLE, TAB_RANGE, TAB_RANGE);
  return renderer;
}
