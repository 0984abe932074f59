import type { EmoteId } from '../game/content/shared/emotes';

/** Line icons, 24 x 24, for the wheel and for the bubble over the head of who emotes. */
const paths: Record<EmoteId, string> = {
  wave: 'M8 13V6.5M11 12V4.5M14 12V5.5M17 13V8M8 13v2l-3-2.5M5 12.5q1.5 8 7.5 8 4.5 0 4.5-7.5M3 8q0-3 2-4.5M21 6q-.5-2-2-3',
  bow: 'M17.5 7a2.3 2.3 0 1 0 .01 0M14 8Q8 6 7 12l-1 9M7 12l3 9M13 8l-1 5.5 3 1',
  question: 'M12 3a9 9 0 1 0 .01 0M8.8 9.6q.4-3 3.3-3t3 2.6q0 1.5-1.6 2.5T12 14M12 17.2h.01',
  cheer: 'M12 4.5a2.3 2.3 0 1 0 .01 0M5 4l2.5 6 4.5 2 4.5-2L19 4M12 12v4l-3.5 5M12 16l3.5 5',
  dance: 'M11 2.5a2.2 2.2 0 1 0 .01 0M4 7l3 3.5 4.5-1L16 8l2-4.5M11.5 9.5l1 5L10 21M12.5 14.5l5 .5-1 4',
  laugh: 'M12 3a9 9 0 1 0 .01 0M7.5 10q1.3-2 2.6 0M13.9 10q1.3-2 2.6 0M7.5 13h9q-.5 4.5-4.5 4.5T7.5 13',
  point: 'M2.5 9.5h3.5v8H2.5zM6 10.5l3.5-4q2-1 2 1l-1 2h9.5q2.5 1.4 0 2.8h-6q1.8 1.2 0 2.5 1 1.4-.6 2.2-4 1.5-7.4-.5',
  clap: 'M4 20l2-4q-1-3 .5-6l3-4q1.5-1 1.7.8V15q0 3-4 6.5M20 20l-2-4q1-3-.5-6l-3-4q-1.5-1-1.7.8V15q0 3 4 6.5M12 1.5v1.7M6 3l1.2 1.6M18 3l-1.2 1.6M2 8l1.8.5M22 8l-1.8.5',
  salute:
    'M10 6.5a2.3 2.3 0 1 0 .01 0M10 12v4.5M9 22l1-5.5 1 5.5M10 12.5l-4 2 3 1M10 12.5l5-1.5 2-3M15 6.7l4 2.3M17.3 7.5l3.2-6',
  kneel: 'M13 2.5a2.3 2.3 0 1 0 .01 0M11.5 8L10 14.5l6.5.5v5.5H19M10 14.5l-1 6H3M11.5 9l3 3.5 2.5.5',
  cry: 'M12 3a9 9 0 1 0 .01 0M7 9.5q1.5 1.2 3-.5M17 9.5q-1.5 1.2-3-.5M9.5 17q2.5-3.2 5 0M7.2 12.3v2.2M16.8 12.3v2.2',
  shrug: 'M12 3.5a2.7 2.7 0 1 0 .01 0M1.5 9h3l2 5L9 11h6l2.5 3 2-5h3M9.5 14v7M14.5 14v7',
};

const urls = Object.fromEntries(
  Object.entries(paths).map(([id, path]) => {
    const pen = 'fill="none" stroke="#ffe9a8" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"';
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="68" height="68" viewBox="0 0 24 24"><path ${pen} d="${path}"/></svg>`;
    return [id, `data:image/svg+xml,${encodeURIComponent(svg)}`];
  }),
) as Record<EmoteId, string>;

export const hasEmoteIcon = (id: string | null): id is EmoteId => id !== null && Object.hasOwn(paths, id);

export const emoteIconUrl = (id: EmoteId): string => urls[id];
