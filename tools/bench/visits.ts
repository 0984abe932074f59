import { ScriptedPlayer, type VisitOptions } from '../../e2e/player';
import { ownRealm } from '../../e2e/realm';
import { secondsToFirstStep } from './frames';
import { longestTask } from './pageTasks';
import { type Journey, type LineSpeed, ShapedLine } from './shapedLine';

/** Up to the first step, and what of it was waited for. */
export interface Visit {
  requests: number;
  megabytes: number;
  /** From the click that enters the world: how long somebody reads the start page is his affair. */
  seconds: number;
}

/** At home. */
export const USUAL_LINE: LineSpeed = { megabits: 20, delay: 40 };

const FIRST_MINUTES = 2;

/** What has come by `until`, a time of the wall. */
function cameBy(journeys: readonly Journey[], until: number): Pick<Visit, 'requests' | 'megabytes'> {
  const bytes = journeys
    .flatMap(({ parts }) => parts)
    .reduce((sum, part) => sum + (part.at <= until ? part.bytes : 0), 0);
  return { requests: journeys.filter(({ askedAt }) => askedAt <= until).length, megabytes: bytes / 1e6 };
}

/** Runs `play` with somebody who has opened the start page at the end of such a line. `site` is the folder of a build. */
async function playOver<Result>(
  site: string,
  speed: LineSpeed,
  options: VisitOptions,
  play: (player: ScriptedPlayer, line: ShapedLine) => Promise<Result>,
): Promise<Result> {
  const realm = await ownRealm({ site });
  const line = await new ShapedLine(realm.url, speed).open();
  const player = await ScriptedPlayer.visit({ ...options, url: line.url });
  try {
    return await play(player, line);
  } finally {
    await player.leave();
    line.close();
    await realm.stop();
  }
}

async function visit(player: ScriptedPlayer, { journeys }: ShapedLine): Promise<Visit> {
  const { page } = player;
  await page.waitForSelector('#btn-play:enabled');
  const clickedAt = Date.now();
  await player.enter();
  const steppedAt = (await page.evaluate(() => performance.timeOrigin)) + 1000 * (await secondsToFirstStep(player));
  return { ...cameBy(journeys, steppedAt), seconds: (steppedAt - clickedAt) / 1000 };
}

/** Seconds from the first step until all land in sight is there. */
const secondsToFarLand = ({ page }: ScriptedPlayer): Promise<number> =>
  page.evaluate(async () => {
    const { renderer } = window.__game;
    await renderer.farVistaReady();
    const isBusy = () => {
      const { preparing, queued } = renderer.zones.stats();
      return preparing.length + queued > 0;
    };
    while (isBusy()) await new Promise(requestAnimationFrame);
    return (performance.now() - performance.getEntriesByName('curtain-fade')[0].startTime) / 1000;
  });

/** A first visit with nothing kept, then a second one by the same browser. */
export const measureVisits = (
  site: string,
  speed: LineSpeed,
): Promise<{ visits: [first: Visit, second: Visit]; secondsToFarLand: number }> =>
  playOver(site, speed, {}, async (player, line) => {
    const first = await visit(player, line);
    const untilFarLand = await secondsToFarLand(player);
    // What was on its way then is there now.
    await player.wait(10);
    line.journeys.length = 0;
    await player.page.goto(`${line.url}?&perfReport=0`);
    return { visits: [first, await visit(player, line)], secondsToFarLand: untilFarLand };
  });

/**
 * Whatever doesn't come before the first step comes while one plays: the longest task of the first two minutes, in
 * milliseconds of the page's thread.
 */
export const measureFirstMinutes = (site: string, speed: LineSpeed): Promise<number> =>
  playOver(site, speed, { unseen: true }, async (player) => {
    await player.enter();
    return longestTask(player, () => player.wait(FIRST_MINUTES * 60));
  });
