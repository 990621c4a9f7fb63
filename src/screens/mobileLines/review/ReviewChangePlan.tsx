import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { RuledSection } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { type Consent, Consents } from '@/components/forms/Consents';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { PriceBar } from '@/components/mobileLines/PriceBar';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useWayHome } from '@/components/page/useWayHome';
import { URL } from '@/config/backEnd/url';
import { openAddress } from '@/platform/openAddress';
import { useBackKey } from '@/routes/backKey';
import { navigate } from '@/routes/navigate';
import { CartDetails } from '@/screens/mobileLines/review/CartDetails';
import { DeliveryAddress, PersonalDetails } from '@/screens/mobileLines/review/customerBlocks';
import { TaxNote } from '@/screens/mobileLines/review/orderText';
import { ReviewAddSuppComponent } from '@/screens/mobileLines/review/ReviewAddSuppComponent';
import {
  addedLinesActions,
  holdsNewNumbers,
  planChangeActions,
  type ReviewActions,
  removeDevice,
} from '@/screens/mobileLines/review/reviewActions';
import { planChangeLine } from '@/store/mobileLines/cart/managePlan';
import { hasOrderToShow } from '@/store/mobileLines/checkout/orderFlows';
import { setPaymentGrandTotal } from '@/store/mobileLines/checkout/registerProfile';
import { retrieveDeviceSpecification } from '@/store/mobileLines/device/deviceAddOn.requests';
import { isChangingPlan, setUserAgreement } from '@/store/mobileLines/plan/postpaidCOP';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { wholeRinggit } from '@/utils/price';

const MAX_DEVICES = 2;

const linkTo = (text: string, address: string) => ({ text, onPress: () => void openAddress(address) });

const consentTo = (...documents: Consent): Consent => [
  "By submitting this form, I have read and agree with Orbel's ",
  ...documents,
  ' of the product offerings.',
];

const importantNotice = consentTo(linkTo('Important Notice', URL.drupal.postpaidImportantNotice));

const termsAndConditions = consentTo(
  linkTo('Privacy Policy', URL.drupal.postpaidPrivacy),
  ' and the ',
  linkTo('Terms and Conditions', URL.drupal.postpaidTnC),
);

interface Props {
  caption: string;
  actions: ReviewActions;
  consent: Consent;
  payable: number;
  /** What is ordered. */
  children: ReactNode;
}

function Review({ caption, actions, consent, payable, children }: Props) {
  const dispatch = useAppDispatch();
  const account = useAppSelector(({ accounts }) => accounts.accountDetails.currentService.acctObj);
  const isAgreed = useAppSelector(({ accounts }) => accounts.postpaidCOP.userAgreementChecked);
  const alternateContact = useAppSelector(({ accounts }) => accounts.registerProfile.alternateContact);
  const isAsking = !useAppSelector(holdsNewNumbers);
  const leave = () => dispatch(actions.abandon());
  useBackKey(() => dispatch(actions.back()));
  return (
    <>
      <Header caption={caption} onHome={useWayHome({ question: 'VERDO_HOME_CONFIRMATION', leave }, isAsking)} />
      <PageBody>
        <LabelValue label="BILLING ACCOUNT">{account?.billingAccountNumber ?? ''}</LabelValue>
        {children}
        <PersonalDetails />
        <DeliveryAddress onEdit={() => navigate('UpdateDeliveryAddress')} />
        <RuledSection title="Terms & Conditions" style={{ gap: 4 }}>
          <Consents consents={[consent]} given={isAgreed ? [0] : []} onChange={() => dispatch(setUserAgreement())} />
        </RuledSection>
      </PageBody>
      <PriceBar
        button="AGREE & SUBMIT"
        isInactive={!isAgreed || !alternateContact}
        onPress={() => dispatch(actions.submit())}
      >
        <LabelValue label="Payable Amount Required">{`RM ${payable}`}</LabelValue>
        {payable > 0 && <TaxNote />}
      </PriceBar>
    </>
  );
}

function BuyDeviceBanner({ onClose }: { onClose: () => void }) {
  const { tint, ink } = useTheme();
  return (
    <Row style={{ borderRadius: 10, backgroundColor: tint }}>
      <Touchable onPress={() => navigate('DeviceTab')} style={[styles.inBanner, { flex: 1 }]}>
        <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
          + Buy device with this plan
        </Text>
      </Touchable>
      <Touchable aria-label="Close" onPress={onClose} style={styles.inBanner}>
        <Glyph name="ionic:close" size={20} color={ink} />
      </Touchable>
    </Row>
  );
}

function PlanChangeReview() {
  const dispatch = useAppDispatch();
  const { offeringId, deviceAddOn: device, penaltyCharges } = useAppSelector(planChangeLine) ?? {};
  const devicesHeld = useAppSelector(({ verdo }) => verdo.verdo.validityCheck?.TotalDeviceBundle ?? 0);
  const hasDevicesOnSale = useAppSelector(({ accounts }) => accounts.deviceAddOn.list_of_device_spec.length > 0);
  const [isBannerClosed, setIsBannerClosed] = useState(false);
  const isDeviceOffered = hasDevicesOnSale && devicesHeld < MAX_DEVICES && !isBannerClosed;
  const payable =
    (device ? wholeRinggit(device.deviceUpfrontPayment) + wholeRinggit(device.devicePrice) : 0) +
    wholeRinggit(penaltyCharges ?? 0);

  useEffect(() => void dispatch(setPaymentGrandTotal(payable)), [dispatch, payable]);
  useEffect(() => {
    if (offeringId) void dispatch(retrieveDeviceSpecification({ ServiceOfferingId: offeringId }));
  }, [dispatch, offeringId]);

  return (
    <Review caption="Review Change Plan" actions={planChangeActions} consent={importantNotice} payable={payable}>
      <CartDetails
        onRemoveDevice={() => void dispatch(removeDevice())}
        deviceOffer={isDeviceOffered && <BuyDeviceBanner onClose={() => setIsBannerClosed(true)} />}
      />
    </Review>
  );
}

function AddedLinesReview() {
  const total = useAppSelector(({ accounts }) => accounts.registerProfile.totalUpfrontPayment5GVerdo);
  return (
    <Review caption="Review Order" actions={addedLinesActions} consent={termsAndConditions} payable={total ?? 0}>
      <ReviewAddSuppComponent />
    </Review>
  );
}

/** A change of plan, or lines that are added, to be checked before the order goes out. */
export function ReviewChangePlan() {
  // The way home ends the order while the page still shows.
  const [isPlanChange] = useState(useAppSelector(isChangingPlan));
  return <OrderPage isRunning={hasOrderToShow}>{isPlanChange ? <PlanChangeReview /> : <AddedLinesReview />}</OrderPage>;
}

const styles = StyleSheet.create({ inBanner: { paddingVertical: 13, paddingHorizontal: 15 } });
