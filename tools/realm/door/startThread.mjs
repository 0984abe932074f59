// Plain JavaScript, since a thread starts without the TypeScript loader.
import { workerData } from 'node:worker_threads';
import { register } from 'tsx/esm/api';

register();
const { keepDoor } = await import('./doorkeeper.ts');
const { port, taken, plan } = workerData;
// Should somebody set the machine's clock back, nobody has said too much for that.
keepDoor(port, taken, plan, () => performance.timeOrigin + performance.now());
