import { answerIconRequest, type IconWorkerRequest } from '../icons/renderIconPng';

self.onmessage = async ({ data }: MessageEvent<IconWorkerRequest>) => self.postMessage(await answerIconRequest(data));
