import { ScriptedPlayer } from '../../e2e/player';
import { ownRealm } from '../../e2e/realm';
import { longestTask } from './pageTasks';
import { type Journey, type LineSpeed, ShapedLine } from './shapedLine';

/** Up to the first step, and what of it was waited for. */
export interface Visit {
  requests: number;
  megabytes: number;
  /** From the click that enters the world: how long somebody reads the start page is his affair. */
  seconds: number;
}

/** Whatever doesn't come before the first step comes while one plays. */
export interface FirstMinutes {
  /** From the first step until all land in sight is there. */
  secondsToFarLand: number;
  /** In milliseconds of the page's thread. */
  longestTask: number;
}

const FIRST_MINUTES = 2;

async function watchFirstMinutes(player: ScriptedPlayer): Promise<FirstMinutes> {
  const farLand = player.page.evaluate(async () => {
    const { renderer } = window.__game;
    await renderer.farVistaReady();
    const isBusy = () => {
      const { preparing, queued } = renderer.zones.stats();
      return preparing.length + queued > 0;
    };
    while (isBusy()) await new Promise(requestAnimationFrame);
    return (performance.now() - performance.getEntriesByName('curtain-fade')[0].startTime) / 1000;
  });
  const task = await longestTask(player, () => player.wait(FIRST_MINUTES * 60));
  return { secondsToFarLand: await farLand, longestTask: task };
}

/** What has come by `until`, a time of the wall. */
function cameBy(journeys: readonly Journey[], until: number): Pick<Visit, 'requests' | 'megabytes'> {
  const bytes = journeys
    .flatMap(({ parts }) => parts)
    .reduce((sum, part) => sum + (part.at <= until ? part.bytes : 0), 0);
  return { requests: journeys.filter(({ askedAt }) => askedAt <= until).length, megabytes: bytes / 1e6 };
}

/** A first visit with nothing kept, then a second one by the same browser. `site` is the folder of a build. */
export async function measureVisits(
  site: string,
  speed: LineSpeed,
  { staying = false } = {},
): Promise<{ visits: [first: Visit, second: Visit]; after?: FirstMinutes }> {
  const realm = await ownRealm({ site });
  const line = await new ShapedLine(realm.url, speed).open();
  const player = await ScriptedPlayer.visit({ url: line.url });
  const { page } = player;
  const visit = async (): Promise<Visit> => {
    await page.waitForSelector('#btn-play:enabled');
    const clickedAt = Date.now();
    await player.enter();
    // The world runs and takes keys from the moment the curtain begins to fade.
    const steppedAt = await page.evaluate(
      () => performance.timeOrigin + performance.getEntriesByName('curtain-fade')[0].startTime,
    );
    return { ...cameBy(line.journeys, steppedAt), seconds: (steppedAt - clickedAt) / 1000 };
  };
  try {
    const first = await visit();
    const after = staying ? await watchFirstMinutes(player) : undefined;
    // What was on its way then is there now.
    await player.wait(10);
    line.journeys.length = 0;
    await page.goto(`${line.url}?&perfReport=0`);
    return { visits: [first, await visit()], after };
  } finally {
    await player.leave();
    line.close();
    await realm.stop();
  }
}
