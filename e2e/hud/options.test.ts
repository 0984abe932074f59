import { afterAll, beforeAll, expect, it } from 'vitest';
import { ScriptedPlayer } from '../player';

let player: ScriptedPlayer;

const press = (name: string) =>
  player.page.locator('#options-menu').getByRole('button', { name, exact: true }).last().click();
const rootStyle = (name: string) =>
  player.page.evaluate((variable) => document.documentElement.style.getPropertyValue(variable), name);

beforeAll(async () => {
  player = await (await ScriptedPlayer.visit({ width: 1024, height: 576 })).enter();
  await player.open('options-menu');
});
afterAll(() => player.leave());

it('rebinds a key by keyboard alone, names who lost it, and brings the defaults back', async () => {
  const { page } = player;
  await page.waitForSelector('.opt-btn:focus');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await page.waitForSelector('.back-btn:focus');
  while (!(await page.locator('[data-focus-key="jump:0"]:focus').count())) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.keyboard.press('b');
  expect(await page.textContent('.kb-note')).toBe('Jump is now on B, which Bags has lost.');
  expect(await page.textContent('[data-focus-key="jump:0"]:focus')).toBe('B');
  await page.keyboard.press('Enter');
  await page.keyboard.press('Escape');
  expect(await page.textContent('.kb-note')).toBe('Nothing was changed.');

  await press('Reset to Defaults');
  expect(await page.textContent('[data-focus-key="bags:0"]')).toBe('B');
  await press('Back');
});

it('gives every control of every page a name', async () => {
  for (const title of ['Key Bindings', 'Graphics', 'Interface', 'Sound']) {
    await press(title);
    const tree = await player.page.locator('#options-menu').ariaSnapshot();
    expect(tree).toContain(`dialog "${title}"`);
    expect(tree.match(/- (button|slider|textbox|tab)\b(?! ").*/g), title).toBeNull();
    await press('Back');
  }
});

it('opens the wiki in a tab of its own, and the game goes on', async () => {
  const [wiki] = await Promise.all([player.page.context().waitForEvent('page'), press('Wiki')]);
  await wiki.waitForSelector('body[data-guide-route=home]');
  await player.wait(1);
  await wiki.close();
  expect(await player.page.isVisible('#options-menu')).toBe(true);
});

it('builds the picture anew for other graphics, and the world goes on in it', async () => {
  const { page } = player;
  await press('Graphics');
  await page.getByRole('slider', { name: 'Field of view' }).fill('80');
  await player.until(() => window.__game.renderer.camera.fov > 79);
  await page.getByRole('group', { name: 'Shadows' }).getByRole('button', { name: 'Medium' }).click();
  expect(await page.evaluate(() => window.__game.renderer.perfStats().shadowCalls)).toBe(0);
  await press('Apply Graphics');
  await page.waitForSelector('.graphics-apply-status:text("Graphics settings applied.")');
  await page.waitForSelector('#loading-screen', { state: 'hidden' });
  await player.until(
    () => window.__game.renderer.perfStats().shadowCalls > 0 && window.__game.renderer.camera.fov > 79,
  );
  await press('Back');
});

it('recolours at once, and keeps every choice through a reload', async () => {
  await press('Interface');
  await press('Parchment');
  await player.page.getByRole('slider', { name: 'Tooltip size' }).fill('1.25');
  const chosen = async () => [await rootStyle('--panel-base'), await rootStyle('--tooltip-scale')];
  expect(await chosen()).toEqual(['#ece0c4', '1.25']);
  // A style sheet that the build has rewritten badly leaves every window without its ground.
  const ground = await player.page.$eval('#options-menu', (panel) => getComputedStyle(panel).backgroundImage);
  expect(ground).toContain('rgba(236, 224, 196');
  await player.page.reload();
  await player.enter();
  expect(await chosen()).toEqual(['#ece0c4', '1.25']);
  expect(await player.page.evaluate(() => window.__game.settings.all())).toMatchObject({
    graphicsPreset: 5,
    shadowQuality: 2,
    cameraFov: 80,
  });
  expect(await player.page.isVisible('#entry-guard-banner')).toBe(false);
  expect(player.faults).toEqual([]);
});
