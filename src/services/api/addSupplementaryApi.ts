import { post } from '@/services/operation';

/** 5G supplementary lines. */
export const addSupplementaryApi = {
  request5gSuppLinesAvailableNumber: post('request5gSuppLinesAvailableNumber'),
  reserve5gSuppLinesAvailableNumber: post('reserve5gSuppLinesAvailableNumber'),
  addMemberSupplementary: post('addMemberSupplementary'),
};
