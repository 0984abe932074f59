// Two passes that only rich presets have. They weigh as much as all the rest of the finish, so others never fetch them.
import type { GraphicsProfile } from '../../game/settings/graphics';

const load = {
  ao: async () => (await import('n8ao')).N8AOPass,
  smaa: async () => (await import('three/addons/postprocessing/SMAAPass.js')).SMAAPass,
};

/** Those that have come. A picture without them is drawn with plainer edges and corners. */
export const richPasses: { [Pass in keyof typeof load]?: Awaited<ReturnType<(typeof load)[Pass]>> } = {};

export async function loadRichPasses({ ao, smaa }: Pick<GraphicsProfile, 'ao' | 'smaa'>): Promise<void> {
  await Promise.all([
    ao && load.ao().then((pass) => Object.assign(richPasses, { ao: pass })),
    smaa && load.smaa().then((pass) => Object.assign(richPasses, { smaa: pass })),
  ]);
}
