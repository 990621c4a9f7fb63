/*
 * Connects the generic PinPage to the quick links: it loads them through a store request, turns
 * each into a card and hands the new order back to the store. Just the pinned part of that order
 * is sent.
 */
import { PinPage } from '@/components/lists/PinPage';
import { isQuickLink, quickLinks } from '@/config/quickLinks';
import type { QuickLink } from '@/services/api/profileApi';
import { getQuickLinks, setQuickLinks } from '@/store/home/quickLinks.requests';
import { useAppDispatch } from '@/store/store';

/**
 * Sets both the size of the pinned group and the cut before saving; the description's "only 4" has
 * to change with it.
 */
const SHOWN_ON_HOME = 4;

/** Customers put the shortcuts of Home in their order; the first four are shown there. */
export function SetQuickLinks() {
  const dispatch = useAppDispatch();

  // A failed request yields undefined, which noteOn answers with the error text. An empty list is
  // truthy and gets no note.
  const load = async () => {
    const outcome = await dispatch(getQuickLinks());
    return outcome.ok ? outcome.answer.response : undefined;
  };

  return (
    <PinPage<QuickLink>
      title="Customize Quick Links"
      description="For best experience, drag and drop your favourite widgets. Select only 4 widgets to show"
      pinned={SHOWN_ON_HOME}
      pinnedTitle="Quick Links"
      othersTitle="Available Quick Links"
      load={load}
      save={(links) => dispatch(setQuickLinks(links.slice(0, SHOWN_ON_HOME)))}
      toCard={({ title }) => ({
        id: title,
        title,
        picture: isQuickLink(title) ? quickLinks[title].picture : undefined,
      })}
      noteOn={(links) => (links ? undefined : 'Error retrieving quicklinks.\nPlease try again later.')}
    />
  );
}
