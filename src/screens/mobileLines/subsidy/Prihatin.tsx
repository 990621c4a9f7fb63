import { useState } from 'react';
import { View } from 'react-native';
import { ServicePage } from '@/components/accounts/ServicePage';
import { IllustrationBand } from '@/components/base/pictures/Illustration';
import { ContentTitle } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Consents } from '@/components/forms/Consents';
import { Facts } from '@/components/lists/Facts';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import { CommonPage } from '@/components/page/states/CommonPage';
import { ASSETS } from '@/config/look/assets';
import { setPrihatinRegister } from '@/store/mobileLines/subsidy/voltia.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const consents = [['I have read the Privacy Notice and agreed to the Terms & Conditions.']];

function Claim({ billingAccountNo }: { billingAccountNo: string }) {
  const dispatch = useAppDispatch();
  const { customerName, idValue, msisdn } = useAppSelector((state) => state.voltia.subscribeData);
  const [given, setGiven] = useState<number[]>([]);

  if (!msisdn) return <CommonPage pageType="isEmptyPage" type="Layout" />;
  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: 20 }}>
        <View style={{ padding: 20 }}>
          <ContentTitle text="Hooray! You are entitled to be part of Jaringan Prihatin Program" />
        </View>
        <IllustrationBand name={ASSETS.voltia.imgHeader} />
        <View style={{ padding: 20 }}>
          <Facts facts={{ 'ACCOUNT HOLDER NAME': customerName, 'ID NUMBER': idValue, 'MOBILE NUMBER': msisdn }} />
        </View>
      </ScrollView>
      <View style={{ paddingHorizontal: 20, paddingVertical: 8 }}>
        <Consents consents={consents} given={given} onChange={setGiven} size={16} />
      </View>
      <BottomActionButton
        content="CLAIM"
        isInactive={given.length === 0}
        onPress={() => void dispatch(setPrihatinRegister({ billingAccountNo, msisdn }))}
      />
    </>
  );
}

/** Where the holder of a line claims the government's subsidy. */
export const Prihatin = () => (
  <ServicePage header={<Header caption="Jaringan Prihatin" isSolid />}>
    {({ acctObj }) => <Claim billingAccountNo={acctObj.id} />}
  </ServicePage>
);
