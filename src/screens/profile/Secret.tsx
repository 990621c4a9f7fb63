import { setStringAsync } from 'expo-clipboard';
import { useEffect } from 'react';

import { Container } from '@/components/Container';
import { Glyph } from '@/components/Glyph';
import { Header } from '@/components/Header';
import { PageBody } from '@/components/PageBody';
import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useTheme } from '@/components/useTheme';
import { navigate } from '@/navigation/routes';
import { getDeviceInfo } from '@/store/persist/deviceInfo.requests';
import { showAlert } from '@/store/showAlert';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Facts that the support team asks customers for. */
export function Secret() {
  const dispatch = useAppDispatch();
  const { rule } = useTheme();
  const expiry = useAppSelector((state) => state.persist.profile.accessTokenExpirationDate);
  const { playerId } = useAppSelector((state) => state.persist.notification);
  const device = useAppSelector((state) => state.persist.deviceInfo.deviceInfo);

  useEffect(() => void dispatch(getDeviceInfo()), [dispatch]);

  const facts = {
    'Token Expiration Date': expiry ?? '',
    'Notification Player ID': playerId,
    'Device Model': [device?.deviceModel, device?.systemVersion].filter(Boolean).join(', '),
  };
  return (
    <Container>
      <Header />
      <PageBody gap={0}>
        <ContentTitle text="$3CR3T !NF0" />
        {Object.entries(facts).map(([name, value]) => (
          <Touchable
            key={name}
            aria-label={`Copy ${name}: ${value}`}
            onPress={() => void copy(value)}
            style={[rule, { gap: 4, paddingVertical: 14 }]}
          >
            <Text type={{ textSize: 'Description', textColor: 'grey' }}>{name}</Text>
            <Text isBold type={{ textSize: 'Description' }}>
              {value || '-'}
            </Text>
          </Touchable>
        ))}
        <ListBasicGeneral title="Change Plan List" onPress={() => navigate('SelectService')} />
      </PageBody>
    </Container>
  );
}

const copy = (text: string) =>
  setStringAsync(text).then(
    (isCopied) => showAlert(isCopied ? 'Copied to clipboard!' : 'Failed to copy'),
    () => showAlert('Failed to copy'),
  );

function ListBasicGeneral({ title, onPress }: { title: string; onPress: () => void }) {
  const { iconColor } = useTheme();
  return (
    <Touchable onPress={onPress} style={{ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 }}>
      <Glyph name="ionic:file-tray-stacked-outline" />
      <Text isBold type={{ textSize: 'Description' }} style={{ flex: 1 }}>
        {title}
      </Text>
      <Glyph name="fa:angle-right" color={iconColor} />
    </Touchable>
  );
}
