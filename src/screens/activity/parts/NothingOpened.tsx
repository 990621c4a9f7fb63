import { CommonPage } from '@/components/page/states/CommonPage';

/** In place of an entry that a load of the list has closed: it has to be opened there again. */
export const NothingOpened = () => <CommonPage pageType="isEmptyPage" type="Layout" />;
