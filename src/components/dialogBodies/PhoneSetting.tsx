import { Line, ORANGE } from '@/components/dialogBodies/Line';
import { RichText } from '@/components/inlineText';
import type { TableBody } from '@/store/dialogBody';

const settingOf = (dialogParams: unknown) =>
  (dialogParams as { phoneSettingsData?: string } | undefined)?.phoneSettingsData;

/** A code or number of the SIM card, and what it is for. */
export const PhoneSetting = ({ customBody, dialogParams }: TableBody) => (
  <>
    <Line isBold selectable style={{ fontSize: 20, lineHeight: 32, color: ORANGE }}>
      {settingOf(dialogParams)}
    </Line>
    <Line isGrey>
      <RichText>{customBody}</RichText>
    </Line>
  </>
);

/** Asks before the settings for mobile internet are sent to a line. */
export const ApnRequest = ({ customBody, dialogParams }: TableBody) => (
  <>
    <Line type={{ textColor: 'grey' }} style={{ marginBottom: 10 }}>
      {`You're requesting for APN setting for the number ${settingOf(dialogParams)} \nAre you sure?`}
    </Line>
    <Line>
      <RichText>{customBody}</RichText>
    </Line>
  </>
);
