// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { graphicsFingerprint } from '../../settings/graphics';
import { PRESET_NUMBERS, presetLevels } from '../../settings/presets';
import { readJson } from '../../settings/storage';
import { parseRebuildJournal } from './journal';
import { GraphicsRebuildTransaction } from './transaction';

const LOW = { ...presetLevels('low'), graphicsPreset: 1 };
const HIGH = { ...presetLevels('high'), graphicsPreset: 3 };

/** A page whose named steps fail once each, in their order. */
function page(failures: string[], losesContext = false) {
  const state = {
    shown: { preset: 1, alive: true },
    stored: 1,
    curtain: false,
    lost: false,
    recyclable: true,
    fatal: false,
    phases: [] as unknown[],
  };
  const step = async (name: string) => {
    state.phases.push(parseRebuildJournal(readJson('qel_graphics_journal'))?.phase);
    if (failures[0] !== name) return;
    failures.shift();
    state.lost = losesContext;
    throw new Error(name);
  };
  const transaction = new GraphicsRebuildTransaction<typeof state.shown>({
    captureSettings: () => (state.stored === 1 ? LOW : HIGH),
    keepIfSame(from, target) {
      const isSame = graphicsFingerprint(from) === graphicsFingerprint(target);
      if (isSame) state.stored = target.graphicsPreset;
      return isSame;
    },
    currentRenderer: () => state.shown,
    canRecycleContext: () => state.recyclable,
    pauseBehindCurtain: async () => void Object.assign(state, { curtain: true }),
    resume: () => Object.assign(state, { curtain: false }),
    prepareTargetAssets: () => step('assets'),
    resetAuxiliaryRenderers: () => {},
    shutdownRenderer: (renderer) => step('shutdown').finally(() => Object.assign(renderer, { alive: false })),
    recycleContext: () => step('recycle'),
    buildRenderer: (settings) => step('build').then(() => ({ preset: settings.graphicsPreset, alive: true })),
    prepareRenderer: () => step('prepare'),
    commit: (shown, settings) => Object.assign(state, { shown, stored: settings.graphicsPreset }),
    isContextLost: () => state.lost,
    showFatalReload: () => Object.assign(state, { fatal: true }),
  });
  return { state, transaction };
}

it('applies once, with a journal only while it runs', async () => {
  const { state, transaction } = page([]);
  const [first, second] = await Promise.all([transaction.rebuild(HIGH), transaction.rebuild(LOW)]);
  expect([first.status, second.status, (await transaction.rebuild(HIGH)).status]).toEqual([
    'applied',
    'applied',
    'unchanged',
  ]);
  expect(state).toMatchObject({ shown: { preset: 3, alive: true }, stored: 3, curtain: false });
  expect(state.phases).toEqual([
    'starting',
    'assets-prepared',
    'renderer-stopped',
    'renderer-stopped',
    'candidate-built',
  ]);
  expect(readJson('qel_graphics_journal')).toBeNull();
});

it('stores settings that give the same picture without building it anew', async () => {
  const { state, transaction } = page([]);
  await transaction.rebuild(HIGH);
  state.phases.length = 0;
  expect((await transaction.rebuild({ ...HIGH, graphicsPreset: PRESET_NUMBERS.custom })).status).toBe('unchanged');
  expect(state).toMatchObject({ stored: 5, shown: { preset: 3 }, phases: [] });
});

it('begins nothing on a context that can’t be emptied', async () => {
  const { state, transaction } = page([]);
  state.recyclable = false;
  expect((await transaction.rebuild(HIGH)).status).toBe('rolled-back');
  expect(state).toMatchObject({ stored: 1, curtain: false, phases: [] });
});

it('builds the same picture anew once the driver has lost it', async () => {
  const { state, transaction } = page([]);
  const lost = state.shown;
  expect((await transaction.renew()).status).toBe('applied');
  expect(lost.alive).toBe(false);
  expect(state).toMatchObject({ stored: 1, shown: { preset: 1, alive: true }, curtain: false });
});

it.each(['assets', 'shutdown', 'recycle', 'build', 'prepare'])(
  'comes back to the old picture when %s fails',
  async (failure) => {
    const { state, transaction } = page([failure]);
    expect((await transaction.rebuild(HIGH)).status).toBe('rolled-back');
    expect(state).toMatchObject({ shown: { preset: 1, alive: true }, stored: 1, curtain: false, fatal: false });
  },
);

it('keeps the old picture when something overtakes it, even after that was torn down', async () => {
  const { state, transaction } = page([]);
  const rebuild = transaction.rebuild(HIGH);
  transaction.invalidate();
  expect(await rebuild).toMatchObject({ status: 'rolled-back', cause: { name: 'GraphicsRebuildSuperseded' } });
  expect(state).toMatchObject({ shown: { preset: 1, alive: true }, stored: 1, curtain: false });
});

it.each([
  ['the rollback fails too', page(['prepare', 'build'])],
  ['the context is lost', page(['build'], true)],
])('offers a reload when %s', async (_, { state, transaction }) => {
  expect((await transaction.rebuild(HIGH)).status).toBe('fatal');
  expect(state).toMatchObject({ stored: 1, fatal: true });
});
