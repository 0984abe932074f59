// A fixed round through the game that leaves pictures in looks/: `npm run look`, or some stations: `npm run look town`.
import { mkdirSync } from 'node:fs';
import { serveGame } from './site';
import { stations } from './stations';

const asked = process.argv.slice(2);
const stop = await serveGame({ rebuild: true });
mkdirSync('looks', { recursive: true });
try {
  for (const name of asked.length > 0 ? asked : Object.keys(stations)) {
    if (!Object.hasOwn(stations, name))
      throw new Error(`No station "${name}". There are: ${Object.keys(stations).join(', ')}`);
    await stations[name]((picture) => {
      console.log(`looks/${picture}.png`);
      return `looks/${picture}.png`;
    });
  }
} finally {
  await stop();
}
