import { View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { SectionBill } from '@/screens/bills/SectionBill';
import type { AnnualStatement } from '@/services/types/bills';
import { isPdfAddress, openPdf } from '@/store/bills/openPdf';

function Year({ year, url, billDate }: AnnualStatement) {
  return (
    <Row style={[{ paddingVertical: 8 }, useTheme().rule]}>
      <Text type={{ textSize: 'SubHeadline' }}>{`Year ${year}`}</Text>
      <TextLink
        align="right"
        aria-label={`View PDF of ${year}`}
        disabled={!isPdfAddress(url)}
        onPress={() => void openPdf(url, billDate ?? `${year}`)}
      >
        View PDF
      </TextLink>
    </Row>
  );
}

/** The documents of an account's last years. */
export const AnnualBillStatement = ({ years, isLoading }: { years: AnnualStatement[]; isLoading: boolean }) => (
  <SectionBill title="Annual Bill Statement">
    <View>
      {isLoading && <LoadingActivityIndicator size={30} />}
      {!isLoading && years.length === 0 && (
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>
          There is no annual bill statement available for this account
        </Text>
      )}
      {years.map((statement) => (
        <Year key={statement.year} {...statement} />
      ))}
    </View>
  </SectionBill>
);
