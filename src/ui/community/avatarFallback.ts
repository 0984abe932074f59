/** An avatar under `root` that can't be loaded gives way to the picture in its `data-fallback`. */
export function fallBackFromAvatars(root: HTMLElement): void {
  const replace = ({ target }: Event) => {
    if (!(target instanceof HTMLImageElement) || !target.dataset.fallback) return;
    target.src = target.dataset.fallback;
    target.classList.remove('is-avatar');
    delete target.dataset.fallback;
  };
  // An image's error doesn't bubble.
  root.addEventListener('error', replace, true);
}
