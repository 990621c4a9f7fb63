import type { Balance, ServiceAccount } from '@/services/types/accounts';

/** How much is left of one allowance. */
export interface Bar {
  title: string;
  percentLeft: number;
  validity: string;
  balance: string;
  isUnlimited?: boolean;
}

interface Kind {
  label: string;
  /** The product of the plan that says how much it includes. */
  product: string;
}

const voice: Kind = { label: 'Voice', product: 'Voice' };

const kinds: Record<string, Kind> = {
  'Data Plan': { label: 'Data Plan', product: 'Data Plan' },
  SMS: { label: 'SMS', product: 'SMS' },
  'LTE Hotspot': { label: 'LTE Hotspot', product: 'Hotspot Quota' },
};

const NO_END = '30040300';
const UNLIMITED = 'Unlimited';

const unlimited: Bar = {
  title: `${UNLIMITED} Quota`,
  percentLeft: 100,
  validity: `Valid till ${UNLIMITED}`,
  balance: `Balance: ${UNLIMITED} Quota`,
  isUnlimited: true,
};

const toBar = ({ Name, UsedPercent, ExpDate, LeftBal, AcctResCode }: Balance['Value'][number]): Bar => ({
  title: Name,
  percentLeft: 100 - UsedPercent,
  validity: AcctResCode === NO_END ? '' : `Valid till ${ExpDate}`,
  balance: `Balance: ${LeftBal}`,
});

/** What a mobile line has left, by kind: first its own allowances, then those that it shares with its group. */
export function balancesOf({ Products, AddOnBalanceList, GroupAddOnBalanceList }: ServiceAccount) {
  const balances = [...(AddOnBalanceList ?? []), ...(GroupAddOnBalanceList ?? [])];
  return [...new Set(balances.map(({ Type }) => Type))]
    .map((type) => {
      const { label, product } = kinds[type] ?? voice;
      const quota = Products?.findLast(({ ProductName }) => ProductName === product)?.SerialNumber;
      const ofType = balances.filter(({ Type }) => Type === type).flatMap(({ Value }) => Value.map(toBar));
      return { type, label, bars: quota === UNLIMITED ? [unlimited] : ofType };
    })
    .filter(({ bars }) => bars.length > 0);
}
