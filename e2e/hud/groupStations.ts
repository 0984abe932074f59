// A party, a raid and their loot, for `npm run look`. The others are players of the page's own world, who stand still.
import type { PlayerClass } from '../../src/game/content/shared/constants';
import { bestGearKit } from '../../src/game/sim/items/gearKits';
import type { Aura } from '../../src/game/sim/world/aura';
import { ScriptedPlayer } from '../player';
import type { Station } from '../stations';

const FIELD = { x: -14, z: 52 };
const COMPANY: [name: string, cls: PlayerClass, spec: string][] = [
  ['Brannoc', 'warrior', 'prot'],
  ['Tobb', 'warlock', 'affliction'],
  ['Corwin', 'mage', 'frost'],
  ['Wren', 'rogue', 'combat'],
  ['Maelis', 'paladin', 'holy'],
  ['Oddrun', 'shaman', 'restoration'],
  ['Fennick', 'hunter', 'marksmanship'],
  ['Isaveldrianne', 'druid', 'balance'],
  ['Hob', 'warrior', 'arms'],
];

/** Brings them in beside the player and into his group, which becomes a raid when it is full. Answers their ids. */
function gatherCompany(player: ScriptedPlayer, from: number, to: number): Promise<number[]> {
  return player.page.evaluate(
    (company) => {
      const { sim } = window.__game;
      return company.map(([name, cls, spec]) => {
        const pid = sim.addPlayer(cls, name);
        const place = sim.ctx.players.size - 2;
        const unit = sim.seat(pid).player;
        sim.setPlayerLevel(20, pid);
        sim.applyTalents({ spec, rows: {} }, pid);
        const side = (place % 2 === 0 ? 1 : -1) * (2 + 0.9 * place);
        Object.assign(unit.pos, sim.ctx.groundPos(sim.player.pos.x + side, sim.player.pos.z + 2));
        Object.assign(unit.prevPos, unit.pos);
        unit.fallStartY = unit.pos.y;
        if (sim.partyInfo?.members.length === 5) sim.convertPartyToRaid();
        sim.partyInvite(pid);
        sim.partyAccept(pid);
        return pid;
      });
    },
    COMPANY.slice(from, to),
  );
}

/** Eight peaceful wolves in a row, each under a marker; the first is the target. */
function markWolves(player: ScriptedPlayer): Promise<number[]> {
  return player.page.evaluate(() => {
    const { sim } = window.__game;
    const wolves = [...sim.entities.values()].filter(({ templateId }) => templateId === 'forest_wolf').slice(0, 8);
    for (const [marker, wolf] of wolves.entries()) {
      Object.assign(wolf.pos, sim.ctx.groundPos(sim.player.pos.x + 3.2 * (3.5 - marker), sim.player.pos.z + 13));
      Object.assign(wolf, { prevPos: { ...wolf.pos }, spawnPos: { ...wolf.pos }, moveSpeed: 0, facing: Math.PI });
      sim.setMarker(wolf.id, marker);
    }
    sim.targetEntity(wolves[0].id);
    return wolves.map(({ id }) => id);
  });
}

function afflict(player: ScriptedPlayer, id: number, auras: [id: string, kind: Aura['kind'], value: number][]) {
  return player.page.evaluate(
    ([unitId, list]) => {
      const { entities, playerId: sourceId } = window.__game.sim;
      const lasting = { remaining: 55, duration: 55, sourceId, school: 'holy' } as const;
      entities.get(unitId)?.auras.push(...list.map(([id, kind, value]) => ({ ...lasting, id, name: id, kind, value })));
    },
    [id, auras] as const,
  );
}

/** The player loots a corpse of the whole party's that holds these. */
function drop(player: ScriptedPlayer, corpseId: number, itemIds: string[]): Promise<void> {
  return player.page.evaluate(
    ([id, items]) => {
      const { sim } = window.__game;
      Object.assign(sim.entities.get(id) ?? {}, {
        dead: true,
        hp: 0,
        aiState: 'dead',
        corpseTimer: 90,
        lootable: true,
        pos: { ...sim.player.pos },
        tappedById: sim.playerId,
        lootRecipientIds: sim.partyInfo?.members.map(({ pid }) => pid),
        loot: { copper: 0, items: items.map((itemId) => ({ itemId, count: 1 })) },
      });
      sim.clearMarker(id);
      sim.lootCorpse(id);
    },
    [corpseId, itemIds] as const,
  );
}

export const groupStation: Station = async (fileFor) => {
  const player = await ScriptedPlayer.visit({ width: 1280, height: 720, query: 'gfx=medium' });
  const { page } = player;
  const shoot = async (picture: string) => {
    await player.wait(0.6);
    await player.picture(fileFor(picture));
  };
  try {
    await page.evaluate(() => localStorage.setItem('qel_frame_target', '{"x":24,"y":64}'));
    await player.enterAs({ cls: 'priest', name: 'Ansa', level: 20, at: FIELD, facing: 0 });
    await page.evaluate(() => window.__game.fixDayPhase(0.5));
    const [tank, warlock, mage, rogue] = await gatherCompany(player, 0, 4);
    await page.evaluate(
      ([pid, equipment]) => {
        const { sim } = window.__game;
        sim.loadCharacter(pid, { ...sim.saveCharacter(pid), equipment });
      },
      [tank, bestGearKit('warrior', 'prot').equip] as const,
    );
    await page.evaluate((pid) => window.__game.sim.castAbility('summon_imp', pid), warlock);
    await player.until((pid) => window.__game.sim.entities.get(pid)?.petId, warlock, 15);
    const wolves = await markWolves(player);
    await afflict(player, wolves[0], [
      ['shadow_word_pain', 'dot', 0],
      ['frostbolt_slow', 'slow', 0.6],
    ]);
    await afflict(player, tank, [
      ['power_word_shield', 'absorb', 240],
      ['renew', 'hot', 0],
    ]);
    await afflict(player, warlock, [['rend', 'dot', 0]]);
    await page.evaluate(
      ([tank, mage, rogue]) => {
        const { sim } = window.__game;
        const unit = (pid: number) => sim.seat(pid).player;
        Object.assign(unit(mage).pos, sim.ctx.groundPos(0, 0));
        Object.assign(unit(rogue), { dead: true, hp: 0 });
        Object.assign(unit(tank), { hp: Math.round(unit(tank).maxHp * 0.4), combatTimer: 0, inCombat: true });
      },
      [tank, mage, rogue],
    );
    await page.hover(`.party-frame[data-pid="${tank}"]`);
    await player.cast('lesser_heal');
    await shoot('party');

    await page.evaluate(() => window.__game.hud.resetUnitFrames());
    await page.click('#target-frame .hp', { button: 'right' });
    await page.waitForSelector('.ctx-mark');
    await shoot('party-markers');
    await page.keyboard.press('Escape');

    await page.evaluate(() => window.__game.hud.withWindow('lootSettings', (window) => window.open()));
    await page.selectOption('#ls-method', '0');
    await page.selectOption('#ls-threshold', 'rare');
    await drop(player, wolves[7], ['gravecaller_staff', 'redbrook_blade', 'keen_dirk']);
    await page.click('.loot-roll.choose:last-child .greed');
    await page.check('.ml-pick >> nth=2');
    await page.evaluate(
      ([tank, mage]) => {
        const { sim } = window.__game;
        for (const { rollId } of sim.lootRollGroupStatus()) {
          sim.submitLootRoll(rollId, 'need', tank);
          sim.submitLootRoll(rollId, 'pass', mage);
        }
      },
      [tank, mage],
    );
    await shoot('party-rolls');
    await page.evaluate(() => window.__game.sim.ctx.pendingLootRolls.clear());
    await page.click('#loot-settings-window [data-close]');

    await page.click(`.party-frame[data-pid="${tank}"]`, { button: 'right' });
    await page.waitForSelector('[data-act="info"]');
    await shoot('party-menu');
    await page.click('[data-act="info"]');
    await page.waitForSelector('#inspect-model-preview canvas');
    await player.wait(3);
    await shoot('inspect');
    await page.keyboard.press('Escape');

    const joined = await gatherCompany(player, 4, 9);
    await page.evaluate(([first, second, third, fourth]) => {
      const { sim, settings } = window.__game;
      settings.set('partyFrameShowSelf', true);
      sim.seat(second).player.hp *= 0.25;
      sim.seat(fourth).player.hp *= 0.6;
      sim.partyPromote(first);
      sim.startReadyCheck(first);
      sim.answerReadyCheck(true, second);
      sim.answerReadyCheck(false, third);
    }, joined);
    await shoot('raid-ready-check');
    await page.evaluate(() => window.__game.sim.ctx.readyChecks.clear());
    await shoot('raid');
    for (const fault of new Set(player.faults)) console.warn(fault);
  } finally {
    await player.leave();
  }
};
