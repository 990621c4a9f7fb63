import { NotificationSteps } from '@/components/messages/NotificationSteps';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import type { OwnBodies } from '@/store/ui/dialogBody';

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
