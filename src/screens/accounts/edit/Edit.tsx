/*
 * Puts together the screen on which the open account is edited. Edit reads the entry from the
 * store and shows a loading, empty or filled page; Details then chooses the parts by ownership and
 * status. Nickname and RemoveAccount send their requests through the store, and the screen follows
 * the loading flags and the entry found there.
 */
import { SectionHeading } from '@/components/base/Section';
import { TextLink } from '@/components/buttons/TextLink';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { WhileLoading } from '@/components/page/states/WhileLoading';
import { AccountNonOwnerList } from '@/screens/accounts/edit/AccountNonOwnerList';
import { ContactDetails } from '@/screens/accounts/edit/ContactDetails';
import { EditableField } from '@/screens/accounts/edit/EditableField';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import {
  requestAccountNicknameEdit,
  requestRemoveNonOwnerAccount,
} from '@/store/accounts/edit/nonOwnerAccount.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** What the customer can change about the open account. */
export function Edit() {
  const entry = useAppSelector(currentEntry);
  // Two slices count, because the account details and the requests for nicknames and linked people
  // keep separate flags.
  const isLoading = useAppSelector(
    ({ accounts: { details, nonOwnerAccount } }) => details.isLoading || nonOwnerAccount.isLoading,
  );
  return (
    <Container>
      <Header isSolid caption="Account Details" />
      <WhileLoading isLoading={isLoading}>
        {entry ? <Details entry={entry} /> : <CommonPage pageType="isEmptyPage" type="Layout" />}
      </WhileLoading>
    </Container>
  );
}

/**
 * An own account gets its contact details and the sharing list; once it is 'Terminated' the
 * contact details go and the list stays. An account of somebody else gets the nickname and the
 * link that removes it.
 */
function Details({ entry }: { entry: AccountListEntry }) {
  // The status comes from the current account in the store, not from the entry.
  const { status } = useAppSelector((state) => state.accounts.details.current_account);
  const isOwn = !entry.isNonOwnerAccount;
  return (
    <PageBody>
      <SectionHeading>Account Information</SectionHeading>
      <Nickname entry={entry} />
      {isOwn && status !== 'Terminated' && <ContactDetails entry={entry} />}
      {isOwn ? <AccountNonOwnerList people={entry.LinkedAccount} /> : <RemoveAccount entry={entry} />}
    </PageBody>
  );
}

function Nickname({ entry }: { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  // Stands in for a missing nickname: an account without a label shows its id. Saving that id
  // unchanged closes the field and sends nothing.
  const { id } = useAppSelector((state) => state.accounts.details.current_account);
  return (
    <EditableField
      labelText="ACCOUNT NICKNAME"
      maxLength={25}
      saved={entry.AccountLabel || id}
      hint="Max 25 characters"
      question={() => 'Are you sure you want to update your nickname?'}
      events={{ edit: 'MA01', confirm: 'MA02' }}
      // A nickname that was refused stays, to be tried again.
      save={async (text) => ((await dispatch(requestAccountNicknameEdit(entry, text))) ? 'saved' : 'notSent')}
    />
  );
}

/** Takes an account of somebody else off the customer's list. */
function RemoveAccount({ entry: { AccountNumber, Id } }: { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  // Uses the same request as the owner's sharing list, here with the customer's own link. It is
  // logged and sent only after the question is confirmed.
  const remove = () =>
    dialogBoxList('NON_OWNER_ACCOUNT_REMOVE_CONFIRMATION', () => {
      logEvent('A50');
      void dispatch(requestRemoveNonOwnerAccount(AccountNumber, Id));
    });
  return <TextLink onPress={remove}>REMOVE THIS ACCOUNT</TextLink>;
}
