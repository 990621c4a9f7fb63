/*
 * Lets the user pick a category and apply it. A tap changes only the local choice; the store gets
 * it through setActivityCategory when it is applied, so leaving without that keeps the old
 * category.
 */
import { useEffect, useState } from 'react';

import { CategoryScreen } from '@/components/page/CategoryScreen';
import type { ActivityCategory } from '@/store/activity/activities';
import { setActivityCategory, setCategoryList } from '@/store/activity/activities.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Chooses what My Activity lists. */
export function ActivityFilter() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector((state) => state.activities.categoryList);
  // The store's category is only the starting value: a later change of it does not move the choice
  // here.
  const [choice, setChoice] = useState(useAppSelector((state) => state.activities.selectedCategory));
  const choose = (row: Omit<ActivityCategory, 'index'>, index: number) => setChoice({ ...row, index });

  // A load of the list behind this screen empties them.
  useEffect(() => {
    if (!categories) dispatch(setCategoryList());
  }, [dispatch, categories]);

  return (
    <CategoryScreen
      rows={categories ?? []}
      nameOf={({ title }) => title}
      chosen={choice.index}
      onChoose={choose}
      onRowPress={choose}
      onApply={() => void dispatch(setActivityCategory(choice))}
    />
  );
}
