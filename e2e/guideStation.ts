// Every page of the guide on a desk and on a phone, for `npm run look guide`.
import { guidePath, guideRoutes } from '../src/guide/routes';
import { launchBrowser } from './browser';
import type { Station } from './stations';

const SCREENS = [
  { width: 1280, height: 720 },
  { width: 390, height: 844 },
];

export const guideStation: Station = async (fileFor) => {
  const browser = await launchBrowser();
  try {
    for (const viewport of SCREENS) {
      const page = await browser.newPage({ viewport });
      page.on('console', (message) => message.type() === 'error' && console.warn(message.text()));
      page.on('pageerror', (error) => console.warn(error.message));
      const open = (path: string) => page.goto(new URL(path, process.env.GAME_URL).href, { waitUntil: 'networkidle' });
      const shoot = (name: string) => page.screenshot({ path: fileFor(`guide-${name}-${viewport.width}`) });
      for (const { id, sub } of guideRoutes) {
        await open(guidePath(sub));
        await shoot(id);
        const tooWide = await page.evaluate(() => document.documentElement.scrollWidth > innerWidth);
        if (tooWide) console.warn(`${id} scrolls sideways at ${viewport.width} pixels`);
      }
      await open(`${guidePath('quests')}?q=lantern`);
      await shoot('search');
      await open(guidePath('nowhere'));
      await page.click('.guide-menu-button');
      await shoot('menu');
      await page.close();
    }
  } finally {
    await browser.close();
  }
};
