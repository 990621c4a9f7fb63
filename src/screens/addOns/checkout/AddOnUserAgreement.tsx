/*
 * Decides which consents an order shows and which of them have to be ticked before it can be sent.
 * Both the view and `hasAgreed` build the list with `consentsOf`, so a place in `given` means the
 * same consent in both. The ticks are held by the caller and pass through unchanged. The order of
 * the list matters, because `hasAgreed` finds the required consents by their place.
 */
import { View } from 'react-native';

import { type Consent, Consents } from '@/components/forms/Consents';
import { URL } from '@/config/backEnd/url';
import type { Checkout } from '@/screens/addOns/checkout/checkout';

/**
 * The label serves twice, as the words within the sentence and as the caption that goes with the
 * document.
 */
const document = (text: string, uri = '') => ({ text, uri, caption: text });

/**
 * Each inner array is one consent with one checkbox, and its strings and documents are the parts
 * of a single text. Adding an entry raises the number of ticks that `hasAgreed` demands.
 */
const freeBoxConsents = (): Consent[] => [
  [
    'I understand and agree with the above offering and hereby give my consent to Orbel to proceed and process my order.',
  ],
  ['I understand that my order cannot be amended after submission is made.'],
  [
    'By subscribing to FREE Zelvo TV Box, I agree that my existing Zelvo Home package is subjected to twenty-four (24) months contract refresh upon successful activation of the FREE Zelvo TV Box subscription.',
  ],
  [
    'I hereby understand and agree that my subscription to the Zelvo Home package cannot be terminated before the end of the contract period. Any early termination will be subjected to early termination fee that will be calculated based on the remaining months balance of the Campaign Package fee and any add-on services (if applicable).',
  ],
  ['I hereby confirm that the delivery address of FREE Zelvo TV Box is correct and final.'],
  [
    'I understand and agree that the FREE Zelvo TV Box will be delivered to my address within seven (7) working days, and I will refer to the notification from Orbel upon the successful activation of my FREE Zelvo TV Box.',
  ],
  [
    'I agree and understand the FREE Zelvo TV Box will be delivered via appointed courier (ABX Express), and I am responsible to track the delivery status of the FREE Zelvo TV Box via the respective courier’s Tracking Portal.',
  ],
  [
    'I understand and agree that to qualify for this offering, I have no outstanding payment to my current Zelvo Home account.',
  ],
  [
    'By clicking the submit button below, I agree that cancellation is not allowed and I acknowledge that I have read, understood and agreed to be bounded by the terms mentioned above, ',
    document('General Terms & Conditions of Zelvo Home', URL.drupal.zelvoResidentialTnC),
    ', ',
    document('Free Zelvo TV Box Campaign Terms & Conditions', URL.drupal.freeZpbTnC),
    ', ',
    document('Zelvo TV Box Terms & Conditions', URL.drupal.zpbTnC),
    ' and ',
    document('Orbel’s Privacy Notice', URL.drupal.privacyNote),
    '.',
  ],
];

/** The cards of a service's page carry no documents: then those of the device count. */
function consentsOf({ offer, device, category }: Checkout): Consent[] {
  // These documents are fixed, so neither the offer nor the device is consulted.
  if (category.consents === 'freeBox') return freeBoxConsents();
  const terms = [
    'I have read the ',
    document('Terms & Conditions', offer.campaignTncLink || device.campaignTncLink),
    ' carefully and has agreed to be bound by it - which accompany by the subscription of the product(s) and/ or service(s).',
  ];
  const smartHome = [
    'I acknowledge that I have read, understand I may refer to the ',
    document('Smart Home Frequently Asked Question (FAQ)', offer.campaignFaqLink || device.campaignFaqLink),
    ', if I need installation services by Valtrine.',
  ];
  const order = [
    'I hereby consent for Zelvo to proceed and process my order based on the package that I have chosen above. Kindly notify me if there is any issue pertaining to my request.',
  ];
  // The FAQ consent goes in the middle, which keeps the terms first and the order last, where
  // `hasAgreed` looks for them.
  return category.consents === 'smartHome' ? [terms, smartHome, order] : [terms, order];
}

/** Whether the customer has agreed to all that this order needs. `given` are places in the list of consents. */
export function hasAgreed(checkout: Checkout, given: readonly number[]): boolean {
  const { category, device } = checkout;
  const count = consentsOf(checkout).length;
  // Compares lengths only, so `given` must not hold a place twice. Eight of the nine consents are
  // not enough.
  if (category.consents === 'freeBox') return given.length === count;
  // A SMARTHOME device needs all three consents and a category that shows them. Under any other
  // category the answer is no, whatever is ticked.
  if (device.deviceType === 'SMARTHOME') return category.consents === 'smartHome' && given.length === count;
  // Otherwise the first and the last are enough. Of three consents, [0, 2] passes without the FAQ,
  // while [0, 1] lacks the order; of two, both are needed.
  return given.includes(0) && given.includes(count - 1);
}

interface Props {
  checkout: Checkout;
  given: readonly number[];
  onChange: (given: number[]) => void;
}

export const AddOnUserAgreement = ({ checkout, ...choice }: Props) => (
  <View style={{ padding: 20, paddingTop: 0 }}>
    <Consents consents={consentsOf(checkout)} {...choice} />
  </View>
);
