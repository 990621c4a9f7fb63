import { useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { RuledSection } from '@/components/base/Section';
import { Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { BottomLoadingButton } from '@/components/buttons/BottomGradientButton';
import { type Consent, Consents } from '@/components/forms/Consents';
import { Facts } from '@/components/lists/Facts';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useBackKey } from '@/routes/backKey';
import { backToHome } from '@/screens/entertainment/parts/waysOut';
import type { Order } from '@/store/entertainment/orders.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { useAppDispatch } from '@/store/store';

interface Props {
  consents: readonly Consent[];
  label?: string;
  /** Something else than the consents keeps the order back. */
  isHeldBack?: boolean;
  order: Order;
  /** Called unless the customer has left by then, and in place of a second order for one who comes back. */
  onAccepted: (referenceNo: string) => void;
  /** The button does nothing more once it has led to the page that confirms the order. */
  staysBusy?: boolean;
  children: ReactNode;
}

/** Whether the order is on its way or accepted: what it holds can't be changed then. */
export const IsOrderOut = createContext(false);

/** The body of every summary: what is ordered, the consents to it, and the button that sends it. */
export function OrderReview({ consents, label = 'SUBMIT', isHeldBack, order, onAccepted, staysBusy, children }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [given, setGiven] = useState<number[]>([]);
  const [isSending, setIsSending] = useState(false);
  const [acceptedAs, setAcceptedAs] = useState<string>();
  const [hasMovedOn, setHasMovedOn] = useState(false);
  const isAccepted = acceptedAs !== undefined;
  const isBusy = isSending || (hasMovedOn && Boolean(staysBusy));
  // The list below would place the order again.
  useBackKey(isAccepted ? backToHome : undefined, isSending || isAccepted);

  const moveOn = (reference: string) => {
    setHasMovedOn(true);
    onAccepted(reference);
  };
  const send = async () => {
    setIsSending(true);
    const reference = await dispatch(order);
    setIsSending(false);
    if (reference === undefined) return;
    setAcceptedAs(reference);
    if (navigation.isFocused()) moveOn(reference);
  };
  return (
    <>
      <PageBody>
        <Intro>You're just a few steps away from completing your order. Let's do a quick review</Intro>
        <IsOrderOut value={isSending || isAccepted}>{children}</IsOrderOut>
        <ReviewSection title="Terms & Conditions">
          <Consents size={15} consents={consents} given={given} onChange={setGiven} />
        </ReviewSection>
      </PageBody>
      <BottomLoadingButton
        label={label}
        loading={isBusy}
        disabled={isBusy || isHeldBack || given.length < consents.length}
        onPress={() => (isAccepted ? moveOn(acceptedAs) : void send())}
      />
    </>
  );
}

export const ReviewHeader = ({ caption = 'Activation Summary' }) => <Header caption={caption} />;

/**
 * Its rows keep their own distance. The line under the last is cut off: the next section begins with one. Touch zones
 * beyond the edge are not, or a browser would move the rows to show the field that has the focus.
 */
export const ReviewSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <RuledSection title={title} style={{ gap: 4 }}>
    <View style={{ overflow: 'hidden', marginHorizontal: -8, paddingHorizontal: 8 }}>
      <View style={{ marginBottom: -1 }}>{children}</View>
    </View>
  </RuledSection>
);

export const PersonalDetails = ({ name, phone, email, accountId }: Subscriber) => (
  <Facts
    title="Personal Details"
    facts={{ 'Full Name': name, 'Mobile Number': phone, 'Email Address': email, 'Zelvo ID': accountId }}
  >
    <Text type={{ textSize: 'Description2', textColor: 'grey' }} style={{ lineHeight: 18 }}>
      Your mobile number, email address and Zelvo ID will be your login credential depending on streaming app.
    </Text>
  </Facts>
);
