import type { DialogKey } from '@/config/dialogs';

/** A text, or pieces of one, some of which can be pressed. */
export type RichText = string | (string | { text: string; onPress: () => void })[];

/** The body of a dialog of the table. */
export interface TableBody {
  type: DialogKey | 'default';
  customBody?: RichText;
  customBody2?: string;
  secondLineStyle?: 'bold' | 'grey';
  dialogParams?: unknown;
}

/** The bodies of dialogs that features open by themselves, and what each has to be told. */
export interface OwnBodies {
  /** A bill in short. */
  chargesV2: {
    accountNo: string;
    /** "YYYY-MM-DD" or "NA". */
    billDate: string;
    /** Where the document lies, or "NA". */
    URL?: string;
    isNonOwner?: boolean;
  };
  /** The receipt of one purchase. */
  purchase: {
    /** "YYYY-MM-DD HH:mm:ss". */
    purchaseDate?: string | null;
    purchaseItem?: string | null;
    purchaseContact: string;
    purchasePrice?: number | string | null;
    purchaseDiscount: number | string;
    purchaseTotal?: number | string | null;
  };
  /** Takes a code sent by SMS, for the dialog's button to send. It tells its four digits, or nothing while some lack. */
  TAC: { callback: (tac?: string) => void };
  autopayDeactivate: { dialogParams: { name: string; accountNumber: string; convertedDate: string } };
  quasorAutopayDeactivate: object;
  /** No plan of the customer's fits a campaign. */
  campaignPayToNothing: { dialogParams: { faqTncLinkConsumer: string; faqTncLinkBusiness: string } };
  /** An order was not taken, or the numbers of these lines could not be reserved. */
  ostraReserveFailed: { dialogParams?: { id: string | number; number: string }[] };
  /** How to switch push notifications off, or on again. */
  pushNotification: { isEnabled: boolean };
}

type OwnBody = { [Type in keyof OwnBodies]: { type: Type } & OwnBodies[Type] }[keyof OwnBodies];

/** A body with a layout of its own. The dialog host picks the view by `type`. */
export type DialogBody = TableBody | OwnBody;
