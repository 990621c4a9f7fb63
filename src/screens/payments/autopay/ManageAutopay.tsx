/*
 * Shows how the open account stands with autopay and offers the actions that fit. The screen works
 * out the status once, from the system name and the profile integration, and hands it down to the
 * badge and the buttons. An empty status means no autopay: no badge, and the sign-up button. Any
 * other status brings the modify actions, which stay disabled until it is "Active". Without an
 * account only the header shows.
 */
import { View } from 'react-native';

import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Row } from '@/components/base/Row';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { useParams } from '@/routes/navigate';
import { AccountAutopayModify, Signup } from '@/screens/payments/autopay/autopayActions';
import { useOwnAccount } from '@/screens/payments/autopay/useOwnAccount';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { type AutopayStatus, getAutopaySignupStatus } from '@/store/payments/autopay/status';

/**
 * Every status but "Active" gets the yellow sign, so "Pending Activation" and "Pending
 * Deactivation" differ by their text alone.
 */
const Badge = ({ status }: { status: AutopayStatus }) => (
  <Row style={{ gap: 8 }}>
    {status === 'Active' ? (
      <GlyphDisc name="fa:check" size={22} color="white" fill="#3DBF3A" />
    ) : (
      <GlyphDisc name="fa:refresh" size={22} color="white" fill="#FBBF00" />
    )}
    <Text type={{ textSize: 'Description', textColor: 'grey' }}>{status}</Text>
  </Row>
);

const AccountAutopay = ({ account, status }: { account: AccountCard; status: AutopayStatus }) => (
  <PageBody>
    <Row>
      <ContentTitle text="Autopay" />
      {status !== '' && <Badge status={status} />}
    </Row>
    <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ lineHeight: 20 }}>
      Never missed out your payment again. Rest assured, we will protect and secure all of your payment information for
      your convenience.
    </Text>
    {account.SystemName !== 'QUASOR' && (
      <Text type={{ textSize: 'Description', textColor: 'red' }} style={{ lineHeight: 20 }}>
        Disclaimer: No Autopay modification/termination within 30 days of autopay request.
      </Text>
    )}
    <View style={{ gap: 8, marginTop: 12 }}>
      {status ? (
        <AccountAutopayModify account={account} isPending={status !== 'Active'} />
      ) : (
        <Signup account={account} />
      )}
    </View>
  </PageBody>
);

/** How the open account stands with autopay, and what can be done about that. */
export function ManageAutopay() {
  // A text passed along with the route settles the caption by itself, even an empty one, which
  // reads as "Sign Up Autopay". It needs no account, so the caption can be right before one is
  // there. The badge and the buttons do not look at it and go by the computed status.
  const given = useParams('ManageAutopay');
  const account = useOwnAccount();
  const status = account ? getAutopaySignupStatus(account.SystemName, account.invoiceProfileIntegration) : '';
  // A link brings no text.
  const hasAutopay = Boolean(typeof given === 'string' ? given : status);
  return (
    <Container>
      <Header isSolid caption={hasAutopay ? 'Modify Autopay' : 'Sign Up Autopay'} />
      {account && <AccountAutopay account={account} status={status} />}
    </Container>
  );
}
