/** What the list of activities can be narrowed to. */
export const activityCategories = [
  { id: 0, title: 'All', category: '' },
  { id: 1, title: 'My Order', category: 'ORDER' },
  { id: 2, title: 'My Support Request', category: 'MOBILESR' },
  { id: 3, title: 'My Technical Request', category: 'ORBELFORCE' },
] as const;

/** Two of them under shorter titles, over the list. */
export const activityChips = [
  { id: 1, index: 0, title: 'Order', category: 'ORDER' },
  { id: 3, index: 1, title: 'Technical Report', category: 'ORBELFORCE' },
] as const;

/** Rows of statuses, compared letter for letter, with what holds for them. */
export type ByStatus<Value> = readonly (readonly [statuses: readonly string[], value: Value])[];

export const rowOf = <Value>(table: ByStatus<Value>, status: string | undefined): Value | undefined =>
  table.find(([statuses]) => statuses.includes(status ?? ''))?.[1];

/** The tag on a card of the list. On a pale plate the text is a deep shade of it. */
export const tagColors: ByStatus<{ fill: string; color: string }> = [
  [['Completed', 'Approved', 'Resolved', 'Ticket closed', 'Complete'], { fill: '#c3fbc8', color: '#0B6B12' }],
  [
    ['In Progress', 'Open', 'Pending Processing', 'On the way', 'On Site', 'Case Assigned'],
    { fill: '#fff3c8', color: '#7A5600' },
  ],
  [['Rejected', 'Cancelled', 'Cancel'], { fill: 'red', color: 'white' }],
  [['Not Available'], { fill: 'grey', color: 'white' }],
];

/** The statuses of a home order in which it needs the slots of its installation. */
export const statusesWithSlots = [
  'Installation Scheduled',
  'To Set Appointment',
  'Postponed',
  'To Confirm Appointment',
];

/** Those in which its technician can be followed on the map. */
export const statusesUnderWay = ['On the way', 'Arrival Time Update', 'On Site'];
