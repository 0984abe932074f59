// What every page may ask of the frame round it.
import { createContext } from 'preact';
import { useContext } from 'preact/hooks';
import type { AdminRoute } from './route';

export interface AdminNavigator {
  navigate(event: MouseEvent, route: AdminRoute): void;
  back(event: MouseEvent): void;
}

export interface AccountDetailOpener {
  open(accountId: number, onChange?: () => void): void;
  close(): void;
}

const missing = (): never => {
  throw new Error('This part of the console stands outside its frame');
};

export const NavigatorContext = createContext<AdminNavigator>({ navigate: missing, back: missing });
export const AccountDetailContext = createContext<AccountDetailOpener>({ open: missing, close: missing });

export const useNavigator = (): AdminNavigator => useContext(NavigatorContext);
export const useAccountDetail = (): AccountDetailOpener => useContext(AccountDetailContext);
