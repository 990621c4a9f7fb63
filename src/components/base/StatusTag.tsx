import { Tag } from '@/components/base/Tag';
import { useTheme } from '@/components/base/useTheme';
import type { ColorKey } from '@/config/look/colors';

interface Look {
  label?: string;
  color: ColorKey;
  fill?: ColorKey;
}

const active: Look = { label: 'ACTIVE', color: 'activeStatusText' };
const terminated: Look = { label: 'TERMINATED', color: 'orangeColor' };

/** By the words of the back end, letter for letter. */
const looks: Record<string, Look> = {
  Active: active,
  Live: active,
  Verified: { label: 'VERIFIED', color: 'activeStatusText', fill: 'activeStatusBackground' },
  Suspended: { label: 'SUSPENDED', color: 'orangeColor' },
  Final: terminated,
  Terminated: terminated,
};

/** The state of an account, a service or a line. */
export function StatusTag({ status }: { status?: string | null }) {
  const { colors } = useTheme();
  if (!status) return null;
  const { label = status.toUpperCase(), color, fill } = looks[status] ?? { color: 'alertStatusText' };
  return (
    <Tag color={colors[color]} fill={fill && colors[fill]}>
      {label}
    </Tag>
  );
}
