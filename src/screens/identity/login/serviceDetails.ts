interface ServiceDetail {
  kind: string;
  hint: string;
  link: string;
  title: string;
  text: string;
  /** What the bill calls it. */
  field: string;
  /** The bills that carry it: in which of their six places, from the top left, and how it looks there. */
  bills: readonly { label: string; place: number; example: string }[];
}

/** The details of a service by which customers prove that it is theirs. */
export const serviceDetails = [
  {
    kind: 'Account Number',
    hint: 'eg: 1234567890 or A60012345678',
    link: 'How to find my Account Number?',
    title: 'What is Account Number?',
    text: 'Account number is a unique number given to you based on your subscribed services with Orbel. It can be found at your Orbel bill.',
    field: 'Account No.',
    bills: [
      { label: 'zelvo Home', place: 0, example: '1234567890' },
      { label: 'zelvo Mobile', place: 1, example: '1098765432' },
      { label: 'Telephone/Lumora', place: 2, example: 'A60012345678' },
    ],
  },
  {
    kind: 'zelvo/Lumora ID',
    hint: 'eg: abc@zelvo',
    link: 'How to find my Service ID?',
    title: 'What is Service ID?',
    text: 'Service ID is a unique ID given to you based on your subscribed services with Orbel. It can be found at your Orbel bill.',
    field: 'Service ID',
    bills: [
      { label: 'zelvo', place: 3, example: 'abc@zelvo' },
      { label: 'Telephone/Broadband/Lumora', place: 4, example: '0312345678' },
    ],
  },
  {
    kind: 'zelvo Mobile Number',
    hint: 'eg: 01110000000',
    link: 'How to find my zelvo Mobile Number?',
    title: 'What is zelvo Mobile Number?',
    text: 'zelvo Mobile Number is a number uniquely identifying your mobile number subscription with zelvo. It is actually your mobile phone number.',
    field: 'Mobile No.',
    bills: [{ label: 'zelvo Mobile', place: 5, example: '01110000000' }],
  },
] as const satisfies readonly ServiceDetail[];
