import { Bold, Link } from '@/components/base/inlineText';
import { joined } from '@/components/base/useReflow';
import { View } from '@/components/base/View';
import { Paragraph } from '@/components/overlays/dialogBodies/Paragraph';
import { openChatbot } from '@/store/identity/profile.links';
import { useAppDispatch } from '@/store/store';
import { start } from '@/store/support/chat';
import { closeDialogDispatch } from '@/store/ui/app.dispatchers';
import type { OwnBodies } from '@/store/ui/dialogBody';
import { showDate } from '@/utils/dates';

const size = { textSize: 'Description' } as const;

/** The live chat's hours, both ends excluded. */
function liveChatOperationHour() {
  const time = showDate(new Date(), 'HH:mm:ss') ?? '';
  return time > '09:00:00' && time < '23:30:00';
}

function ChatHelp() {
  const dispatch = useAppDispatch();
  const chat = () => {
    closeDialogDispatch();
    dispatch(start({ liveChatRoute: 'ostraSales' }));
    void openChatbot();
  };
  return (
    <View style={{ marginTop: 10 }}>
      <Paragraph type={size}>
        Need help? <Link onPress={chat}>Chat with us for assistance</Link>
      </Paragraph>
      <Paragraph type={{ ...size, textColor: 'grey' }}>Monday to Sunday 9am - 11.30pm</Paragraph>
    </View>
  );
}

/** An order was not taken, or the numbers of some of its lines could not be reserved. */
export const ReserveFailed = ({ dialogParams: lines }: OwnBodies['ostraReserveFailed']) => (
  <>
    <Paragraph type={size}>
      {joined(
        lines
          ? 'There seems to be an error to validate your\nnumber.'
          : 'There seems to be an error to submit your\norder at the moment.',
      )}
    </Paragraph>
    {lines && (
      <View type="type1" style={{ marginVertical: 10, padding: 15 }}>
        {lines.map(({ id, number }) => (
          <Paragraph key={id} type={{ ...size, textColor: 'red' }}>
            Line Number: <Bold>{number}</Bold>
          </Paragraph>
        ))}
      </View>
    )}
    {liveChatOperationHour() && <ChatHelp />}
  </>
);
