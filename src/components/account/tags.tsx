import { Tag } from '@/components/Tag';
import { useTheme } from '@/components/useTheme';
import type { InvoiceProfile, SystemName } from '@/services/accountTypes';
import { getAutopaySignupStatus } from '@/store/payment/autopay';

const GREEN = '#19e420';

/** What kind of entry this is. */
export function BillingTag({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <Tag color={colors.inActiveStatusText} fill={colors.inActiveStatusBackground}>
      {children}
    </Tag>
  );
}

export const LinkedAccountTag = () => <Tag color={GREEN}>LINKED ACCOUNT</Tag>;

/** Shows only on an account whose bills are charged to a card. */
export const AutopayEnableTag = ({ systemName, invoice }: { systemName: SystemName; invoice?: InvoiceProfile }) =>
  getAutopaySignupStatus(systemName, invoice) === 'Active' && <Tag color={GREEN}>AUTOPAY ENABLED</Tag>;
