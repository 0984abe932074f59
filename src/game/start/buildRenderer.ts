import { WorldRenderer } from '../../render/worldRenderer';
import { byId } from '../../ui/kit/elements';
import { audioEngine } from '../audio/audioEngine';
import type { SettingsRecord } from '../settings/settings';
import type { GameWorld } from '../sim/world/gameWorld';
import { applySettingsToRenderer } from './applySettings';

/** A renderer for the active graphics profile. One that follows another is given that one's context. */
export function buildRenderer(
  world: GameWorld,
  settings: SettingsRecord,
  context?: WebGL2RenderingContext,
): WorldRenderer {
  const options = { eagerFarVista: true, showAllQuestObjects: false, context };
  const renderer = new WorldRenderer(world, byId<HTMLCanvasElement>('game-canvas'), byId('nameplates'), options);
  applySettingsToRenderer(renderer, settings);
  renderer.setAudioSink(audioEngine);
  return renderer;
}
