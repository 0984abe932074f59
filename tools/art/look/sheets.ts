/** What a contact sheet is given to work with. */
export interface Desk {
  /** Makes the art whose path matches; answers path → file on disk. */
  files(pattern: RegExp): Promise<Map<string, string>>;
  save(name: string, bytes: Uint8Array): void;
}

export const sheets: Record<string, () => Promise<{ draw(desk: Desk): Promise<void> }>> = {
  vale: () => import('./valeFromAbove'),
  town: () => import('./town/townSheets'),
  finds: () => import('./town/findSheets'),
  bodies: () => import('./bodies/bodySheets'),
  farBodies: () => import('./bodies/farSheets'),
  depthBodies: () => import('./bodies/depthSheets'),
  kal7Bodies: () => import('./bodies/kal7Sheets'),
  icons: () => import('./icons'),
  scenes: () => import('./scenes'),
  sounds: () => import('./sounds/soundSheets'),
  music: () => import('./sounds/musicSheets'),
};
