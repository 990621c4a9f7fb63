import { Text } from '@/components/base/Text';

/** Names a section. */
export const SimpleTitle = ({ name, hide }: { name: string; hide?: boolean }) =>
  hide ? null : (
    <Text role="heading" isBold type={{ textSize: 'Header' }} style={{ marginTop: 20 }}>
      {name}
    </Text>
  );
