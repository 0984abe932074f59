const TIER_CLASSES = { compact: 'hud-mobile-compact', regular: 'hud-mobile-regular' } as const;
const LAYOUT_CLASSES = [...Object.values(TIER_CLASSES), 'hud-mobile-landscape', 'hud-menu-open', 'hud-chat-open'];
/** Pixels of the short side from which there is room for a tablet's layout. */
const REGULAR_FROM = 600;

/** The classes by which style sheets tell one touch screen from another. */
export function mobileHudLayout({
  width,
  height,
  touchMode,
  menuOpen,
  chatOpen,
}: {
  width: number;
  height: number;
  touchMode: boolean;
  menuOpen: boolean;
  chatOpen: boolean;
}): { tier: 'standard' | 'compact' | 'regular'; classes: string[] } {
  if (!touchMode) return { tier: 'standard', classes: [] };
  const tier = Math.min(width, height) < REGULAR_FROM ? 'compact' : 'regular';
  const classes: string[] = [TIER_CLASSES[tier]];
  if (width > height) classes.push('hud-mobile-landscape');
  if (menuOpen) classes.push('hud-menu-open');
  if (chatOpen) classes.push('hud-chat-open');
  return { tier, classes };
}

export function applyMobileHudLayout({ innerWidth, innerHeight, document }: Window = window): void {
  const { classList } = document.body;
  const { classes } = mobileHudLayout({
    width: innerWidth,
    height: innerHeight,
    touchMode: classList.contains('mobile-touch'),
    menuOpen: classList.contains('mobile-window-open'),
    chatOpen: classList.contains('mobile-chat-open'),
  });
  for (const name of LAYOUT_CLASSES) classList.toggle(name, classes.includes(name));
}
