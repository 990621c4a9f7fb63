import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { AgreementPage } from '@/components/mobileLines/AgreementPage';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { agreements } from '@/config/agreements';
import { navigate } from '@/routes/navigate';
import { hasCart } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan } from '@/store/mobileSignUp/ostra';
import { prepareCheckout } from '@/store/mobileSignUp/wizard.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The last page before the checkout of a sign-up. */
export function OstraUserAgreement() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasDevice = useAppSelector(isDevicePlan);
  const [checkBoxSelected, setCheckBoxSelected] = useState(false);

  async function agree() {
    if (!(await dispatch(prepareCheckout())) || !navigation.isFocused()) return;
    navigate('Registeration');
    setCheckBoxSelected(false);
  }

  return (
    <OrderPage isRunning={hasCart}>
      <AgreementPage
        documents={hasDevice ? agreements.devicePlan : agreements.plan}
        isTicked={checkBoxSelected}
        onToggle={() => setCheckBoxSelected(!checkBoxSelected)}
        onAgree={agree}
      />
    </OrderPage>
  );
}
