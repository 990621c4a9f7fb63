import type { Dayjs } from 'dayjs';
import { useState } from 'react';

import { ContentTitle } from '@/components/base/separators';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { MonthCalendar } from '@/components/forms/pickers/MonthCalendar';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack, useParams } from '@/routes/navigate';
import { DATE_PATTERN, DAYS_AHEAD, isInstallationDay } from '@/screens/support/relocation/installationDays';
import { useAppDispatch } from '@/store/store';
import { setAlternativeDateFromCalendar, setPreferredDateFromCalendar } from '@/store/support/movingHome';

/** The calendar for one of the two dates. A day counts as soon as it is pressed. */
export function RelocationSelectDate() {
  const dispatch = useAppDispatch();
  const params = useParams('RelocationSelectDate');
  const [chosen, setChosen] = useState<Dayjs>();

  function pick(day: Dayjs) {
    const store = 'preferred' in params ? setPreferredDateFromCalendar : setAlternativeDateFromCalendar;
    setChosen(day);
    dispatch(store(day.format(DATE_PATTERN)));
  }

  return (
    <Container>
      <Header isSolid isBorderless />
      <PageBody>
        <ContentTitle text="Choose Date" />
        <MonthCalendar
          daysAhead={DAYS_AHEAD}
          isClosed={(day) => !isInstallationDay(day)}
          chosen={chosen}
          onPick={pick}
        />
      </PageBody>
      <BottomGradientButton title="CONFIRM" onPress={goBack} />
    </Container>
  );
}
