/*
 * Lists the people linked to an account and lets the owner end the access of each one. The rows
 * come from the people passed in and hold no state: a press on REMOVE opens a question, and its
 * confirmation sends the request to the store. A row goes away when the caller passes a list
 * without that person.
 */
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { SectionHeading } from '@/components/base/Section';
import { Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import type { LinkedPerson } from '@/services/types/accounts';
import { requestRemoveNonOwnerAccount } from '@/store/accounts/edit/nonOwnerAccount.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** The people with whom the owner shares an account. */
export const AccountNonOwnerList = ({ people = [] }: { people?: LinkedPerson[] }) => (
  <View>
    <SectionHeading style={{ marginBottom: 4 }}>Account Sharing</SectionHeading>
    <Intro>
      {
        'You can now allow account sharing with your family\nand someone you know to view and pay zelvo bills\non behalf of you.'
      }
    </Intro>
    {people.map((person) => (
      <SharedWith key={person.id} {...person} />
    ))}
  </View>
);

function SharedWith({ acctId, id, nonOwnerName, relationship }: LinkedPerson) {
  const dispatch = useAppDispatch();
  const { rule, iconColor } = useTheme();
  // Nothing is logged or sent until the dialog calls back. The request needs both numbers: acctId
  // for the account and id for the link to this one person.
  const remove = () =>
    dialogBoxList('OWNER_ACCOUNT_REMOVE_NON_OWNER_CONFIRMATION', () => {
      logEvent('A51');
      void dispatch(requestRemoveNonOwnerAccount(acctId, id));
    });
  // The link carries the name in its aria-label, because the visible word REMOVE is the same on
  // each row.
  return (
    <View style={[styles.row, rule]}>
      <Glyph name="fa:link" size={18} color={iconColor} />
      <View style={styles.person}>
        <Text isBold type={{ textSize: 'SubHeadline' }}>
          {nonOwnerName}
        </Text>
        <Text type={{ textSize: 'Description', textColor: 'grey' }}>Relationship: {relationship}</Text>
      </View>
      <View>
        <TextLink align="right" aria-label={`REMOVE ${nonOwnerName}`} onPress={remove}>
          REMOVE
        </TextLink>
      </View>
    </View>
  );
}

/**
 * With flex 1 the name takes the width left over, which keeps REMOVE at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 8 },
  person: { flex: 1, gap: 2 },
});
