import { View } from 'react-native';
import { Avatar } from '@/components/base/pictures/Avatar';
import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Touchable } from '@/components/buttons/Touchable';
import { appMetrics } from '@/platform/appMetrics';
import { pickPhoto } from '@/platform/files/photoLibrary';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setHeaderImage } from '@/store/identity/profile';
import { openIdaasDashboardFromProfilev2 } from '@/store/identity/profile.identity';
import { loginAction } from '@/store/identity/profile.signIn';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';
import { avatarUrl } from '@/utils/avatarUrl';

/** Who is signed in, and the next step towards a confirmed identity. */
export function ProfileHeader() {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { token, nickname, email, idaasData } = useAppSelector((state) => state.persist.profile);

  const changePicture = async () => {
    const photo = await pickPhoto();
    // The folder of an iOS app moves with each update: only the name of the file stays.
    if (photo) dispatch(setHeaderImage(appMetrics.isIos ? photo.slice(photo.lastIndexOf('/') + 1) : photo));
  };

  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 }}>
      <Touchable aria-label="Change picture" hitSlop={8} onPress={changePicture}>
        <Avatar address={idaasData?.picture || avatarUrl(email)} size={48} />
      </Touchable>
      <View style={{ flex: 1, alignItems: 'flex-start', gap: 4 }}>
        {token && (
          <Text isBold type={{ textSize: 'Header' }} numberOfLines={1} style={{ color: colors.color5 }}>
            {nickname}
          </Text>
        )}
        <IdentityLine />
      </View>
      {token && <ArrowButton label="My profile" onPress={() => navigate('Selfio')} />}
    </View>
  );
}

function IdentityLine() {
  const dispatch = useAppDispatch();
  const { token, idValue, isValidated, userType } = useAppSelector((state) => state.persist.profile);

  const validate = () => {
    navigate('ProfileValidation');
    logEvent('MP17');
  };
  const updateId = () => void internetConnectionCheck(() => void dispatch(openIdaasDashboardFromProfilev2(userType)));

  if (isValidated) return <StatusTag status="Verified" />;
  const [caption, onPress] = !token
    ? (['Login Now', () => dispatch(loginAction('', userType))] as const)
    : idValue
      ? (['Validate My Service', validate] as const)
      : (['Update My ID', updateId] as const);
  return (
    <Touchable hitSlop={{ top: 4, bottom: 14, left: 10, right: 10 }} onPress={onPress}>
      <Text isBold type={{ textSize: 'Description', textColor: 'userTypeColor' }}>
        {caption}
      </Text>
    </Touchable>
  );
}
