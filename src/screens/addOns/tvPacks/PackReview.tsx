import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SubTitleSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { type Consent, Consents } from '@/components/forms/Consents';
import { ScrollView } from '@/components/page/ScrollView';
import { URL } from '@/config/backEnd/url';
import { useBackKey } from '@/routes/backKey';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

interface Props {
  /** What is agreed to about the box, if one comes with the pack. */
  boxConsents: string[];
  /** The file of the terms among the documents of the content site. */
  terms: string;
  /** Without it there is nothing to order. */
  onSubmit?: () => void;
  children: ReactNode;
}

/** An order for a TV pack to be checked, with its consents and its button. */
export function PackReview({ boxConsents, terms, onSubmit, children }: Props) {
  const isSending = useAppSelector((state) => state.tvPacks.createOrderIsLoading);
  const [given, setGiven] = useState<number[]>([]);
  useBackKey(undefined, isSending);

  const openTerms = () =>
    void inAppBrowserService.open(`${URL.drupalHostname}/sites/default/files/page/assets/documents/${terms}`);
  const consents: Consent[] = [
    ...boxConsents.map((text) => [text]),
    ['Zelvo TV service contract will be renewed for 24 months'],
    [
      'I have read and agree to the  ',
      { text: 'Terms and Conditions', onPress: openTerms },
      '  of the TV Pack Subscription.',
    ],
  ];
  return (
    <>
      <ScrollView contentContainerStyle={{ padding: 5, paddingBottom: 24 }}>
        <Text
          type={{ textSize: 'Description', textColor: 'grey' }}
          style={{ marginTop: 10, marginHorizontal: 15, lineHeight: 20 }}
        >
          You're just a few steps away from completing your order. Let's do a quick review
        </Text>
        {children}
        <SubTitleSeparator header="Terms & Conditions" />
        <View style={{ paddingTop: 6, paddingHorizontal: 15 }}>
          <Consents size={15} consents={consents} given={given} onChange={setGiven} />
        </View>
      </ScrollView>
      <BottomLoadingButton
        label="SUBMIT"
        loading={isSending}
        disabled={isSending || !onSubmit || given.length < consents.length}
        onPress={onSubmit}
      />
    </>
  );
}
