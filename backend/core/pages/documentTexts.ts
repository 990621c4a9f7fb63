/*
 * Holds the wording of the PDF documents and chooses one of them by a file name. The patterns are
 * tried from top to bottom and the first that fits wins; a name that fits none gets the terms. The
 * chosen object goes to makePdf, which prints the sections in the order of their keys. It turns
 * every sign outside printable ASCII into a space, so the texts here have to do without curly
 * quotes and accents.
 */
import type { PdfDocument } from './makePdf';

/**
 * Chosen when privacy stands anywhere in the name, in upper or lower case. Its four sections fit
 * on one page, which holds six.
 */
const privacy = {
  title: 'Privacy Notice',
  sections: {
    'What we keep': 'Your name, your identity number, how to reach you, and what you use of our services.',
    'What for': 'To provide your services, to bill them, and to help you when something is wrong.',
    'Who else sees it': 'Those who install, deliver or collect for us, and authorities where the law demands it.',
    'Your choice': 'You may ask what we keep of you, have it corrected, and refuse our offers at any time.',
  },
};

/**
 * Two words lead here, faq and questions, so both Device-FAQ.pdf and questions.pdf show it.
 */
const questions = {
  title: 'Frequently Asked Questions',
  sections: {
    'Who can take part?': 'Every customer with an active account and no overdue bill.',
    'When will I be charged?': 'With the first bill after your order was completed.',
    'Where do I see my order?': 'In the app, under Account, My Activity.',
    'Whom can I ask?': 'Our live chat answers at any hour. You find it in the app, under Support.',
  },
};

/**
 * Its pattern is tried before that of the specification, so a name with both words gets the
 * warranty.
 */
const warranty = {
  title: 'Warranty Policy',
  sections: {
    'What is covered': 'Faults of material and workmanship, for as long as your contract for the device runs.',
    'What is not': 'Damage by water, by a fall, or by a repair that was not ours.',
    'How to claim': 'Report the fault in the app. We replace the device within five working days.',
  },
};

/**
 * A text may fill three lines of at most 59 characters. Lines are 23 points apart and start 26
 * below their heading; a fourth would land one point above the next heading, which follows after
 * 96.
 */
const specification = {
  title: 'Product Specification',
  sections: {
    'In the box': 'The device, its power supply, a network cable and a quick guide.',
    Connections: 'Wi-Fi on 2.4 and 5 GHz, Gigabit Ethernet and Bluetooth.',
    Power: '12 V, and less than half a watt on stand-by.',
  },
};

/**
 * It is the word checklist in the name that leads here, not the title or the word moving.
 */
const moving = {
  title: 'Moving Checklist',
  sections: {
    'Two weeks before': 'Tell us your new address and two dates for the installation.',
    'The day before': 'Pack your modem, your router and their cables into one box.',
    'On the day': 'Somebody over 18 has to let our technician in.',
  },
};

/**
 * Meant for names that begin with two capitals and a digit, such as AB12.pdf. This pattern minds
 * the case, so ab12.pdf gets the terms instead.
 */
const delivery = {
  title: 'Your Delivery',
  sections: {
    'When we deliver': 'Cepat Express delivers from Monday to Saturday, between 9am and 6pm.',
    'At the door': 'Please have your identity card at hand. If you are out, we try again on the next day.',
  },
};

/**
 * Twelve sections fill exactly two pages of six; a thirteenth would start a third page. The
 * numbers are part of the headings and have to be kept in step by hand. A key that was a bare
 * number would jump to the front, since JavaScript lists such keys first.
 */
const terms = {
  title: 'Terms and Conditions',
  sections: {
    '1. The agreement': 'These terms hold between you and Zelvo from the day on which we accept your order.',
    '2. Who may order': 'You have to be 18 or older, and to owe nothing on any of your accounts.',
    '3. Installation': 'We agree on a day with you. You may change it in the app until the day before.',
    '4. Charges': 'Prices are in Ringgit and without Service Tax. A month that has begun is charged by the day.',
    '5. Bills': 'You get a bill every month, and have 21 days to pay it.',
    '6. Late payment': 'We may suspend a service whose bill is overdue. It is back within a day of your payment.',
    '7. Devices': 'A device that comes with a contract is yours when that contract has ended.',
    '8. Fair use': 'Our services are for you and your household or firm. They must not be sold on.',
    '9. Faults': 'We mend a fault within 24 hours of your report, or take RM 50 off your next bill.',
    '10. Changes': 'We tell you of a change to these terms 30 days before it holds.',
    '11. Ending early': 'If you end a contract early, the charges of its remaining months are due at once.',
    '12. The law': 'The law of Malaysia holds for this agreement.',
  },
};

/**
 * The order matters where a name fits several patterns: AB12-privacy.pdf gets the privacy notice,
 * because the delivery pattern comes last. None of the patterns has the g flag, so test keeps no
 * position from one call to the next.
 */
const kinds: [RegExp, PdfDocument][] = [
  [/privacy/i, privacy],
  [/faq|questions/i, questions],
  [/warranty/i, warranty],
  [/specification/i, specification],
  [/checklist/i, moving],
  [/^[A-Z]{2}\d+/, delivery],
];

/** What a document of the content sites says, going by the name of its file. Most of them are terms. */
export const documentNamed = (name: string): PdfDocument => kinds.find(([kind]) => kind.test(name))?.[1] ?? terms;
