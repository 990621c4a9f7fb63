import { setStringAsync } from 'expo-clipboard';
import { useEffect } from 'react';
import { Glyph } from '@/components/base/pictures/Glyph';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { navigate } from '@/routes/navigate';
import { getDeviceInfo } from '@/store/core/deviceInfo.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { showAlert } from '@/store/ui/showAlert';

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
