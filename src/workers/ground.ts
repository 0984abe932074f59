import { answerZoneBuildRequest, buffersOf, type ZoneBuildRequest } from '../game/content/terrain/chunkMessages';

self.onmessage = ({ data }: MessageEvent<ZoneBuildRequest>) => {
  const reply = answerZoneBuildRequest(data);
  self.postMessage(reply, { transfer: buffersOf(reply) });
};
