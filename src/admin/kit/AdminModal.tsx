import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

interface AdminModalProps {
  width?: string;
  /** The accessible name of what closes it from behind. */
  closeLabel: string;
  labelledBy: string;
  onClose: () => void;
  children: ComponentChildren;
}

const FOCUSABLE =
  'a[href], button:not([disabled]), input:not([disabled]), select:not([disabled]), textarea:not([disabled]), [tabindex]:not([tabindex="-1"])';

/** Those that are open, the last on top: only that one hears the keys. */
const open: HTMLElement[] = [];

export function AdminModal({ width = '1100px', closeLabel, labelledBy, onClose, children }: AdminModalProps) {
  const dialog = useRef<HTMLDivElement>(null);
  const close = useRef(onClose);
  close.current = onClose;

  useEffect(() => {
    const own = dialog.current as HTMLDivElement;
    const before = document.activeElement;
    const { overflow } = document.body.style;
    const focusable = () => [...own.querySelectorAll<HTMLElement>(FOCUSABLE)];
    document.body.style.overflow = 'hidden';
    open.push(own);
    (own.querySelector<HTMLElement>('[data-modal-focus]') ?? focusable()[0] ?? own).focus();

    function hear(event: KeyboardEvent): void {
      if (open.at(-1) !== own) return;
      if (event.key === 'Escape') {
        event.preventDefault();
        close.current();
      }
      if (event.key !== 'Tab') return;
      const all = focusable();
      const [first, last] = [all[0] ?? own, all.at(-1) ?? own];
      const leaves = event.shiftKey ? first : last;
      if (all.length > 0 && document.activeElement !== leaves && own.contains(document.activeElement)) return;
      event.preventDefault();
      (event.shiftKey ? last : first).focus();
    }
    addEventListener('keydown', hear);
    return () => {
      removeEventListener('keydown', hear);
      open.splice(open.indexOf(own), 1);
      document.body.style.overflow = overflow;
      if (before instanceof HTMLElement && before.isConnected) before.focus();
    };
  }, []);

  return (
    <div class="modal">
      <button type="button" class="modal-backdrop" tabIndex={-1} aria-label={closeLabel} onClick={onClose} />
      <div
        ref={dialog}
        class="modal-dialog card"
        role="dialog"
        aria-modal="true"
        aria-labelledby={labelledBy}
        tabIndex={-1}
        style={{ '--modal-width': width }}
      >
        {children}
      </div>
    </div>
  );
}
