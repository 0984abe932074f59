// The tools of the editor, in the order of its bar.

import type { TextKey } from '../game/language/translate';

export interface ToolDef {
  tool: string;
  labelKey: TextKey;
  key: string;
  /** In a box of 24 by 24. */
  icon: string;
  /** Of its ring on the ground. */
  colour: number;
  /** It works by strokes, as wide as the brush. */
  brush: boolean;
  /** A line before it parts the groups. */
  startsGroup?: true;
}

const tools = [
  {
    tool: 'select',
    labelKey: 'editor.tool.select',
    key: 'v',
    icon: 'M6 3l12 9-6 1.5L9 19z',
    colour: 0xffffff,
    brush: false,
  },
  {
    tool: 'raise',
    labelKey: 'editor.tool.raise',
    key: 'r',
    icon: 'M3 19c4 0 5-9 9-9s5 9 9 9M12 7V2M9.5 4.5L12 2l2.5 2.5',
    colour: 0xffaa5a,
    brush: true,
    startsGroup: true,
  },
  {
    tool: 'lower',
    labelKey: 'editor.tool.lower',
    key: 'l',
    icon: 'M3 9c4 0 5 9 9 9s5-9 9-9M12 2v6M9.5 5.5L12 8l2.5-2.5',
    colour: 0x6eb4ff,
    brush: true,
  },
  {
    tool: 'smooth',
    labelKey: 'editor.tool.smooth',
    key: 's',
    icon: 'M3 9c3-4 6-4 9 0s6 4 9 0M3 17c3-2 6-2 9 0s6 2 9 0',
    colour: 0x8fe3a8,
    brush: true,
  },
  {
    tool: 'flatten',
    labelKey: 'editor.tool.flatten',
    key: 'f',
    icon: 'M3 17h18M5 17l3-7h8l3 7M12 3v4M10 5l2 2 2-2',
    colour: 0xe6d27a,
    brush: true,
  },
  {
    tool: 'paint',
    labelKey: 'editor.tool.paint',
    key: 'b',
    icon: 'M14 4l6 6-8 8c-2 2-6 2-8 2 0-2 0-6 2-8zM12 6l6 6',
    colour: 0xffd100,
    brush: true,
    startsGroup: true,
  },
  {
    tool: 'water',
    labelKey: 'editor.tool.water',
    key: 'w',
    icon: 'M12 3c4 5 6 8 6 11a6 6 0 0 1-12 0c0-3 2-6 6-11z',
    colour: 0x4aa3ff,
    brush: false,
  },
  {
    tool: 'place',
    labelKey: 'editor.tool.place',
    key: 'p',
    icon: 'M12 3l8 4.5v9L12 21l-8-4.5v-9zM4 7.5l8 4.5 8-4.5M12 12v9',
    colour: 0xe070d0,
    brush: false,
    startsGroup: true,
  },
  {
    tool: 'blocker',
    labelKey: 'editor.tool.blocker',
    key: 'k',
    icon: 'M3 8h18v9H3zM3 12.5h18M9 8v4.5M15 8v4.5M6 12.5V17M12 12.5V17M18 12.5V17',
    colour: 0xe0503c,
    brush: false,
  },
  {
    tool: 'camp',
    labelKey: 'editor.tool.camp',
    key: 'c',
    icon: 'M12 4L3 20h18zM12 11l-4 9M12 11l4 9',
    colour: 0xd9534f,
    brush: false,
  },
  {
    tool: 'spawn',
    labelKey: 'editor.tool.spawn',
    key: 't',
    icon: 'M6 21V4M6 4h11l-3 4 3 4H6',
    colour: 0x7df27d,
    brush: false,
  },
  {
    tool: 'region',
    labelKey: 'editor.tool.region',
    key: 'g',
    icon: 'M4 8V4h4M12 4h0M16 4h4v4M20 12v0M20 16v4h-4M12 20h0M8 20H4v-4M4 12v0',
    colour: 0xffd100,
    brush: false,
    startsGroup: true,
  },
  {
    tool: 'erase',
    labelKey: 'editor.tool.erase',
    key: 'x',
    icon: 'M8 19h12M5 14l9-9 6 6-8 8H9zM9.5 9.5l6 6',
    colour: 0xff5a5a,
    brush: true,
  },
  {
    tool: 'quest',
    labelKey: 'editor.tool.quest',
    key: 'q',
    icon: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM12 1v4M12 19v4M1 12h4M19 12h4',
    colour: 0xb07cc6,
    brush: false,
  },
] as const satisfies readonly ToolDef[];

export type ToolId = (typeof tools)[number]['tool'];
export const editorTools: readonly (ToolDef & { tool: ToolId })[] = tools;
export const toolDefs = Object.fromEntries(tools.map((def) => [def.tool, def])) as Record<ToolId, ToolDef>;
export const isDragTool = (tool: ToolId): boolean => toolDefs[tool].brush;

export const toolShortcuts: ReadonlyMap<string, ToolId> = new Map(editorTools.map(({ key, tool }) => [key, tool]));
