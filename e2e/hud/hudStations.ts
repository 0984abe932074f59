// The tour's look at meters, alerts, the wheel and binding keys, in the dark theme and on parchment.
import type { AuraKind } from '../../src/game/content/abilities/auraKind';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';

const WOLF_RUN = { x: -10, z: 46 };
const PROCS: [id: string, kind: AuraKind][] = [
  ['battle_trance', 'next_cast_free'],
  ['overpower_charge', 'overpower_charge'],
  ['sudden_death', 'next_execute_free'],
];

/** The warrior and three friends of other colours beat on a wolf that won't die. Runs in the page. */
function stageFight(): void {
  const { world, fixDayPhase } = window.__game;
  const { player, ctx } = world;
  const wolf = [...world.entities.values()].find(({ templateId }) => templateId === 'forest_wolf') ?? player;
  fixDayPhase(0.45);
  world.applyTalents({ spec: 'arms', rows: {} });
  const put = (id: number, dx: number, dz: number) => {
    const unit = world.entities.get(id) ?? player;
    Object.assign(unit.pos, ctx.groundPos(player.pos.x + dx, player.pos.z + dz));
    Object.assign(unit, { prevPos: { ...unit.pos }, spawnPos: { ...unit.pos }, facing: Math.atan2(-dx, 3 - dz) });
    ctx.rebucket(unit);
  };
  for (const { id, kind } of [...world.entities.values()]) if (kind === 'mob' && id !== wolf.id) ctx.dropEntity(id);
  put(wolf.id, 0, 3);
  wolf.hp = wolf.maxHp = 20_000;
  const friends = [
    ['priest', 'Ysolde', ['shadow_word_pain', 'smite']],
    ['warlock', 'Morrow', ['corruption', 'curse_of_agony']],
    ['mage', 'Tamsin', ['frostbolt']],
  ] as const;
  for (const [index, [cls, name, spells]] of friends.entries()) {
    const pid = world.addPlayer(cls, name);
    world.setPlayerLevel(20, pid);
    put(pid, 5 + index * 1.5, index * 2);
    world.partyInvite(pid);
    world.partyAccept(pid);
    world.targetEntity(wolf.id, pid);
    let round = 0;
    setInterval(() => world.castAbility(spells[round++ % spells.length], pid), 2600);
  }
  world.targetEntity(wolf.id);
  world.startAutoAttack();
  wolf.threat.set(player.id, 900);
}

function lightProcs(procs: typeof PROCS): void {
  const { player } = window.__game.world;
  const lasting = { name: '', remaining: 12, duration: 15, value: 0, sourceId: player.id, school: 'physical' } as const;
  player.auras = player.auras.filter(({ id }) => !procs.some(([procId]) => id === procId));
  for (const [id, kind] of procs) player.auras.push({ ...lasting, id, kind });
}

export const hudStation =
  (theme: 'dark' | 'parchment'): Station =>
  async (fileFor) => {
    const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
    const { page } = player;
    const shoot = (picture: string) => player.picture(fileFor(`hud-${theme}-${picture}`));
    const openPage = (title: string) => page.click(`.opt-btn:text-is("${title}")`);
    try {
      await player.enterAs({ level: 20, at: WOLF_RUN, facing: 0 });
      await page.evaluate((preset) => {
        const hooks = window.__game.hud.optionsHooks;
        if (preset === 'parchment') hooks?.theme.setPreset(preset);
        hooks?.applyTheme();
      }, theme);
      await page.evaluate(stageFight);
      await page.keyboard.press('Shift+M');
      await page.keyboard.press('Shift+B');
      await page.click('.mt-tab[data-tab=threat]', { button: 'right' });
      await page.click('.ctx-item');
      await player.wait(9);
      await page.evaluate(() => window.__game.hud.closeAll());
      await page.evaluate(lightProcs, PROCS);
      await page.hover('#meters-window .mt-row');
      await player.wait(0.6);
      await shoot('fight');

      await page.keyboard.down('r');
      await page.mouse.move(740, 250);
      await shoot('wheel');
      await page.mouse.move(640, 330);
      await page.keyboard.up('r');
      await page.waitForSelector('#emote-editor', { state: 'visible' });
      await page.click('.ta-rows-config-btn');
      await page.click('.ta-source-toggle');
      await shoot('emote-editor');
      await page.click('.ta-rows-config-btn');
      await page.click('#emote-editor .btn');

      await page.click('#mm-options');
      await openPage('Proc Alerts');
      await shoot('cards');
      await page.click('.aura-setup-btn');
      await shoot('placing');
      await page.keyboard.press('Escape');
      await page.click('.back-btn');
      await openPage('Key Bindings');
      await page.click('.kb-actionbar-edit');
      await page.click('[data-hotbar-slot="23"]');
      await shoot('bind-mode');
      for (const fault of new Set(player.faults)) console.warn(fault);
    } finally {
      await player.leave();
    }
  };
