import type { BugReportService } from '../../../ui/hud/services';
import { getLanguage } from '../../language/translate';
import { diagnosticsContext } from '../debugRecord';
import type { RunningWorld } from '../runningWorld';

function asDataUrl(picture: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(picture);
  });
}

export function createBugReportService(game: RunningWorld): BugReportService {
  return {
    async capture() {
      const picture = await game.renderer.captureScreenshot();
      return picture && asDataUrl(picture);
    },
    // Offline play has this file too, and must not fetch the realm's client with it.
    submit: async (report) => (await import('./api')).api.submitBugReport(report),
    collectMeta() {
      const { realm, player } = game.world;
      const where = { realm, character: player.name, level: player.level, pos: { ...player.pos } };
      const browser = { userAgent: navigator.userAgent, language: getLanguage() };
      return { ...where, ...browser, ...diagnosticsContext(game.settings, game) };
    },
  };
}
