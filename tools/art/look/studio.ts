import { fileURLToPath } from 'node:url';
import { rolldown } from 'rolldown';
import { launchBrowser } from '../../../e2e/browser';
import type { Desk } from './sheets';

/** The script that runs in the page, and the files it may ask for. */
interface StageSet {
  stage: URL;
  files: RegExp;
}

async function stageScript(stage: URL): Promise<string> {
  const input = fileURLToPath(stage);
  const build = await rolldown({
    input,
    logLevel: 'silent',
    transform: { define: { 'import.meta.env': '{ "BASE_URL": "/" }' } },
  });
  return (await build.generate({ format: 'esm', codeSplitting: false })).output[0].code;
}

/** Draws sheets in a browser that is served straight from the art's cache. */
export async function photograph(desk: Desk, sheets: Record<string, object>, set: StageSet): Promise<void> {
  const [files, script] = await Promise.all([desk.files(set.files), stageScript(set.stage)]);
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage();
    page.on('pageerror', (error) => console.error(error.message));
    page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
    await page.route('**/*', (route) => {
      const path = files.get(new URL(route.request().url()).pathname);
      return route.fulfill(path ? { path } : { contentType: 'text/html', body: '<!doctype html>' });
    });
    await page.goto('http://localhost/?gfx=high');
    await page.addScriptTag({ content: script, type: 'module' });
    await page.waitForFunction('window.drawSheet');
    for (const [name, sheet] of Object.entries(sheets)) {
      const picture: string = await page.evaluate(`drawSheet(${JSON.stringify(sheet)})`);
      desk.save(`${name}.png`, Buffer.from(picture.split(',')[1], 'base64'));
    }
  } finally {
    await browser.close();
  }
}
