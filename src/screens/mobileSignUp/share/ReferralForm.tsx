/*
 * Shows a form with one text box and puts what was typed into the store as the referral for the
 * sign-up. The text lives in the component until APPLY is pressed, so closing the page by its
 * header drops it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Illustration } from '@/components/base/pictures/Illustration';
import { ContentTitle } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { CustomTextBox } from '@/components/forms/CustomTextBox';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { goBack } from '@/routes/navigate';
import { updateReferral } from '@/store/mobileSignUp/registerProfile';
import { useAppDispatch } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const TITLE = 'REFERRAL/PROMO CODE';

/** Takes a code, which goes out with the last step of the next sign-up. */
export function ReferralForm() {
  const dispatch = useAppDispatch();
  // Starts empty at every opening, so a code applied earlier is not shown again.
  const [code, setCode] = useState('');
  // Stores the code just as typed, without trimming: 'Friend 10' keeps its space. The page closes
  // straight after, as the store needs no answer from the back end.
  const apply = () => {
    dispatch(updateReferral({ referralNumberCaptured: code, fromDynamicLinkFlag: false }));
    goBack();
  };
  // APPLY is inactive for the empty string alone; a single space already counts as a code.
  return (
    <Container>
      <Header isSolid isBorderless isClose />
      <PageBody gap={28}>
        <ContentTitle text={TITLE} description={'Key in promo/referral code if any to enjoy \nadditional rewards'} />
        <View style={{ alignItems: 'center' }}>
          <Illustration name="ionic:pricetags" size={220} />
        </View>
        <CustomTextBox
          labelText={TITLE}
          textBoxValue={code}
          onChangeText={setCode}
          libraryIcon="feather:info"
          iconAction={() => dialogBoxList('OSTRA_REFERRAL_REMINDER')}
        />
      </PageBody>
      <BottomActionButton content="APPLY" isInactive={code === ''} onPress={apply} />
    </Container>
  );
}
