import { useState } from 'react';

import { Banner } from '@/screens/home/Banner';
import { GreetingDetails, tagOf, WELCOME } from '@/screens/home/GreetingDetails';
import type { GreetingItem } from '@/services/homeTypes';
import { useAppSelector } from '@/store/store';

const forGuests: GreetingItem[] = [{ category: 'DEFAULT', type: 'COPYTEXT', personalizedMessage: WELCOME }];

/** The first message for the customer; a press shows all of them. Guests are made welcome. */
export function HomeGreetings() {
  const isSignedIn = useAppSelector((state) => state.persist.profile.token !== null);
  const { requestDone, greetingList } = useAppSelector((state) => state.persist.greetings);
  const [isOpen, setIsOpen] = useState(false);
  const messages = isSignedIn && requestDone ? (greetingList ?? []) : forGuests;
  const [first] = messages;
  return (
    <>
      <Banner
        message={first?.personalizedMessage || WELCOME}
        tag={first && tagOf(first)}
        picture={first?.type === 'IMAGE' ? first.imageUrl : undefined}
        onPress={first && (() => setIsOpen(true))}
      />
      {isOpen && <GreetingDetails messages={messages} onClose={() => setIsOpen(false)} />}
    </>
  );
}
