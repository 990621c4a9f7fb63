import { RichText } from '@/components/base/inlineText';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { TableBody } from '@/store/ui/dialogBody';

const settingOf = (dialogParams: unknown) =>
  (dialogParams as { phoneSettingsData?: string } | undefined)?.phoneSettingsData ?? '';

/** A code or number of the SIM card, and what it is for. */
export const PhoneSetting = ({ customBody, dialogParams }: TableBody) => (
  <>
    <Paragraph isBold selectable type={{ textColor: 'userTypeColor' }} style={{ fontSize: 20, lineHeight: 32 }}>
      {settingOf(dialogParams)}
    </Paragraph>
    <Paragraph type={{ textColor: 'grey' }}>
      <RichText>{customBody}</RichText>
    </Paragraph>
  </>
);

/** Asks before the settings for mobile internet are sent to a line. */
export const ApnRequest = ({ customBody, dialogParams }: TableBody) => (
  <>
    <Paragraph type={{ textColor: 'grey' }} style={{ marginBottom: 10 }}>
      {`You're requesting for APN setting for the number ${settingOf(dialogParams)} \nAre you sure?`}
    </Paragraph>
    <Paragraph>
      <RichText>{customBody}</RichText>
    </Paragraph>
  </>
);
