import { View } from 'react-native';

import { Line } from '@/components/dialogBodies/Line';
import { Bold, Link } from '@/components/inlineText';
import { useTheme } from '@/components/useTheme';
import { closeDialogDispatch } from '@/store/app.dispatchers';
import type { OwnBodies } from '@/store/dialogBody';
import { openChatbot } from '@/store/persist/profile.links';
import { showDate } from '@/utils/dates';

const size = { textSize: 'Description' } as const;

/** The live chat's hours, both ends excluded. */
function isChatOpen() {
  const time = showDate(new Date(), 'HH:mm:ss') ?? '';
  return time > '09:00:00' && time < '23:30:00';
}

function ChatHelp() {
  const { colors } = useTheme();
  const chat = () => {
    closeDialogDispatch();
    void openChatbot();
  };
  return (
    <View style={{ marginTop: 10 }}>
      <Line type={size}>
        Need help?{' '}
        <Link onPress={chat} style={{ color: colors.color3 }}>
          Chat with us for assistance
        </Link>
      </Line>
      <Line type={{ ...size, textColor: 'grey' }}>Monday to Sunday 9am - 11.30pm</Line>
    </View>
  );
}

/** An order was not taken, or the numbers of some of its lines could not be reserved. */
export const ReserveFailed = ({ dialogParams: lines }: OwnBodies['ostraReserveFailed']) => (
  <>
    <Line type={size}>
      {lines
        ? 'There seems to be an error to validate your\nnumber.'
        : 'There seems to be an error to submit your\norder at the moment.'}
    </Line>
    {lines && (
      <View style={{ marginVertical: 10, padding: 15, backgroundColor: '#F9F9F9' }}>
        {lines.map(({ id, number }) => (
          <Line key={id} type={size} style={{ color: '#CF1032' }}>
            Line Number: <Bold>{number}</Bold>
          </Line>
        ))}
      </View>
    )}
    {isChatOpen() && <ChatHelp />}
  </>
);
