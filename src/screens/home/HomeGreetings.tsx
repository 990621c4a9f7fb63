import { useState } from 'react';

import { Greeting, GreetingDetails, WELCOME } from '@/screens/home/GreetingDetails';
import type { GreetingItem } from '@/services/types/home';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppSelector } from '@/store/store';

const welcome: GreetingItem = { category: 'DEFAULT', type: 'COPYTEXT', personalizedMessage: WELCOME };

/** The first message for the customer; from there all of them open. Guests are made welcome. */
export function HomeGreetings() {
  const isSignedIn = useIsSignedIn();
  const { requestDone, greetingList } = useAppSelector((state) => state.persist.greetings);
  const [isOpen, setIsOpen] = useState(false);
  const messages = isSignedIn && requestDone ? (greetingList ?? []) : [welcome];
  const [first] = messages;
  return (
    <>
      <Greeting
        item={first ?? welcome}
        isPicture={first?.type === 'IMAGE'}
        tag={first?.category}
        onViewMore={first && (() => setIsOpen(true))}
      />
      {isOpen && <GreetingDetails messages={messages} onClose={() => setIsOpen(false)} />}
    </>
  );
}
