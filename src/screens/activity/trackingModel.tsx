/*
 * Turns order and courier statuses into what the tracking screens draw: timeline events, a banner
 * and a tracking number. A mobile line picks its list of stages by model and finds its current
 * stage in the text of lineStage; the stages before it are ticked, and the current one carries the
 * note with a rejection or the chat button. For a smart device everything hangs on one courier
 * entry, the one with the highest rowNo, whose status is looked up in tables. The functions keep
 * no state, so equal input gives equal events.
 */
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { Button } from '@/components/buttons/Button';
import { type ByStatus, rowOf } from '@/config/activity';
import { colors, type Scheme } from '@/config/look/colors';
import type { DeliveryTrackingEntry, OrderLineStatus } from '@/services/types/activity';
import type { TimelineEvent } from '@/store/activity/timeline';
import { openChatbot } from '@/store/identity/profile.links';
import { asText } from '@/utils/text';

const GREY_LINE = '#E7E6E6';
const pending = { circleColor: 'rgba(231,230,230,0)', icon: 'uncheck_circle' } as const;

const usualStages = ['Submitted', 'In Progress', 'Completed'];
const allStages = ['Submitted', 'In Progress', 'Delivery', 'Port In', 'Completed'];

/**
 * The keys are numbers, so a model that arrives as a string has to be converted before the lookup.
 */
const stagesByModel = new Map([
  [1, usualStages],
  [2, ['Submitted', 'In Progress', 'Delivery', 'Completed']],
  [3, ['Submitted', 'In Progress', 'Port In', 'Completed']],
  [4, allStages],
]);

/** What there is to say of the stage that a line is in. */
function StageNote({ line }: { line: OrderLineStatus }) {
  // The rejection block needs both reason and advice to be there. The test is against null and
  // undefined, so an empty string still lets the block show.
  const { lineStatus, RejectDescription: reason, SettleAdvise: advice, StageError } = line;
  return (
    <View style={{ gap: 6 }}>
      <Text type={{ textSize: 'SmallDescription' }}>{asText(lineStatus)}</Text>
      {reason != null && advice != null && (
        <>
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
            THE REJECTION OCCURRED DUE TO THE FOLLOWING ISSUE:
          </Text>
          <Text type={{ textSize: 'Title' }}>{asText(reason)}</Text>
          <Text type={{ textSize: 'SmallDescription' }}>{asText(advice)}</Text>
        </>
      )}
      {StageError === 'Y' && (
        <Button onPress={() => void openChatbot()} style={{ alignSelf: 'flex-start', marginLeft: 0 }}>
          Chat with us
        </Button>
      )}
    </View>
  );
}

/** The stages of one line of a mobile order. A stage that its model lacks counts as the first. */
export function mobileTrackingModel(
  model: OrderLineStatus['Model'],
  line: OrderLineStatus | null,
  scheme: Scheme,
): TimelineEvent[] {
  if (!line) return [];
  // Number turns '2' into 2. A missing model becomes NaN, which has no entry, and gets the usual
  // stages just like an unlisted model such as 9.
  const stages = stagesByModel.get(Number(model)) ?? usualStages;
  const lineStage = asText(line.lineStage);
  // DELIVERY is looked for first, so 'PORT IN AFTER DELIVERY' counts as delivery. Model 3 has no
  // such stage, and the line therefore stands at Submitted. Text with neither name in it must
  // equal a title in capitals: 'COMPLETED' is found, 'In Progress' is not.
  const stage = ['DELIVERY', 'PORT IN'].find((name) => lineStage.includes(name)) ?? lineStage;
  // findIndex gives -1 for a stage that is not in the list; the maximum with 0 makes that the
  // first stage, so one stage is current whatever the text says.
  const current = Math.max(
    0,
    stages.findIndex((title) => title.toUpperCase() === stage),
  );
  const hasFailed = line.StageError === 'Y';

  return stages.map((title, place): TimelineEvent => {
    const event = { ...pending, title, description: '', lineColor: GREY_LINE };
    // Compares the array itself, not its titles: model 4 holds this very array, and its later
    // stages keep their titles without the grey. A copy with the same titles would be greyed.
    if (place > current) return stages === allStages ? event : { ...event, titleTextColor: '#888888' };
    const reached = { ...event, titleTextColor: colors[scheme].color1 };
    // Passed stages get a green line to the next one. The current stage keeps the grey line from
    // the base event, as what follows it is not reached.
    if (place < current) return { ...reached, lineColor: '#47BF3A', icon: 'check_circle' };
    return {
      ...reached,
      description: <StageNote line={line} />,
      circleColor: hasFailed ? 'rgba(201,42,53,0.5)' : 'rgba(71,191,58,0.5)',
      icon: hasFailed ? 'exclamation_circle' : 'check_circle',
      isBold: true,
    };
  });
}

type Entries = readonly DeliveryTrackingEntry[];

/** Of several with the highest number, the first. */
const latestOf = (entries: Entries) =>
  entries.reduce((latest, entry) => (Number(entry.rowNo) > Number(latest?.rowNo) ? entry : latest), entries[0]);

const marks = {
  reached: { circleColor: '#4BB543', icon: 'check_circle' },
  failed: { circleColor: 'red', icon: 'exclamation_circle' },
} as const;

/** The marks of the events up to the one that a courier's status concerns, and the title of the third. */
const courierSteps: ByStatus<{ steps: (keyof typeof marks)[]; end?: string }> = [
  [['Created', 'Submitted'], { steps: ['reached'] }],
  [
    ['In Transit', 'Unsuccessful Attempt 1', 'Unsuccessful Attempt 2', 'Unsuccessful Attempt 3'],
    { steps: ['reached', 'reached'] },
  ],
  [['Unsuccessful Last Attempt', 'Pending Cancellation'], { steps: ['reached', 'failed'] }],
  [['Delivered'], { steps: ['reached', 'reached', 'reached'], end: 'Successful delivered' }],
  [['Cancelled'], { steps: ['reached', 'failed', 'failed'], end: 'Cancelled' }],
];

/** The way of a smart device to the customer; nothing for a status of the courier that is not known. */
export function mobileTrackingModel2(entries: Entries): TimelineEvent<string>[] {
  // An empty list leaves latest undefined, hence the optional access here and below.
  const latest = latestOf(entries);
  const row = rowOf(courierSteps, latest?.trackingStatus);
  if (!row) return [];
  const { steps, end = 'Delivered' } = row;
  const titles = ['Proccessed at delivery facility', 'Out for delivery', end];
  return titles.map((title, place) => {
    // A status may have fewer steps than there are titles. 'Created' has one, so the second and
    // third places find no step and are drawn as pending.
    const step = steps[place];
    const mark = step ? marks[step] : pending;
    // A line takes the colour of the step it starts from, and only if another marked step follows.
    // 'Pending Cancellation' has the steps reached and failed: its first line is green, its second
    // grey. 'Cancelled' has three, so its second line is red.
    const lineColor = place < steps.length - 1 ? mark.circleColor : GREY_LINE;
    // The courier's text belongs to the last marked step, which for 'In Transit' is the second
    // event, 'Out for delivery'.
    const description = place === steps.length - 1 ? asText(latest?.trackingDesc) : '';
    // The last event gets no lineColor at all, since nothing comes after it; spreading false adds
    // no key.
    return { ...mark, title, description, ...(place < titles.length - 1 && { lineColor }) };
  });
}

/**
 * Serves as the fallback banner and also as the type of the others, so a field added here is
 * required of each banner below.
 */
const processing = {
  orderStatus: 'We are processing your order',
  disableTracking: false,
  titleProgressBackgroundColor: '#FED550',
  textColor: '#000000',
  statusLabel: 'In Progress',
};

/**
 * Statuses between creation and the end, failed attempts included, have no row here and so share
 * the fallback.
 */
const banners: ByStatus<typeof processing> = [
  [
    ['Delivered'],
    {
      orderStatus: 'Your order has been completed',
      disableTracking: false,
      titleProgressBackgroundColor: '#6BB832',
      textColor: '#ffffff',
      statusLabel: 'Completed',
    },
  ],
  [
    ['Cancelled'],
    {
      orderStatus: 'Your order has been cancelled',
      disableTracking: true,
      titleProgressBackgroundColor: '#FC4759',
      textColor: '#ffffff',
      statusLabel: 'Cancelled',
    },
  ],
];

/** The banner of a smart-device order. Without events it is being processed. */
export const mobileTrackingModel3 = (entries: Entries) =>
  rowOf(banners, latestOf(entries)?.trackingStatus) ?? processing;

/**
 * Reads from the same entry as the stages and the banner, so a number from an older entry, such as
 * a replaced parcel, is not shown beside newer stages.
 */
export const getTrackingNumber = (entries: Entries): string => asText(latestOf(entries)?.trackingNo);
