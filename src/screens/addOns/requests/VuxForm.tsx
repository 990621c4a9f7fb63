import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Requester } from '@/components/accounts/Requester';
import { LabelValue } from '@/components/base/LabelValue';
import { ContentTitle } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { RadioButtonBox } from '@/components/forms/RadioButton';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { settings } from '@/config/settings';
import { navigate } from '@/routes/navigate';
import { FibreServicePage } from '@/screens/addOns/requests/FibreServicePage';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { setSelectedChangePlan, setSelectedSalutation } from '@/store/accounts/plan/changePlan';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const NEW_SPEED = 'Upgrade to new speed with Ultimate pack';

/** The staff get the text itself. */
const options = ['Add Ultimate pack RM59.90', 'Add Ultimate pack RM49.90', NEW_SPEED] as const;

/** Where a customer picks one of the upgrades of the campaign for the current service. */
export const FrelVUX = () => (
  <FibreServicePage header={<Header isSolid caption={settings.planUpgradeSlogan} />}>
    {(selection) => <Upgrades {...selection} />}
  </FibreServicePage>
);

function Upgrades(selection: ServiceSelection) {
  const dispatch = useAppDispatch();
  const mayUpgradePack = useAppSelector((state) => state.tvPacks.tvPackUpgrade);
  const [chosen, choose] = useState<string>(options[0]);
  const [salutation, setSalutation] = useState('Mr.');

  useEffect(() => {
    if (mayUpgradePack) choose(NEW_SPEED);
  }, [mayUpgradePack]);

  const next = () => {
    dispatch(setSelectedChangePlan(chosen));
    dispatch(setSelectedSalutation(salutation));
    navigate('FrelConsent');
    logEvent('A17');
  };
  return (
    <>
      <PageBody gap={18}>
        <ContentTitle text="Details" />
        <LabelValue label="Current Plan">{selection.serviceObj.ProdPromName}</LabelValue>
        <LabelValue label="New Plan">
          <View role="radiogroup" aria-label="New Plan" style={cardOutset}>
            {options.map((option) => (
              <RadioButtonBox
                key={option}
                name={option}
                isSelected={option === chosen}
                onPress={() => choose(option)}
              />
            ))}
          </View>
        </LabelValue>
        <Requester selection={selection} salutation={salutation} onSalutation={setSalutation} />
      </PageBody>
      <BottomActionButton content="NEXT" onPress={next} />
    </>
  );
}
