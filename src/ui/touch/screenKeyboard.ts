/** Pixels of lost height from which it is a keyboard, and not a bar of the browser's. */
const LEAST_HEIGHT = 90;

/** Tells the style sheets how much of the screen a keyboard covers, so that windows end above it. */
export function makeRoomForKeyboard(): void {
  const visual = window.visualViewport;
  if (!visual) return;
  const measure = (): void => {
    const covered = Math.round(innerHeight - visual.height - visual.offsetTop);
    const isOpen = visual.scale < 1.05 && covered >= LEAST_HEIGHT;
    document.body.classList.toggle('screen-keyboard', isOpen);
    document.documentElement.style.setProperty('--keyboard', `${isOpen ? covered : 0}px`);
    const { activeElement } = document;
    if (isOpen && activeElement?.matches('input, textarea')) activeElement.scrollIntoView({ block: 'center' });
  };
  visual.addEventListener('resize', measure);
}
