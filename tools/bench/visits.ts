import { ScriptedPlayer } from '../../e2e/player';
import { ownRealm } from '../../e2e/realm';
import { type Journey, type LineSpeed, ShapedLine } from './shapedLine';

/** Up to the first step, and what of it was waited for. */
export interface Visit {
  requests: number;
  megabytes: number;
  /** From the click that enters the world: how long somebody reads the start page is his affair. */
  seconds: number;
}

/** What has come by `until`, a time of the wall. */
function cameBy(journeys: readonly Journey[], until: number): Pick<Visit, 'requests' | 'megabytes'> {
  const bytes = journeys
    .flatMap(({ parts }) => parts)
    .reduce((sum, part) => sum + (part.at <= until ? part.bytes : 0), 0);
  return { requests: journeys.filter(({ askedAt }) => askedAt <= until).length, megabytes: bytes / 1e6 };
}

/** A first visit with nothing kept, then a second one by the same browser. `site` is the folder of a build. */
export async function measureVisits(site: string, speed: LineSpeed): Promise<[first: Visit, second: Visit]> {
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
    // What was on its way then is there now.
    await player.wait(10);
    line.journeys.length = 0;
    await page.goto(`${line.url}?&perfReport=0`);
    return [first, await visit()];
  } finally {
    await player.leave();
    line.close();
    await realm.stop();
  }
}
