/** Line icons, 24 x 24, drawn with the colour of the text around them. */
const paths = {
  close: 'M6 6L18 18M18 6L6 18',
  character: 'M12 3a4.5 4.5 0 1 0 .01 0M4 21q1-8 8-8t8 8',
  book: 'M4 4h7q1 0 1 1.5Q12 4 13 4h7v15h-7q-1 0-1 1.5Q12 19 11 19H4zM12 6v13M7 9h2M7 12h2',
  talents: 'M12 21v-8M12 13Q5 13 5 5q7 0 7 8zM12 10q0-6 7-7 1 8-7 9',
  questlog: 'M6 3h11q-2 1.5-2 4v11q0 3-3 3H5q3-1 3-4V6q0-3-2-3zM15 7h4M11 8h1M11 12h1',
  map: 'M3 6l6-2 6 2 6-2v14l-6 2-6-2-6 2zM9 4v14M15 6v14',
  bags: 'M5 9h14l1 11H4zM8.5 9q0-5 3.5-5t3.5 5M10 13h4',
  music: 'M9 18V5l10-2v13M6.5 18a2.5 2 0 1 0 .01 0M16.5 16a2.5 2 0 1 0 .01 0',
  gear: 'M12 8.5a3.5 3.5 0 1 0 .01 0M12 2.5v3M12 18.5v3M2.5 12h3M18.5 12h3M5.3 5.3l2.1 2.1M16.6 16.6l2.1 2.1M18.7 5.3l-2.1 2.1M7.4 16.6l-2.1 2.1',
  prev: 'M15 5l-7 7 7 7',
  next: 'M9 5l7 7-7 7',
  chevron: 'M5 9l7 7 7-7',
  search: 'M10.5 4a6.5 6.5 0 1 0 .01 0M15.5 15.5L21 21',
  sort: 'M7 4v15M3.5 15.5L7 19l3.5-3.5M13 6h8M13 11h6M13 16h4',
  dice: 'M5 5h14v14H5zM9 9h.01M15 15h.01M12 12h.01M15 9h.01M9 15h.01',
  eye: 'M2 12q10-13 20 0-10 13-20 0zM12 9.5a2.5 2.5 0 1 0 .01 0',
  lock: 'M6 11h12v9H6zM8.5 11V8q0-4 3.5-4t3.5 4v3',
  interact: 'M9 20l-4-6q-1-2 1-2l3 2V5q0-2 1.5-2T12 5v6l5 1q3 1 2 4l-1 4z',
  jump: 'M12 20V5M6 11l6-6 6 6',
  target: 'M12 5a7 7 0 1 0 .01 0M12 2v5M12 17v5M2 12h5M17 12h5',
  chat: 'M4 5h16v11h-9l-5 4v-4H4z',
  more: 'M5 12h.01M12 12h.01M19 12h.01',
  swap: 'M4 8h14l-3-3M20 16H6l3 3',
  check: 'M5 13l5 5L20 6',
  caret: 'M8 10l4 5 4-5z',
  unlock: 'M6 11h12v9H6zM8.5 11V8q0-4 3.5-4 3 0 3.5 3',
  'eye-off': 'M2 12q10-13 20 0-10 13-20 0zM12 9.5a2.5 2.5 0 1 0 .01 0M4 20L20 4',
  crown: 'M4 18h16l1-11-5 4-4-6-4 6-5-4z',
  skull: 'M8 21v-4q-4-2-4-6a8 8 0 0 1 16 0q0 4-4 6v4zM9 12h.01M15 12h.01M12 18v3',
  arena: 'M4 4l12 12M20 4L8 16M14 18l4-4M6 14l4 4M17 17l3 3M7 17l-3 3',
  'out-of-range': 'M12 3a9 9 0 1 0 .01 0M5.6 18.4L18.4 5.6',
  menu: 'M4 6h16M4 12h16M4 18h16',
  meters: 'M4 6h16M4 12h11M4 18h6',
  mail: 'M3 6h18v13H3zM3 7l9 7 9-7',
  mount: 'M6 21q-4-18 6-18t6 18h-3q2-14-3-14T9 21z',
  'enchant-rune': 'M8 3v18M8 4l8 4-8 5 8 7',
  bound: 'M10 14l4-4M8 11l-3 3a3.5 3.5 0 0 0 5 5l3-3M16 13l3-3a3.5 3.5 0 0 0-5-5l-3 3',
  'makers-mark': 'M12 3l8 9-8 9-8-9zM9 14l3-5 3 5',
  whisper: 'M4 5h16v11h-9l-5 4v-4H4zM8 10.5h.01M12 10.5h.01M16 10.5h.01',
  calendar: 'M4 6h16v15H4zM4 11h16M8 3v5M16 3v5M9 16h.01M15 16h.01',
  invite: 'M9 4a4 4 0 1 0 .01 0M2 21q1-7 7-7t7 7M19 7v6M16 10h6',
  share: 'M12 15V3M8 7l4-4 4 4M7 11H5v10h14V11h-2',
  promote: 'M6 12l6-6 6 6M6 18l6-6 6 6',
  demote: 'M6 6l6 6 6-6M6 12l6 6 6-6',
  emote: 'M12 3a9 9 0 1 0 .01 0M9 10h.01M15 10h.01M8 14q4 5 8 0',
  spinner: 'M12 3a9 9 0 1 1-9 9',
  download: 'M12 4v11M7 11l5 5 5-5M5 20h14',
  wheel: 'M12 3a9 9 0 1 0 .01 0M12 3v18M4.2 7.5l15.6 9M4.2 16.5l15.6-9',
  card: 'M3 6h18v12H3zM3 10h18M7 14h4',
  link: 'M9 15l6-6M11 6l1-1a4.5 4.5 0 0 1 7 7l-1 1M13 18l-1 1a4.5 4.5 0 0 1-7-7l1-1',
  unlink: 'M11 6l1-1a4.5 4.5 0 0 1 7 7l-1 1M13 18l-1 1a4.5 4.5 0 0 1-7-7l1-1M4 4l3 3M20 20l-3-3',
  joined: 'M15.5 4.5a4 4 0 1 0 .01 0M7 13.5a3.5 3.5 0 1 0 .01 0M9.5 14.5l3-4',
  wallet: 'M4 7h16v13H4V6q0-2 2-2h11v3M16 13.5h.01',
  deeds: 'M12 3a5.5 5.5 0 1 0 .01 0M8.5 13L7 21l5-3 5 3-1.5-8',
  reliquary: 'M4 20v-9q0-6 8-6t8 6v9zM4 12h16M12 11v4',
  professions: 'M4 20L16 8M9 4q9-1 11 11-4-7-11-11z',
  anvil: 'M3 7h18q-1 5-7 5v3l3 4H7l3-4v-3Q5 12 3 7z',
  gate: 'M4 21V11a8 8 0 0 1 16 0v10M9.5 4v13M14.5 4v13M4 10h16M4 14.5h16',
  ball: 'M12 3a9 9 0 1 0 .01 0M12 8l4 3-1.5 5h-5L8 11zM12 3v5M20.5 9.5L16 11M3.5 9.5L8 11M7 19l2.5-3M17 19l-2.5-3',
  podium: 'M9 20V5h6v15M9 11H3v9h18v-6h-6',
  friends: 'M9 5a3.5 3.5 0 1 0 .01 0M2.5 20q.5-6 6.5-6t6.5 6M16 5.5q4 3 0 6M18 14.5q3 1.5 3.5 5.5',
  tank: 'M12 3l8 3v6q0 6-8 9-8-3-8-9V6zM12 7v10',
  healer: 'M9.5 4h5v5.5H20v5h-5.5V20h-5v-5.5H4v-5h5.5z',
  dps: 'M20 4v4l-9 9-4-4 9-9zM5 12l7 7M8.5 15.5L4 20',
  scales: 'M12 4v16M8 20h8M5 7h14M5 7l-3 7q3 3 6 0zM19 7l-3 7q3 3 6 0z',
  chest: 'M3 19V10q0-5 5-5h8q5 0 5 5v9zM3 11h7M14 11h7M10 9h4v5h-4z',
  vibrate: 'M9 4h6v16H9zM5.5 8v8M18.5 8v8M2.5 10v4M21.5 10v4',
  trash: 'M4 7h16M9 7V4h6v3M6 7l1 13h10l1-13M10 11v5M14 11v5',
};

export type UiIconName = keyof typeof paths;

function isUiIcon(name: string): name is UiIconName {
  return Object.hasOwn(paths, name);
}

export function uiIconHtml(name: UiIconName): string {
  return `<svg class="ui-icon" viewBox="0 0 24 24" aria-hidden="true"><path d="${paths[name]}"/></svg>`;
}

/** Gives every element with `data-icon` its icon; a second run adds nothing. */
export function applyUiIcons(root: ParentNode = document): void {
  for (const element of root.querySelectorAll<HTMLElement>('[data-icon]')) {
    const name = element.dataset.icon ?? '';
    const hasIcon = [...element.children].some((child) => child.classList.contains('ui-icon'));
    if (isUiIcon(name) && !hasIcon) element.insertAdjacentHTML('afterbegin', uiIconHtml(name));
  }
}
