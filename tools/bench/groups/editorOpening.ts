// The map editor's first picture against the game's, both drawn.
import { MapAuthor } from '../../../e2e/editor/mapAuthor';
import { ScriptedPlayer } from '../../../e2e/player';
import { secondsToFirstStep } from '../frames';
import { type Row, row } from '../table';

/**
 * The game is visited and left before the editor opens, so neither slows the other.
 */
export async function measure(): Promise<Row[]> {
  const player = await ScriptedPlayer.visit();
  const game = await player
    .enter()
    .then(secondsToFirstStep)
    .finally(() => player.leave());
  const author = await MapAuthor.visit({ width: 1280, height: 720, query: 'gfx=medium' });
  // The page's own clock starts with its navigation, so its reading once the visit is ready covers
  // the whole opening.
  const editor = await author.page.evaluate(() => performance.now() / 1000).finally(() => author.leave());
  return [row('opening the editor to its first picture', editor, 's', game, "s to the game's first step", 1.5)];
}
