import * as v from 'valibot';
import { MAX_BUG_DESCRIPTION, MAX_SCREENSHOT_BYTES } from '../../../src/game/session/api/records';
import { looseRecord } from '../routes/route';
import type { Content } from '../store/files';

/** Null for what is no picture, or too large a one: the words are worth keeping without it. */
function screenshotIn(dataUrl: string | null): { type: string; bytes: Content } | null {
  const [head, type] = /^data:(image\/(?:png|jpeg|webp));base64,/.exec(dataUrl ?? '') ?? [];
  if (!dataUrl || !head) return null;
  const bytes = Buffer.from(dataUrl.slice(head.length), 'base64');
  return bytes.length > 0 && bytes.length <= MAX_SCREENSHOT_BYTES ? { type, bytes } : null;
}

export const bugReport = {
  description: v.pipe(v.string(), v.trim(), v.maxLength(MAX_BUG_DESCRIPTION), v.excludes('\0')),
  screenshot: v.pipe(v.nullish(v.string(), null), v.transform(screenshotIn)),
  meta: looseRecord(32 * 1024),
};
