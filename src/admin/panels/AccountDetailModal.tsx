import { AdminModal } from '../kit/AdminModal';
import { lookupAdminText } from '../language/adminText';
import { AccountPanels } from './AccountPanels';

interface AccountDetailModalProps {
  accountId: number;
  onChange?: () => void;
  onClose: () => void;
}

export default function AccountDetailModal({ accountId, onChange, onClose }: AccountDetailModalProps) {
  const close = lookupAdminText('detail.close');
  return (
    <AdminModal closeLabel={close} labelledBy="account-detail-title" onClose={onClose}>
      <button type="button" class="close" aria-label={close} data-modal-focus onClick={onClose}>
        ×
      </button>
      <AccountPanels accountId={accountId} titleId="account-detail-title" onChange={onChange} />
    </AdminModal>
  );
}
