import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LabelValue } from '@/components/base/LabelValue';
import { Row } from '@/components/base/Row';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { footMargins } from '@/components/buttons/BottomGradientButton';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { RadioButton } from '@/components/forms/RadioButton';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { replaceScreen, useParams } from '@/routes/navigate';
import { inRinggit } from '@/screens/broadbandSignUp/OrderSummaryMin';
import type { HomeDraftOrder, HomeOrderData } from '@/services/types/broadbandSignUp';
import { continueDraft } from '@/store/broadbandSignUp/applicant.requests';
import { setDraftInfo } from '@/store/broadbandSignUp/choices';
import { deleteDraftOrder } from '@/store/broadbandSignUp/draft.requests';
import { installationAddressLine } from '@/store/broadbandSignUp/homePlans';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { modifyInstallationAddress } from '@/store/broadbandSignUp/places/address';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { showDate } from '@/utils/dates';

/** An order that was begun and left: to be continued, or thrown away. */
export function DraftOrder() {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { draftInstallationAddress } = useParams('zelvoHomeDraftOrder') ?? {};
  const { draftOrder } = useAppSelector(homeSignUpOf);
  const { isCheckCoverage } = useAppSelector((state) => state.ostraHome.address);
  const isFocused = useIsFocused();
  // The card stays readable while the screen slides away from a deleted draft.
  const [shown, setShown] = useState(draftOrder);
  if (draftOrder && draftOrder !== shown) setShown(draftOrder);

  useEffect(() => {
    if (!isFocused) return;
    if (!draftOrder) return replaceScreen('SearchAddress');
    if (!draftOrder.Data.SmartMapInstallationAddress && !isCheckCoverage) void dispatch(deleteDraftOrder());
    dispatch(setDraftInfo());
  }, [dispatch, draftOrder, isCheckCoverage, isFocused]);

  if (!shown) {
    return (
      <Container>
        <LoadingActivityIndicator />
      </Container>
    );
  }
  return (
    <Container>
      <Header />
      <PageBody>
        <ContentTitle
          text="Welcome Back"
          description={"There's something in your cart.\nWould you like to continue your purchase?"}
        />
        <DraftCard draft={shown} />
      </PageBody>
      <Row style={[footMargins, { backgroundColor: colors.color8 }]}>
        <ButtonGradient type="SolidWhite" style={styles.button} onPress={() => void dispatch(deleteDraftOrder(true))}>
          Create New
        </ButtonGradient>
        <ButtonGradient style={styles.button} onPress={() => void dispatch(continueDraft(draftInstallationAddress))}>
          Continue
        </ButtonGradient>
      </Row>
    </Container>
  );
}

function addressOf({ InstallationAddress: house, SmartMapInstallationAddress: place }: HomeOrderData): string {
  if (!house) return place?.FormattedAddress ?? '';
  return installationAddressLine({ ...modifyInstallationAddress(house).payload, floor: '' });
}

const DraftCard = ({ draft: { Data, UpdatedDate } }: { draft: HomeDraftOrder }) => (
  <CardView style={styles.card}>
    <Row style={styles.plan}>
      <LabelValue label="Plan">{Data.ProductDetails.PlanName}</LabelValue>
      <LabelValue label="Price">{inRinggit(Data.ProductDetails.PlanFee)}</LabelValue>
      <RadioButton isSelected />
    </Row>
    <LabelValue label="Installation Address">{addressOf(Data)}</LabelValue>
    <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
      Last update {showDate(UpdatedDate, 'DD MMM YYYY')}
    </Text>
  </CardView>
);

const styles = StyleSheet.create({
  card: { ...cardOutset, gap: 16, padding: 15 },
  plan: { gap: 12 },

  button: { flex: 1, height: 45, paddingHorizontal: 0, fontSize: 15 },
});
