import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { RuledSection } from '@/components/base/Section';
import { Intro } from '@/components/base/separators';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { type Consent, Consents } from '@/components/forms/Consents';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { URL } from '@/config/backEnd/url';
import { useBackKey } from '@/routes/backKey';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** Its ways out wait while the order is on its way, as the back key does. */
export function ReviewHeader({ onHome }: { onHome?: () => void }) {
  const isSending = useAppSelector((state) => state.tvPacks.createOrderIsLoading);
  return <Header caption="Review Order" onHome={onHome && (() => isSending || onHome())} />;
}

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
      <PageBody>
        <Intro>You're just a few steps away from completing your order. Let's do a quick review</Intro>
        {children}
        <RuledSection title="Terms & Conditions" style={{ gap: 4 }}>
          <View>
            <Consents size={15} consents={consents} given={given} onChange={setGiven} />
          </View>
        </RuledSection>
      </PageBody>
      <BottomLoadingButton
        label="SUBMIT"
        loading={isSending}
        disabled={isSending || !onSubmit || given.length < consents.length}
        onPress={onSubmit}
      />
    </>
  );
}
