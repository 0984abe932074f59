import { installWorld } from '../game/content/activeWorld';
import {
  answerZoneBuildRequest,
  buffersOf,
  takeWorldEdit,
  type WorldEditNotice,
  type WorldNotice,
  type ZoneBuildRequest,
} from '../game/content/terrain/chunkMessages';

function zoneBuildWorkerMain({ data }: MessageEvent<ZoneBuildRequest | WorldNotice | WorldEditNotice>): void {
  if (data.kind === 'world-edit') {
    takeWorldEdit(data);
    return;
  }
  if (data.kind === 'world') {
    installWorld(data.world);
    return;
  }
  const reply = answerZoneBuildRequest(data);
  self.postMessage(reply, { transfer: buffersOf(reply) });
}

self.onmessage = zoneBuildWorkerMain;
