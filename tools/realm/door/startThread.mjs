// Plain JavaScript, since a thread starts without the TypeScript loader.
import { workerData } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const { keepDoor } = await import('./doorkeeper.ts');
const { port, taken, plan } = workerData;
keepDoor(port, taken, plan, Date.now);
