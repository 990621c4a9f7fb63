import { Paragraph } from '@/components/dialogBodies/Paragraph';
import { NotificationSteps } from '@/components/NotificationSteps';
import type { OwnBodies } from '@/store/dialogBody';

/** What notifications are good for, and where to switch them. */
export const PushNotification = ({ isEnabled }: OwnBodies['pushNotification']) => (
  <>
    <Paragraph>
      {isEnabled
        ? 'You no longer get notification about your bill, your rewards, your payment, and many many more.'
        : 'Enable notification to allow myzelvo to keep you updated about your bill, your rewards, your payment, and more.'}
    </Paragraph>
    <NotificationSteps isEnabled={isEnabled} />
  </>
);
