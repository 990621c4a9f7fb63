import { Tag } from '@/components/base/Tag';
import { useTheme } from '@/components/base/useTheme';
import type { InvoiceProfile, SystemName } from '@/services/types/accounts';
import { getAutopaySignupStatus } from '@/store/payments/autopay/status';

/** What kind of entry this is. */
export function BillingTag({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <Tag color={colors.inActiveStatusText} fill={colors.inActiveStatusBackground}>
      {children}
    </Tag>
  );
}

const GreenTag = ({ children }: { children: string }) => (
  <Tag color={useTheme().colors.activeStatusText}>{children}</Tag>
);

export const LinkedAccountTag = () => <GreenTag>LINKED ACCOUNT</GreenTag>;

export const BillAlertTag = () => <Tag color={useTheme().colors.alertStatusText}>BILL ALERT</Tag>;

/** Shows only on an account whose bills are charged to a card. */
export const AutopayEnableTag = ({ systemName, invoice }: { systemName: SystemName; invoice?: InvoiceProfile }) =>
  getAutopaySignupStatus(systemName, invoice) === 'Active' && <GreenTag>AUTOPAY ENABLED</GreenTag>;
