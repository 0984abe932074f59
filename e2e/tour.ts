// A fixed round through the game that leaves pictures in looks/: `npm run look`, or some stations: `npm run look town`.
import { mkdirSync } from 'node:fs';
import { askedNames } from '../tools/askedNames';
import { serveGame } from './site';
import { stations } from './stations';

const asked = askedNames('station', Object.keys(stations));
const stop = await serveGame({ rebuild: true });
mkdirSync('looks', { recursive: true });
try {
  for (const name of asked) {
    await stations[name]((picture) => {
      console.log(`looks/${picture}.png`);
      return `looks/${picture}.png`;
    });
  }
} finally {
  await stop();
}
