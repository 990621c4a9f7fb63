import { setStringAsync } from 'expo-clipboard';
import { StyleSheet } from 'react-native';

import { AnimatableText } from '@/components/base/AnimatableView';
import { Text } from '@/components/base/Text';
import { PillButton } from '@/components/buttons/PillButton';
import { TextLink } from '@/components/buttons/TextLink';
import { openWebPage } from '@/platform/openAddress';
import { Barcode } from '@/screens/rewards/reward/Barcode';
import { QrCode } from '@/screens/rewards/reward/QrCode';
import type { Redemption } from '@/services/types/rewards';
import { logEvent } from '@/store/analytics/firebase.requests';
import { encodeAddress } from '@/utils/documents/links';
import type { RewardsItem } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

function copy(code: string): void {
  setStringAsync(code).catch(() => undefined);
  logEvent('R13');
}

const PulsingCode = ({ code }: { code: string }) => (
  <AnimatableText animation="pulse" duration={1500} isEndless isBold selectable style={styles.code}>
    {code}
  </AnimatableText>
);

function ShopNow({ item: { download_url, code_value }, height }: { item: RewardsItem; height: number }) {
  if (!download_url || !code_value) return null;
  const open = () => void openWebPage(encodeAddress(asText(download_url)));
  return <PillButton buttonText="SHOP NOW" buttonHeight={height} onPress={open} />;
}

/** For the scanner of a till. */
const Scannable = ({ item, code }: { item: RewardsItem; code: string }) => (
  <>
    {item.barcode !== 'No barcode' && (
      <>
        <Barcode code={code} symbology={item.barcode} />
        <Text type={{ textSize: 'Description' }}>{code}</Text>
      </>
    )}
    {item.qrcode !== 'No QR code' && <QrCode code={code} />}
  </>
);

/** The code of a voucher in every form that it has. Stars stand for one that is not redeemed yet. */
export function CardCodeDetails({ item, redeemItems }: { item: RewardsItem; redeemItems: Redemption }) {
  const code = asText(item.code_value) || asText(redeemItems.code) || '********';
  const isCombined = item.redemption_flow === 'default' && Boolean(item.redeemSuccess || item.code_value);
  const isLink = code.startsWith('http');

  if (!isCombined) {
    return (
      <>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>Code</Text>
        <PulsingCode code={code} />
        <ShopNow item={item} height={35} />
        {Boolean(item.code_value) && <TextLink onPress={() => copy(code)}>COPY CODE</TextLink>}
      </>
    );
  }
  return (
    <>
      <Text type={{ textSize: 'Description' }}>CODE</Text>
      {isLink ? (
        <PillButton buttonText="OPEN LINK" onPress={() => void openWebPage(code)} />
      ) : (
        <PulsingCode code={code} />
      )}
      <TextLink onPress={() => copy(code)}>{isLink ? 'Copy Link' : 'Copy Code'}</TextLink>
      {!isLink && <Scannable item={item} code={code} />}
      <ShopNow item={item} height={40} />
    </>
  );
}

const styles = StyleSheet.create({
  code: { fontSize: 16, textAlign: 'center' },
});
