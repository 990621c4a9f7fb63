import { useEffect, useRef, useState } from 'react';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WebPage } from '@/components/page/WebPage';
import { environment } from '@/config/backEnd/api';
import type { WebHistory, WebSource } from '@/platform/views/webViewTypes';
import { useBackKey } from '@/routes/backKey';
import { goBack } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { type RootState, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** The start page with the chosen plan as its form; nothing without either of them. */
function startPageOf({ ostra: { ostra, managePlan } }: RootState): WebSource | undefined {
  const plan = ostra.listOfProduct?.DisplayProduct.find(
    ({ ProductCode }) => ProductCode === managePlan.selectedPlantoBuy,
  );
  if (!plan || !environment.ostra5G) return undefined;
  return {
    address: environment.ostra5G,
    form: {
      planName: plan.PlanName,
      offeringId: plan.OfferingId,
      planId: plan.ProductCode,
      planFee: plan.PlanFee,
      variant: ostra.planType === 'Ultimate Plan' ? 'Ultimate Plans' : '',
      upfront: plan.UpfrontFee || 0,
      promocode: '',
      outletname: '',
    },
  };
}

function Journey({ source }: { source: WebSource }) {
  const history = useRef<WebHistory>(null);
  const [attempt, setAttempt] = useState(0);
  // A browser gives no history: its own button leafs back in the page before it gets here.
  useBackKey(() => (history.current ?? { goBack }).goBack());
  // Nobody knows what was typed there.
  useWayOut({ question: 'LEAVE_PAGE' });
  const failed = <CommonPage type="Layout" onPressCallApiAgain={() => setAttempt(attempt + 1)} />;
  return <WebPage key={attempt} ref={history} source={source} isTrusted failed={failed} />;
}

function StartPage() {
  const source = useAppSelector(startPageOf, (one, other) => JSON.stringify(one) === JSON.stringify(other));
  const isLost = !source;

  useEffect(() => {
    if (isLost) dialogBoxList('GENERIC_ERROR_DIALOG', goBack);
  }, [isLost]);

  return (
    <>
      <Header onPress={goBack} />
      {source ? <Journey source={source} /> : <CommonPage type="Layout" pageType="isEmptyPage" />}
    </>
  );
}

/** An Ultimate plan is bought on the operator's web page. The app does not learn how that ends. */
export const OstraNewStackWeb = () => (
  <OrderPage isRunning={({ ostra }) => Boolean(ostra.managePlan.selectedPlantoBuy)}>
    <StartPage />
  </OrderPage>
);
