import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/Glyph';
import { ContentTitle } from '@/components/separators';
import { Text } from '@/components/Text';
import { TextLink } from '@/components/TextLink';
import { useTheme } from '@/components/useTheme';
import type { LinkedPerson } from '@/services/accountTypes';
import { requestRemoveNonOwnerAccount } from '@/store/accounts/nonOwnerAccount.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { dialogBoxList } from '@/store/dialogBoxList';
import { useAppDispatch } from '@/store/store';

/** The people with whom the owner shares an account. */
export const AccountNonOwnerList = ({ people = [] }: { people?: LinkedPerson[] }) => (
  <View>
    <ContentTitle
      text="Account Sharing"
      description={
        'You can now allow account sharing with your family\nand someone you know to view and pay zelvo bills\non behalf of you.'
      }
    />
    {people.map((person) => (
      <SharedWith key={person.id} {...person} />
    ))}
  </View>
);

function SharedWith({ acctId, id, nonOwnerName, relationship }: LinkedPerson) {
  const dispatch = useAppDispatch();
  const { rule, iconColor } = useTheme();
  const remove = () =>
    dialogBoxList('OWNER_ACCOUNT_REMOVE_NON_OWNER_CONFIRMATION', () => {
      logEvent('A51');
      void dispatch(requestRemoveNonOwnerAccount(acctId, id));
    });
  return (
    <View style={[styles.row, rule]}>
      <Glyph name="fa:link" size={18} color={iconColor} />
      <View style={styles.person}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {nonOwnerName}
        </Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>Relationship: {relationship}</Text>
      </View>
      <TextLink aria-label={`REMOVE ${nonOwnerName}`} onPress={remove}>
        REMOVE
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 8 },
  person: { flex: 1, gap: 2 },
});
