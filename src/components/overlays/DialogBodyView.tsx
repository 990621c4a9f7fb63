import type { ComponentType } from 'react';
import { View } from 'react-native';

import {
  AutopayDeactivate,
  AutopayTooNew,
  QuasorAutopayDeactivate,
} from '@/components/overlays/dialogBodies/autopayNotices';
import { BillSummary } from '@/components/overlays/dialogBodies/BillSummary';
import { ErrorBody } from '@/components/overlays/dialogBodies/ErrorBody';
import { NoEligiblePlan } from '@/components/overlays/dialogBodies/NoEligiblePlan';
import { ApnRequest, PhoneSetting } from '@/components/overlays/dialogBodies/PhoneSetting';
import { PurchaseReceipt } from '@/components/overlays/dialogBodies/PurchaseReceipt';
import { PushNotification } from '@/components/overlays/dialogBodies/PushNotification';
import { ReserveFailed } from '@/components/overlays/dialogBodies/ReserveFailed';
import { TacEntry } from '@/components/overlays/dialogBodies/TacEntry';
import { TextBody } from '@/components/overlays/dialogBodies/TextBody';
import type { DialogKey } from '@/config/dialogs';
import type { DialogBody, OwnBodies, TableBody } from '@/store/ui/dialogBody';

/** The bodies with a layout of their own. All other dialogs of the table show their text. */
const layouts: { [Type in keyof OwnBodies]: ComponentType<OwnBodies[Type]> } & Partial<
  Record<DialogKey, ComponentType<TableBody>>
> = {
  GENERIC_ERROR_DIALOG: ErrorBody,
  PUK: PhoneSetting,
  PIN: PhoneSetting,
  SMS: PhoneSetting,
  APN: ApnRequest,
  FAILED_AUTOPAY_30_DAYS: AutopayTooNew,
  chargesV2: BillSummary,
  purchase: PurchaseReceipt,
  TAC: TacEntry,
  autopayDeactivate: AutopayDeactivate,
  quasorAutopayDeactivate: QuasorAutopayDeactivate,
  campaignPayToNothing: NoEligiblePlan,
  ostraReserveFailed: ReserveFailed,
  pushNotification: PushNotification,
};

export function DialogBodyView(body: DialogBody) {
  // The table above pairs each type with the layout that takes its body, which the compiler can't follow through a look-up.
  const Layout = (layouts as Partial<Record<string, ComponentType<DialogBody>>>)[body.type];
  if (!Layout) return <TextBody {...(body as TableBody)} />;
  return (
    <View>
      <Layout {...body} />
    </View>
  );
}
