// Dark unless the operator wants it light. The page's head applies the stored wish before anything is painted.
import { signal } from '@preact/signals';
import { keep, readKept } from '../session/kept';

const THEME_KEY = 'quillmarch_admin_theme';
export type AdminTheme = 'light' | 'dark';

const theme = signal<AdminTheme>(readKept(THEME_KEY) === 'light' ? 'light' : 'dark');

export const currentAdminTheme = (): AdminTheme => theme.value;

export function applyAdminTheme(): void {
  if (theme.peek() === 'light') document.documentElement.dataset.theme = 'light';
  else delete document.documentElement.dataset.theme;
}

export function setAdminTheme(wanted: AdminTheme): void {
  theme.value = wanted;
  keep(THEME_KEY, wanted);
  applyAdminTheme();
}
