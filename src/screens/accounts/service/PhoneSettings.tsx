import type { EventId } from '@/config/analytics/events';
import { settings } from '@/config/settings';
import { Section, SectionRows } from '@/screens/accounts/service/Section';
import type { PhoneSettings as SimCodes } from '@/store/accounts/accountDetails';
import { requestTAC } from '@/store/accounts/phoneSettings.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

interface Row {
  caption: string;
  dialog: 'APN' | 'PUK' | 'PIN' | 'SMS';
  /** Stands over the dialog that says that the value is missing. */
  title: string;
  event: EventId<never>;
  read: (line: string, sim: SimCodes) => string | undefined;
}

const rows: Row[] = [
  {
    caption: 'Request from APN Settings',
    dialog: 'APN',
    title: 'Request for APN Setting',
    event: 'A40',
    read: (line) => line,
  },
  {
    caption: 'SIM Pin Unlock Code (PUK)',
    dialog: 'PUK',
    title: 'Your PUK code:',
    event: 'A41',
    read: (_, { puk1 }) => puk1,
  },
  {
    caption: 'SIM Pin Code (PIN)',
    dialog: 'PIN',
    title: 'Your PIN code:',
    event: 'A42',
    read: (_, { pin1 }) => pin1,
  },
  {
    caption: 'SMS Center Number',
    dialog: 'SMS',
    title: 'SMS center number',
    event: 'A28',
    read: () => settings.smsCentreNumber,
  },
];

/** What a phone has to know of its line. Codes show only when they are asked for. */
export function PhoneSettings({ line }: { line: string }) {
  const dispatch = useAppDispatch();
  const sim = useAppSelector((state) => state.accounts.accountDetails.currentPhoneSettings);

  const show = ({ dialog, title, event, read }: Row) => {
    const phoneSettingsData = read(line, sim);
    logEvent(event);
    if (!phoneSettingsData) dialogBoxList('PHONE_SETTINGS_ERROR', null, { dialogBoxTitle: title });
    else if (dialog === 'APN') dialogBoxList(dialog, () => void dispatch(requestTAC(line)), { phoneSettingsData });
    else dialogBoxList(dialog, null, { phoneSettingsData });
  };
  return (
    <Section title="Phone Settings">
      <SectionRows rows={rows.map((row) => ({ caption: row.caption, onPress: () => show(row) }))} />
    </Section>
  );
}
