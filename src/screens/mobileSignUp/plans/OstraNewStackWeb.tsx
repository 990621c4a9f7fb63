import { useEffect, useRef, useState } from 'react';

import { CommonPage } from '@/components/page/CommonPage';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { WebPage } from '@/components/page/WebPage';
import { environment } from '@/config/api';
import type { WebHistory, WebSource } from '@/platform/webViewTypes';
import { useBackKey } from '@/routes/backKey';
import { goBack } from '@/routes/navigate';
import { useHomeUnless } from '@/routes/useHomeUnless';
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
      upfront: plan.UpfrontFee,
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
  const failed = <CommonPage type="Layout" onPressCallApiAgain={() => setAttempt(attempt + 1)} />;
  return <WebPage key={attempt} ref={history} source={source} isTrusted failed={failed} />;
}

/** An Ultimate plan is bought on the operator's web page. The app does not learn how that ends. */
export function OstraNewStackWeb() {
  const hasChoice = useHomeUnless(useAppSelector(({ ostra }) => Boolean(ostra.managePlan.selectedPlantoBuy)));
  const source = useAppSelector(startPageOf, (one, other) => JSON.stringify(one) === JSON.stringify(other));
  const isLost = hasChoice && !source;

  useEffect(() => {
    if (isLost) dialogBoxList('GENERIC_ERROR_DIALOG', goBack);
  }, [isLost]);

  return (
    <Container>
      <Header />
      {source ? <Journey source={source} /> : <CommonPage type="Layout" pageType="isEmptyPage" />}
    </Container>
  );
}
