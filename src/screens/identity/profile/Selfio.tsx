import type { ReactNode } from 'react';
import { View } from 'react-native';

import { shrinking } from '@/components/base/LabelValue';
import { Avatar } from '@/components/base/pictures/Avatar';
import { Row } from '@/components/base/Row';
import { StatusTag } from '@/components/base/StatusTag';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { Section } from '@/screens/identity/profile/Section';
import { cardOf, organisationOf } from '@/services/identityClaims';
import { openIdaasDashboardFromProfilev2 } from '@/store/identity/profile.identity';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { avatarUrl } from '@/utils/avatarUrl';

/** What the identity provider knows of the customer, and the way to change it. */
export function Selfio() {
  const dispatch = useAppDispatch();
  const { nickname, name, email, userType, idaasData } = useAppSelector((state) => state.persist.profile);
  const claims = idaasData ?? {};
  return (
    <Container>
      <Header />
      <PageBody gap={28}>
        <Row>
          <ContentTitle text="My Selfio Profile" description="Edit your profile here" />
          <Avatar address={claims.picture || avatarUrl()} size={58} />
        </Row>
        <Section title="Profile">
          <Fact label="Nickname" value={nickname} />
          <Fact label="Full name" value={name} />
          <Fact label="Email" value={email ?? ' '}>
            {claims.email_verified && <StatusTag status="Verified" />}
          </Fact>
          <Fact label="Mobile Number" value={claims.phone_number}>
            {claims.phone_number && <StatusTag status="Verified" />}
          </Fact>
        </Section>
        <Section title="Consumer">
          <Fact label="ID" value={cardOf(claims).idValue} />
          <Fact label="Passport" value={claims.passport_number} />
        </Section>
        <Section title="Organisation">
          <Fact
            label={claims.organisation_reg_number ? organisationOf(claims).idType : 'Organisation ID'}
            value={claims.organisation_reg_number}
          />
        </Section>
      </PageBody>
      <BottomGradientButton
        title="Edit Profile"
        onPress={() => void dispatch(openIdaasDashboardFromProfilev2(userType))}
      />
    </Container>
  );
}

function Fact({ label, value, children }: { label: string; value?: string | null; children?: ReactNode }) {
  const { rule } = useTheme();
  return (
    <View style={[rule, { flexDirection: 'row', gap: 16, paddingVertical: 14 }]}>
      <Text type={{ textSize: 'Description', textColor: 'grey' }} style={shrinking(label)}>
        {label}
      </Text>
      <View style={{ flexGrow: 1, flexShrink: 1, alignItems: 'flex-end', gap: 6 }}>
        <Text
          selectable
          type={{ textSize: 'Description', textColor: value ? undefined : 'grey' }}
          style={{ textAlign: 'right' }}
        >
          {value || 'Click edit profile to add now'}
        </Text>
        <View style={{ flexDirection: 'row', marginRight: -5 }}>{children}</View>
      </View>
    </View>
  );
}
