/*
 * Offers a report form and a new SIM card for a mobile line. A press on the SIM card row picks one
 * of three ready-made alerts from the line's status and its open order, and puts it in local
 * state, which opens the pop-up.
 */
import { useState } from 'react';

import { navigate } from '@/routes/navigate';
import { Section, SectionRows } from '@/screens/accounts/service/Section';
import { type SimCardAlert, SimCardAlertPopup } from '@/screens/mobileLines/simCard/SimCardAlertPopup';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { hasOpenSimOrder } from '@/store/mobileLines/simCard/simCard';
import { useAppSelector } from '@/store/store';

/**
 * Has no `onProceed`, so the pop-up gets no cross and its button just closes it.
 */
const unable = (reason: string): SimCardAlert => ({
  header: 'Unable to Proceed',
  description: `${reason} \nPlease contact us through Live Chat or visit Devovadere for assistance.`,
  btn1: 'Okay',
});

const alerts = {
  eligible: {
    header: 'SIM Card Replacement',
    description: 'You are about to request a SIM Card Replacement.',
    btn1: 'Yes, Confirm',
    // The one alert that leads on: its button closes the pop-up and then opens the form.
    onProceed: () => navigate('SimCardReplacement'),
  },
  openOrder: unable('There is open order for SIM card replacement.'),
  notActive: unable('Your account is not eligible for SIM card replacement.'),
} satisfies Record<string, SimCardAlert>;

/** The last card of a mobile line: help with it, and a new SIM card. */
export function MoreSetting({ selectedService }: { selectedService: ServiceSelection }) {
  const hasOpenOrder = useAppSelector((state) => hasOpenSimOrder(state.accounts.simCard));
  const [alert, setAlert] = useState<SimCardAlert>();

  // The line's status goes first, so a line that is not active is told so even with an open order.
  // The order flag is compared with true and false strictly: while it is neither, a press opens
  // nothing.
  function replaceSimCard() {
    if (selectedService.serviceObj.Status !== 'Active') setAlert(alerts.notActive);
    else if (hasOpenOrder === true) setAlert(alerts.openOrder);
    else if (hasOpenOrder === false) setAlert(alerts.eligible);
  }

  return (
    <Section title="More">
      <SectionRows
        rows={[
          { caption: 'Submit a Report', onPress: () => navigate('FeedbackForm') },
          { caption: 'SIM Card Replacement', onPress: replaceSimCard },
        ]}
      />
      {alert && <SimCardAlertPopup {...alert} onClose={() => setAlert(undefined)} />}
    </Section>
  );
}
