import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { navigate } from '@/routes/navigate';
import { billSummaryAccount } from '@/store/bills/tabro';
import { useAppSelector } from '@/store/store';

/** Names the account whose e-bill is shown, and opens the choice of another one. */
export function SelectAccountTab() {
  const { accent, iconColor } = useTheme();
  const account = useAppSelector(billSummaryAccount);
  if (!account) return null;
  return (
    <Touchable
      hitSlop={10}
      onPress={() => navigate('SelectTabroAccount')}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: 5,
        flexShrink: 1,
        minHeight: 36,
        paddingHorizontal: 14,
        borderWidth: 1,
        borderColor: accent,
        borderRadius: 20,
      }}
    >
      <Text type={{ textSize: 'Reference' }} numberOfLines={2} style={{ flexShrink: 1 }}>
        {[account.AccountLabel, account.AccountNumber].filter(Boolean).join('  | ')}
      </Text>
      <Glyph name="feather:chevron-down" size={20} color={iconColor} />
    </Touchable>
  );
}
