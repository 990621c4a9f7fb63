import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Row } from '@/components/base/Row';
import { Text } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { CheckBox } from '@/components/forms/CheckBox';
import { CardView } from '@/components/lists/CardView';
import { cardOutset } from '@/components/page/PageBody';
import { navigate } from '@/routes/navigate';
import type { PlainRoute } from '@/routes/params';
import { PackPrice } from '@/screens/broadbandSignUp/PackPrice';
import { switchCallPlan, switchDevice, switchTvPack } from '@/store/broadbandSignUp/extras';
import { priceOfPack, tvPacksOf } from '@/store/broadbandSignUp/homePlans';
import type { SelectedDevice } from '@/store/broadbandSignUp/orderSummary';
import { chosenPlanOf, homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { asText } from '@/utils/text';

const plansWithoutDevices: unknown[] = ['30Mbps-CONS-HSBB-89', '30Mbps-CONS-HSBB-149'];

/** A card for each kind of extras that this customer can have with this plan. */
export function ExtraCards() {
  const dispatch = useAppDispatch();
  const signUp = useAppSelector(homeSignUpOf);
  const hasPassport = useAppSelector((state) => state.persist.profile.idType === 'Passport');
  const [firstDevice] = signUp.smartDeviceProducts ?? [];
  const hasDevices =
    firstDevice !== undefined &&
    firstDevice.deviceName !== 'No data' &&
    !plansWithoutDevices.includes(signUp.selectedPlan) &&
    !hasPassport;
  const device = signUp.selectedSmartDevice;
  const plan = useAppSelector(chosenPlanOf);
  const pack = signUp.selectedTvPack;
  const comesWithPlan = !priceOfPack(pack) && tvPacksOf(plan).some(({ productId }) => productId === pack?.productId);
  return (
    <>
      <ExtraCard
        name="International Call Plan"
        productName="IDD Call Plan"
        description={
          'Get up to 1000 minutes FREE talk time from Orbel \nfixed lines to international fixed lines and mobiles.'
        }
        choice={signUp.selectedIdd}
        picker="IddPlanList"
        onSwitch={(isOn) => dispatch(switchCallPlan(isOn))}
      />
      {hasDevices && (
        <ExtraCard
          name="Smart Device"
          productName="Smart TV or Laptop"
          description={
            'Pair a smart devices with your Zelvo Home plan \nwith our easy payment plan for 24 months.\nOnly applicable for Malaysian citizens. '
          }
          choice={device?.name === 'Without Device Add-On' ? null : device}
          link="Choose Device"
          picker="SelectSmartDevice"
          onSwitch={(isOn) => dispatch(switchDevice(isOn))}
        />
      )}
      {Boolean(signUp.tvPackProducts?.length) && (
        <ExtraCard
          name="zelvo TV Pack"
          productName="zelvo TV Plan"
          description={
            'Choose your preferred pack skewed \nto Malay, Chinese or Tamil/Hindi hit shows \nAll pack come with Kids, \nKorean and English variety channels. '
          }
          choice={pack}
          price={<PackPrice price={pack?.price} />}
          picker="SelectTvPackPlan"
          onSwitch={comesWithPlan ? undefined : (isOn) => dispatch(switchTvPack(isOn))}
        />
      )}
    </>
  );
}

interface Props {
  name: string;
  productName: string;
  description: string;
  choice: SelectedDevice | null;
  price?: ReactNode;
  link?: string;
  picker: PlainRoute;
  /** Without it the card has no check box: what comes with the plan is not taken out. */
  onSwitch?: (isOn: boolean) => void;
}

function ExtraCard({ name, productName, description, choice, link = 'Choose Plan', picker, price, onSwitch }: Props) {
  const { tint } = useTheme();
  const reflow = useReflow();
  const openPicker = (title: string) => (
    <TextLink align={choice ? undefined : 'left'} aria-label={`${title}, ${name}`} onPress={() => navigate(picker)}>
      {title}
    </TextLink>
  );
  return (
    <CardView style={styles.card}>
      <Row style={{ gap: 12 }}>
        <Text role="heading" type={{ textSize: 'SubHeadline' }} style={{ flex: 1 }}>
          {name}
        </Text>
        {onSwitch && <CheckBox label={name} isSelected={Boolean(choice)} onPress={() => onSwitch(!choice)} />}
      </Row>
      <Text isBold type={{ textSize: 'Description' }}>
        {productName}
      </Text>
      <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{reflow(description)}</Text>
      {choice ? (
        <Row style={[styles.choice, { backgroundColor: tint }]}>
          <View style={{ flex: 1, gap: 2 }}>
            <Text isBold type={{ textSize: 'Description' }}>
              {asText(choice.marketingName ?? choice.addonName)}
            </Text>
            <Text type={{ textSize: 'Description2' }}>{asText(choice.marketingDesc ?? choice.description)}</Text>
            {price}
          </View>
          {openPicker('Change')}
        </Row>
      ) : (
        openPicker(link)
      )}
    </CardView>
  );
}

const styles = StyleSheet.create({
  card: { ...cardOutset, gap: 6, padding: 15 },
  choice: { gap: 8, marginTop: 6, padding: 12, paddingRight: 4, borderRadius: 8 },
});
