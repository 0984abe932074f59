import './wallets.css';

const NOTICE_MS = 6000;

let timer: ReturnType<typeof setTimeout> | undefined;

/** A line over whatever is shown, start screen or world. */
export function showWalletNotice(text: string): void {
  document.querySelector('.wallet-notice')?.remove();
  const notice = document.createElement('p');
  notice.className = 'panel wallet-notice';
  notice.setAttribute('role', 'alert');
  notice.textContent = text;
  document.body.append(notice);
  clearTimeout(timer);
  timer = setTimeout(() => notice.remove(), NOTICE_MS);
}
