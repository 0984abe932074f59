/*
 * Tries the work that readies programs, textures and bodies before they are needed, using small
 * fakes in place of a real renderer. Time runs out by moving a deadline against a clock that
 * stands still, not by waiting. prewarmOf builds an InitialScenePrewarm on a partial host, and a
 * test replaces the steps it wants to watch. The fakes write what they were asked into arrays,
 * whose order is then compared. Work left to idle moments is awaited with vi.waitFor.
 */
import { DataTexture, Group, Mesh, MeshStandardMaterial, type Object3D, PlaneGeometry, Scene } from 'three';
import { describe, expect, it, vi } from 'vitest';
import { dungeonDefs } from '../../../game/content/instances/dungeonDefs';
import { type InteriorSite, interiorSiteAt } from '../../../game/content/instances/interiors';
import { dungeonInstanceOrigin } from '../../../game/content/instances/space';
import { buildDegradeLadder, RenderBudgetState } from '../governor';
import { TextureUploadDrain, uploadTextureInChunks } from '../textureUploads';
import { warmPrewarmGroups } from './groupWarmUp';
import { type InitialSceneHost, InitialScenePrewarm } from './initialScene';
import { createPrewarmPlan, manifestStatusCounts, PrewarmDebtScheduler, runManifestEntry } from './manifest';
import { interiorTemplateIds, prewarmEntity, zoneTemplateIds } from './prewarmEntity';
import { SelfAppearanceWarmQueue } from './selfLook';

it("the governor's ladder goes down to its floors and no further", () => {
  const ladder = buildDegradeLadder(new RenderBudgetState());
  const floors = { grass: 0.35, foliage: 0.35, vfx: 0.35, lighting: 0.35, resolution: 1 };
  expect([ladder.length, ladder[0].grass, ladder.at(-1)]).toEqual([4, 0.82, floors]);
  expect(buildDegradeLadder({ ...new RenderBudgetState(), levels: floors })).toEqual([]);
});

describe('what is made ready behind the curtain', () => {
  const entry = { id: 'views', category: 'scene', priority: 1, required: true, run: () => {} };
  // The clock stands at 5, so a deadline of 10 is in time and one of 5 is not, since reaching it
  // counts as too late.
  const stage = { now: () => 5, deadline: 10, counts: () => ({ programs: 1, textures: 2, passes: 0 }) };
  const unit = { id: 'rest', run: async () => {} };

  it('becomes debt where time runs out, and costs only itself where it fails', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const resume: Parameters<typeof runManifestEntry>[2] = [];
    const late = { ...stage, deadline: 5 };
    const records = [
      await runManifestEntry(
        { ...entry, progress: () => ({ done: 3, planned: 5 }), resumePartialUnits: () => [unit] },
        stage,
        resume,
      ),
      await runManifestEntry({ ...entry, id: 'late', resumeUnits: () => [unit] }, late, resume),
      await runManifestEntry({ ...entry, id: 'must', deadlineExempt: true }, late, resume),
      await runManifestEntry({ ...entry, id: 'bad', run: () => Promise.reject(new Error('lost')) }, stage, resume),
    ];
    // 3 of 5 done is partial. The entry must has the same passed deadline as late, but its
    // exemption lets it run.
    expect(records.map(({ status }) => status)).toEqual(['partial', 'timed-out', 'completed', 'failed']);
    expect(manifestStatusCounts(records)).toMatchObject({ manifestCompleted: 1, timedOutEntryIds: ['late'] });
    // The entry bad failed but offers no units for resuming, so it owes nothing; its error makes
    // the single warning.
    expect([resume.map(({ id }) => id), warn.mock.calls.length]).toEqual([['views', 'late'], 1]);

    const debt = new PrewarmDebtScheduler();
    // Finishing before anything is scheduled must not look like debts paid.
    debt.finish(true);
    expect(debt.stats().status).toBe('none');
    // The same debts go in twice, yet plannedUnits stays 2, one for each id, and not 4.
    debt.schedule([...resume, ...resume], (id) => id === 'late');
    debt.noteFailure('late', 'rest');
    debt.finish(false);
    expect(debt.stats()).toMatchObject({ status: 'failed', plannedUnits: 2, failedUnitIds: ['late:rest'] });
  });

  it('is less where memory is tight', () => {
    const inputs = {
      asyncCompileSupported: true,
      lowGfx: false,
      maxViewsLow: 3,
      maxViewsHigh: 40,
      maxViewsConstrained: 12,
      defaultMaxMs: 9,
      defaultCompileMaxMs: 9,
      constrainedMaxMs: 5,
      constrainedCompileMaxMs: 5,
      finishFullManifestBeforeReveal: true,
    };
    expect(createPrewarmPlan({ ...inputs, constrainedMemory: true })).toMatchObject({
      maxViews: 12,
      nearbyViewFloor: 0,
      minimalManifest: true,
      finishFullManifestBeforeReveal: false,
    });
    expect(createPrewarmPlan({ ...inputs, constrainedMemory: false, lowGfx: true }).nearbyViewFloor).toBe(3);
  });
});

/**
 * The cast lets the host lack members, so a test that leads into further steps must supply them
 * itself. Later spreads win, which is how rehearse gets replaced.
 */
const prewarmOf = (scene: Scene, programs = {}, steps: Partial<InitialSceneHost> = {}) =>
  new InitialScenePrewarm({
    scene,
    focus: { x: 0, z: 0 },
    gatesCompiles: true,
    sendsPictures: false,
    programs: { count: 0, ...programs },
    isShutDown: () => false,
    textureCount: () => 0,
    viewCounts: () => ({ created: 0, candidates: 0 }),
    rehearse() {},
    ...steps,
  } as unknown as InitialSceneHost);

it('pays in idle moments what it owes, until another curtain falls', async () => {
  const prewarm = prewarmOf(new Scene());
  const paid: string[] = [];
  const unit = (id: string) => ({
    id,
    async run() {
      paid.push(id);
      // Stops from within the second unit, when that is already counted as started: the third
      // never begins, and the debt closes as failed.
      if (id === 'second') prewarm.stopPaying();
    },
  });
  prewarm.reveal([{ id: 'cosmetic.things', units: ['first', 'second', 'third'].map(unit) }]);
  await vi.waitFor(() => expect(prewarm.summary().resume).toMatchObject({ status: 'failed', startedUnits: 2 }));
  expect(paid).toEqual(['first', 'second']);
});

it('readies who lives here though a picture never gets through', async () => {
  const creatures = vi.fn(async () => {});
  prewarmOf(new Scene()).reveal([
    { id: 'pictures', units: [{ id: 'stuck', run: () => new Promise(() => {}) }] },
    { id: 'cosmetic.creatures', units: [{ id: 'here', run: creatures }] },
  ]);
  // The promise of the stuck unit never settles, so this is reached only if its entry doesn't hold
  // up the other.
  await vi.waitFor(() => expect(creatures).toHaveBeenCalled());
});

it('shows each set of levels behind the curtain, and ends with what the player has chosen', async () => {
  const shown: (number | null)[] = [];
  let grass: number | null = null;
  const levels = [0.8, 0.6].map((grass) => ({ grass, foliage: 1, vfx: 1, lighting: 1, resolution: 1 }));
  const prewarm = prewarmOf(
    new Scene(),
    { keepAll() {} },
    {
      degradeLadder: () => levels,
      applyLevels(levels) {
        // Called without levels this gives null, which is how the last rehearsal shows that no set
        // was left applied.
        grass = levels?.grass ?? null;
      },
      rehearse: () => void shown.push(grass),
      draw() {},
    },
  );
  await prewarm.run([prewarm.budgetVariants()]);
  expect(shown).toEqual([0.8, 0.6, null]);
  expect(prewarm.summary().manifestEntries[0].budgetVariants.length).toBe(2);
});

it('the first scene begins to link while it is still being built, asks for no program twice, and owes what was refused', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const thing = (name: string, look = {}) =>
    Object.assign(new Mesh(new PlaneGeometry(), new MeshStandardMaterial(look)), { name });
  const asked: string[] = [];
  const scene = new Scene().add(thing('ground'));
  const prewarm = prewarmOf(scene, {
    async compilePrewarmColorPrograms({ name }: Object3D) {
      asked.push(name);
      if (name === 'ghost') throw new Error('no link');
    },
    compileShadowPrograms: async () => {},
  });
  prewarm.linkAhead();
  // The ground must be asked for before run is called, while the scene still lacks the other two.
  await vi.waitFor(() => expect(asked).toEqual(['ground']));
  // Transparency sets it apart from ground and house, so it needs a compile of its own, which the
  // fake refuses. The house shares its settings with the ground and is not asked for.
  const ghost = thing('ghost', { transparent: true });
  scene.add(thing('house'), ghost);
  await prewarm.run([prewarm.compileEntry()]);
  expect([asked, [...prewarm.owedRoots]]).toEqual([['ground', 'ghost'], [ghost]]);
  expect(prewarm.summary()).toMatchObject({ partialEntryIds: ['programs'], prewarmPacing: { chargedLinks: 0 } });
  expect(warn).toHaveBeenLastCalledWith('Renderer async prewarm compile failed: scene:1', expect.any(Error));
});

it('large raw pictures are sent a band of rows at a time, others whole, and none after its time', async () => {
  const raw = (width: number, height: number) => new DataTexture(new Uint8Array(width * height * 4), width, height);
  const sent: number[] = [];
  const renderer = {
    initTexture(texture: DataTexture) {
      // Counts the ranges waiting at each upload, then empties them as three's renderer does, so
      // that one band's ranges aren't counted with the next.
      sent.push(texture.updateRanges.length);
      texture.clearUpdateRanges();
    },
  };
  expect(await uploadTextureInChunks(renderer as never, raw(1024, 1024))).toBe(8);
  // 1024 rows in 8 uploads make 128 rows each, which matches the 128 ranges seen. The small
  // picture goes in one.
  expect([await uploadTextureInChunks(renderer as never, raw(100, 10)), sent.slice(0, 2)]).toEqual([1, [128, 128]]);
  const drain = new TextureUploadDrain(
    [raw(1, 1), raw(2, 2)],
    () => {},
    () => 5,
  );
  // The clock says 5: a deadline of 5 leaves no time for either picture, while 6 lets the same
  // drain send both.
  expect(await drain.drainBefore(5, 1)).toEqual({ initialized: 0, planned: 2, trimmed: true });
  expect(await drain.drainBefore(6, 1)).toEqual({ initialized: 2, planned: 2, trimmed: false });
});

it('hidden groups are warmed child by child, and stay hidden when a step fails', async () => {
  const group = new Group().add(new Group(), new Group());
  const steps: string[] = [];
  const hooks = {
    supportsAsyncCompile: true,
    idleSlot: async () => ({ forcedProgress: true }),
    onForcedProgress: (phase: string) => steps.push(phase),
    compileChild: async () => steps.push('compiled'),
    warmChildUnits: () => [{ label: 'draw', run: () => steps.push('drawn') }],
  };
  await warmPrewarmGroups([group], hooks);
  // Had all children been compiled first, the third step would be another compile.
  expect(steps.slice(0, 4)).toEqual(['compile', 'compiled', 'upload', 'drawn']);
  // Shown on purpose, so that false at the end proves the group was hidden again although the
  // error went out to the caller.
  group.visible = true;
  await expect(
    warmPrewarmGroups([group], { ...hooks, compileChild: () => Promise.reject(new Error('no link')) }),
  ).rejects.toThrow('no link');
  expect(group.visible).toBe(false);
});

it('warms only the newest of two looks, and each once', async () => {
  const warm = vi.fn(async () => true);
  const idle = vi.fn(async () => {});
  const queue = new SelfAppearanceWarmQueue({ idle, warm });
  const look = (visual: string) => ({ visual, skin: 0, mainhand: null, offhand: null, weaponSkin: null });
  queue.observe(look('robe'));
  // Comes while the first round still waits for its idle moment, so mail replaces robe before
  // anything is warmed.
  queue.observe(look('mail'));
  await vi.waitFor(() => expect(warm).toHaveBeenCalledOnce());
  // A new object with equal fields counts as the same look. The timer after it gives a needless
  // second round the chance to show up.
  queue.observe(look('mail'));
  await new Promise((resolve) => setTimeout(resolve));
  expect([warm.mock.calls.length, idle.mock.calls.length]).toEqual([1, 1]);
});

it('knows who lives in a zone from its camps and people', () => {
  // No units are passed in, so the wolf can come only from a camp and the marshal only from the
  // world's own people.
  expect(zoneTemplateIds('eastbrook_vale', 'mob', [])).toContain('forest_wolf');
  expect(zoneTemplateIds('eastbrook_vale', 'npc', [])).toContain('marshal_redbrook');
});

it('knows whom those in a hall will call to their aid', () => {
  const { x, z } = dungeonInstanceOrigin(dungeonDefs.sunken_bastion.index, 0);
  const site = interiorSiteAt(x, z) as InteriorSite;
  const vael = prewarmEntity('mob', 'vael_the_mistcaller', { x, y: 0, z: z + 98 });
  const elsewhere = prewarmEntity('mob', 'forest_wolf', { x: 0, y: 0, z: 0 });
  // No drowned_thrall is among the units given; it is listed as one who would be called. The wolf
  // stands outside the hall and is left out.
  expect(interiorTemplateIds(site, [vael, elsewhere])).toEqual(['drowned_thrall', 'vael_the_mistcaller']);
});
