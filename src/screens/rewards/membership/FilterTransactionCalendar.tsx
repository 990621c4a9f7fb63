import { useState } from 'react';

import { ContentTitle } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { type ChosenDays, MonthCalendar, rangeWith } from '@/components/forms/pickers/MonthCalendar';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack } from '@/routes/navigate';
import { getRedemptionHistory } from '@/store/rewards/membership.requests';
import { useAppDispatch } from '@/store/store';
import { formatDate } from '@/utils/dates';

/** Narrows the redemption history. A bound that is not chosen is none. */
export function FilterTransactionCalendar() {
  const dispatch = useAppDispatch();
  const [range, setRange] = useState<ChosenDays>({});
  const confirm = () => {
    const { chosen, until } = range;
    goBack();
    void dispatch(getRedemptionHistory(chosen && formatDate(chosen), until && formatDate(until)));
  };
  return (
    <Container>
      <Header isSolid isBorderless />
      <PageBody>
        <ContentTitle text="Choose Date" />
        <MonthCalendar daysBack={90} {...range} onPick={(day) => setRange(rangeWith(range, day))} />
      </PageBody>
      <BottomGradientButton title="CONFIRM" onPress={confirm} />
    </Container>
  );
}
