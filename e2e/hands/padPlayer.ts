import type { Id, PlayerClass } from '../../src/game/content/shared/constants';
import { angleToward, type Point } from '../../src/game/content/shared/geometry';
import { walkInLegs } from '../legs';
import type { ScriptedPlayer } from '../player';
import { PadHands } from './padHands';

type Push = 'UP' | 'DOWN' | 'LEFT' | 'RIGHT';

/** Plays from a sofa: sticks and buttons, and what the focus is on. */
export class PadPlayer {
  private constructor(
    readonly player: ScriptedPlayer,
    readonly pad: PadHands,
  ) {}

  static async plugIn(player: ScriptedPlayer): Promise<PadPlayer> {
    return new PadPlayer(player, await PadHands.plugIn(player));
  }

  /** From the start page to the first step. His name is drawn by lot. */
  async enter(playerClass: PlayerClass): Promise<void> {
    await this.choose('#btn-play');
    await this.choose(`#offline-select .mini-class[data-class=${playerClass}]`);
    await this.choose('#offline-select .name-field .dice');
    await this.choose('#btn-start-offline');
    await this.player.arrive();
    await this.pad.taken();
  }

  /** The right stick is eased off as the view comes round, as a hand does it. */
  async face(heading: number): Promise<void> {
    await this.player.page.evaluate(async (wanted) => {
      const { input } = window.__game;
      for (let frame = 0; frame < 400; frame++) {
        const left = Math.atan2(Math.sin(wanted - input.camYaw), Math.cos(wanted - input.camYaw));
        if (Math.abs(left) < 0.04) break;
        window.__pad.axes[2] = -Math.sign(left) * Math.min(1, 0.35 + Math.abs(left));
        await new Promise(requestAnimationFrame);
      }
      window.__pad.axes[2] = 0;
      await new Promise(requestAnimationFrame);
    }, heading);
  }

  walkTo(goal: Point, within = 2): Promise<void> {
    return walkInLegs(this.player, goal, within, {
      setOut: async (heading) => {
        await this.face(heading);
        await this.pad.stick('left', 0, -1);
      },
      halt: () => this.pad.stick('left', 0, 0),
    });
  }

  async approach(id: Id, within = 3): Promise<void> {
    await this.walkTo(await this.player.placeOf(id), within);
    await this.face(angleToward(await this.player.me(), await this.player.placeOf(id)));
  }

  async address(): Promise<void> {
    await this.pad.press('A');
    await this.player.page.waitForSelector('#quest-dialog .pad-focus');
  }

  async takeLeave(): Promise<void> {
    await this.pad.press('B');
    await this.closed();
  }

  closed(): Promise<void> {
    return this.player.until(() => !document.querySelector('[data-window-open]'));
  }

  /** Pushes the focus to a control, by where it sees it, and presses the button there. */
  async choose(selector: string, button: 'A' | 'X' | 'Y' = 'A'): Promise<void> {
    await this.focus(selector);
    await this.pad.press(button);
  }

  async focus(selector: string): Promise<void> {
    const { page } = this.player;
    await page.waitForSelector(selector, { state: 'attached' });
    await page.waitForSelector('.pad-focus');
    const trodden = new Map<string, number>();
    for (let pushes = 0; pushes < 120; pushes++) {
      const look = await page.evaluate((wanted) => {
        const focused = document.querySelector('.pad-focus');
        const goal = [...document.querySelectorAll(wanted)].find((each) => each.checkVisibility());
        if (!focused || !goal) return null;
        if (focused === goal) return 'there';
        const from = focused.getBoundingClientRect();
        const to = goal.getBoundingClientRect();
        return {
          at: `${Math.round(from.left)} ${Math.round(from.top)} ${focused.textContent}`,
          across: to.left + to.width / 2 - from.left - from.width / 2,
          down: to.top + to.height / 2 - from.top - from.height / 2,
        };
      }, selector);
      if (look === 'there') return;
      if (!look) {
        await this.pad.frames();
        continue;
      }
      const { at, across, down } = look;
      const [sideways, upright]: Push[] = [across > 0 ? 'RIGHT' : 'LEFT', down > 0 ? 'DOWN' : 'UP'];
      const wishes = Math.abs(down) > 8 ? [upright, sideways] : [sideways, upright];
      // Where the straight way has led nowhere before, another is tried.
      const tries = trodden.get(at) ?? 0;
      trodden.set(at, tries + 1);
      await this.pad.press([...wishes, opposite(sideways), opposite(upright)][tries % 4]);
    }
    throw new Error(`No push leads to ${selector}`);
  }

  /** Pulls the left trigger and presses the button of a cell, until the creature is dead. */
  async fight(button: Push | 'A' | 'B' | 'X' | 'Y'): Promise<Id> {
    const { player, pad } = this;
    let foe: Id | null = null;
    for (let rounds = 0; rounds < 60; rounds++) {
      await pad.down('LT');
      await pad.press(button);
      await pad.up('LT');
      const { targetId } = await player.me();
      foe = targetId ?? foe;
      if (foe === null) throw new Error('The spell found nobody');
      if (await player.slays(foe, 0.6)) return foe;
      // Behind a trunk or a rise no spell finds it.
      if (rounds % 10 === 9) await this.approach(foe, 6);
      const isCasting = await player.page.evaluate(() => window.__game.world.player.castingAbility !== null);
      if (!isCasting) await this.face(angleToward(await player.me(), await player.placeOf(foe)));
    }
    throw new Error(`The enemy would not die, and here he stands: ${JSON.stringify(await player.me())}`);
  }
}

const OPPOSITES: Record<Push, Push> = { UP: 'DOWN', DOWN: 'UP', LEFT: 'RIGHT', RIGHT: 'LEFT' };
const opposite = (push: Push) => OPPOSITES[push];
