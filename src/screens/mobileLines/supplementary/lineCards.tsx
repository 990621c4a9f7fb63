import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { PortInField } from '@/components/mobileLines/cart/PortInField';
import { cardOutset } from '@/components/page/PageBody';
import { ASSETS } from '@/config/look/assets';
import { navigate } from '@/routes/navigate';
import { setEditMNPNumber, setMobileNumberFocus } from '@/store/mobileLines/cart/addedLines';
import { addedLines, setCartReservePage } from '@/store/mobileLines/cart/managePlan';
import { cancelLine, verifyPortIn } from '@/store/mobileLines/supplementary/orderSteps';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { type CartLine, isNumberOfAnother, isVerified } from '@/utils/products/mobileCart';

const Offer = ({ title, children }: { title: string; children: ReactNode }) => (
  <Row style={styles.offer}>
    <GlyphDisc name={ASSETS.mobilePostpaid} />
    <View style={styles.wide}>
      <Text isBold type={{ textSize: 'SubHeadline' }}>
        {title}
      </Text>
      {children}
    </View>
  </Row>
);

/** What a line has achieved, and the link that takes it out of the order. */
function Settled({ line, text }: { line: CartLine; text: string }) {
  const dispatch = useAppDispatch();
  return (
    <>
      <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }} style={styles.underlined}>
        {text}
      </Text>
      <TextLink aria-label={`Cancel ${line.number}`} onPress={() => dispatch(cancelLine(line))}>
        Cancel
      </TextLink>
    </>
  );
}

export function Postpaid5GNewNumberCard({ line }: { line: CartLine }) {
  const dispatch = useAppDispatch();
  const selectNumber = () => {
    dispatch(setCartReservePage(line));
    navigate('ReserveSupplementaryNumber');
  };
  return (
    <CardView style={styles.card}>
      <Offer title={`Add Supplementary Line Monthly RM${line.planPrice}`}>
        {line.number ? (
          <Row style={styles.toEdge}>
            <Settled line={line} text={line.number} />
          </Row>
        ) : (
          <TextLink isUnderlined align="left" onPress={selectNumber}>
            Select Number
          </TextLink>
        )}
      </Offer>
    </CardView>
  );
}

export function Postpaid5GMNPCard({ line }: { line: CartLine }) {
  const dispatch = useAppDispatch();
  // A verified number has its 0 while it is being submitted.
  const typed = line.number ?? '';
  const isTaken = useAppSelector((state) => isNumberOfAnother(addedLines(state), line));
  return (
    <CardView style={styles.card}>
      <Offer title={`Add Supplementary Line\nMonthly RM${line.planPrice}`}>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
          Enter your mobile number to switch to Zelvo Mobile
        </Text>
      </Offer>
      <View style={[styles.entry, styles.toEdge]}>
        <View style={styles.wide}>
          <PortInField
            digits={isVerified(line) ? typed.replace(/^0/, '') : typed}
            isValid={line.isValidMobileNumber !== false}
            isTaken={isTaken}
            onChangeDigits={(digits) => dispatch(setEditMNPNumber(line, digits))}
            onFocus={() => dispatch(setMobileNumberFocus(line))}
          />
        </View>
        <View style={styles.verdict}>
          {isVerified(line) ? (
            <Settled line={line} text="Verified" />
          ) : (
            <TextLink
              isUnderlined
              disabled={!line.isValidMobileNumber}
              onPress={() => void dispatch(verifyPortIn(line))}
            >
              Verify
            </TextLink>
          )}
        </View>
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { ...cardOutset, gap: 16, padding: 15, paddingBottom: 8 },
  offer: { gap: 14, alignItems: 'flex-start' },
  wide: { flex: 1, gap: 4 },
  underlined: { textDecorationLine: 'underline' },
  toEdge: { flexWrap: 'wrap', marginRight: -8 },
  entry: { flexDirection: 'row', gap: 4 },
  verdict: { minWidth: 64, alignItems: 'center', paddingTop: 10 },
});
