import { ScriptedPlayer } from '../player';
import { MapAuthor } from './mapAuthor';

/** Each part of the page once, at a desk. */
export async function editorStation(shoot: (picture: string) => string): Promise<void> {
  const author = await MapAuthor.visit({ width: 1280, height: 720, query: 'gfx=low' });
  const { page } = author;
  const picture = async (name: string): Promise<void> => {
    // What was raised, painted or placed is drawn when there is time.
    await page.waitForTimeout(2500);
    await page.screenshot({ path: shoot(`editor-${name}`) });
  };
  try {
    await page.evaluate(() => window.__editor.tutorial.openHelp());
    await picture('help');
    await author.press('Show me around');
    await author.press('Next');
    await picture('tutorial');
    await author.press('Leave the tour');

    await page.keyboard.press('r');
    await page.mouse.move(330, 560);
    await page.mouse.down();
    await page.mouse.move(460, 610, { steps: 4 });
    await picture('stroke');
    await page.mouse.up();

    await page.keyboard.press('b');
    await page.getByRole('radio', { name: 'Desert' }).click();
    await page.mouse.move(800, 330);
    await page.mouse.down();
    await page.mouse.move(930, 400, { steps: 4 });
    await page.mouse.up();
    await picture('painted');

    await page.keyboard.press('p');
    await author.press('Towns');
    await page.getByTitle('Eastbrook Inn', { exact: true }).click();
    await page.mouse.click(760, 380);
    await picture('palette');

    await page.keyboard.press('v');
    await page.mouse.click(760, 375);
    await page.getByLabel('Show what blocks the way').check();
    await picture('selection');

    await author.press('Quests');
    await page.getByRole('button', { name: 'Show', exact: true }).first().click();
    await picture('anchors');
    await author.press('Close');

    // The same place by its author's eyes and by a player's.
    await page.keyboard.press('t');
    await page.mouse.click(760, 460);
    await page.keyboard.press('v');
    await page.mouse.move(640, 360);
    await page.mouse.wheel(0, -900);
    await picture('place');
    const [game] = await Promise.all([author.context.waitForEvent('page'), author.press('Play test')]);
    const player = ScriptedPlayer.join(game);
    await player.arrive();
    await player.face(Math.PI);
    await player.picture(shoot('editor-playtest'));
    await game.close();

    await author.press('2D');
    await author.press('Eastbrook Vale');
    await picture('map');
    await page.keyboard.press('Control+s');
    await author.press('Open');
    await picture('drawer');
  } finally {
    await author.leave();
  }
}
