import type { Id } from '../../src/game/content/shared/constants';
import { angleToward, type Point, wrapAngle } from '../../src/game/content/shared/geometry';
import { walkInLegs } from '../legs';
import { ScriptedPlayer, type VisitOptions } from '../player';
import { Fingers } from './fingers';

const LEFT = 0;
const RIGHT = 1;
/** A quick thumb, so that half a turn fits on a small screen. */
const HANDS = { touchLookSpeed: 3 };
/** Pixels that make a touch a swipe for certain. */
const SWIPE = 14;

/** In the page: no match for the player any more, who is to die of this one. */
export const toughen = (id: Id): void => {
  Object.assign(window.__game.world.entities.get(id) ?? {}, { maxHp: 1e5, hp: 1e5 });
};
export const isBitten = (): boolean => {
  const { player } = window.__game.world;
  player.hp = Math.min(player.hp, 1);
  return player.dead;
};

/** Plays by touching the screen, and by nothing else; only a name is typed. */
export class Thumbs {
  private constructor(
    readonly player: ScriptedPlayer,
    readonly fingers: Fingers,
  ) {}

  static async visit(options: VisitOptions = {}): Promise<Thumbs> {
    const player = await ScriptedPlayer.visit({
      width: 844,
      height: 390,
      ...options,
      touch: true,
      settings: { ...HANDS, ...options.settings },
    });
    return new Thumbs(player, await Fingers.on(player.page));
  }

  get page() {
    return this.player.page;
  }

  tap(selector: string): Promise<void> {
    return this.fingers.tap(selector);
  }

  async enter(playerClass = 'warrior', name = 'Brannoc'): Promise<void> {
    await this.tap('#btn-play');
    await this.tap(`#offline-select .mini-class[data-class=${playerClass}]`);
    await this.tap('#char-name');
    await this.page.keyboard.type(name);
    await this.tap('#btn-start-offline');
    await this.tap('#mobile-preflight-continue');
    await this.player.arrive();
  }

  /** Looks round with the right thumb; the character turns with the view. */
  async face(heading: number): Promise<void> {
    const { camYaw, perPixel, spot } = await this.page.evaluate(() => {
      const { camYaw, touchLookSensitivity } = window.__game.input;
      const spots = [0.42, 0.5, 0.35, 0.6].flatMap((down) =>
        [0.62, 0.55, 0.7, 0.5].map((across) => ({ x: across * innerWidth, y: down * innerHeight })),
      );
      const isFree = ({ x, y }: { x: number; y: number }) => document.elementFromPoint(x, y)?.id === 'game-canvas';
      return { camYaw, perPixel: touchLookSensitivity, spot: spots.find(isFree) ?? spots[0] };
    });
    const turn = -wrapAngle(heading - camYaw) / perPixel;
    await this.fingers.press(RIGHT, spot);
    // Down first, and back: a touch that hardly moves is a tap, and speaks to whoever stands there.
    await this.fingers.slide(RIGHT, { x: spot.x, y: spot.y + SWIPE });
    // The move that makes a touch a swipe counts as well.
    await this.fingers.slide(RIGHT, { x: spot.x + turn, y: spot.y }, 4);
    await this.player.wait(0.05);
    await this.fingers.lift(RIGHT);
  }

  async walkTo(goal: Point, within = 2): Promise<void> {
    const { fingers } = this;
    const rest = await fingers.middleOf('#mobile-move-joystick');
    await walkInLegs(this.player, goal, within, {
      setOut: async (heading) => {
        await fingers.press(LEFT, rest);
        // With the other thumb already at work: this is how one plays.
        await this.face(heading);
        await fingers.slide(LEFT, { x: rest.x, y: rest.y - 50 }, 2);
      },
      halt: () => fingers.lift(LEFT),
    });
  }

  async approach(id: Id, within = 3): Promise<void> {
    await this.walkTo(await this.player.placeOf(id), within);
    await this.face(angleToward(await this.player.me(), await this.player.placeOf(id)));
  }

  /** Taps a thing of the world. */
  async touch(id: Id): Promise<void> {
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
    await this.fingers.tap(await this.player.screenPointOf(id));
    await this.player.wait(0.1);
  }

  async address(): Promise<void> {
    await this.tap('#mobile-interact');
    await this.page.waitForSelector('#quest-dialog', { state: 'visible' });
  }

  takeLeave(): Promise<void> {
    return this.tap('#quest-dialog [data-close]');
  }

  /** With the attack button, which finds the nearest by itself, and the first ability beside it. */
  async fight(): Promise<Id> {
    const { player } = this;
    const attacks = () => this.page.evaluate(() => window.__game.world.player.autoAttack);
    if (!(await attacks())) await this.tap('#mobile-action-attack');
    for (let rounds = 0; rounds < 40; rounds++) {
      const { targetId } = await player.me();
      if (targetId === null) throw new Error('The attack button found nobody');
      if (!(await attacks())) await this.tap('#mobile-action-attack');
      await this.tap('.mobile-action-slot[data-mobile-index="0"]');
      if (await player.slays(targetId, 1.6)) return targetId;
      await this.approach(targetId, 4);
    }
    throw new Error(`The enemy would not die, and here he stands: ${JSON.stringify(await player.me())}`);
  }

  /** Out of the strip of quick actions: press, slide to the item, lift. */
  async quickAction(id: string): Promise<void> {
    const { fingers } = this;
    await fingers.press(RIGHT, await fingers.middleOf('#mobile-menu-anchor'));
    await this.page.waitForSelector('#mobile-menu-strip.open');
    await fingers.slide(RIGHT, await fingers.middleOf(`#${id}`), 3);
    await fingers.lift(RIGHT);
  }
}
